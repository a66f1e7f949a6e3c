using Lanternvale.PracticeServer;

namespace Lanternvale.Roads;

/// <summary>Roads through fights that the server matches.</summary>
public abstract class MatchRoad : FightingRoad
{
    protected const uint Town = 10000;

    protected static PlayerVo Rival => PlayerMgr.Instance.getOnePlayer() ?? throw new RoadFailure("nobody else is on the map");

    protected Contest Contest => Hero.Place as Contest ?? throw new RoadFailure("the hero is in no contest");

    /// <summary>Waits for the match, the move and the end of the countdown.</summary>
    protected void Face(uint map)
    {
        Arrive(map, seconds: 15);
        Until(() => Contest.IsFought && !MapMode.DisableInput, 15);
    }

    /// <summary>The robot comes for the hero, who needs but one blow.</summary>
    protected void BeatRobot()
    {
        Until(() => AppMap.Instance.GetPlayer(Rival.Id) is { } robot && Away(robot) < 5, 15);
        Rival.CurHp = 1;
        StrikeUntil(() => Contest.IsOver);
    }

    /// <summary>The server strikes down one of the cast in the hero's name.</summary>
    protected void Floor(Hero rival) => Open(() => rival.Fall(Hero));

    protected void GoHome()
    {
        Click("btn_back");
        Arrive(Town);
    }

    protected void AdvanceTo(uint time) => Advance(TimeSpan.FromSeconds(Hero.Clock.Until(time) + 1));
}

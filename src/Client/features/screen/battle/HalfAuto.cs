namespace com.game.module.Battle;

/// <summary>
/// What the player wants of half-automatic fighting on this map, whatever holds the hero back just now. Scripts know it as <c>IsHalfAutoSystem</c>,
/// <c>IsShouDong</c> and <c>clickedEntrust</c>.
/// </summary>
internal enum FightWish
{
    /// <summary>He has not said: in a dungeon the hero begins by himself.</summary>
    Open,
    On,

    /// <summary>His own hands are at work, and a while after them it is on again.</summary>
    GivesWay,

    /// <summary>The hero has been stopped, until another map, "Auto", a task or an order to fight a boss.</summary>
    Off,
}

/// <summary>Half-automatic fighting, as the player switches it.</summary>
internal static class HalfAuto
{
    private const int FromLevel = 4, ItsTutorial = 109;

    public static bool IsOpen => MeVo.instance.Level >= FromLevel;

    public static bool IsOn => BattleMode.Instance.Wish == FightWish.On;

    /// <summary>Also while it gives way.</summary>
    public static bool IsWanted => BattleMode.Instance.Wish is FightWish.On or FightWish.GivesWay;

    /// <summary>Too young a player is told so. Whoever has found the switch needs no tutorial for it.</summary>
    public static bool MaySwitch()
    {
        if (!IsOpen)
        {
            MessageManager.Show($"{Word("BattleView_1000")} {FromLevel}{Word("BattleView_1100")}");
            return false;
        }
        if (!GuideScriptManager.Instance.GetGuideFlag(ItsTutorial)) GuideScriptManager.Instance.SetGuideFlag(ItsTutorial, true);
        if (IsOn) StatisLog.SendNewbieStep(StatisLog.S_10330);
        return true;
    }

    /// <summary>Without the monster that a task had chosen.</summary>
    public static void Switch(bool isOn)
    {
        AppMap.HeroAi?.SetTaskMonster(null);
        AppMap.HeroAi?.SetHalfAi(isOn);
    }
}

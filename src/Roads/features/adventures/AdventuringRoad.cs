namespace Lanternvale.Roads;

/// <summary>Roads of the small adventures, most of which begin in the day's list.</summary>
public abstract class AdventuringRoad : DungeonRoad
{
    protected void Join(string activity, string? tab = null)
    {
        Click("container/btn_lilian");
        Click("Today");
        if (tab != null) Click(tab);
        Click("btnUc", beside: activity);
    }

    protected void SetOutWithFairy()
    {
        Open(UIGuideConst.UI_CONVOY);
        Click("items/2/btnConvoy");
        Confirm("ConvoyView_300");
    }

    /// <summary>The server strikes down the wave of that number, as soon as it stands.</summary>
    protected void Beat(int wave)
    {
        Until(() => Dungeon.WaveNumber == wave && Dungeon.Beasts.Exists(IsEnemy), 15);
        foreach (var beast in Dungeon.Beasts.FindAll(IsEnemy)) Dungeon.Fell(beast, Hero);
    }

    protected void LeaveByTheExit(string question = "BattleView_600")
    {
        Click("container/btn_exit");
        Confirm(question);
        Arrive(Town);
    }

    /// <summary>The town shows what has been earned until then.</summary>
    protected void LeaveWithPay(string question = "BattleView_600")
    {
        Click("container/btn_exit");
        Confirm(question);
        Opened<CommonNewItemsAlertView>(seconds: 60);
        Arrive(Town);
    }

    protected void PutRewardAway()
    {
        Opened<CommonNewItemsAlertView>();
        Until(() => !IsOpen<CommonNewItemsAlertView>(), 10);
    }

    /// <summary>Goes on to the next time at which the event is on, or is not.</summary>
    protected void AdvanceUntil(Timetable hours, bool isOpen)
    {
        var (round, now) = (hours.In(Hero.World), Hero.Clock.Now);
        if (round.IsOpen != isOpen) Advance(TimeSpan.FromSeconds((isOpen ? round.Opens : round.Closes) - now + 1));
    }

    private static bool IsEnemy(PracticeServer.Map.Beast beast) => beast.IsAlive && Row<SysMonsterVo>(beast.Kind).camp != 1;
}

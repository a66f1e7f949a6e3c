namespace Lanternvale.Roads;

public sealed class SurviveRoads : AdventuringRoad
{
    public void Who_leaves_early_is_paid_for_the_seconds_and_they_count()
    {
        AsVeteran();
        Join("Last One Awake");
        Click("btnEnter");
        Arrive(MapTypeConst.ID_SURVIVE_DUNGEON);
        Hero.GiveBuff(BuffMode.BUFFID_UNBEAT);
        Advance(TimeSpan.FromSeconds(60));
        var gold = Me.gold;
        LeaveWithPay("BattleView_1900");
        Expect(() => Me.gold >= gold + 60 * 20);
        Open(UIGuideConst.UI_SURVIVE_COPY);
        Expect(() => int.Parse(Text("bestTime").TrimEnd('s')) >= 60);
    }

    public void A_long_night_heads_the_ranking_and_the_third_costs_diamonds()
    {
        AsVeteran(stage: static hero => hero.Daily("lastfire").Use());
        Join("Last One Awake");
        Reads("timesLeft", "1");
        Click("btnEnter");
        Arrive(MapTypeConst.ID_SURVIVE_DUNGEON);
        Until(() => AppMap.Instance.MonsterNumber > 0, 10);
        Wait(2);
        Station("fire");
        Advance(TimeSpan.FromSeconds(600));
        Me.CurHp = 0;
        Until(IsOpen<CopyAwardView>, 15);
        Open(AwardControl.Instance.AwardEnd);
        Arrive(Town);
        Expect(() => Me.CurHp > 0);
        Hero.Set(Currency.Diamonds, 0);
        Open(UIGuideConst.UI_SURVIVE_COPY);
        Reads("bestTime", "60");
        Reads("item0/name", Me.Name!);
        Station("ranking");
        Click("btnEnter");
        Confirm("20 diamonds");
        Refused(No.Diamonds);
    }
}

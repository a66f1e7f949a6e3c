namespace Lanternvale.Roads;

[Excused("btn_reward is lost: GiftSevenDayView/", Because = "an opening begins where something can be claimed, and an open one stays where the player is")]
public sealed class SevenDaysRoads : Road
{
    public void Tasks_and_daily_rewards_are_claimed_and_the_choice_moves_on()
    {
        AsVeteran(level: 20, stage: static hero => hero.Record<Tracks>().ByName.Remove(WeaponTrack.Dancer)); // or her contest would draw the choice
        See("btn_qiri/hhhd");
        Click("btn_qiri");
        var view = Opened<GiftSevenDayView>();
        Dead("left/4");
        Click("left/1");
        Click("Growing Up");
        Station("tasks");
        Reads("reachs/7/reach", "(0/"); // it has not begun
        Rises(() => Me.bindingDiamond, () => Click("reachs/1/item"));
        See("reachs/1/taken");
        Click("reachs/8/item");
        Reads("huoyue", "GiftSevenDayView.Day8");
        Station("tip");
        Click("GiftSevenDayTipsView/btn_close");

        foreach (var level in (int[])[5, 10, 15]) Rises(() => Me.gold, () => Click("btn_get", beside: $"Reach level {level}"));
        Click("btn_get", beside: "Raise your mount");
        Expect(() => view.curDay, 2);
        Click("Growing Up");
        Hero.Did(new Strengthened(1) { Times = 3 });
        Click("btn_get", beside: "Reach level 20");
        Reads("progress", "3/3", beside: "gear 3 times"); // the next category with something to claim
        Station("anvil");
        var anvil = GiftSevenDayMode.Instance.Info!.list.Find(static record => record.n == 3)!;
        Push(new GiftSevenDayUpdateMsg_29_65 { type = anvil.type, subtype = anvil.subtype, n = 4, doList = anvil.doList });
        Reads("progress", "4/10", beside: "gear 10 times");
        Push(new GiftSevenDayDailyRewardUpdateMsg_29_67 { day = 2, rewardState = ActivityConstant.Claimed });
        See("reachs/2/taken");
        Click("btn_go", beside: "gear 10 times");
        Closed<GiftSevenDayView>();
    }

    public void Each_day_has_its_contest_and_the_week_ends()
    {
        AsVeteran();
        Advance(TimeSpan.FromDays(4));
        Click("btn_qiri");
        for (var day = 1; day <= 7; day++)
        {
            Click($"left/{day}");
            Click("type0");
            See("GiftSevenDayView/activities");
            Wait(1);
            Station($"contest{day}");
        }
        Click("GiftSevenDayView/btn_close");
        Advance(TimeSpan.FromDays(1));
        Gone("btn_qiri");
        Expect(() => Hero.Record<Mailbox>().Letters.Exists(static letter => letter.Title == "Your first week"));
        Expect(() => Hero.Record<FirstWeekRules.FirstWeek>().Tasks.Contains(101)); // its reward came too
        Expect(() => Hero.Once("contests.20026").Left, 0); // and that for a contest's goal
        Hero.Did(new Strengthened(1) { Times = 25 });
        Wait(1);
        Expect(static () => !RedDots.IsLit("btn_qiri"));
    }

    private static void Opens(GiftSevenDayTipsView view) => view.OpenView(BaseDataMgr.instance.GetDataById<SysSevenDayRewardVo>(1)!, null, "Day 1");
}

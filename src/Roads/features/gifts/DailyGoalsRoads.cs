namespace Lanternvale.Roads;

public sealed class DailyGoalsRoads : Road
{
    public void Goals_tasks_and_missed_experience_are_claimed()
    {
        AsVeteran(level: 40);
        OpenGoals();
        Expect(() => !IsShown("Lunch"));
        Hero.Did(new Strengthened(1) { Times = 2 });
        Reads("2006/num", "2/3");
        Station("goals");
        Hero.Did(new Strengthened(1));
        Rises(() => Hero.Count(100001), () => Click("1006/join"));
        Gone("A Keener Edge");
        Rises(() => Me.bindingDiamond, () => Click("1010/join"));
        Falls(() => Me.gold, () => Click("btn_gold"));
        PopsUp("Experience");
        Reads("missed", "DailyGoalView_100");

        Click("ckb_grow");
        Station("growth");
        Rises(() => Me.bindingDiamond, () => Click("btn_get", beside: "Reach level 10"));
        See("Reach level 30");
        Gone("Reach level 10");
    }

    public void A_task_that_was_rewarded_as_the_link_broke_makes_room_for_the_next()
    {
        AsVeteran(level: 40);
        OpenGoals();
        Click("ckb_grow");
        LoseAnswer<GrowTaskGetRewardMsg_48_3>(() => Click("btn_get", beside: "Reach level 10"));
        See("Reach level 30");
        Gone("Reach level 10");
    }

    public void Lunch_is_served_only_within_its_hours()
    {
        AsVeteran();
        Advance(TimeSpan.FromHours(2.5));
        OpenGoals();
        See("Lunch", seconds: 70); // when the next heartbeat has set the clock
        Rises(() => Hero.Count(100126), () => Click("1001/join"));
        Gone("Lunch");
        Click("2008/btn_go");
        Closed<DailyGoalView>();
    }

    /// <summary>A script puts the door into the list of benefits.</summary>
    private void OpenGoals()
    {
        MainActivityListView.Instance.SetBenefitImage("mrfl", "icon_fyb", "wangxiantai");
        Open(MainActivityListView.Instance.openBenefitView);
        Click("mrfl");
        Opened<DailyGoalView>();
    }
}

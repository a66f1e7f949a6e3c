namespace Lanternvale.Roads;

public sealed class TimedChallengeRoads : AdventuringRoad
{
    private static LimitTimeChallengeMode Mode => LimitTimeChallengeMode.Instance;

    public void Tiers_are_fought_in_order_and_time_is_bought()
    {
        AsVeteran();
        Click("btn_LimitTimeChallenge");
        Reads("slider/txt", "0/3");
        ClickPicture("item1/monster");
        Dead("btn_c");
        Open(() => MapMode.Instance.changeScene(96302));
        Refused(TrialRules.NotYet);
        Click("Grid/item0");
        Click("btn_c");
        Arrive(96301);
        Reads("LimitTimeChallenge/tier", "The Minute Hand");
        Station("fight");
        Beat(1);
        Until(IsOpen<CopyAwardView>, 15);
        Open(AwardControl.Instance.AwardEnd);
        Arrive(Town);
        Click("btn_LimitTimeChallenge");
        Reads("slider/txt", "1/3");
        See("item0/over");
        Station("tiers");
        foreach (var price in new[] { 20, 40, 80 })
        {
            Click("btn_addTime");
            Rises(() => Mode.time, () => Confirm($"{price} diamonds"));
        }
        Gone("btn_addTime");
    }

    public void It_opens_by_itself_once_and_reminds_in_its_last_hour()
    {
        AsVeteran();
        Open<ChatView>();
        Type("inp_msg", "Anybody for");
        BeginAnew();
        Wait(3);
        Type(" the ball?");
        Reads("inp_msg", "Anybody for the ball?");
        Click("ChatView/btn_close");
        Opened<LimitTimeChallengeView>();
        Click("LimitTimeChallengeView/btn_close");
        Push(new DungeonUnlimitChallengeMsg_8_64 { group = 1, id = 101, time = 8 });
        Confirm("The Hour Hand");
        Reads("slider/txt", "1/3");
        Click("LimitTimeChallengeView/btn_close");
        Until(() => !Mode.isactivity, 12);
        Gone("btn_LimitTimeChallenge");
    }

    public void It_opens_by_itself_only_after_an_escort()
    {
        AsVeteran(map: Town);
        SetOutWithFairy();
        BeginAnew();
        Wait(5);
        Closed<LimitTimeChallengeView>();
        Click("btn_giveUp");
        Confirm("BattleView_3700");
        Opened<LimitTimeChallengeView>();
    }

    public void A_challenge_that_has_run_out_unseen_reminds_nobody()
    {
        AsVeteran();
        See("btn_LimitTimeChallenge");
        Advance(TimeSpan.FromDays(5));
        Gone("btn_LimitTimeChallenge");
        Wait(2);
        Gone("ConfirmView/mask");
    }

    public void One_that_begins_on_a_sunday_is_followed_by_that_of_the_new_week()
    {
        AsVeteran();
        Advance(TimeSpan.FromDays(6));
        Hero.Record<TimeTrialRules.Ladder>().Ends = 0; // as for who has only now come so far
        Expect(() => Mode.time > ServerTime.Instance.Timestamp);
        Advance(TimeSpan.FromDays(4));
        Expect(() => Mode.time > ServerTime.Instance.Timestamp);
    }

    /// <summary>As for a hero who has never seen it.</summary>
    private static void BeginAnew()
    {
        LocalVarManager.SetInt(LimitTimeChallengeMode.FirstActiveKey, 0);
        Mode.UpdateDungeonUnlimitChallengeMsg(Mode.DungeonUnlimitChallengeMsg);
    }
}

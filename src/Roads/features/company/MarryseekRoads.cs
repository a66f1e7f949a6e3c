namespace Lanternvale.Roads;

public sealed class MarryseekRoads : Road
{
    private static MarrySeekMode Mode => MarrySeekMode.Instance;

    public void A_notice_is_answered()
    {
        AsVeteran();
        RaiseMenu();
        Click("btn_personalZone");
        Click("Hall/grid/1/btn_ok");
        Confirm("MarrySeekView_1100");
        Reads("Hall/grid/1/sentiment", "1");
        Dead("Hall/grid/1/btn_ok");
        Station("hall");
        Click("btn_change");
        See("Owns a ladder");
        Click("Hall/grid/0/btn_flower");
        Opened<FlowerView>();
        Open(() => FlowerView.Instance.CloseView());
        Click("tab_Attention");
        Reads("Attention/num", "1 / 1");
        Station("followed");
        Click("Attention/btn_right");
        NotSent("123_8");
        Click("Attention/grid/0/btn_ok");
        Closed<MarryLifeView>();
        Opened<FriendView>();
    }

    public void An_own_notice_finds_admirers()
    {
        AsVeteran();
        RaiseMenu();
        Click("btn_personalZone");
        Click("btn_zhenghun");
        Station("issue");
        Type("desc", "Has two of everything.");
        Click("btn_queding");
        Reads("Hall/grid/0/desc", "two of everything");
        Reads("btn_zhenghun", "MarrySeekView_800");
        Gone("Hall/grid/0/btn_flower");
        See("tab_Fans/hhhd");

        Click("btn_focus");
        Toast("MarrySeekView_400");
        See("there is a second cup. Look in");
        foreach (var button in (string[])["btn_focus", "MarrySeek/btn_flower", "Hall/grid/0/btn_ok"]) Dead(button);
        Reads("btn_focus/CDNum", "02:5");
        Station("resting");
        Mode.CD = Clock.RealTime + 1;
        Click("MarrySeekView_500"); // sooner than the world's channel allows
        Expect(() => Mode.CD == 0);
        Wait(5);
        Click("MarrySeekView_500");
        Toast("MarrySeekView_1000");

        Advance(TimeSpan.FromMinutes(2));
        Click("tab_Fans");
        Reads("Fans/num", "1 / 1");
        Expect(() => !Mode.HasNewFans);
        Station("fans");
        Click("btn_flower", beside: "Hesper");
        Rises(() => FriendMode.Instance.friendsList.Count, () => Confirm("Hesper"));
        Gone("Fans/grid/5");
        Click("btn_all");
        Sent("123_5");
        Click("ckb_zl");
        Reads("list/grid/0/name", "Maeve");
        Expect(() => Find<RowList>("MarrySeekMemberView/list/grid").Count, BoardRules.PerPage - 1);
        Station("compared");
        Click("btn_cancel");
        Confirm();
        Closed<MarrySeekMemberView>();
        Expect(() => !Mode.TransMitting);
    }

    public void A_new_admirer_joins_the_open_list()
    {
        AsVeteran();
        Open(() => MarrySeekControl.Instance.Issue("Has two of everything."));
        RaiseMenu();
        Click("btn_personalZone");
        Click("tab_Fans");
        Advance(TimeSpan.FromMinutes(2));
        Expect(() => Find<RowList>("Fans/grid").Count, BoardRules.PerPage);
    }

    public void New_admirers_are_still_marked_at_the_next_visit()
    {
        AsVeteran();
        Open(() => MarrySeekControl.Instance.Issue("Has two of everything."));
        Until(() => Mode.HasNewFans, 5);
        SignInAgain();
        Expect(() => Mode.HasNewFans);
    }

    public void Who_finds_a_partner_has_no_more_admirers()
    {
        AsVeteran();
        Push(new MarriageSeekingHeartbeatTipsMsg_123_7());
        Expect(() => Mode.HasNewFans);
        Hero.Couple(Cast["Maeve"], LoveState.Married);
        Expect(() => Me.IsMarry && !Mode.HasNewFans);
    }

    private static void Opens(MarrySeekView _) => MarryLifeView.Instance.OpenDetailView(NAVIGATION_TYPE.NAV_MarrySeek);
}

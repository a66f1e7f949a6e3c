using Lanternvale.ProtocolMirror;

namespace Lanternvale.Roads;

[Quiet("61_45")]
public sealed partial class MarriageRoads : Road
{
    private const uint Meadow = 10001, Matchmaker = 100002;

    private static MarryMode Mode => MarryMode.Instance;

    private Hero Maeve => Cast["Maeve"];

    public void A_friend_is_asked_and_says_yes()
    {
        AsVeteran(map: Meadow);
        Click("btn_marrry");
        Click("tab_MarryCourse");
        Station("steps");
        Click("btn_2");
        Click("btn_propose");
        Gone("nerve");
        Click("btn_list");
        Expect(() => Find<RowList>("list/grid")[0].Get<Label>("Label").Text.StartsWith("Odette")
            && Find<RowList>("list/grid")[5].Get<Label>("Label").Text.StartsWith("Goldie"));
        Station("friends");
        FriendRules.SetPresence(Cast["Odette"], false);
        Expect(() => !Find<RowList>("list/grid")[0].Get<Label>("Label").Text.StartsWith("Odette"));
        Click("Tobias");
        Reads("btn_list", "Tobias");
        Station("proposal");
        Click("btn_propose");
        Falls(() => Me.diamond, () => Confirm("Tobias"));
        Reads("btn_propose", "Proposal.AskAgain");
        Click("btn_propose");
        Stays(() => Me.diamond, () => Confirm("Tobias")); // the same question is paid for once
        Toast("MarryMode_700");
        Reads("btn_propose", "Proposal.Ask");

        Click("btn_list");
        Click("Maeve");
        Hero.Set(900001, 519);
        Click("btn_propose");
        Confirm();
        Refused(No.Diamonds);
        Hero.Set(900001, 520);
        Click("btn_propose");
        Confirm();
        Toast("MarryProposeView_300");
        Expect(() => Me.IsMarry && Me.loveId == Maeve.Id && Me.loveOnline && !Mode.FirstMarry);
        WatchTheCouple();
        Gone("btn_marrry");
    }

    public void The_lovers_window_proposes_too()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUIDE_MARRY_PROPOSE);
        Opened<NpcDialogView>(seconds: 20); // the way leads to the matchmaker first
        Click("Proposals");
        Click("btn_list");
        Click("Maeve");
        Station("embedded");
        Click("btn_propose");
        Confirm("Maeve");
        Expect(() => Me.IsMarry);
    }

    public void A_proposal_comes_and_is_accepted()
    {
        AsVeteran();
        OpenHub();
        Click("btnClose");
        Advance(TimeSpan.FromSeconds(ProposalRules.GathersCourage));
        See("marryTips"); // also with the menu up
        Station("menu");
        Click("marryTips");
        Reads("desc", "Linnet");
        Station("asked");
        Click("btn_agree");
        Expect(() => Me.IsMarry);
        WatchTheCouple();
        Opened<CommonNewItemsAlertView>(seconds: 10);
        Station("candles");
        DismissRewards();
        OpenHub();
        See("tab_task");
        Gone("tab_MarrySeek");
        Reads("head2/name", "Linnet");
        Reads("left/time", "day 1");
    }

    public void Of_two_who_propose_both_are_heard()
    {
        AsVeteran();
        foreach (var suitor in (string[])["Maeve", "Linnet"])
        {
            Cast[suitor].Give(Diamonds(520));
            Cast[suitor].Ask(new Request_61_1 { roleId = Hero.Id });
        }
        Click("marryTips");
        Reads("desc", "Linnet");
        Click("btn_refuse");
        Click("marryTips");
        Reads("desc", "Maeve");
    }

    public void An_offer_waits_for_a_proposal_but_not_for_good()
    {
        AsVeteran();
        Push(new MarryPushRequestMsg_61_4 { type = MarryMode.Proposal, roleId = Maeve.Id, name = Maeve.Name });
        See("marryTips");
        var isMade = false;
        Open(() => Turns.Await(() => isMade = true, isOffer: true));
        Stays(() => isMade, () => Wait(20));
        Until(() => isMade, 60); // she has no answer yet
    }

    public void A_divorce_is_refused_and_forced()
    {
        AsSpouse();
        Reads("obj/loveName", "Maeve");
        Open(FriendView.Instance.OpenView);
        Click("ckb_friend");
        Click(Maeve.Name);
        Click("btn_divorce");
        Confirm();
        var gold = Me.gold;
        Confirm("520000"); // the lawyer's fee
        Expect(() => gold - Me.gold, 520_000ul);
        Expect(() => Me.IsSingleDog && Me.loveName == "");
        Open(FriendView.Instance.CloseView);
        Gone($"{Maeve.Name}'s");

        Hero.Couple(Cast["Goldie"], LoveState.Married);
        Expect(() => Me.IsMarry && !Me.loveOnline);
        Open(() => MarryProposeView.Instance.OpenView(MarryProposeView.Proposing, null, 0, 0, null));
        Confirm("Goldie");
        Confirm("away");
        Expect(() => Me.IsSingleDog);

        Hero.Couple(Maeve, LoveState.Married);
        Maeve.Give(Gold(100000));
        Maeve.Ask(new Request_61_2 { type = 1 });
        Reads("marryTips", "Notice.sysLoveBreakTips");
        Click("marryTips");
        Confirm("would like to part");
        Expect(() => Me.IsSingleDog);
    }

    public void A_partner_who_was_a_stranger_is_known_as_a_friend()
    {
        AsVeteran();
        var osric = Cast["Osric"];
        Hero.Couple(osric, LoveState.Love);
        Expect(() => Me.loveId == osric.Id);
        Hero.GrowCloser(osric, 100);
        Expect(() => LoveMode.Lover?.intimate == 100);
    }

    public void News_of_another_couple_leaves_the_own_dates_alone()
    {
        AsSpouse();
        var since = Me.loveTime;
        Push(new MarryUpdateLoveInfoMsg_61_12 { roleId = Cast["Odette"].Id, loveState = 1, loveId = Cast["Corin"].Id, loveTime = 77, loveFaithLvl = 9 });
        Wait(0.5f);
        Expect(() => since != 0 && Me.loveTime == since && Me.loveFaithLvl == 0);
    }

    public void Closeness_is_rewarded_and_tasks_are_listed()
    {
        AsSpouse();
        Hero.GrowCloser(Maeve, LoveMode.Instance.Rungs[1].intimate);
        OpenHub();
        See("tab_marry/hhhd");
        See("LoveCourseView.Due");
        Station("couple");
        Click("jiangli/0/item");
        Opened<CommonNewItemsAlertView>();
        Until(() => !IsOpen<CommonNewItemsAlertView>(), 6);
        See("jiangli/0/get");
        Click("tab_task");
        Click(LoveMissionMode.Instance.Tasks[1].desc);
        Reads("task/right/name", LoveMissionMode.Instance.Tasks[1].desc);
        Gone("task/right/btn_go");
        Click(LoveMissionMode.Instance.Tasks[2].desc);
        Station("tasks");
        Click("task/right/btn_go");
        See("btnHome");
        Open(LoveView.Instance.CloseView);
        foreach (var tab in (string[])["skill", "copy", "ring"])
        {
            Click($"tab_{tab}");
            Station(tab);
        }
    }

    public void Faith_is_raised_until_the_next_level()
    {
        AsSpouse();
        OpenHub();
        Click("tab_xinyang");
        Click("btn_up");
        Reads("zhi/txt", "10/30");
        Rises(() => Me.fightPoint, () => Click("btn_upauto"));
        Toast("LoveFaithView_100");
        Reads("xinyanggrade", "1");
        Reads("left/xinyang", "5%");
        Reads("attr/Grid/0", "315");
        Expect(() => Hero.Count(MarryMode.Candle), 9);
        Station("faith");

        Hero.Set(MarryMode.Candle, 2);
        Click("btn_upauto");
        Toast("LoveFaithView_900");
        Click("btn_up");
        Opened<GoodsGuideToGetView>();
        Open(() => GoodsGuideToGetView.Instance.CloseView());

        Hero.Set(MarryMode.Candle, 5);
        Maeve.Record<Bond>().FaithLevel = 0; // the page follows it, and has nothing new to show when the two part
        Reads("othergrade", "0");
        Hero.Part();
        Click("btn_upauto");
        Refused(Couples.Single);
        See("btn_upauto");
    }

    private void AsSpouse() => AsVeteran(stage: hero => hero.Couple(hero.World.Cast["Maeve"], LoveState.Married));

    private void WatchTheCouple()
    {
        Push(Cast["Rusk"].Line(ChatRules.ByLoudspeaker, "Who sells moths?"));
        Wait(2);
        Gone("ChatLaBaView/content");
        Station("newly-weds");
        Wait(6);
        Toast("You and");
        See("ChatLaBaView/content");
    }

    private void OpenHub()
    {
        RaiseMenu();
        Click("btn_personalZone");
        Opened<MarryLifeView>();
    }

    private static void Opens(LoveProposeView _) => MarryLifeView.Instance.OpenDetailView(NAVIGATION_TYPE.NAV_LovePropose);

    private static void Opens(MarryCourseView _) => MarryLifeView.Instance.OpenDetailView(NAVIGATION_TYPE.NAV_MarryCourse);

    private void Opens(LoveCourseView _)
    {
        if (!Me.IsMarry) Hero.Couple(Maeve, LoveState.Married);
        Expect(() => Me.IsMarry);
        MarryLifeView.Instance.OpenView();
    }

    private static void Opens(MarryCruiseView view) => view.OpenView(1, 60);
}

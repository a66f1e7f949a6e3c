using Lanternvale.ProtocolMirror;

namespace Lanternvale.Roads;

public sealed partial class MarriageRoads
{
    private Register Book => Server.World.Record<Register>();

    public void An_hour_is_booked_and_given_back()
    {
        AsSpouse();
        var spent = Hero.Record<Ledger>().Spent();
        OpenHub();
        Click("btn_ordermarry");
        Click("DetailViews/2/0"); // the ring, and with it the wedding that brings it
        Station("grades");
        Click("btn_enter");
        Click("grid/2");
        Station("hours");
        Click("btn_ok");
        Falls(() => Me.diamond, () => Confirm("520"));
        Reads("grid/2/time", "Yours");
        Gone("btn_ok");
        Expect(() => Book.Of(Hero)!.Grade, 2);
        Expect(() => Hero.Record<Ledger>().Spent(), spent); // it may still be given back
        Station("booked");
        Click("btn_cancel");
        Rises(() => Me.diamond, () => Confirm());
        Reads("grid/2/time", "Free");

        Click("MarryOrderRoom/btn_close");
        for (var hour = 1u; hour <= BookingRules.Hours; hour++) BookingRules.Book(Cast["Odette"], Cast["Corin"], Hero.Clock.Now + hour * BookingRules.Length, 1);
        Click("btn_ordermarry");
        Click("btn_enter");
        See("MarryOrderRoomView.Full");
        Gone("btn_ok");
    }

    public void Who_has_paid_is_told_when_the_other_gives_the_hour_up()
    {
        AsSpouse();
        BookingRules.Book(Hero, Maeve, Hero.Clock.Now + WorldClock.Hour, 1).Paid = [Diamonds(99)];
        Maeve.Ask(new Request_61_16());
        Expect(() => Hero.Record<Mailbox>().Letters[^1] is { Title: "The wedding", Goods: [{ id: Currency.Diamonds, count: 99 }] });
    }

    public void Guests_are_invited()
    {
        AsSpouse();
        BookingRules.Book(Hero, Maeve, Hero.Clock.Now + 2, 1);
        Click("btn_wedding");
        Dead("MarryInviteView_500");
        Expect(() => Find<RowList>("scroll/grid").Count, Hero.Friends().Count - 1);
        Station("friends");
        foreach (var friend in (string[])["Odette", "Corin", "Linnet"])
        {
            DoubleClick("btn_ok", beside: friend); // which invites nobody else
            Expect(() => Mode.MarryGuests!.ContainsKey(Cast[friend].Id));
            Wait(0.5f);
        }
        Expect(() => Mode.MarryGuests!.Count, 3);
        Click("btn_ok", beside: "Tobias");
        Refused(Wedding.NoChair);
        Click("btn_add");
        Falls(() => Me.diamond, () => Confirm());
        Reads("btn_add", "3/4");
        Click("ckb_zp");
        See("Hesper");
        Closed<WaitingView>();
        Click("ckb_sq");
        Click("0/btn_ok");
        Reads("myInvite", "4");
        Click("ckb_bk");
        See("Odette");
        Advance(TimeSpan.FromSeconds(Wedding.Decorating));
        Cancel();
        See("MarryInvitePanel_200");
        Station("guests");
        Click("MarryInviteView_400");
        Arrive(MarryMode.WeddingMap);
    }

    public void The_matchmaker_leads_to_the_own_wedding_while_there_is_one()
    {
        AsSpouse();
        Open(static () => AutoRoad.MoveToNpc(Matchmaker, false));
        Opened<NpcDialogView>(30);
        See("Who is marrying?");
        Gone("btnList/4");
        Open(() => NpcDialogView.Instance.CloseView());
        BookingRules.Book(Hero, Maeve, Hero.Clock.Now + 2, 1);
        See("btn_wedding");
        Tap(AppMap.Instance.GetNpcDisplay(Matchmaker)!);
        Station("wedding at the matchmaker's");
        Click("btnList/4");
        Opened<MarryInviteView>();
    }

    public void The_call_to_a_wedding_ends_with_it()
    {
        AsVeteran();
        Push(new MarryWeddingStateMsg_61_29 { state = MarryMode.WeddingState_Start, haveInvited = true });
        See("MarryMode_400");
        Push(new MarryWeddingStateMsg_61_29 { state = MarryMode.WeddingState_End });
        Expect(() => Questions.Current == null);
    }

    public void A_wedding_is_held()
    {
        ComeToOwnWedding(grade: 1);
        Reads("team/wedding", "MarryMainUI_1700");
        Station("arbour");
        Click("btn_wedding");
        Click("MarryInviteView_300");
        Expect(() => MarryMode.IsOnMarryStroy && MapMode.InStory);
        Wait(9);
        Station("ceremony");
        Until(() => !MarryMode.IsOnMarryStroy, 40);
        Reads("team/wedding", "MarryMainUI_1900");
        Expect(static () => MarryRingMode.Instance.MarryRingList.Count(static ring => ring.goodsId == RingRules.TwoDoors), 2);
        Opened<CommonNewItemsAlertView>(seconds: 10);
        Station("gifts");
        DismissRewards();

        for (var left = 2; left >= 0; left--)
        {
            Click("btn_sprinkle");
            Falls(() => Me.diamond, () => Confirm("52"));
            Reads("btn_sprinkle/times", $"{left}");
        }
        Click("btn_sprinkle");
        Toast("MarryMainUI_400");
        Click("btn_fireworks");
        Confirm();
        Reads("hot/num", "490/500");
        Click("btn_candy");
        Rises(() => Mode.Gold, () => Confirm("sweets"));
        Reads("hot/num", "520/1000");
        Reads("joyful", "MarryMainUI_1600");
        Station("feast");
        Click("btn_Desc");
        Station("customs");

        Advance(TimeSpan.FromSeconds(Wedding.In(Server.World)!.SecondsLeft));
        Reads("quitTime", "2");
        Arrive(Hero.Town);
        Gone("btn_wedding");
        Gone("btn_fireworks");
        Expect(() => Hero.Record<Mailbox>().Letters.Exists(static letter => letter.Text.Contains("half of the wedding purse")));
    }

    public void A_partner_who_is_away_comes_to_the_own_wedding()
    {
        AsSpouse();
        FriendRules.SetPresence(Maeve, false);
        BookingRules.Book(Hero, Maeve, Hero.Clock.Now + 2, 1);
        See("btn_wedding");
        Advance(TimeSpan.FromSeconds(Wedding.Decorating));
        Expect(() => Maeve.Place == Wedding.For(Hero).Arbour);
    }

    public void A_guest_who_is_away_comes_to_the_wedding()
    {
        AsSpouse();
        BookingRules.Book(Hero, Maeve, Hero.Clock.Now + 2, 1);
        See("btn_wedding");
        Hero.Ask(new Request_61_15 { roleId = Cast["Goldie"].Id });
        Advance(TimeSpan.FromSeconds(Wedding.Decorating));
        Expect(() => Cast["Goldie"].Place == Wedding.For(Hero).Arbour);
    }

    public void A_partner_who_has_been_elsewhere_is_back_for_the_ceremony()
    {
        AsSpouse();
        BookingRules.Book(Hero, Maeve, Hero.Clock.Now + 2, 1);
        See("btn_wedding");
        Advance(TimeSpan.FromSeconds(Wedding.Decorating));
        Maeve.SendTo(Server.World.Places[Hero.Town]);
        Confirm("Maeve");
        Arrive(MarryMode.WeddingMap);
        Expect(() => Maeve.Place == Hero.Place);
    }

    public void No_question_stands_over_the_ceremony()
    {
        ComeToOwnWedding(grade: 1);
        Click("btn_fireworks");
        Open(() => MarryMainUI.Instance.OnSprinkle(null));
        See("sweets");
        Push(new MarryPushRitualReadyMsg_61_30 { loveId = Maeve.Id, loveName = Maeve.Name });
        Confirm("MarryMode_1600");
        Expect(() => MarryMode.IsOnMarryStroy && Questions.Current == null);
    }

    public void The_couple_rides_in_a_parade()
    {
        ComeToOwnWedding(grade: 3);
        Click("btn_marry");
        Toast("MarryMainStateUI_100");
        Click("btn_wedding");
        Click("MarryInviteView_300");
        Until(() => IsOpen<MarryCruiseView>() && !MarryMode.IsOnMarryStroy, 45);
        Gone("btncandy/btn_candy");
        Click("btn_cruise");
        Confirm("MarryCruiseView_200");
        Expect(() => Me.IsMarryCruise && AppMap.Instance.GetPlayer(Maeve.Id) == null);
        Expect(() => !AppMap.Instance.me!.Controller!.GoNumber!.ActiveSelf);
        Click("btncandy/btn_candy");
        Expect(() => Mode.CruseCandyNum, Wedding.SweetsInParade - 1);
        Click("btncandy/btn_candy");
        NotSent("61_45");
        Wait(5);
        Falls(() => Mode.CruseCandyNum, () => Click("btncandy/btn_candy"));
        Station("float");

        Click("btn_flower");
        Click("btn_add");
        Reads("lab_count", "200");
        Type("content", new string('o', 31));
        Click("btn_send");
        Toast("MarryCruiseView_400");
        Type("content", "Catch!");
        Station("bouquet");
        Type("totalMoney", "70000");
        Click("btn_send");
        Toast("MarryCruiseView.Count");
        Type("totalMoney", "20");
        Falls(() => Me.diamond, () => Click("btn_send"));

        Wait(30);
        Station("halfway");
        Until(() => !IsOpen<MarryCruiseView>(), 50);
        Expect(() => !Me.IsMarryCruise && AppMap.Instance.me!.GoBase.ActiveSelf && AppMap.Instance.GetPlayer(Maeve.Id) != null);
        Station("after");
    }

    public void A_new_map_ends_the_ride()
    {
        ComeToOwnWedding(grade: 3);
        Push(new MarryCruiseInfoMsg_61_48 { roles = [Hero.Portrait()], pos = 1 });
        Stays(() => Me.IsMarryCruise, () => Wait(0.5f));
        Push(new MarryCruiseStateMsg_61_40 { state = 1, remainTime = 60 });
        Push(new MarryCruiseInfoMsg_61_48 { roles = [Hero.Portrait(), Maeve.Portrait()], pos = 1 });
        Expect(() => Me.IsMarryCruise);
        Push(Server.World.Places[Hero.Town].Receive(Hero));
        Arrive(Hero.Town);
        Expect(() => !Me.IsMarryCruise && Mode.m_MarryCruiseMode == null && AppMap.Instance.me!.GoBase.ActiveSelf);
        Closed<MarryCruiseView>();
    }

    public void A_crowded_ceremony_without_a_story_gives_the_screen_back()
    {
        ComeToOwnWedding(grade: 1);
        foreach (var guest in Cast.Where(static one => one.Place?.Map != MarryMode.WeddingMap).Take(21)) guest.SendTo(Hero.Place!);
        Until(() => AppMap.Instance.playerList.Count > 23, 30);
        Mode.MarryWeddingStateMsg!.orderType = 9;
        Push(new MarryWeddingStartNotifyMsg_61_34());
        Expect(() => Vector3.Distance(Here, new(TileConstant.ToWorld(32), 0, TileConstant.ToWorld(45))) < 0.1f);
        Expect(() => !MarryMode.IsOnMarryStroy);
        Click("btn_zanting");
        Confirm("MarryMainUI_100");
        Arrive(Hero.Town);
    }

    public void A_stranger_blesses_a_couple_and_is_invited()
    {
        AsVeteran();
        Open(() => AutoRoad.MoveToNpc(Matchmaker, false));
        Until(() => IsOpen<NpcDialogView>(), 30);
        Station("matchmaker");
        Click("Who is marrying?");
        See("said yes");
        Station("weddings");
        Click("MarryWeddingsView_500");
        Dead("btn_join");
        Station("couple");
        Click("btn_send");
        Falls(() => Me.diamond, () => Click("pray1/btn_ok"));
        Opened<CommonNewItemsAlertView>();
        Toast("invite you");
        Until(() => !IsOpen<CommonNewItemsAlertView>(), 6);
        Reads("grid/0/name", Me.Name!);
        Dead("pray0/btn_ok");
        Station("blessings");
        Advance(TimeSpan.FromSeconds(Wedding.Decorating));
        Confirm("MarryMode_400");
        Arrive(MarryMode.WeddingMap);
        Gone("btn_wedding");
        Until(() => Mode.m_MarryCruiseMode != null, 70);
        Expect(() => !Me.IsMarryCruise && !MarryMode.IsOnMarryStroy);
        Wait(2);
        Station("guest");
    }

    private void ComeToOwnWedding(byte grade)
    {
        WithStories();
        AsSpouse();
        LocalVarManager.SetBool("Wedding-NPC", true);
        BookingRules.Book(Hero, Maeve, Hero.Clock.Now + 2, grade);
        See("btn_wedding");
        foreach (var friend in (string[])["Odette", "Corin"]) Wedding.For(Hero).Invite(Hero, Cast[friend]);
        Advance(TimeSpan.FromSeconds(Wedding.Decorating));
        Confirm("Maeve");
        Arrive(MarryMode.WeddingMap);
        Expect(() => AppMap.Instance.GetPlayer(Maeve.Id) != null);
    }
}

using static com.game.module.main.MainActiveThingView.Type;

namespace Lanternvale.Roads;

[Spared("AngerPoints", Because = "it has no template of its own; a road here hosts it")]
public sealed class OverlayRoads : FightingRoad
{
    private const uint Sunrise = 100136, Temper = 100135, LevelCardId = 100158;

    private static MainActiveThingView Offer => MainActiveThingView.Instance;

    public void The_list_of_buffs_counts_down_and_grows_to_three_rows()
    {
        AsVeteran(level: 45);
        Click("buffIcon");
        See("+27%");
        Click("list/btn_close");
        Open(() => Hero.Give(Exp(100)));
        Expect(() => Me.expRate, 27f);
        Station("learning faster");

        RoleMode.Instance.WorldLv = 60;
        RoleMode.Instance.WorldLvExpAddPercent = 1250;
        Click("buffIcon");
        See("+12.5%");
        Expect(() => Find<Sprite>("globalBuff/list").Height, 136);
        Station("world");
        Click("list/btn_close");

        Rises(() => Me.AttMMax, () => Open(() => Array.ForEach([3u, 4u, 400100u], buff => Hero.GiveBuff(buff, 1))));
        Wait(1);
        Click("buffIcon");
        Reads("lab_time", "09:5", beside: "Warm Bread");
        Station("four");
        Wait(8);
        Reads("lab_time", "09:4", beside: "Warm Bread");
        Expect(() => Find<Sprite>("globalBuff/list").Height, 2 * 76 + 40 + 136);
    }

    public void A_quick_sip_heals_or_wakes_the_spirit()
    {
        AsBeginner(map: Meadow, level: 20, stage: static hero => hero.Give(Item(Sunrise, 2)));
        Sip("item1");
        Toast("EatView_100");
        Falls(() => Me.CurHp, () => Hero.Hurt(Hero.Health / 5));
        Rises(() => Me.CurHp, () => Sip("item1"));
        Falls(() => Me.CurHp, () => Hero.Hurt(Hero.Health / 5));
        Sip("item1");
        NotSent("5_3");

        Sip("item2");
        Click("GoodsGuideToGetView/btn_close");
        Rises(() => InBag(Temper), () => Hero.Give(Item(Temper, 2)));
        Open<EatView>();
        Station("sip");
        Stays(() => InBag(Temper), () => Click("item2/icon"));
        Refused(UseRules.OfNoUse);
        Hero.Record<SummonRules.Rest>().Ends = Hero.Clock.Now + SummonRules.Rests;
        Open<EatView>();
        Falls(() => InBag(Temper), () => Click("item2/icon"));
        Closed<EatView>();
    }

    public void The_list_of_activities_has_three_doors_and_that_of_benefits_none()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUIDE_DIALY_ACTIVITY);
        Expect(() => MainActivityListView.Instance.GetGuideButton("dmdb")?.Transform.LocalPosition, new Vector3(70, 88.5f, 0));
        Station("activities");
        Click("activity/wxt");
        Closed<MainActivityListView>();
        Expect(() => MainActivityListView.Instance.GetGuideButton("dzfc") == null);
        Open(MainActivityListView.Instance.openBenefitView);
        See("Pieces.Nothing");
        Gone("activity/wxt");
    }

    public void An_offer_is_taken_at_once_when_it_is_free_and_else_after_a_question()
    {
        AsVeteran();
        foreach (var (kind, request) in new[] { (Shenbing, "69_12"), (Dancer, "124_10") })
        {
            Open(() => Offer.OpenView(kind, false));
            See("btn_FirstDay/diam");
            Wait(1);
            Station($"{kind}");
            Click("btn_FirstDay");
            Closed<MainActiveThingView>();
            NotSent(request);
            Confirm();
            Sent(request);
        }
        Open(() => Offer.OpenView(Dancer, false));
        Push(new DancerActiveTimeMsg_124_12 { time = Hero.Clock.Midnight - 1 });
        Gone("btn_FirstDay/diam");
        Click("btn_FirstDay");
        Sent("124_10");

        Open(() => Offer.OpenView(Spellbook, false));
        Gone("btn_FirstDay/diam");
        Station($"{Spellbook}");
        Click("btn_FirstDay");
        Sent("125_10");

        HalidomMode.Instance.HolyActiveTime = (uint)ServerTime.Instance.Timestamp + 4;
        Open(() => Offer.OpenView(Halidom, false));
        Reads("wordtips", "00:02");
        Gone("btn_FirstDay", seconds: 0);
        Station("relic");
        Click("btn_FirstDay");
        Sent("121_4");
    }

    public void An_offer_that_closes_by_itself_does_not_close_the_next()
    {
        AsVeteran();
        Open(() => Offer.OpenView(Shenbing, isAutoClose: true));
        Closed<MainActiveThingView>(seconds: 6);
        Open(() => Offer.OpenView(Shenbing, isAutoClose: true));
        Click("aheadActiveThing/btn_close");
        Open(() => Offer.OpenView(Dancer, isAutoClose: false));
        Wait(7);
        Opened<MainActiveThingView>();
    }

    public void The_level_card_is_bought_and_its_button_goes()
    {
        AsVeteran(level: 78);
        Hero.SetLevel(79);
        Opened<MainActiveThingView>();
        See("btn_LevelCard");
        Wait(4);
        Station("card");
        Rises(() => InBag(LevelCardId), () => Click("btn_FirstDay"));
        Gone("btn_LevelCard");
    }

    public void The_loudspeaker_says_one_thing_after_another()
    {
        AsVeteran(stage: static hero => hero.Record<GiftOfferRules.Offers>().HasHundred = true);
        Opened<ChatLaBaView>();
        Say(ChatType.World, "Not for the loudspeaker");
        Say(ChatType.LaBa, "Soup at the guild hall, bring a spoon!");
        Open(() => ChatMode.Instance.DataUpdateWithParam(ChatMode.UPDATE_MAIN_CHAT_LABA, $"A hundred gifts! {ChatMode.Shieldingwords1}Get yours![/url]"));
        Reads("content/lab_txt", "Nan：Soup");
        Wait(4);
        Station("loudspeaker");
        Until(() => Text("content/lab_txt").Trim() == "A hundred gifts!", seconds: 8);
        Gone("anchor/content", seconds: 10);
    }

    public void Every_line_of_the_loudspeaker_is_heard()
    {
        AsVeteran();
        for (var line = 1; line <= 13; line++) Say(ChatType.LaBa, $"Turnip number {line}.");
        Until(() => Text("content/lab_txt").Contains("number 2."), seconds: 10);
        Until(() => Text("content/lab_txt").Contains("number 3."), seconds: 10);
    }

    public void A_press_ends_being_led_and_still_reaches_its_button()
    {
        AsVeteran();
        var bag = Trip.Hand.Reach(new Wanted("btn_beibao"));
        Open(() => MainTopRightView.Instance.MoveTo(Meet(Cast["Nan"], right: 8)));
        Opened<AutoShieldView>();
        Expect(() => MyBody.IsWalking);
        Trip.Hand.Click(bag);
        Closed<AutoShieldView>();
        Opened<GoodsView>();
        Expect(() => !MyBody.IsWalking);
    }

    public void Sparks_rise_while_one_is_free()
    {
        AsVeteran();
        var host = new SceneObject("sparks", MainView.Instance.gameObject);
        var spark = new SceneObject("spark", host);
        spark.Add<ScaleTween>();
        spark.Add<TweenPlay>();
        AngerPoints.Instance.gameObject = host;
        Open<AngerPoints>();
        Open(() => RoleMode.Instance.DataUpdateWithParam(RoleMode.UPDATE_MONSTER_ANGER, Here + Right * 3));
        Open(() => RoleMode.Instance.DataUpdateWithParam(RoleMode.UPDATE_MONSTER_ANGER, Here - Right * 3));
        Expect(() => spark.ActiveSelf && spark.Transform.LocalPosition.X > 50);
        Expect(() => !spark.ActiveSelf);
    }

    public void Inviting_without_the_store_is_refused()
    {
        AsVeteran();
        GameConfig.QQInviteFriend = true;
        Open(MainTopRightView.Instance.updateActBtnState);
        Click("btn_qqInvite");
        See("Two lamps");
        Station("invite");
        Click("btn_invite");
        Toast("QQInviteFriendView_100");
        Click("btn_progress");
        Toast("QQInviteFriendView_200");
        Opened<QQInviteFriendView>();
    }

    private static void Opens(QQInviteFriendView _) => ActivityMode.Instance.ApplyQQInviteInfo();

    private void Sip(string draught)
    {
        Open<EatView>();
        Click($"eatview/{draught}");
    }

    private void Say(ChatType channel, string words) => Open(() =>
    {
        ChatMode.Instance.UpdateMainChatContent(new() { chatType = (byte)channel, senderName = "Nan", content = words });
    });
}

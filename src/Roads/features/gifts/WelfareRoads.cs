using com.game.manager;

namespace Lanternvale.Roads;

[Quiet("29_48")]
[Excused("a new sign-in with ActivityNoticeView", Because = "it shows the next notice at each opening")]
public sealed class WelfareRoads : Road
{
    private const string Taiwan = "000401";

    private static ActivityMode Mode => ActivityMode.Instance;

    public void Gifts_for_time_levels_and_power_are_claimed()
    {
        AsVeteran(level: 35);
        Click("btn_welfare");
        Reads("btn_zaixianjiangli/value", "MainTopRightView_200");
        Station("door");
        Click("btn_zaixianjiangli");
        Opened<ActivityView>();
        See("ActivityView_500"); // although a sign-in waits
        Gone("invitehead");
        Dead("10000030/btn_get");
        Station("online");
        Claim("10000005", "Tomato Soup");
        Claim("10000015", "Sloe Cordial");
        Gone("904tab_zx/hhhd");
        Advance(TimeSpan.FromMinutes(10));
        See("904tab_zx/hhhd");
        Claim("10000030", "Hurrying Shoes");

        Click("902tab_dj");
        Dead("10000045/btn_get");
        Station("levels");
        foreach (var level in (int[])[10, 20, 30]) Claim($"100000{level}", "Whetstone");
        Gone("902tab_dj/hhhd");

        Click("902tab_zl");
        Station("power");
        Claim("10002000", "Sapphire");
        Click("ActivityView/btn_close");

        OpenWelfare("902tab_dj");
        Dead("10000045/btn_get");
        Expect(() => !IsShown("10000010"));
        Hero.SetLevel(45);
        Expect(() => Find<Button>("10000045/btn_get").isEnabled);

        Click("904tab_zx");
        Advance(TimeSpan.FromHours(13.9)); // all of them begin again at midnight
        Dead("10000005/btn_get");
        See("902tab_dj");
    }

    public void Gifts_wait_before_the_hub_has_been_opened()
    {
        AsVeteran(level: 9);
        Expect(static () => Mode.ReturnTips && !Mode.LevelTips);
        Open(static () => MainView.Instance.CloseView()); // as a story does
        Hero.SetLevel(10);
        Expect(static () => Mode.LevelTips);
        Open(static () => MainView.Instance.OpenView());
    }

    public void The_hub_opens_on_what_waits_and_not_on_the_news()
    {
        AsVeteran(stage: static hero => GiftRules.Places(hero, GiftRules.Minutes).AddRange([1, 2, 3, 4, 5, 6]));
        OpenWelfare();
        See("right_award");
        Click("ActivityView/btn_close");
        OpenWelfare();
        See("right_award"); // also when the template is there at once
        Click("09/item");
        Opened<CommonNewItemsAlertView>();
        Closed<CommonNewItemsAlertView>();
        Click("ActivityView/btn_close");
        OpenWelfare();
        See("right_gonggao");

        Advance(TimeSpan.FromDays(1)); // and with the new day the gifts for its minutes are back
        Click("904tab_zx");
        See("right_zx/list/grid/10000005");
    }

    public void A_hub_without_gifts_left_opens_on_what_there_is()
    {
        AsVeteran(stage: static hero =>
        {
            GiftRules.Places(hero, GiftRules.Minutes).AddRange([1, 2, 3, 4, 5, 6]);
            GiftRules.Places(hero, GiftRules.Levels).AddRange([1, 2, 3, 4, 5, 6, 7, 8]);
        });
        OpenWelfare();
        See("ActivityView_1100");
        Expect(() => !IsShown("904tab_zx") && !IsShown("902tab_dj") && !IsShown("btn_zaixianjiangli"));
    }

    public void The_servers_activities_have_tabs_of_their_own()
    {
        AsVeteran();
        OpenWelfare("Lantern Days");
        See("Five lanterns");
        Dead("right_1001/10000004/btn_get");
        Station("login-activity");
        Claim("right_1001/10000001", "Paper Lantern");

        Click("Night Watch");
        Rises(() => Hero.Count(100126), () => Click("right_1002/btn_get"));
        PopsUp("Thick Soup");
        Reads("right_1002/desc", "07:59");
        Dead("right_1002/btn_get");
        Gone("act_1002/hhhd");
        Station("timed");

        Click("901tab_hg");
        Station("returning");
        Rises(() => Me.gold, () => Click("btn_get", beside: "Day 1: sign in"));
        Gone("Day 1: sign in");
        Gone("901tab_hg/hhhd");
        Hero.Did(new ToppedUp(1));
        See("901tab_hg/hhhd");
        Expect(() => Find<Button>("right_hg/btn_get").isEnabled);

        See("giftReturn_17/hhhd");
        Click("giftReturn_17");
        Gone("giftReturn_17/hhhd");
        Dead("right_giftReturn/item1/btn_get");
        Station("spending");
        Rises(() => Hero.Count(100001), () => Click("right_giftReturn/item0/btn_get"));
        Dead("right_giftReturn/item0/btn_get");
        Click("ActivityView/btn_close");

        OpenWelfare("giftReturn_17");
        Dead("right_giftReturn/item0/btn_get");
        var spent = ActivityMode.Instance.ListGiftReturn!.Find(static one => one.id == 17)!.list[0];
        Push(new GiftCostReturnGiftUpdateMsg_29_58 { list = [new() { id = 17, pos = spent.pos, rewardNum = 1 }] });
        Expect(() => Find<Button>("right_giftReturn/item0/btn_get").isEnabled);
    }

    public void The_festivals_activity_and_those_that_are_over_get_no_tab()
    {
        AsVeteran();
        OpenWelfare();
        var (now, festival) = (Hero.Clock.Now, ActivityMode.HolidayActivityId!.Value);
        Push(new GiftLoginActivityMsg_29_43
        {
            info = [new() { id = festival, endTime = now + 9000, status = [new() { day = 1, state = 1 }] }, new() { id = 1004, endTime = now - 60 }],
        });
        Expect(() => Mode.ShowHHHdHolidayCelebrations && HolidayCelebrationsMode.Instance.endTime >= now + 9000);
        Expect(() => IsShown("act_1001") && !IsShown($"act_{festival}") && !IsShown("act_1004"));
    }

    public void Announcements_and_notices_show_the_servers_words()
    {
        AsVeteran();
        Click("gonggaoTips");
        Reads("titel", "Lantern Days");
        Station("notice");
        Click("ActivityNoticeView/btn_close");
        Gone("gonggaoTips");

        Push(new GiftIsTestModeMsg_29_20 { status = true });
        OpenWelfare("News");
        Reads("right_gonggao/desc/label", "The Lamps Are Lit");
        Station("announcement");
        Click("905tab_payback");
        Gone("905tab_payback/hhhd");
        Gone("right_gonggao");
        Station("payback");
    }

    public void Rating_and_binding_are_rewarded_once()
    {
        AsVeteran();
        OpenWelfare("904tab_zy");
        Station("rating");
        Click("right_hp/btn_get");
        Expect(() => Device.Opened.Contains(GiftOfferRules.RatingPage));
        Reads("right_hp/btn_get", "ActivityView_2000");
        Rises(() => Me.bindingDiamond, () => Click("right_hp/btn_get"));
        Gone("904tab_zy");
        See("right_award");

        Reveal("906tab_bind");
        Station("binding");
        Rises(() => Me.bindingDiamond, () => Click("right_bind/btn_get"));
        Gone("906tab_bind");
    }

    public void Invitation_codes_are_entered_and_their_goals_claimed()
    {
        AsVeteran();
        OpenWelfare();
        Reveal("999_yq");
        Reads("right_yq/code", InviteRules.CodeOf(Hero));
        Dead("tg1/btn_get");
        Station("codes");
        Click("btnCopy");
        Toast("ActivityInvitationCodeView_100");
        Type("right_yq/input", "NOBODY");
        Click("btnOk");
        Refused(SignBookRules.NoSuchCode);
        Type("right_yq/input", InviteRules.CodeOf(Cast["Odette"]));
        Rises(() => Me.gold, () => Click("btnOk"));
        Reads("right_yq/name", "Odette");
        Rises(() => Me.bindingDiamond, () => Click("tg2/btn_get"));
        See("complete2");
        Station("invited");
    }

    public void Friends_are_picked_invited_and_counted()
    {
        AsVeteran();
        SDKType.init(Taiwan);
        OpenWelfare("908tab_fbinvite");
        Dead("right_fbinvite/10000002/btn_get");
        Click("btn_fb_invite");
        Files.Write($"{Files.PersistentFolder}/{ActivityMode.InvitableFile}",
            $"[{string.Join(',', Enumerable.Range(1, 25).Select(static i => $$"""{"id":{{i}},"name":"Friend {{i}}"}"""))}]");
        Open(static () => AppNet.main.FacebookInvitableFriends(""));
        Click("btn_ok");
        Toast("FbFriendListView_100");
        Click("item_1/ckbSelect");
        Station("picker");
        Click("btn_more");
        Click("btn_more");
        Gone("btn_more");
        Click("item_24/ckbSelect");
        Click("btn_ok");
        Expect(static () => Files.ReadText($"{Files.PersistentFolder}/{ActivityMode.ChosenFile}"), "2,25");
        Click("FbInviteFriendList/btn_close");

        Open(static () => AppNet.main.FacebookInviteResult("2#@$#@$25#@$2"));
        Reads("ActivityView/desc/label", "2");
        Station("friends");
        Rises(() => Me.bindingDiamond, () => Click("right_fbinvite/10000002/btn_get"));
        Toast("ActivityControl_100");
        Gone("right_fbinvite/10000002");
        Open(Mode.CheckAndSendInviteUsers);
        NotSent("29_48");
        Open(Mode.FacebookInviteFriends);
        Expect(() => Mode.InvitableFbfriends.Count, 23);
    }

    public void Seven_days_bring_seven_gifts()
    {
        AsVeteran();
        ClickInWelfare("btn_sevenday");
        Reads("desc/day", "Day 3");
        Station("today");
        Rises(() => Hero.Count(430002), () => Click("btn_get"));
        Reads("desc/day", "Day 4");
        Gone("btn_get");
        TellsTheTimeToMidnight();
        Station("tomorrow");
        Advance(TimeSpan.FromHours(15)); // past midnight
        Click("btn_get");
        Reads("desc/day", "Day 5");
        TellsTheTimeToMidnight();
        foreach (var day in (int[])[0, 1, 2, 5, 6])
        {
            Click($"top/grid/{day}");
            Expect(() => IsShown("LoginSevenDayView/btn_get") || IsShown("LoginSevenDayView/time"), false);
            Wait(0.5f);
            Station($"day{day + 1}");
        }
        Push(new GiftLoginGiftStatusMsg_29_0 { day = 5, status = [1, 2, 3, 4] });
        Expect(() => Mode.LoginTips);
        Wait(0.5f);
        Reads("desc/day", "Day 7"); // the choice outlasts the news

        void TellsTheTimeToMidnight() => Expect(() => Text("LoginSevenDayView/time")
            .Contains(TimeUtil.GetTimeHhmm2((uint)(TimeSpan.FromDays(1) - TimeUtil.GetServerDateTime().TimeOfDay).TotalSeconds)));
    }

    public void Days_of_signing_in_add_up()
    {
        AsVeteran();
        Open<LoginGiftView>();
        Station("clothes");
        Rises(() => Hero.Count(430002), () => Click("btn_equip"));
        Reads("GoodsSendView/desc", "4");
        Dead("btn_equip");
        Station("item");
        foreach (var last in (uint[])[7, 15])
        {
            Push(new GiftLoginSumDaysInfoMsg_29_54 { sum = last, lastRewardId = last });
            Wait(1);
            Station($"after{last}");
        }
        Push(new GiftGetSumDaysRewardMsg_29_55 { lastRewardId = 30 });
        Closed<LoginGiftView>();
    }

    public void The_hundred_gift_flies_in_and_back_and_is_bought()
    {
        WithOffers();
        AsBeginner(map: 10002, level: 9, stage: static hero => hero.Set(Currency.Diamonds, GiftOfferRules.HundredPrice - 1));
        Gone("btn_hundred");
        Hero.SetLevel(10);
        Opened<HundredGiftView>(seconds: 10); // after the stars and the achievement
        Closed<HundredGiftView>(seconds: 17);
        Click("btn_hundred");
        See("HundredGiftView/mask");
        See("Six good things");
        Wait(1);
        Station("offer");
        Click("btn_pay");
        Cancel("HundredGiftView_200");

        Hero.Set(Currency.Diamonds, GiftOfferRules.HundredPrice);
        Expect(() => Me.diamond, GiftOfferRules.HundredPrice);
        Click("btn_pay");
        Falls(() => Me.diamond, () => Confirm("100 diamonds"));
        Closed<HundredGiftView>();
        Gone("btn_hundred");
    }

    public void An_offer_that_comes_with_the_login_flies_in_in_the_field()
    {
        WithOffers();
        AsBeginner(map: 10002, level: 10);
        Opened<HundredGiftView>();
        See("Six good things");
    }

    public void The_download_is_stopped_resumed_and_rewarded()
    {
        Allow("far/4.bin");
        AsVeteran();
        Open<DownloadTip>();
        Station("tip");
        Click("btn_go");
        Open<DownloadGiftView>();
        Reads("btn_down", "DownloadGiftView_700");
        Click("btn_down");
        Reads("btn_down", "DownloadGiftView_800");
        Station("stopped");
        Click("DownloadGiftView/btn_close");

        LeaveOutOfPackage(files: 4, onServer: 3);
        Click("btn_download");
        Reads("lab_txt", "0 of 4 files");
        Stays(() => Web.Count("/far/"), () => Wait(2));
        Click("btn_down");
        Until(() => IsShown("body/btn_get"), seconds: 60);
        Reads("lab_txt", "3 of 4 files (75%), 1 failed");
        Expect(() => Files.ReadText($"{Files.PersistentFolder}/far/3.bin"), "hills");
        Rises(() => Me.bindingDiamond, () => Click("body/btn_get"));
        Dead("body/btn_get");
        Station("claimed");
        Click("DownloadGiftView/btn_close");
        Gone("btn_download");
    }

    public void The_download_goes_on_when_the_player_signs_in_again()
    {
        AsVeteran();
        LeaveOutOfPackage(files: 3, onServer: 3); // they stay there for the next road
        Until(static () => GameDownLoadingManager.Instance.DownCount() == 2, seconds: 30);
        SignInAgain();
        Until(static () => GameDownLoadingManager.Instance.GetDownloadFinish(), seconds: 30);
        AppStart.isSubPackage = false; // for the next road
    }

    private void LeaveOutOfPackage(uint files, uint onServer)
    {
        var table = BaseDataMgr.instance.data![nameof(SysSubcontractVo)] = [];
        for (var id = 1u; id <= files; id++)
        {
            table.Add(id, new SysSubcontractVo { unikey = id, id = id, url = $"far/{id}.bin", re_url = "" });
            if (id <= onServer) Web.Shelf.Put($"/{GameDownLoadingManager.SubPkgDir}/far/{id}.bin", [.. "hills"u8]);
        }
        AppStart.isSubPackage = true;
    }

    private void Claim(string row, string goods)
    {
        Rises(() => Me.gold + Me.bindingDiamond, () => Click($"{row}/btn_get"));
        PopsUp(goods);
        Gone(row);
    }

    /// <summary>Only scripts show these tabs.</summary>
    private void Reveal(string tab)
    {
        var grid = ActivityView.Instance.FindInChild<Grid>("left/grid")!;
        grid.Object.Find(tab)!.SetActive(true);
        grid.Reposition();
        Click(tab);
    }
}

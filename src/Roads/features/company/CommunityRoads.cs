using Lanternvale.ProtocolMirror;

namespace Lanternvale.Roads;

[Spared("CommunityView/name", "CommunityView/bg", Because = "every card brings up the same menu over all the others; it has a road of its own")]
public sealed class CommunityRoads : Road
{
    private static CommunityMode Mode => CommunityMode.Instance;
    private static List<PZoneMoment> Feed => Mode.momentsMsg!.list;

    public void A_profile_is_filled_in()
    {
        AsVeteran();
        OpenOwnPage();
        Click("btn_setting");
        Click("region/city");
        Toast("CommunitySettingView_100");
        Click("provincial");
        Click("The Fens");
        Click("region/city");
        Click("Eelbrook");
        Click("girl");
        CommunitySettingView.Instance.SetDataCallBack(2999, 1, 1);
        Click("btn_save");
        Toast("cannot be your birthday");
        CommunitySettingView.Instance.SetDataCallBack(2001, 1, 19);
        NotSent("76_16");
        Click("birthday/day");
        Scroll("CommunityTimeSetView/day", 1);
        Station("drums");
        Click("btn_ok");
        Station("settings");
        Click("btn_save");
        Reads("address", "The Fens-Eelbrook");
        Reads("constellation", "CommunityView_300");

        Click("desc/tip");
        Type("CommunitySetDescView/desc", "Lamps mended.");
        Click("btn_queding");
        See("Lamps mended.");
        Gone("desc/tip");
        Station("page");
    }

    public void A_moment_is_posted_with_a_picture_shared_and_deleted()
    {
        AsVeteran();
        OpenOwnPage();
        Click("btn_dongtai");
        Click("top_send/btn_send");
        Toast("CommunityDynamicsView_500");
        Type("send/desc", "My [url=x]roof");
        Click("top_send/btn_biaoqing");
        Click("bq/002");
        Device.Picture = PictureFile.EncodePng(new("photo", 2, 2, [255, 200, 90, 255, 240, 90, 90, 255, 90, 200, 255, 255, 120, 220, 120, 255]));
        Click("items/1/add");
        Click("btn_photo");
        See("1/img");
        Station("writing");
        Click("top_send/btn_send");
        Expect(() => Feed[0] is { content: "My [url=x]roof/002", pictures.Count: 1 });
        Wait(2);
        Station("posted");
        Click("moment0/item/0");
        Opened<CommunityShowTextureView>();
        Click("CommunityShowTextureView/mask");

        Click("moment0/btn_share");
        Confirm();
        Toast("LoveControl_200");
        Click("btn_close");
        Open(() => ChatView.Instance.OpenView());
        ClickLink("Have a look");
        See("reply/top_reply");
        Click("reply/btn_back");
        Click("moment0/zhuan");
        Toast("You can post again");
        Click("moment0/del");
        Confirm();
        Expect(() => Feed.TrueForAll(static moment => moment.roleId != Me.Id));
    }

    public void A_hot_moment_is_liked_answered_passed_on_and_reported()
    {
        AsVeteran();
        OpenOwnPage();
        Click("ckb_redian");
        Reads("moment0/name", "Wendeline(S77)");
        Wait(2);
        Station("hot");
        Click("moment1/item/0");
        Opened<CommunityShowTextureView>();
        Station("picture");
        Click("CommunityShowTextureView/mask");
        Click("moment1/xin");
        Reads("moment1/xin/count", "5");

        Click("moment1/bodys/liuyan");
        Station("detail");
        ClickLink("That is my ladder.");
        Type("reply/top_reply/desc", "Is it?");
        Click("reply/btn_reply");
        Sent("76_26");
        Reads("moment1/comment", "Is it?");
        Click("moment1/bodys/liuyan");
        Type("reply/top_reply/desc", "Lovely");
        Click("reply/btn_reply");
        Sent("76_25");
        Click("moment1/report");
        Click("togs/2");
        Station("report");
        Click("btn_report");
        Toast("CommunityControl_100");

        Rises(() => Feed.Count, () => Scroll("dynamics/panel", 40));
        Click("moment1/zhuan");
        Station("forward");
        Click("CommunityForwardView/btn_send");
        Expect(() => Feed[0].roleId == Me.Id && Feed[0].forwardMoment.Count == 1);

        See("btn_tips/hhhd");
        Click("btn_tips");
        Reads("notice0/comment", "You always know what to say.");
        Station("notices");
        Click("notice0/bg");
        Sent("76_29");
        ClickLink("Odette");
        Click("btn_PersonalZone");
        Click("CommunityView_1800");
        See("CommunityView_1700");
        Station("her_page");
        Click("btn_close");
        OpenOwnPage();
        Click("btn_tips");
        Click("top_def/btn_follow");
        See("Odette");
        Station("follows");
    }

    public void Pages_that_were_lost_with_the_link_come_all_the_same()
    {
        AsVeteran(stage: static hero =>
            hero.Record<HomePageRules.HomePage>().Messages.AddRange(Enumerable.Range(1, 70).Select(static i => new PZoneMessage { id = (uint)i, message = "Boo" })));
        LoseAnswer<ZoneMomentsMsg_76_21>(() => Open(static () => CommunityView.Instance.OpenView(Me.Id, false)));
        Expect(static () => Mode.momentsMsg is { list.Count: > 0 });
        Click("ckb_redian");
        LoseAnswer<ZoneMomentsMsg_76_21>(() => Scroll("dynamics/panel", 60));
        Scroll("dynamics/panel", -5);
        Rises(static () => Feed.Count, () => Scroll("dynamics/panel", 60));

        Click("ckb_liuyan");
        LoseAnswer<ZoneMessageMsg_76_2>(() => Scroll("liuyan/list", 60));
        Rises(() => Mode.messagelist.Count, () => Scroll("liuyan/list", 60));
        Expect(() => Mode.messagelist.DistinctBy(static message => message.id).Count() == Mode.messagelist.Count);
    }

    public void Who_reads_on_among_the_followed_stays_there_at_a_new_level()
    {
        AsVeteran(stage: static hero => hero.Record<HomePageRules.HomePage>().Follows.AddRange(hero.World.Cast.Select(static one => one.Id)));
        OpenOwnPage();
        Click("btn_tips");
        Click("top_def/btn_follow");
        Rises(() => Mode.followInfo.Count, () => Scroll("follow/list", 60));
        Open(() => Hero.SetLevel(Me.Level + 1));
        NotSent("76_33"); // which would begin the list anew
    }

    public void A_friends_heart_and_words_come_to_the_open_page()
    {
        AsVeteran();
        OpenOwnPage();
        Click("ckb_liuyan");
        See("It has opinions.");
        Rises(() => int.Parse(Text("liuyan/top/xin")), () => Cast["Odette"].Ask(new Request_76_5 { roleId = Hero.Id }));
        Cast["Odette"].Ask(new Request_76_6 { roleId = Hero.Id, message = "Is that soup?" });
        See("Is that soup?");
        Gone("ckb_liuyan/hhhd");
        Expect(() => Mode.messagelist.DistinctBy(static message => message.id).Count() == Mode.messagelist.Count);
    }

    public void What_nobody_has_read_in_the_guest_book_is_still_marked_at_the_next_visit()
    {
        AsVeteran();
        Cast["Odette"].Ask(new Request_76_6 { roleId = Hero.Id, message = "Is that soup?" });
        Expect(() => Mode.IsShowZoneMessageTip);
        SignInAgain();
        Expect(() => Mode.IsShowZoneMessageTip);
    }

    public void The_menu_offers_less_for_somebody_far_away()
    {
        AsVeteran();
        OpenOwnPage();
        Click("ckb_redian");
        Click("moment0/name");
        Gone("btn_siliao");
        Click("btn_fuzhi");
        Toast("CommunityInteractiveView_100");
        Click("moment1/name");
        Reads("photo/name", "Odette");
        Station("menu");
        Click("btn_pingbi");
        Confirm("Odette");
        Sent("10_36");
        Click("moment1/name");
        Click("btn_siliao");
        Reads("FriendView/right/name", "Odette");
        Click("FriendView/btn_close");
        OpenOwnPage();
        Click("ckb_redian");

        Click("moment0/bodys/liuyan");
        ClickLink("Rusk");
        Click("interactive/btn_add");
        Sent("7_2");
        Click("reply/btn_back");

        Click("moment0/name");
        Click("btn_PersonalZone");
        Reads("diban/title", "Wendeline");
        Gone("ckb_liuyan");
    }

    public void A_page_gets_a_photo_and_is_shown_around()
    {
        AsVeteran();
        OpenOwnPage();
        var wasTold = false;
        Mode.dataUpdated += (_, code) => wasTold |= code == CommunityMode.UPDATE_HEADICON_AFTER_SET;
        Device.Picture = PictureFile.EncodePng(new("photo", 1, 1, [240, 120, 160, 255]));
        Click("addImage");
        Click("btn_photo");
        Expect(() => wasTold);
        Gone("head/none");
        Wait(2);
        Station("photo");

        Click("ckb_liuyan");
        Click("btn_fenxiang");
        Confirm("PersonalZoneView_100");
        Toast("LoveControl_200");
        Click("btn_close");
        Open(() => ChatView.Instance.OpenView());
        ClickLink("Have a look");
        Reads("diban/title", "CommunityView_100");
    }

    public void A_like_reaches_the_notice_of_the_same_moment()
    {
        AsVeteran();
        OpenOwnPage();
        Click("ckb_redian");
        Reads("moment1/xin/count", "4");
        Push(new ZoneReplyCommentTipsMsg_76_27 { tips = [Postings.Of(Hero, Feed[1].id)] });
        Click("moment1/xin");
        Expect(() => Mode.zoneMomentCommentTips[0].likeNum, 5u);
    }

    public void A_notice_that_comes_into_view_is_no_news()
    {
        AsVeteran();
        OpenOwnPage();
        Click("btn_tips");
        Push(new ZoneReplyCommentTipsMsg_76_27 { tips = [Postings.In(Hero)[0]] });
        See("notice0");
        Expect(() => !Mode.IsReplyCommentTips);
    }

    public void What_others_say_about_an_own_moment_is_noticed()
    {
        AsVeteran();
        Postings.In(Hero).Insert(0, Postings.By(Hero, Hero.Server, "New boots."));
        Cast["Odette"].Ask(new Request_76_25 { momentId = Postings.In(Hero)[0].id, content = "I heard them coming." });
        Expect(() => Mode.IsReplyCommentTips);
    }

    public void A_page_that_closes_before_its_feed_has_come_leaves_nothing_to_the_next()
    {
        AsVeteran();
        OpenOwnPage();
        Click("CommunityView/btn_close");
        Open(() =>
        {
            CommunityView.Instance.OpenView(Me.Id, false);
            Until(static () => AppNet.main.Replies.AreAwaited);
            CommunityView.Instance.CloseView();
        });
        Wait(1);
        Open(() => CommunityView.Instance.OpenView(Cast["Odette"].Id, false));
        See("moment0");
    }

    public void The_own_page_bears_a_new_name_at_once()
    {
        AsVeteran();
        OpenOwnPage();
        Click("CommunityView/btn_close");
        Push(new RoleChangeNameMsg_3_7 { id = Me.Id, newName = "Wren" });
        Expect(() => Me.Name, "Wren");
        OpenOwnPage();
        Reads("CommunityView/name", "Wren");
    }

    public void Guests_write_and_the_owner_tidies()
    {
        AsVeteran();
        Open(() => CommunityView.Instance.OpenView(Cast["Rusk"].Id, true));
        Rises(() => Mode.Info!.hot, () => Click("btn_dianzan"));
        Click("btn_liuyan");
        Type("liuyan/top_reply/desc", "Hello, Rusk");
        Click("liuyan/btn_reply");
        Reads("item0/desc", "Hello, Rusk");
        Click("btn_close");

        Until(() => Mode.IsShowZoneMessageTip, HomePageRules.Pause + 1);
        OpenOwnPage();
        Click("ckb_liuyan");
        Gone("ckb_liuyan/hhhd");
        Click("gride/item0");
        Type("liuyan/top_reply/desc", "Any time");
        Click("liuyan/btn_reply");
        Type("liuyan/top_reply/desc", "To all");
        Click("liuyan/btn_reply");
        Expect(() => string.Join(',', Mode.messagelist.Take(2).Select(static message => message.replyName)), ",Rusk");
        Click("liuyan/btn_back");
        Station("guest_book");

        Click("item0/btn");
        Falls(() => Mode.messagelist.Count, () => Click("item0/btn_del"));
        Click("btn_guanli");
        Falls(() => Mode.messagelist.Count, () => Click("item0/rm"));
        Click("btnGiftAdd");
        Click("btn_buy");
        Reads("top/liwu", "5");
        Push(new ZonePlaceGiftMsg_76_7 { code = No.Diamonds.Code });
        Refused(No.Diamonds);
        Reads("top/liwu", "5");
    }

    public void Long_lists_go_on_as_they_are_scrolled()
    {
        AsVeteran(stage: static hero =>
        {
            var page = hero.Record<HomePageRules.HomePage>();
            page.Messages = [.. Enumerable.Range(1, 40).Select(static id => new PZoneMessage { id = (uint)id, name = $"Guest {id}", message = "Good day" })];
            page.Follows = [.. Enumerable.Repeat(hero.World.Cast.First().Id, 40)];
        });
        OpenOwnPage();
        Click("btn_tips");
        Click("tips/top_def/btn_follow");
        Scroll("follow/item2", 40);
        Until(() => Mode.followInfo.Count == 40, Soon);
        Click("ckb_liuyan");
        Scroll("gride/item2", 40);
        Until(() => Mode.messagelist.Count == 40, Soon);
    }

    public void A_beginner_may_leave_no_gifts_and_a_lost_picture_ends_the_wait()
    {
        AsVeteran(level: 39, stage: static hero => hero.Vip = 1);
        OpenOwnPage();
        Click("addImage");
        Toast("from level 40");
        Click("ckb_liuyan");
        Click("btnGiftAdd");
        Toast("PersonalZoneView_2700");
        Files.Write(PictureNames.PathOf("dusk")!, [1, 2, 3]); // a damaged copy
        CommunityShowTextureView.Instance.OpenView(PictureNames.PathOf("dusk")!);
        Opened<CommunityShowTextureView>().CloseView();
        CommunityShowTextureView.Instance.OpenView(PictureNames.PathOf("lost")!);
        Toast("CommunityShowTextureView.Lost");
        Closed<WaitingView>();
    }

    private void OpenOwnPage()
    {
        Click("btn_community");
        See("moment0");
    }

    private static void Opens(CommunityView view) => view.OpenView(MeVo.instance.Id, false);

    private static void Opens(CommunityShowTextureView view) => view.OpenView(PictureNames.PathOf("dusk")!);

    private void Opens(CommunityForwardView view) => view.OpenView(Postings.In(Hero)[0]);

    private void Opens(CommunityReportView view) => view.OpenView(Postings.In(Hero)[0]);
}

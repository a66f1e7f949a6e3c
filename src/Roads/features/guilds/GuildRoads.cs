using Lanternvale.ProtocolMirror;
using Guild = Lanternvale.PracticeServer.Rules.Guild;

namespace Lanternvale.Roads;

/// <summary>Finding a guild and running it. The veteran leads the Kettle.</summary>
[Quiet("31_9"), Quiet("31_10"), Quiet("31_14")]
[Spared("OtherGuildView", "GuildInfoView", "GuildMemberView", "GuildBenefitView", "GuildActivityView",
    "GuildRuleView", Because = "they are parts of a window, and pressed with that")]
[Spared("GuildView/item", Because = "a member's row opens a menu over all the rest; the roads press it")]
[Excused("a new sign-in with GuildGiftView", Because = "the members are fetched with the guild's own window, which leads there")]
public sealed partial class GuildRoads : Road
{
    private static GuildMode Mode => GuildMode.Instance;

    private Guild Own => Hero.Guild()!;

    public void A_guild_is_founded_and_somebody_applies()
    {
        AsVeteran(stage: Guilds.LeaveGuild);
        Expect(() => Mode.ShowTips); // never looked at
        RaiseMenu();
        Click("btn_zongpai");
        Opened<GuildJoinView>();
        Expect(() => !Mode.ShowTips);
        Click("Guild.Found");
        Station("founding");
        Found("A");
        Toast("Guild.NameLengthInvalid");
        ChatMode.Instance.FilterStringName = ["rude"];
        Found("Rude");
        Toast("GuildView_1000");
        Expect(() => Find<TextInput>("create/inp_zongpaimingcheng").Text, "");
        Found(" [b]Tea ");
        Falls(() => Me.gold, () => Confirm("GuildView_1100"));
        Closed<GuildJoinView>();
        Opened<GuildView>();
        Reads("guildname/value", "[b]Tea");
        Reads("obj/guildName", "[b]Tea [Master]");

        Expect(() => Mode.havNewApply);
        Click("ckb_member");
        Click("btn_apply");
        Click("apply/btn_refresh");
        Click("btn_accept", beside: "Linnet");
        Expect(() => Cast["Linnet"].Post(), GuildPosition.Trainee);
        Open(Mode.Hiring);
        Expect(() => Own.Applicants.Count, 1);

        void Found(string name)
        {
            Type("create/inp_zongpaimingcheng", name);
            Click("create/btn_create");
        }
    }

    public void The_list_is_paged_searched_and_applied_to()
    {
        AsVeteran(level: 50, stage: Guilds.LeaveGuild);
        RaiseMenu();
        Click("btn_zongpai");
        Reads("presidentname", "Odette");
        Station("list");
        Scroll("guildlist/ScrolView/grid/item2", 20);
        Click("Seconds");
        Reads("menxun/content", "hungry again");
        Click("btn_join", beside: "Ladles");
        Refused(GuildRules.TooLow);

        Search("tea");
        Toast("GuildView_1300");
        Search("999");
        Refused(GuildRules.NoSuchGuild);
        See("Guild.NoneFound");
        Dead("btn_contact_owner");
        Guild.Find(Hero.World, GuildMode.SchoolId)!.Notice = "";
        Search("10000");
        Reads("menxun/content", "GuildInfoView_700");
        Gone("menxun/none");
        Gone("btn_contact_owner");
        Dead("btn_onekey_apply");
        Search("2");
        Reads("item0/num", "8/50"); // with the places of trainees
        Click("btn_apply_enter");
        Toast("GuildControl_600");
        Opened<GuildView>();
        Reads("guildname/value", Cast.ThirdStep);

        Click("ckb_member");
        Click("btn_leave");
        Confirm("GuildMemberView_100");
        Closed<GuildView>();
        Open(UIGuideConst.UI_GUIDE_GUILD);
        Click("btn_onekey_apply");
        Toast("GuildControl_1800");
        Opened<GuildView>();
        Reads("guildname/value", Cast.NightReaders);

        void Search(string words)
        {
            Type("search/inp_zongpaimingcheng", words);
            Click("btn_ss");
        }
    }

    public void Who_applies_again_is_answered_although_the_first_answer_never_came()
    {
        AsVeteran(stage: Guilds.LeaveGuild);
        Guild.Find(Hero.World, 2)!.Applicants.Add(Member.Of(Hero)); // the game was closed before it came
        Open(() => Mode.JoinGuild(2));
        Expect(() => Me.guildName, Cast.ThirdStep);
    }

    public void The_first_guild_gives_enough_for_a_first_lesson_once()
    {
        AsBeginner(level: 20);
        Join(Hero, 1, GuildPosition.Trainee);
        Join(Hero, 2, GuildPosition.Trainee);
        Expect(() => Hero.Record<Mailbox>().Letters.Count(static letter => letter.Title == "Welcome to the hearth"), 1);
        Open(() => AppNet.gameNet.send(Module_12.write_12_4(Hero.Record<Mailbox>().Letters[0].Id)));
        Expect(() => GuildMode.Instance.Devotion, 100u);
        Open(UIGuideConst.UI_GUIDE_SKILL_REFINE);
        Rises(() => Me.refineSkills.Sum(static id => id), () => Click("btn_upgrade"));
    }

    public void Another_players_guild_stays_in_view_and_its_master_is_written_to()
    {
        AsVeteran();
        Open(() => OtherInfoView.Instance.OpenView(Cast["Corin"].Id));
        Click("fml/btn");
        Reads("item0/fmlname", Cast.ThirdStep);
        Open(() => Mode.GetOtherGuildInfo(2, true)); // a page that comes late
        Wait(1);
        Reads("item0/fmlname", Cast.ThirdStep);
        Dead("btn_apply_enter");
        Click("btn_join");
        Refused(GuildRules.HasGuild);
        Click("btn_contact_owner");
        Closed<GuildJoinView>();
        Opened<FriendView>(); // over the card
    }

    public void The_first_page_edits_the_notice_renames_buys_fund_and_recruits()
    {
        AsVeteran();
        OpenGuild();
        Station("about");
        Type("info/notice", "Soup at [b]six.");
        Until(() => Own.Notice == "Soup at [b]six.", 11);
        Type("info/notice", "");
        Open(() => Mode.GetGuildBaseInfo(Me.guildId)); // no news brings the old one back
        Until(() => Own.Notice == "", 11);
        Type("info/notice", new string('z', 130));
        Click("ckb_member"); // leaving sends it
        Until(() => Own.Notice == new string('z', GuildMode.LongestNotice), Soon); // the field takes no more than the board
        Click("ckb_info");

        Click("changename");
        Type("create/input", "UrnClub");
        Station("rename");
        Click("create/btn_create");
        Reads("guildname/value", "UrnClub");

        Click("btn_build");
        Click("maintainfee/add");
        Falls(() => Me.diamond, () => Confirm("2000"));
        Reads("fund/value", "38000");
        Click("btnHiring");
        Confirm("500");
        Reads("fund/value", "37500");
        Click("fund/help");
        Opened<TextTipsView>();
        Station("upkeep");
        Expect(() => Own.Applicants.Count, 5);
    }

    public void A_call_for_recruits_is_answered_from_the_chat()
    {
        AsVeteran(stage: Guilds.LeaveGuild);
        Cast["Odette"].Ask(new Request_31_21());
        Click("ChatSmallView/btn_chat");
        See("Readers has room");
        Station("call");
        ClickLink("guild_hiring#1");
        Expect(() => Me.guildName, Cast.NightReaders);
        See("btn_zongpai");
    }

    public void The_guild_rises_while_the_fund_lasts()
    {
        AsVeteran();
        OpenGuild();
        Click("btn_build");
        Click("btn_upgrade");
        Reads("tanchuang1/fund/value", "36000/30000");
        Falls(() => Me.gold, () => Click("btn_queding"));
        Closed<GuildUpgradeView>();
        Reads("elite/value", "/4");
        Click("btn_upgrade");
        Dead("btn_queding");
        Station("too poor");
        Click("tanchuang1/btn_close");

        Own.Level = 5;
        Open(() => Mode.GetGuildBaseInfo(Me.guildId));
        Reads("btn_upgrade", "GuildInfoView_500");
        Dead("btn_upgrade");
    }

    public void Posts_change_members_go_and_the_guild_is_handed_over()
    {
        AsVeteran();
        OpenGuild("ckb_member");
        Reads("item0/rolename", Hero.Name);
        Station("members");
        Click("item0/rolename");
        Closed<GuildRuleView>();
        Click("btn_leave");
        Confirm();
        Refused(GuildRules.HandOverFirst);

        Scroll("members/ScrolView/grid/item2", 20);
        Click("Briar");
        Station("menu");
        Click("btn_conversion");
        Reads("office", "GuildMode_Pos4", beside: "Briar");
        Deal("Clem", "btn_promote", "GuildMode_Pos3");
        Click("Clem");
        Click("btn_reduce");
        Confirm("Clem");
        Reads("office", "GuildMode_Pos4", beside: "Clem");
        Click("Clem");
        Click("btn_kick");
        Gone("Clem");
        Expect(() => Mode.Own!.info.memberNum, (byte)Own.FullMembers);

        Click("btn_batch");
        Click("del", beside: "Briar");
        Station("batch");
        Confirm("Briar");
        Expect(() => Cast["Briar"].Guild() == null);
        Click("ckb_info");
        Click("ckb_member");
        Reads("btn_batch", "GuildMemberView_400");
        Gone("item8/del");

        Click("Hesper");
        Click("btn_assign");
        Confirm("Hesper");
        Reads("office", "GuildMode_Pos1", beside: "Hesper");
        Reads("item0/office", "GuildMode_Pos2");
        Click("btn_leave");
        Confirm();
        Closed<GuildView>();
        Expect(() => Me.guildPosition, (byte)0);

        void Deal(string who, string button, string post)
        {
            Click(who);
            Click(button);
            Reads("office", post, beside: who);
        }
    }

    public void A_notice_that_somebody_else_writes_is_read_at_once()
    {
        AsVeteran();
        OpenGuild();
        Cast["Hesper"].Ask(new Request_31_5 { announcement = "Soup at nine." });
        Expect(() => Find<TextInput>("info/notice").Text, "Soup at nine.");
    }

    public void Whoever_comes_or_goes_elsewhere_changes_the_open_list()
    {
        AsVeteran();
        OpenGuild("ckb_member");
        See("Hesper");
        var post = Own.MemberOf(Cast["Hesper"].Id)!.Post;
        Join(Cast["Hesper"], 2, GuildPosition.NormalMember);
        Gone("Hesper");
        Join(Cast["Hesper"], Own.Id, post);
        See("Hesper");
    }

    public void A_long_list_is_not_thrown_back_to_its_start_by_news_of_a_mate()
    {
        AsVeteran(stage: static hero =>
        {
            foreach (var one in hero.World.Cast.ToList()) Join(one, hero.Guild()!.Id, GuildPosition.NormalMember);
        });
        OpenGuild("ckb_member");
        Open(() => Mode.GetGuildMembersInfo(Me.guildId, fromFirst: false));
        Expect(() => Mode.OwnMembers!.page == 2 && Mode.OwnMembers.sum > 2);
        var unread = Own.Heroes.First(static hero => Mode.GetMember(Mode.OwnMembers!.list, hero.Id) == null);
        Stays(() => Mode.OwnMembers?.page, () =>
        {
            Join(unread, Own.Id, GuildPosition.EliteMember);
            Expect(() => Mode.GetMember(Mode.OwnMembers!.list, unread.Id) != null);
        });
    }

    public void The_menu_of_a_member_befriends_shows_and_whispers()
    {
        AsVeteran(stage: hero => hero.Befriend(hero.World.Cast["Hesper"]));
        OpenGuild();
        Click("Hesper");
        Reads("btn_friend", "PlayerActions.Friend");
        Click("btn_friend");
        Toast("GuildRuleView_300");
        Click("btn_look");
        Opened<OtherInfoView>();
        Open(() => OtherInfoView.Instance.CloseView());
        Click("Hesper");
        Click("menu/btn_chat");
        Closed<GuildView>();
        Opened<FriendView>();
    }

    public void Applications_are_answered_and_logged()
    {
        AsVeteran();
        Own.Applicants.Add(Member.Of(Cast["Linnet"]));
        OpenGuild("ckb_member");
        See("btn_apply/hhhd");
        Click("btn_manage");
        Type("limit/input", "999");
        Click("btn_left");
        Reads("limit/input", "149");
        Type("limit/input", "7");
        Click("btn_right");
        Station("level");
        Click("limit/btn_ok");
        Expect(() => Own.LowestLevel, (byte)49);
        Click("limit/btn_close");

        Click("btn_apply");
        Reads("apply/tip", "49");
        Station("applications");
        var first = Text("apply/item0/rolename");
        Click("apply/btn_chat", beside: "Linnet");
        Reads("FriendView/right/name", "Linnet");
        Click("FriendView/btn_close");
        Rises(() => Own.Members.Count, () => Click("item0/btn_accept"));
        Expect(() => Mode.Own!.info.memberNum, (byte)Own.FullMembers);
        Falls(() => Own.Applicants.Count, () => Click("item0/btn_reject"));
        Click("auto");
        Expect(() => Own.LetsAllIn);
        Click("apply/btn_refresh");
        Reads("apply/btn_refresh", "(5)");
        Dead("apply/btn_refresh");
        Click("btn_clear");
        See("Guild.NoApplicants");
        Click("GuildNewView/btn_close");
        OpenGuild("ckb_member");
        Click("btn_apply");
        Dead("btn_clear");
        Gone("btn_apply/hhhd");
        Until(() => Find<Button>("apply/btn_refresh").isEnabled, 6);
        Dead("btn_clear");

        Click("btn_log");
        Reads("item0/content", $"{first} joined");
        Station("log");
        Scroll("log/ScrolView/grid/item2", 20);
        See("founded the guild");
        Click("log/btn_refresh");
        Sent("31_15");
    }

    public void The_dot_goes_with_the_last_application()
    {
        AsVeteran();
        OpenGuild("ckb_member");
        Click("btn_apply");
        Cast["Linnet"].Ask(new Request_31_11 { guildId = Own.Id });
        Expect(() => Mode.havNewApply);
        Click("apply/btn_clear");
        Expect(() => !Mode.havNewApply);
        Cast["Linnet"].Ask(new Request_31_11 { guildId = Own.Id });
        Expect(() => Mode.havNewApply);
        Open(Mode.DismissGuild);
        Expect(() => !Mode.havNewApply);
    }

    public void Who_has_applied_is_still_marked_at_the_next_visit()
    {
        AsVeteran();
        Cast["Linnet"].Ask(new Request_31_11 { guildId = Own.Id });
        Expect(() => Mode.havNewApply);
        SignInAgain();
        Expect(() => Mode.havNewApply);
    }

    public void Who_is_admitted_and_promoted_around_a_lost_link_knows_it()
    {
        AsVeteran(stage: Guilds.LeaveGuild);
        var hero = Hero;
        BreakTheLink();
        Join(hero, 2, GuildPosition.NormalMember); // the hero has no body yet
        Arrive(0);
        Expect(() => (Me.guildId, Me.guildPosition), (2u, (byte)GuildPosition.NormalMember));
        var guild = Own;
        BreakTheLink(() => guild.Appoint(guild.MemberOf(hero.Id)!, GuildPosition.EliteMember));
        Arrive(0);
        Expect(() => Me.guildPosition, (byte)GuildPosition.EliteMember);

        void BreakTheLink(Action? meanwhile = null)
        {
            hero.Session!.Drop();
            meanwhile?.Invoke();
            Until(() => hero.Session != null && hero.Place?.Visitors.Contains(hero) == false, 20);
        }
    }

    public void An_ordinary_member_may_look_but_not_touch()
    {
        AsVeteran(stage: hero => Join(hero, 1, GuildPosition.NormalMember));
        Own.LetsAllIn = true;
        Own.Applicants.Add(Member.Of(Cast["Linnet"]));
        OpenGuild();
        Gone("notice/edit");
        Click("btn_build");
        Own.Appoint(Own.MemberOf(Hero.Id)!, GuildPosition.VicePresident);
        See("btnHiring");
        Own.Appoint(Own.MemberOf(Hero.Id)!, GuildPosition.NormalMember);
        Gone("btnHiring");
        Click("ckb_member");
        Click("btn_list");
        Own.Appoint(Own.MemberOf(Hero.Id)!, GuildPosition.EliteMember);
        Expect(() => Me.guildPosition, (byte)GuildPosition.EliteMember);
        Opened<GuildJoinView>(); // a new post is no new guild
        Click("GuildJoinView/btn_close");
        Own.Appoint(Own.MemberOf(Hero.Id)!, GuildPosition.NormalMember);
        Gone("btn_batch");
        Click("btn_apply");
        See("Linnet");
        NotSent("31_17");
        Click("btn_accept");
        Toast("GuildApplyItem_200");
        Click("btn_clear");
        Toast("GuildMemberView_600");
        NotSent("31_54");

        Cast["Odette"].Ask(new Request_31_3 { operation = GuildConst.MEMBER_OPER_KICK, roleId = Hero.Id });
        Closed<GuildView>();
    }

    public void The_school_tells_little_and_is_left_without_a_question()
    {
        AsVeteran(stage: hero => Join(hero, GuildMode.SchoolId, GuildPosition.Trainee));
        OpenGuild();
        Reads("info/notice", "GuildInfoView_700");
        Click("ckb_member");
        Expect(() => Text("item0/job") + Text("item0/total"), "");
        Click("btn_leave");
        Closed<GuildView>();
    }

    public void The_panels_without_a_door_open_all_the_same()
    {
        AsVeteran();
        OpenGuild();
        Open<GuildManageView>();
        Reads("type/value", "Guild.AceeptType3");
        Click("type/btn_right");
        Reads("type/value", "Guild.AceeptType1");
        Station("manage");
        Click("btn_notice");
        Toast("GuildManageView_500");
        Type("manage/notice", "Back soon.");
        Click("btn_notice");
        Expect(() => Own.Notice, "Back soon.");
        Click("btn_others");
        Sent("31_8");
        Station("others");
        Click("zplb/btn_return");
        Click("manage/btn_close");

        Hero.LeaveGuild();
        Closed<GuildView>();
        Open(() => GuildSeeView.Instance.ShowWindow(1));
        Reads("post", "GuildMode_100", beside: "Odette");
        Reads("login", "Guild.OffLine", beside: "Goldie");
        Station("see");
        Click("btn_apply");
        Closed<GuildSeeView>();
    }

    private static void Opens(GuildSeeView view) => view.ShowWindow(1);

    private void Opens(GuildSalaryView view) => OpensWithGifts(view);

    private void Opens(GuildGiftView view) => OpensWithGifts(view);

    /// <summary>The guild's own panel asks for them before it opens these.</summary>
    private void OpensWithGifts(IView view)
    {
        GuildMode.Instance.GetGuildGiftInfo();
        Until(static () => GuildMode.Instance.GiftInfo != null);
        view.OpenView();
    }

    private static void Join(Hero hero, uint guild, GuildPosition post)
    {
        hero.LeaveGuild();
        Guild.Find(hero.World, guild)!.Admit(Member.Of(hero), post);
    }

    private void OpenGuild(string? tab = null)
    {
        RaiseMenu();
        Click("btn_zongpai");
        Reads("memberlist/item0/rolename", Hero.Name);
        if (tab != null) Click(tab);
    }
}

using Lanternvale.ProtocolMirror;

namespace Lanternvale.Roads;

// What a guild gives its members.
public sealed partial class GuildRoads
{
    public void Prayers_bring_devotion_until_they_are_used_up()
    {
        AsVeteran(stage: static hero => hero.Daily("slay.rounds").Use(3)); // or the hunt would keep the dot lit
        OpenGuild("ckb_activity");
        See("ckb_activity/hhhd");
        Station("activities");
        Click("btn_open", beside: "Prayers");
        Reads("Reward/num", "number 1");
        Station("prayers");
        Falls(() => Me.gold, () => Click("1/btn_ok"));
        Expect(() => Mode.Devotion, 2020u);
        Closed<CommonNewItemsAlertView>();
        Click("2/btn_ok");
        Falls(() => Hero.Count(Currency.BoundDiamonds), () => Confirm("20 bound"));
        Closed<CommonNewItemsAlertView>();
        Click("3/btn_ok");
        Confirm("100 diamonds");
        Closed<CommonNewItemsAlertView>();
        Reads("info/tip", "0/3");
        Dead("1/btn_ok");
        Dead("3/btn_ok");
        Click("GuildQifu/btn_close");
        Gone("ckb_activity/hhhd");
        Expect(() => !Mode.ShowTips);

        Own.Record<SlayRules.Hunt>().Harm[Hero.Id] = 1_000_000;
        Click("btn_open", beside: "Prayers");
        Advance(TimeSpan.FromDays(1));
        Reads("info/tip", "3/3");
        Click("GuildQifu/btn_close");
        See("btn_open/hhhd", beside: "Guild Hunt"); // for a new beast
    }

    public void A_skill_rises_and_lack_of_devotion_leads_to_prayer()
    {
        AsVeteran(level: 20);
        OpenGuild("ckb_benefit");
        Click("btn_open", beside: "Guild Habits");
        Reads("item4/unlock/name", "21");
        Click("left/item1");
        Click("left/item5"); // not there yet
        Reads("right/name", "Borrowed Strength");
        Station("skills");
        Rises(Mode.GetGuildSkillFightPoint, () => Click("btn_learn"));
        Reads("now/value", "+20");
        Rises(() => Hero.Sheet().attr.fightPoint, () => Click("btn_learn"));
        See("toptip");
        Click("btn_learn");
        Refused(DevotionRules.TopSkill);

        Hero.Set(DevotionRules.Devotion, 0);
        Hero.Give(Item(DevotionRules.Devotion, 99));
        Click("left/item0");
        Click("btn_learn");
        NotSent("31_37");
        Closed<GuildSkillView>();
        Opened<GuildQifuView>();

        Hero.LeaveGuild();
        Closed<GuildView>();
        Open(UIGuideConst.UI_GUIDE_GUILD_SKILL);
        Toast("GuildSkillView_600");
    }

    public void The_shop_counts_down_and_minds_purse_and_post()
    {
        AsVeteran();
        OpenGuild("ckb_benefit");
        Click("btn_see", beside: "Guild Shop");
        Rises(() => InBag(100001), () => Click("item0/btn_get"));
        Reads("item0/times", "4/5");
        Falls(() => Mode.Devotion, () => Click("item2/btn_get"));
        See("item2/btn_get/dis");
        Click("item2/btn_get");
        Toast("GuildShopView_1000");
        NotSent("31_69");
        Falls(() => int.Parse(Text("GuildShopView/fund/value")), () => Click("item6/btn_get"));
        Station("shop");

        Hero.Set(Currency.BoundDiamonds, 0);
        Expect(() => Me.GetMoneyByType(StoreShopConst.MoneyType.Diam_Bind) == 0);
        Click("item3/btn_get");
        Falls(() => Me.diamond, () => Confirm("30 bound"));
        Hero.Pay(Item(DevotionRules.Devotion, Hero.Count(DevotionRules.Devotion)));
        Expect(() => Text("devotion/value"), "0");
        Click("item1/btn_get");
        Toast("GuildShopView_300");

        Join(Hero, 1, GuildPosition.Trainee);
        Closed<GuildShopView>(); // it was the old guild's
        Open(UIGuideConst.UI_GUIDE_GUILDSHOP);
        Reads("item4/getdesc", "GuildShopView_700");
        Reads("item6/getdesc", "GuildShopView_600");
        Station("trainee");
        Own.Fund = 0;
        Advance(TimeSpan.FromDays(1));
        Expect(() => Hero.Post(), GuildPosition.NormalMember);
        Expect(() => Own.Health == GuildConst.MAX_HEALTH);
        Own.Appoint(Own.MemberOf(Hero.Id)!, GuildPosition.VicePresident); // who may not raise it
        Own.Fund = (uint)Own.Limits.need_fund + Own.Limits.consume_fund;
        Rises(() => Own.Level, () => Advance(TimeSpan.FromDays(1)));
    }

    public void The_depot_takes_a_bid_and_lets_the_master_throw_things_out()
    {
        AsVeteran();
        OpenGuild("ckb_benefit");
        Click("btn_see", beside: "Depot");
        Expect(() => Find("content/grid").Children.Count(static slot => slot.ActiveSelf), 60);
        Reads("right/name", "Night Warden's Hood");
        Falls(() => Mode.Devotion, () => Click("btn_bid"));
        See("uptips");
        Dead("btn_bid");
        Expect(() => Find("content/grid").Children.Count(static slot => slot.ActiveSelf), 60);

        Click("left/btn_batch");
        Expect(() => Count("deltag"), 9); // three have bids
        Station("depot");
        Click("deltag");
        Confirm("Sun Stone");
        Expect(() => Count("deltag"), 8);
        Expect(() => DepotRules.Of(Own).Count, 11);

        Rises(() => Own.Log.Count(static line => line.type == (byte)OperLogType.TYPE_15), () => Advance(TimeSpan.FromDays(1)));
        Expect(() => DepotRules.Of(Own).Count(static lot => lot.Bidders.Exists(PracticeServer.Cast.Has)), 1);
    }

    public void Gift_boxes_salary_and_dice_run_out()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUILD_SALARY); // before the guild's window has asked for it
        Reads("salary/value", "20000");
        Click("GuildSalary/btn_close");
        OpenGuild("ckb_benefit");
        Station("benefits");
        Click("btn_open", beside: "Weekly Gift");
        Rises(() => Me.gold, () => Confirm("GuildView_2400"));
        Closed<CommonNewItemsAlertView>();
        Reads("ext", "4/5", beside: "Weekly Gift");
        Dead("btn_open", beside: "Weekly Gift");

        Click("btn_see", beside: "Gift Boxes");
        Click("btn_present", beside: "Hesper");
        Reads("GuildGiftBox/count", "4/5");
        Gone("Hesper");
        Station("boxes");
        Click("GuildGiftBox/btn_close");

        Click("btn_see", beside: "Salary");
        Reads("item0/active", "8000");
        Station("salary");
        Click("GuildSalary/btn_close");

        Click("ckb_activity");
        for (var left = 2; left >= 0; left--)
        {
            Rises(() => Me.gold, () => Click("btn_open", beside: "Lucky Dice"));
            Closed<CommonNewItemsAlertView>();
            Reads("ext", $"{left}/3", beside: "Lucky Dice");
        }
        Click("btn_open", beside: "Lucky Dice");
        Toast("GuildActivityItem_600");
        NotSent("31_48");
    }

    public void At_the_hearth_stands_the_beast_and_a_robber_is_seen_off()
    {
        AsVeteran();
        var home = Hero.Map;
        OpenGuild("ckb_activity");
        Click("btn_see", beside: "The Good Beast");
        Arrive(HearthRules.Hearth);
        Until(() => AppMap.Instance.GuildTemperance?.GoBase is { } beast && Vector3.Distance(beast.Transform.Position, Here) < 4.5f, 15);
        Station("beast");
        Tap(AppMap.Instance.GuildTemperance!);
        Toast("The Guild's Good Beast, level ");

        var robber = AppMap.Instance.GetServerNpc($"{HearthRules.FirstRobber}")!;
        WalkTo(robber.GoBase.Transform.Position, near: 2.5f);
        Tap(robber);
        See("Chase him (0/3)");
        Station("robber");
        Click("Call the guild");
        Arrive(HearthRules.Hideout);
        Expect(() => Hero.Place!.Beasts.Count, 3);
        Station("hideout");
        foreach (var foe in Hero.Place!.Beasts.ToArray()) Hero.Place.Fell(foe, Hero);
        Opened<CommonNewItemsAlertView>();
        Expect(() => Mode.Devotion, 2030u);
        Arrive(HearthRules.Hearth);
        Tap(AppMap.Instance.GetServerNpc($"{HearthRules.FirstRobber}"));
        See("Chase him (1/3)");
        Open(() => NpcDialogView.Instance.CloseView());

        Click("ChatSmallView/btn_chat");
        Click("ChatView/btn_zongpai");
        See("I am going after a robber");
        Open(() => ChatView.Instance.CloseView());
        Click("quit/btn_exit");
        Arrive(home);
    }

    public void Wicks_are_gathered_for_the_guild_until_the_round_ends()
    {
        AsVeteran();
        See("btn_mTask");
        See("btn_robber");
        OpenGuild();
        Click("btn_back_map");
        Arrive(HearthRules.Hearth);
        Expect(() => AppMap.Instance.trapList.Count, 6);
        WalkTo(AppMap.Instance.trapList.Select(static wick => wick.GoBase.Transform.Position).MinBy(static place => Vector3.Distance(place, Here)), near: 1);
        Toast("Wicks for the guild: 40");
        Reads("scoreInfo", "40");
        Station("hearth");
        Advance(TimeSpan.FromSeconds(Hero.Clock.Until(HearthRules.Mine.In(Hero.World).Closes) + 1));
        See("Score: 40");
        Gone("scoreInfo");
        Expect(() => AppMap.Instance.serverNpcList.Count, 0);
    }

    public void Yesterdays_wicks_are_paid_for_though_the_next_round_is_on()
    {
        AsVeteran();
        Expect(() => HearthRules.Mine.In(Hero.World).IsOpen);
        Own.Record<HearthRules.Doings>().Miners.Add(Hero.Id);
        Hero.World.KeptUntil -= WorldClock.Day; // no game has been running since
        HearthRules.On(Hero.World, new Started());
        See("Guild task done!");
    }

    public void The_guilds_channel_carries_lines_among_members_only()
    {
        AsVeteran();
        Click("ChatSmallView/btn_chat");
        Click("ChatView/btn_zongpai");
        Type("inp_msg", "Who has the lid?");
        Click("bottom/btn_send");
        See("Who has the lid?");
        Cast["Odette"].Ask(new Request_10_1 { chatType = ChatRules.ToGuild, content = "Chapter nine.", soundId = "" });
        Cast["Hesper"].Ask(new Request_10_1 { chatType = ChatRules.ToGuild, content = "Under the cat.", soundId = "" });
        See("Under the cat.");
        Gone("Chapter nine.");
        Station("channel");
    }

    public void The_store_shows_the_merit_that_comes_with_devotion()
    {
        AsVeteran(stage: hero => hero.Set(Currency.GuildMerit, 7000));
        Open(() => MallShopView.Instance.OpenView(MallShopView.OpenType.Conversion, StoreShopConst.StoreType.SHOPTYPE_GUILD));
        Expect(() => Mode.contribution, 7000u);
        Station("store");
        Rises(() => Mode.contribution, () => Hero.Ask(new Request_31_40 { type = 1 }));
    }
}

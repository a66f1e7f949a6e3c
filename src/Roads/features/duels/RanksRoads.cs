namespace Lanternvale.Roads;

public sealed class RanksRoads : Road
{
    private const string Rows = "oncenter";

    private static RankMode Mode => RankMode.Instance;

    public void Every_ranking_has_its_list_its_pages_and_its_model()
    {
        AsVeteran();
        Click("btn_paihang");
        Reads("fenlei/zhanli", "Power");
        Reads("numvalue", $"{RankRules.EntryOf(Hero, RankRules.Ranking(Hero.World, RankMode.FIGHT))!.pos}");
        Station("power");
        Click("tabel/level");
        Click($"{Rows}/2");
        Reads("left/name", RankRules.Ranking(Hero.World, RankMode.LEVEL)[2].role[0].name);
        Click($"{Rows}/9"); // at the end of a page comes the next
        See($"{Rows}/19");
        foreach (var last in (int[])[19, 29, 39]) Click($"{Rows}/{last}");
        Reads($"{Rows}/40/name", "Yarrow"); // the cast and the player
        Stays(() => Count($"{Rows}/40"), () => Hero.SetLevel(Me.Level + 1));

        foreach (var tab in (string[])["battle", "charm", "copy", "guild", "pet", "wind", "mount", "sprites", "shenbing", "dancer", "spellbook", "huanling"])
        {
            Click($"tabel/{tab}");
            Expect(() => IsShown("left/modelbg") && Find<ModelStage>("left/modelbg").Model != null);
            if (tab is "pet") Gone("left/vip");
            if (tab is "battle" or "guild" or "pet" or "mount" or "sprites") Station(tab);
        }
        Click("tabel/level");
        NotSent("20_1");
        Click($"{Rows}/0/name");
        Closed<TopListView>();
        Opened<OtherInfoView>();

        FlowerRules.Deliver(Hero, Cast["Odette"], FlowerRules.Rose, 100, "");
        Open(UIGuideConst.UI_GUIDE_RANK_WEEK);
        Reads("title_bg/title", "TopListView_200");
        Reads($"{Rows}/0/name", Me.Name!);
        Click("rottenEggs");
        Reads("fenlei/zhanli", "RoleRankView_413");
        Station("week");
    }

    public void Who_has_read_on_in_one_ranking_sees_the_new_day_in_the_others()
    {
        AsVeteran();
        Click("btn_paihang");
        Click("tabel/level");
        Click($"{Rows}/9");
        See($"{Rows}/19");
        Advance(TimeSpan.FromDays(1));
        See($"{Rows}/19");
        Click("tabel/fight");
        Sent("20_1");
    }

    public void A_late_page_belongs_to_its_tab()
    {
        AsVeteran();
        Click("btn_paihang");
        Reads("fenlei/zhanli", "Power");
        Open(() => Find<Toggle>("tabel/charm").Value = true);
        Open(() => Find<Toggle>("tabel/level").Value = true);
        Reads("left/name", RankRules.Ranking(Hero.World, RankMode.LEVEL)[0].role[0].name);
        Click("tabel/charm");
        NotSent("20_1");
        Reads("left/name", RankRules.Ranking(Hero.World, RankMode.CHARM)[0].role[0].name);
    }

    public void A_refused_ranking_is_empty()
    {
        AsVeteran();
        Server.Faults.IsSilent = true;
        Click("btn_paihang");
        Sent("20_1");
        Server.Faults.IsSilent = false;
        Push(new RankInfoMsg_20_1 { code = No.SuchThing.Code });
        Refused(No.SuchThing);
        See("TopListView/none");
    }

    public void The_goal_of_a_contest_is_met_and_claimed()
    {
        AsVeteran(level: 59);
        Click("btn_kfhd");
        Dead("btn_reward");
        Gone("20001/hhhd");
        Hero.SetLevel(60);
        See("20001/hhhd");
        Station("level");
        Rises(() => Hero.Count(Currency.Gold), () => Click("btn_reward"));
        Gone("20001/hhhd");
        Reads("btn_reward/label", "TopListActivitiesInfoView_300");
        Click("20031");
        See("for each member");
        Station("guilds");
        Click("20027");
        Reads("lab_time", "TopListActivitiesInfoView_900");
        Dead("btn_reward");
        Click("20004");
        Reads("lab_look", "Climb on");
        See("Landing 5");
        Station("tower");

        Advance(TimeSpan.FromDays(1));
        See("20004/disable");
        Expect(() => Find<BoxCollider>("20004").Enabled, false);
        Click("btn_rank");
        See("kfinfo");
        Reads("fenlei/zhanli", "Floor"); // the contest stays in view when it ends
        Expect(() => Text("right/Time"), "");
        Click("TopListView/btn_close");

        Push(new RankOpenActivityMsg_20_2());
        Closed<TopListActivitiesView>();
        Gone("btn_kfhd");
    }

    public void Couples_are_ranked_and_marriage_waits_for_level_forty()
    {
        AsVeteran(level: 39, map: 10001);
        MarryMode.Instance.Firstmarry();
        Click("btn_QingRen");
        Reads("doublename/name1", "Odette");
        Reads("tipstime/time", TimeUtil.GetCountdown(Mode.SecondsLeft(Mode.LoverTopList))[..2]);
        Station("couples");
        Click("btn_marry");
        Toast("LoverTopListView_200");
        Hero.SetLevel(40);
        Expect(() => Me.Level, 40);
        Click("btn_marry");
        Closed<LoverTopListView>();
    }

    public void The_best_climber_gets_mail_when_the_contest_ends()
    {
        AsVeteran(stage: static hero => hero.Record<TowerRules.Climb>().Best = 10027);
        Advance(TimeSpan.FromDays(1));
        Open<MailView>();
        See("Highest Climb");
    }

    public void A_contest_that_ended_while_no_game_was_running_is_paid_at_the_next_start()
    {
        AsVeteran(stage: static hero => hero.Record<TowerRules.Climb>().Best = 10027);
        Hero.World.Record<ContestRules.Founding>().Day -= 2;
        Hero.World.Raise(new NewDay(2));
        Open<MailView>();
        See("Highest Climb");
    }
}

using Lanternvale.PracticeServer;

namespace Lanternvale.Roads;

[Spared("ArenaMainView/btn_fight", Because = "it leaves the town")]
[Excused("DamageInfoView opens late", Because = "it tells how a fight has ended, once its banner has been seen")]
[Excused("is lost: ArenaView/ArenaMainView/Heroes/", "LostLink with ArenaView: ArenaView/ArenaMainView/Heroes/",
    Because = "the opponents are drawn by chance at each opening")]
public sealed class ArenaRoads : DungeonRoad
{
    private const uint Ring = 60001;

    private static ArenaMode Mode => ArenaMode.Instance;

    public void A_win_climbs_the_ladder_and_the_mayor_hears_of_it()
    {
        const uint task = 220002;
        AsVeteran(stage: static hero => TaskRules.StartAt(hero, task));
        Click("Grid/17/btn_renwu");
        Reads("times", "10/10");
        Wait(1);
        Station("ladder");
        var (chosen, mine) = (Mode.challengerList[2], Mode.myRank);
        Expect(() => chosen.rank < Mode.challengerList[1].rank && Mode.challengerList[0].rank < mine);
        Click("hero_3/btn_fight");
        Arrive(Ring);
        Until(() => Mode.challenger != null, 5);
        Expect(() => Mode.vsPlayerAttr is { Id: uint.MaxValue } rival && rival.Name == chosen.name && rival != Mode.baseVsPlayerAttr);
        Expect(() => !Mode.challenger!.Controller!.AiController!.IsAi);
        Until(() => Mode.challenger!.Controller!.AiController!.IsAi, 5);
        Until(() => Away(Mode.challenger!) < 5, 10);
        Station("fight");
        StrikeUntil(() => Mode.IsBattleEnd, 90);
        Reads("txt_title", $"{chosen.rank}");
        Reads("HistoryTop/Value", $"{chosen.rank}");
        Station("won");
        Click("NewRankTips/mask");
        Arrive(Town);
        Reads("me/rank", ArenaMainView.RankSymbols(chosen.rank));
        Reads("times", "9/10");
        Expect(() => TaskModel.Instance.GetTaskVoByType((TaskType)17) is { TaskId: task, IsReady: true });
        Expect(() => MainTopRightView.Instance.btnExit.onClick?.Target == MainTopRightView.Instance);

        Click("hero_1/btn_fight");
        Refused(ArenaRules.OutOfBreath);
        Station("resting");
        Expect(() => !Mode.ArenaRedPoint);
        Click("btn_clear");
        Falls(() => Hero.Count(Currency.Diamonds), () => Confirm("end the waiting"));
        See("btn_refresh");
        Expect(() => Mode.ArenaRedPoint);

        Advance(TimeSpan.FromSeconds(ArenaRules.RevengeSeconds));
        See("btn_record/hhhd");
        Reads("me/rank", ArenaMainView.RankSymbols(ArenaRules.RankOf(Hero)));
        Click("btn_record");
        See($"{chosen.name} challenged you");
        Expect(() => !Mode.isShowHistoryRed);
        Station("records");
    }

    public void Surrender_the_bell_and_a_fall_all_lose()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUIDE_ARENA);
        Lose(() =>
        {
            Click("container/btn_exit");
            Expect(() => Clock.IsStopped);
            Cancel("ArenaFightView.surrenderEnsure");
            Expect(() => !Clock.IsStopped);
            Click("container/btn_exit");
            Confirm("ArenaFightView.surrenderEnsure");
        });
        Lose(() =>
        {
            Click("container/btn_exit");
            Advance(TimeSpan.FromSeconds(121)); // the bell answers the question
        });
        Lose(() => Me.CurHp = 0);
        Expect(() => Me.CurHp > 0 && Mode.myRank == Cast.Count + 1);

        void Lose(Action how)
        {
            Click("hero_1/btn_fight");
            Arrive(Ring);
            Until(() => !MapMode.DisableInput && !Me.IsUnbeatable, 10);
            Mode.vsPlayerAttr.IsUnbeatable = true; // the hero fights by itself
            how();
            Until(() => IsOpen<DamageInfoView>(), 10);
            See("head/fail");
            Closed<CopyFailView>();
            Arrive(Town, seconds: 15);
            Click("btn_clear");
            Confirm("end the waiting");
        }
    }

    public void A_fight_is_skipped_challenges_are_bought_and_the_lists_open()
    {
        AsVeteran(stage: static hero => hero.Daily("arena").Use(ArenaConstVo.CHALLENGE_TIMES_MAX - 1));
        Open(UIGuideConst.UI_GUIDE_ARENA);
        Click("skip");
        Rises(() => Hero.Count(Currency.Arena), () => Click("hero_1/btn_fight"));
        Expect(() => GoodsNames.Plain(Currency.Arena), "Arena Point");
        Until(() => IsOpen<DamageInfoView>(), 10);
        Wait(2.5f); // the ranks on offer are read anew
        Expect(static () => Mode.challengerList.TrueForAll(static offered => offered.roleId != Me.Id));
        Click("NewRankTips/mask");
        NotSent("8_4");
        Reads("times", "0/10");

        Click("hero_1/btn_fight");
        Falls(() => Hero.Count(Currency.Diamonds), () => Confirm("20 "));
        Reads("times", "1/10");
        Hero.Set(Currency.Diamonds, 0);
        Click("btn_add");
        Confirm("30 ");
        Cancel("ArenaControl_100");
        Mode.myArenaVo.buyTimes = 5;
        Click("btn_add");
        Toast("ArenaMainView.SoldOut");

        Click("btn_rank");
        Expect(() => Find<RowList>("ArenaRankView/grid")[9].Get<Label>("award").Text, "500");
        Station("best");
        Click("ArenaRankView/btn_close");
        Click("btn_record");
        See("You challenged");
        Push(new HeroesHistoryPeronalMsg_19_8 { history = [.. Enumerable.Repeat(new PHeroesHistory { name = "", isRobot = true, id = 7, sex = 1 }, 20)] });
        Expect(() => Find<RowList>("ArenaRecordView/grid").Count, 16);
        Click("ArenaRecordView/btn_close");
        Click("ckb_Fame");
        Opened<FameView>();
        Station("fame");
        Click("ckb_ArenaMain");
        Click("btn_exchange");
        Opened<MallShopView>();
    }

    public void The_defence_shows_a_formation_and_the_foe_is_the_one_who_was_chosen()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUIDE_ARENA);
        Gone("defence/fight");
        PTrumpSet formation = new()
        {
            set = (byte)TRUMP_GROUP_TYPE.FENG_YUN_BANG, mainId = TreasureRules.Kettleby,
            assistList = [new() { key = 1, val = TreasureRules.Hootlamp }],
        };
        LingBaoGroupMode.Instance.setGroupData(new() { list = [formation] }); // as a script does
        Reads("defence/fight", $"{Hero.Record<Treasures>().Owned.Sum(static treasure => (long)treasure.fightPoint)}");
        Station("defence");

        var chosen = Mode.challengerList[0];
        Mode.ApplyStartChallenge(chosen.roleId, chosen.rank, isSkip: false);
        Mode.challengerList.Reverse(); // the list is renewed before the answer
        Arrive(Ring);
        Expect(() => Mode.vsPlayerAttr.Name == chosen.name && Mode.vsPlayerAttr.FightPoint == chosen.fightNum);
    }

    public void Wages_come_by_post()
    {
        AsVeteran(stage: static hero => hero.Record<ArenaRules.Career>().Fights.Add(new() { name = "Wren" }));
        Advance(TimeSpan.FromDays(1));
        Open<MailView>();
        See("The arena");
    }

    public void Fame_is_locked_at_first_and_an_empty_ladder_says_so()
    {
        AsBeginner(level: 18);
        Open(UIGuideConst.UI_GUIDE_ARENA);
        Click("ckb_Fame");
        Closed<FameView>();
        Push(new HeroesNearMsg_19_2 { list = [] });
        See("ArenaMainView.Nobody");
        Click("btn_refresh");
        See("hero_3/btn_fight");
        Click("btn_back");
        Closed<ArenaView>();
    }

    public void Wages_prices_and_ages_change_at_their_steps()
    {
        AsBeginner();
        foreach (var (rank, coins) in ((uint, int)[])[(3, 750), (4, 600), (6, 600), (7, 500), (5000, 200)]) Expect(() => ArenaMode.RewardOf(rank)!.arena_reward, coins);
        foreach (var (seconds, price) in ((int, uint)[])[(1, 5), (599, 5), (600, 10), (1199, 10)]) Expect(() => ArenaMainView.ClearPrice(seconds), price);
        foreach (var (seconds, age) in ((int, string)[])[(59, "0 min ago"), (-3600, "1 h ago"), (26 * 3600, "1 d ago")])
            Expect(() => ArenaMode.AgeOf(TimeSpan.FromSeconds(seconds)), age);
    }

    private static void Opens(ArenaMainView _) => ArenaView.Instance.OpenArenaMainView();

    private static void Opens(ArenaRankView _) => ArenaView.Instance.OpenArenaRankView();

    private static void Opens(ArenaRecordView _) => ArenaView.Instance.OpenArenaRecordView();

    private void Opens(ArenaFightView _)
    {
        Hero.SetLevel(Math.Max((int)Hero.Level, 18));
        Open(UIGuideConst.UI_GUIDE_ARENA);
        Click("hero_1/btn_fight");
        Arrive(Ring);
    }
}

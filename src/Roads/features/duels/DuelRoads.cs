using Lanternvale.PracticeServer;

namespace Lanternvale.Roads;

[Spared("PVPDuelView/btn_start", "PVPDuelView/btn_mopup", "PvPDuelResultView/btn_back", Because = "they leave the map")]
[Quiet("36_7")]
public sealed class DuelRoads : MatchRoad
{
    private const uint Lawn = MapTypeConst.PVP_MAP;

    private static PVPDuelMode Mode => PVPDuelMode.Instance;

    public void A_robot_is_beaten_and_the_next_match_follows()
    {
        AsVeteran();
        Click("btn_act_61");
        Reads("myjf", "480");
        Wait(1);
        Station("lobby");
        Click("btn_start");
        Reads("matching/time", "PVPDuelView_100");
        Station("matching");
        Click("btn_cel");
        Gone("matching");
        Click("btn_start");
        See("matchOk/headEnemy/name", seconds: 10);
        Wait(0.5f);
        Station("found");
        Arrive(Lawn);
        Until(() => AppMap.Instance.GetPlayer(Rival.Id)?.Controller?.AiController != null, 5);
        Expect(() => MapMode.DisableInput && !AppMap.Instance.GetPlayer(Rival.Id)!.Controller!.AiController!.IsAi);
        Face(Lawn);
        Reads("dzfc&fyb_touxiang/sld_hp/hp", $"/{Rival.Hp}");
        Station("fight");
        BeatRobot();
        Expect(() => TimesSent("36_16"), 1);
        Reads("PVPDuelResultView/title", "PvPDuelResultView_100");
        Reads("jifen", "+20");
        Station("won");
        GoHome();
        Reads("myjf", "500");
        Reads("longhu/num", "270");
        See("matching");
        Gone("matchOk");

        Face(Lawn);
        Open(() => Me.CurHp = 0);
        Reads("jifen", "-8");
        Arrive(Town, seconds: 15);
        Expect(() => Me.CurHp > 0);
        Click("PVPDuelView/btn_close");
        Sent("36_6");
    }

    public void After_the_last_duel_of_a_day_no_other_is_sought()
    {
        AsVeteran();
        Click("btn_act_61");
        Click("btn_start");
        Face(Lawn);
        BeatRobot();
        Opened<PvPDuelResultView>();
        AdvanceTo(DuelRules.Hours.In(Hero.World).Closes);
        Arrive(Town, seconds: 15);
        Wait(2);
        NotSent("36_5");
    }

    public void One_of_the_cast_hits_back_and_who_walks_out_has_lost()
    {
        AsVeteran(stage: static hero => hero.Record<DuelRules.Career>().Fights = 2);
        Open(UIGuideConst.UI_GUIDE_PVPDUEL);
        Click("btn_mopup");
        Face(Lawn);
        Expect(() => !Mode.IsVSRobot());
        Until(() => Me.CurHp < Me.Hp, 15);
        StrikeUntil(() => Rival.CurHp < Rival.Hp);
        Gone("container/btn_exit");
        Open(static () => CopyMode.Instance.ApplyQuitCopy());
        Arrive(Town);
        Reads("myjf", "472");
        Expect(() => !MapMode.DisableInput && !Mode.AutoMatchNext);
        Advance(TimeSpan.FromHours(15));
        Expect(() => Hero.Record<TitleRules.Titles>().Owned.ContainsKey(GameConst.title_pvpDuelCrossTop2To100));
    }

    public void Time_runs_out_on_a_rival_who_has_no_mana_to_show()
    {
        AsVeteran(stage: static hero => hero.Record<DuelRules.Career>().Fights = 2);
        Open(UIGuideConst.UI_GUIDE_PVPDUEL);
        Click("btn_start");
        Face(Lawn);
        Contest.Folk[0].Foes = static () => [];
        Rival.Mp = 0;
        Rival.CurMp = 7;
        Expect(() => Find<ProgressBar>("dzfc&fyb_touxiang/sld_mp").Value, 0f);
        Advance(TimeSpan.FromSeconds(Contest.SecondsLeft + 1));
        Reads("PVPDuelResultView/title", "PvPDuelResultView_300");
        Press(Key.Back);
        Arrive(Town);
        Reads("myjf", "480");
    }

    public void Bars_and_clock_show_also_after_a_dungeon_that_was_won_behind_the_menu()
    {
        const uint Patch = 20001;
        AsVeteran();
        Open(() => Hero.SendTo(new PracticeServer.Map.Instance(Hero.World, Patch) { Waves = [] }));
        Arrive(Patch);
        RaiseMenu();
        ((PracticeServer.Map.Instance)Hero.Place!).Win();
        Arrive(Town, seconds: 60);
        Opened<CopyView>().CloseView();
        Open(UIGuideConst.UI_GUIDE_PVPDUEL);
        Click("btn_start");
        Face(Lawn);
        See("PVP/touxiang/sld_hp");
        See("dzfc&fyb_touxiang/sld_hp");
        Reads("PVP/time", "01:");
    }

    public void The_lists_grow_and_a_closed_duel_cannot_be_started()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUIDE_PVPDUEL);
        var top = Find<RowList>("longhu/panel/list");
        Expect(() => top.Count, 4);
        Click("longhu/more");
        Expect(() => top.Count, 14);
        Stays(() => top.Count, () => Hero.SetLevel(Me.Level + 1));
        Open(Mode.ApplyMyPVPInfo);
        Expect(() => top.Count, 4);
        Click("longhu/more");
        Click("longhu/more");
        Gone("longhu/more");
        Expect(() => top.Count, 20);

        Click("btn_jl");
        Reads("lab_myRank", $"{Mode.MyInfo!.fightRank}");
        Expect(() => Mode.MyInfo!.fightRank is > 3 and <= 10);
        See("rankItem3/select");
        Station("rewards");
        Click("btn_menu0");
        Gone("lab_myRank");
        Click("PVPDuelRankView/btn_close");

        Click("btn_kfph");
        Opened<PVPDuelRankCrossView>();
        var all = Find<RowList>("PVPDuelRankCrossView/panel/grid");
        Expect(() => all.Count, 15);
        Station("worlds");
        Open(() => Hero.SetLevel(Me.Level + 1));
        Sent("36_13"); // nobody has read on
        Push(new PvpDuelCrossRankMsg_36_13 { page = 3, pageSum = 3, list = [new() { rank = 31, name = "Too Early" }] });
        Scroll("grid/item1", 40);
        Expect(() => all.Count, 30);
        Open(() => Hero.SetLevel(Me.Level + 1));
        NotSent("36_13"); // which would begin the list anew
        Click("PVPDuelRankCrossView/btn_close");

        Click("btn_go");
        Opened<MallShopView>();
        See("240");
        Open(MallShopView.Instance.CloseView);
        AdvanceTo(DuelRules.Hours.In(Hero.World).Closes);
        Dead("btn_start");
        Click("btn_mopup");
        Refused(No.NotBegun);
    }

    private static void Opens(PvPDuelResultView _) =>
        Mode.UpdateResult(new()
        {
            result = 1, scoreOperate = 1, score = 24, winningStreakScore = 6, times = 3, dragonCard = 20,
            itemReward = [new() { id = 100095, count = 1 }],
        });
}

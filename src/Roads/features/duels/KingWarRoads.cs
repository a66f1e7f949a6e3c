using Lanternvale.ProtocolMirror;

namespace Lanternvale.Roads;

[Spared("KingWarView/btn_match", "KingWarResultView/btn_back", Because = "they leave the map")]
public sealed class KingWarRoads : MatchRoad
{
    private static KingWarMode Mode => KingWarMode.Instance;

    public void From_a_qualifier_by_flowers_to_the_crown()
    {
        AsVeteran();
        Click("btn_act_122");
        Reads("phase", "Knight");
        Station("qualifiers");
        Click("btn_cross");
        See("grid/item0/icon");
        Station("worlds");
        Scroll("grid/item1", 40);
        Sent("65_4");
        Open(() => Hero.SetLevel(Me.Level + 1));
        NotSent("65_4"); // which would begin the list anew
        Click("KingWarCrossRankView/btn_close");
        Click("btn_match");
        Click("MatchingView/btn_cel");
        Closed<MatchingView>();
        Click("btn_match");
        Face(MapTypeConst.KingWar_Rank);
        Until(() => Me.CurHp < Me.Hp, 15);
        Gone("container/btn_exit");
        Station("duel");
        Floor(Contest.Folk[0].Hero);
        Reads("KingWarResultView/phase", "6/8");
        Station("won");
        GoHome();
        Reads("info/name", "Baron");
        Wait(0.5f);
        Station("risen");
        Click("KingWarPhaseUp/mask");
        Reads("phase", "Baron");

        NextStage();
        Expect(() => Mode.CheerInfo.list.Count > 0); // whoever gives flowers now is told of the double charm
        Click("btn_cheer");
        Click("top3/1/btn");
        Sent("10_1");
        Click("top3/2/btn");
        Opened<FlowerView>();
        Gone("top3/2/modeContainer");
        Expect(() => Mode.isDoubleCharm(Mode.CheerInfo.list[1].role.id));
        Open(() => Hero.Ask(new Request_52_3 { roleId = Mode.CheerInfo.list[1].role.id, type = FlowerRules.Daisy, num = 3, useGoods = true, words = "" }));
        Open(() => FlowerView.Existing?.CloseView());
        Reads("top3/2/desc", "Damage +3%");
        Reads("top3/1/desc", "Damage +3%"); // for the flowers that come back
        Station("cheers");
        Click("KingWarTop3View/btn_close");

        NextStage();
        Click("btn_finals");
        Face(MapTypeConst.KingWar_Finals);
        foreach (var rival in Contest.Folk.ToList()) Floor(rival.Hero);
        Reads("KingWarView/lab_kill", "5");
        Open(() => Hero.Fall());
        See("4 s");
        Until(() => Me.CurHp > 0, 8);
        Expect(() => MapParser.Instance.IsKingWarFinals);
        Contest.Folk.ForEach(static one => one.Foes = static () => []);
        NextStage();
        See("KingWarFinalFightView_100");
        See("You leave in 9");
        Station("over");
        Click("KingWarView/revive/btn_quit");
        Arrive(Town);
        Reads("score", "100");
        Click("btn_top");
        Reads("top3/1/top/name", Hero.Name);
        Wait(1);
        Station("best");
        Push(new KingWarFinalTopMsg_65_20 { list = Mode.FinalsTop3Info.list[..1] });
        See("top3/1/title");
        Gone("top3/2/title");
        Expect(() => HasFigure(1) && !HasFigure(2));
        Click("KingWarTop3View/btn_close");
        Click("KingWarView/btn_close");
        Click("kingwarTips");
        Toast("has taken place 1");
    }

    public void Who_has_won_no_qualifier_stays_out_of_the_finals()
    {
        AsVeteran();
        NextStage();
        Gone("btn_act_122");
        NextStage();
        Click("btn_act_122");
        Reads("next", "KingWar.Onlooker");
        Click("btn_finals");
        Refused(KingWarRules.NotQualified);
    }

    private bool HasFigure(int slot) => Find<ModelStage>($"top3/{slot}/modeContainer").Model != null;

    private void NextStage() => AdvanceTo(KingWarRules.Stages.In(Hero.World).Ends);

    private static void Opens(KingWarResultView view) =>
        view.OpenView(new() { result = 1, win = 4, times = 5, isScoreInc = true, score = 18, itemReward = [new() { id = 100095, count = 2 }] });
}

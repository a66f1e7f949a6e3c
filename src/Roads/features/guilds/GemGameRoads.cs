namespace Lanternvale.Roads;

[Excused("is covered by ConfirmView2/mask", Because = "an empty tray offers the next game by itself")]
public sealed class GemGameRoads : Road
{
    private static GemRefineMode Mode => GemRefineMode.Instance;

    private GemGameRules.Player Player => Hero.Record<GemGameRules.Player>();

    public void Gems_are_slid_taken_back_claimed_and_finished_and_the_ranking_follows()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUILD_CAMP_2048);
        Reads("action/num", "Games today: 0");
        Gone("dayRank");
        Station("entry");
        Click("action/btn_go");
        Reads("lab_free", "0");
        Lay([8, 8, 0, 0, 1, 0, 0, 0, 3, 2, 0, 0, 7, 6, 5, 4], score: 4200);
        Station("board");

        Drag("body/Drag", -30, 0);
        NotSent("107_5");
        Drag("body/Drag", -120, 0);
        Reads("left/lab_value", "4712");
        Reads("Grid/item0/level", "9");
        Click("btn_back");
        Falls(() => Me.diamond, () => Confirm("10"));
        Reads("Grid/item1/level", "8");

        Rises(() => Me.gold, () => Click("left/Item4/gem"));
        DismissRewards();
        See("left/Item4/taken");
        Rises(() => InBag(100013), () => Click("btn_return"));
        DismissRewards();
        Reads("action/num", "Games today: 1");
        Gone("dayRank");

        Click("btn_Rank");
        Reads("dayRank/item0/name", Hero.Name);
        Until(() => Find<RowList>("dayRank/scrollview/grid").Count == 20, Soon);
        Station("today");
        Click("dayRank/btnTopListClose");
        Click("btn_hisRank");
        See("historyRank/item0");
        Station("ever");
    }

    public void A_new_level_opens_no_ranking()
    {
        AsVeteran();
        ClickCamp();
        Open(UIGuideConst.UI_GUILD_CAMP_2048);
        Reads("action/num", "Games today: 0");
        Open(() => Hero.SetLevel(Hero.Level + 1));
        Wait(1);
        Gone("dayRank");
    }

    public void A_refused_move_leaves_the_board_free_and_a_full_one_ends_the_game()
    {
        AsVeteran();
        Open<GemRefineGameView>();
        Reads("lab_free", "0");
        Lay([0, 9, 8, 7, 4, 5, 6, 5, 6, 7, 8, 9, 3, 4, 5, 6], score: 50);
        Drag("body/Drag", 0, -120);
        Refused(GemGameRules.NothingMoves);
        Drag("body/Drag", -120, 0);
        Confirm("GemRefineGameView_1600");
        Reads("lab_bz", "50");

        GemProduceGemInfoMsg_107_2? finished = null;
        Mode.AddListener((_, code) => finished = code == GemRefineMode.UPGEM_START ? Mode.m_GemInfoCopy : finished); // as a script's board would
        Click("btn_start");
        Falls(() => Me.diamond, () => Confirm("20"));
        DismissRewards(); // what the last game had reached
        Expect(() => finished is { score: > 0 } && Mode.m_GemInfoCopy == null);
        Expect(() => Mode.m_GemInfo is { times: 2, score: 0 });

        Hero.Daily("gemgame.starts").Use(3);
        Open(Mode.SendGameInfo);
        Expect(() => Mode.m_GemInfo!.times == 5);
        Click("btn_start");
        Confirm("GemRefineGameView_1200");
        NotSent("107_3");
    }

    public void A_finish_that_is_refused_announces_nothing()
    {
        AsVeteran();
        Open<GemRefineGameView>();
        Reads("lab_free", "0");
        Lay([9], score: 600);
        Open(() =>
        {
            Mode.Send2048Over();
            Hero.Send(new GemProduceFinishMsg_107_8 { code = No.Level.Code });
        });
        Wait(1);
        Closed<CommonNewItemsAlertView>(seconds: 0.1f);
    }

    private void Lay(List<byte> gems, uint score)
    {
        Player.Tray = new() { Gems = [.. gems, .. new byte[16 - gems.Count]], Score = score };
        Open(Mode.SendGameInfo);
        Reads("left/lab_value", $"{score}");
    }
}

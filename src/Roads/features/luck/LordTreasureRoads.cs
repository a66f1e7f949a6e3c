namespace Lanternvale.Roads;

public sealed class LordTreasureRoads : Road
{
    private static LordTreasureMode Mode => LordTreasureMode.Instance;

    public void The_reels_stop_on_the_result_and_a_refusal_shows_nothing()
    {
        AsVeteran();
        Click("btn_LordTreasure");
        Wait(0.5f);
        Station("machine");
        Falls(() => Hero.Count(Currency.Diamonds), () => Click("laohujibg/btn"));
        Click("btn_close");
        Click("function/1");
        Strip("spin", 3.5f);
        ShowsResult();
        Expect(() => Find<Toggle>("function/0").Value);
        Reads("Grid/0", Hero.Name);
        Station("won");

        Click("warehouse");
        Expect(() => Find<RowList>("items/grid").Count, 9);
        Station("warehouse");
        Click("btnClose");

        Click("function/1");
        Hero.Set(Currency.BoundDiamonds, 0);
        Hero.Set(Currency.Diamonds, 0);
        Wait(0.5f);
        Click("laohujibg/btn");
        Confirm("fewer than 30");
        Refused(No.Diamonds);
        Wait(5.5f);
        Expect(() => !IsOpen<CommonNewItemsAlertView>());

        Hero.Set(Currency.BoundDiamonds, LordTreasureRules.Price);
        Click("ckb_jumpanima");
        Falls(() => Hero.Count(Currency.BoundDiamonds), () => Click("laohujibg/btn"));
        ShowsResult();
    }

    public void A_result_that_comes_in_the_middle_of_a_spin_gets_the_next()
    {
        AsVeteran();
        Click("btn_LordTreasure");
        Click("laohujibg/btn");
        Wait(2);
        Push(new GiftDoGambleMsg_29_94 { id = LordTreasureRules.ForBound, reward = [100018, 100018, 100012], goodsList = [Item(100018, 4)] });
        Opened<CommonNewItemsAlertView>().CloseView();
        Expect(() => Find<Toggle>("function/1").Value);
        Wait(2);
        ShowsResult();
        Expect(() => Mode.currGamble!.id, LordTreasureRules.ForBound);
    }

    public void What_is_won_is_told_also_when_the_window_closes_first()
    {
        AsVeteran();
        Click("btn_LordTreasure");
        Click("laohujibg/btn");
        Wait(2);
        Open(static () => ViewManager.CloseAllView(force: false));
        Opened<CommonNewItemsAlertView>();
        Closed<CommonNewItemsAlertView>();

        Click("btn_LordTreasure");
        Server.Faults.Together = int.MaxValue; // it draws, and says so later
        Falls(() => Hero.Count(Currency.Diamonds), () => Click("laohujibg/btn"));
        Open(static () => ViewManager.CloseAllView(force: false));
        Server.Faults.Together = 0;
        Hero.Give(Gold(1));
        Opened<CommonNewItemsAlertView>();
    }

    private void ShowsResult()
    {
        Opened<CommonNewItemsAlertView>();
        Closed<CommonNewItemsAlertView>();
        foreach (var (reel, symbol) in new[] { "Left", "Center", "Right" }.Zip(Mode.currGamble!.reward)) Expect(
            () => Find<ItemContainer>($"{reel}/Items/1").GoodsId, symbol);
    }
}

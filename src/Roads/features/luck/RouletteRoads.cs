namespace Lanternvale.Roads;

public sealed class RouletteRoads : Road
{
    private static GiftLuckyRouletteMode Mode => GiftLuckyRouletteMode.Instance;

    public void Arrow_prize_and_log_agree_and_ten_spins_fill_the_ring()
    {
        AsVeteran();
        See("btn_roulette/hhhd");
        Click("btn_roulette");
        Gone("1_lsxiaohao");
        Station("wheel");
        Open(GiftLuckyRouletteControl.Instance.SendActivityInfo); // as after a lost link
        Stays(() => Hero.Count(Currency.Diamonds), () => Click("btn_openOne"));
        Click("btn_close");
        Click("btn_menu1");
        Strip("spin", 3);
        Opened<CommonNewItemsAlertView>();
        var won = Mode.currReward!;
        Expect(() => Find<ItemContainer>($"reward_{GiftLuckyRouletteView.Instance.Wheel.Field}").GoodsId, won.goodsid);
        Closed<CommonNewItemsAlertView>();
        Expect(() => Find<Toggle>("btn_menu0").Value);
        Reads("logItem0/reward", GoodsNames.Plain(won.goodsid));
        Reads("1_lsxiaohao", "20");
        Station("won");

        Falls(() => Hero.Count(Currency.Diamonds), () => Click("btn_Pay"));
        Wait(2.5f);
        Reads("price", "50/60");
        Station("ten");
        Falls(() => Hero.Count(Currency.Diamonds), () => Click("btn_again"));
        Wait(2.5f);
        Reads("price", "40/60");
        Click("btn_ok");

        Hero.Set(Currency.Diamonds, 0);
        Click("btn_openOne");
        Refused(No.Diamonds);
        Click("btn_openOne");
        Sent("29_36");
    }

    public void Prizes_that_come_after_the_window_has_closed_are_told()
    {
        AsVeteran();
        Click("btn_roulette");
        Server.Faults.Together = int.MaxValue; // it draws, and says so later
        Falls(() => Hero.Count(Currency.Diamonds), () => Click("btn_Pay"));
        Until(static () => !IsOpen<WaitingView>(), 15); // the game waits no longer
        Click("btn_close");
        Server.Faults.Together = 0;
        Hero.Give(Gold(1));
        Opened<CommonNewItemsAlertView>();
        Closed<GiftLuckyRouletteRewardView>();
    }

    public void The_stock_runs_out()
    {
        AsVeteran(stage: static hero => hero.Record<RouletteRules.Stock>().Left = 11);
        Click("btn_roulette");
        Click("btn_menu1");
        Reads("btn_openOne", "GiftLuckyRouletteView_700");
        Station("stock");
        Click("btn_openOne");
        Wait(2.5f);
        Dead("btn_again");
        Click("btn_ok");

        Click("ckb_jumpanima");
        Click("btn_openOne");
        Expect(() => Mode.currReward != null && Find<ItemContainer>($"reward_{GiftLuckyRouletteView.Instance.Wheel.Field}").GoodsId == Mode.currReward.goodsid);
        Closed<CommonNewItemsAlertView>();
        Gone("btn_menu1/tips");
        Click("btn_openOne");
        Toast("GiftLuckyRouletteView_400");
        NotSent("29_36");

        Mode.StartRandomLogInterval();
        Expect(() => Mode.rewardLogList.Count(line => line.playerName.Contains(" * ")), GiftLuckyRouletteMode.LOG_NUM_MAX);
    }

    private void Opens(GiftLuckyRouletteRewardView view)
    {
        Mode.currRouletteVO = Mode.infoList[0];
        view.OpenView(Mode.infoList[0].reward);
        Wait(2.5f);
    }
}

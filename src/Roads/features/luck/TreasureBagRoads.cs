namespace Lanternvale.Roads;

public sealed class TreasureBagRoads : Road
{
    public void The_doors_of_the_season_open_again_with_the_next()
    {
        AsVeteran();
        Click("btn_Fortunecat");
        Click("btn_close");
        Advance(TimeSpan.FromDays(15));
        foreach (var door in (string[])["btn_treasureBag", "btn_LordTreasure", "btn_GiftLottery"]) See(door);
        Expect(static () => FortunecatMode.Instance.IsDiamRunning && GiftLuckyRouletteMode.Instance.infoList[0].endTime > ServerTime.Instance.Timestamp);
    }

    public void The_bag_is_filled_drawn_from_and_emptied()
    {
        AsVeteran();
        See("btn_treasureBag/hhhd");
        Click("btn_treasureBag");
        Gone("btn_start");
        Station("empty");
        Click("btn_open");
        Press(Key.Back);
        Click("btn_open");
        foreach (var slot in (string[])["redGrid/0", "orangeGrid/1", "orangeGrid/2", "greenGrid/0"]) Click(slot);
        Click("greenGrid/0");
        Toast("TreasureBagView_1200");
        for (var i = 0; i < 6; i++) Click($"purpleGrid/{i}");
        Toast("TreasureBagView_900");
        Click("btn_ok");
        Toast("TreasureBagView_700");
        Station("nine");
        Click("chooseGreen/0");
        Click("purpleGrid/9");
        Click("greenGrid/3");
        Click("btn_ok");
        Confirm("TreasureBagView_800");
        Expect(() => Find<ItemContainer>("chooseGrid/0").GoodsId, 100168u);

        Click("count/10");
        Click("btn_start");
        Until(() => !IsOpen<CommonNewItemsAlertView>(), 10);
        Reads("rewardTime", "55");
        Expect(() => Find<RowList>("rewardGrid").Count, 10);
        Station("drawn");
        Rises(() => Hero.Count(LuckDrawRules.TrunkTicket), () => Click("grid/0/btn"));
        Closed<CommonNewItemsAlertView>();
        Reads("grid/0/btn", "TreasureBagView_1600");
        Dead("grid/1/btn");

        Click("btn_reset");
        Falls(() => Hero.Count(Currency.Diamonds), () => Confirm());
        Click("btn_open");
        Expect(() => Find<ItemContainer>("redGrid/4").GoodsId, 100185u); // a new candidate
        Click("btn_oneKey");
        Click("btn_ok");
        Confirm();
        Reads("labReset/times", "2");
        Push(new TreasureBagTimesUpdateMsg_120_7 { type = 2, remain = 1 });
        Reads("labReset/times", "1");
        Push(new TreasureBagInfoMsg_120_1());
        Closed<TreasureBagView>();
        Gone("btn_treasureBag");
    }

    private void Opens(TreasureBagChooseView _)
    {
        Open<TreasureBagView>();
        TreasureBagChooseView.Instance.OpenView();
    }
}

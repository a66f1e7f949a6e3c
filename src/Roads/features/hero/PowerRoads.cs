namespace Lanternvale.Roads;

public sealed class PowerRoads : Road
{
    public void Advice_leads_to_a_feature_unless_the_level_is_too_low()
    {
        AsVeteran(level: 17);
        Open(UIGuideConst.UI_GUIDE_STRONGER);
        Reads("title", "IWantStrongView_100");
        Station("power");
        Click("ckb_gold");
        Dead("showMsg0/btn_go"); // the purse of the day opens at 18
        Expect(() => Count("btn_go"), 5);
        Station("gold");
        Click("ckb_bz");
        Expect(() => Count("btn_go"), 5);
        Click("ckb_lvl");
        Click("btn_go", beside: "Chapter Dungeons");
        Closed<IWantStrongView>();
        Opened<CopyView>();
    }

    public void Stars_are_struck_until_the_strikes_are_gone_and_a_map_brings_more()
    {
        AsVeteran();
        Open<PowerStarView>();
        Rises(() => Hero.Count(Currency.Gold), () => Click("stars/star1"));
        Expect(() => PowerStarMode.Instance.info is { remTimes: 4, recoIndex: 1 });
        Station("map");
        Click("order/item0");
        Station("tip");
        Click("PowerStarTips/mask");
        for (var strike = 0; strike < 5; strike++) Click("stars/star0");
        Refused(No.TimesLeft);
        Closed<WaitingView>();
        Falls(() => Hero.Count(Currency.Diamonds), () => Click("btn_buy"));
        Click("btn_refresh");
        Expect(() => PowerStarMode.Instance.info is { remTimes: 5, remBuyTimes: 1, updateTimes: 1 });
    }

    private static void Opens(PowerStarTips tip) => tip.openViewByStarID(2, 0, 0, 0);
}

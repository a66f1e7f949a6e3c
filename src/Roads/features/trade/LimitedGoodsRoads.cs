namespace Lanternvale.Roads;

public sealed class LimitedGoodsRoads : Road
{
    public void The_offer_opens_once_by_itself_and_closes_with_the_last_purchase()
    {
        AsVeteran();
        LimitedGoodsRules.Begin(Hero);
        Open(GoodsLimitsShopControl.Instance.Sen_5_40);
        Opened<GoodsLimitsShopView>();
        Station("offer");
        Click("slot2/btn_get");
        Falls(() => Me.diamond, () => Confirm("88 diamonds"));
        Dead("slot2/btn_get");
        Station("bought");

        Click("btn_close");
        Open(GoodsLimitsShopControl.Instance.Sen_5_40);
        Wait(1);
        Closed<GoodsLimitsShopView>();

        foreach (var good in Hero.Record<LimitedGoodsRules.Offer>().Goods) good.count = good.pos == 1 ? 1u : 0;
        Click("btn_GoodsLimitsShop");
        Click("slot0/btn_get");
        Confirm();
        Closed<GoodsLimitsShopView>();
        Gone("btn_GoodsLimitsShop");
    }

    private void Opens(GoodsLimitsShopView view)
    {
        Hero.SetLevel(Math.Max((int)Hero.Level, 25));
        if (Hero.Record<LimitedGoodsRules.Offer>().Goods is []) LimitedGoodsRules.Begin(Hero);
        Until(() => Me.Level >= 25, 5);
        view.OpenView();
    }
}

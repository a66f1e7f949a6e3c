using static com.game.consts.StoreShopConst;

namespace Lanternvale.Roads;

[Excused("is covered by NPCShopView/duihuan/StoreView/alertView/InputNumeView/mask", Because = "a click beside the keypad only puts it away")]
public sealed class StoreRoads : Road
{
    private const string Rows = "goodsListContainer/grid/";

    public void A_store_sells_for_its_own_currency_and_restocks_for_diamonds()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUIDE_SHANGCHENG_ITEM);
        Click("3btn_menu_duihuan");
        Click("toggle1");
        Until(() => Goods(StoreType.SHOPTYPE_ARENA) != null, 5);
        var index = Goods(StoreType.SHOPTYPE_ARENA)!.FindLastIndex(static good => good.count > 1);
        Click(Rows + $"item{index}");
        Station("arena");
        Falls(() => Me.arenaCoin, () => Click("alertView/btn_buy"));
        Toast("StoreMode_200");
        Gone("sellout"); // there are more of it
        See(Rows + $"item{index}/selected");

        for (var i = 0; i < StoreRules.Refreshes; i++)
        {
            Click("btn_refresh");
            Falls(() => Me.diamond, () => Confirm("for fresh goods"));
        }
        Until(() => StoreMode.Instance.GetRefreshInfo()?.moneyType == 0, 5);
        Click("btn_refresh");
        Toast("StoreShopView.refreshOver");
    }

    public void The_merchants_goods_sell_out_and_short_gold_sends_nothing()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUIDE_NPCSHOP);
        Click(Rows + "item0");
        Station("stall");
        Falls(() => Me.gold, () => Click("alertView/btn_buy"));
        See(Rows + "item0/sellout");
        Station("sold-out");

        Hero.Set(Currency.Gold, 1);
        Until(() => Me.gold == 1, 5);
        Click(Rows + "item2");
        Click("alertView/btn_buy");
        NotSent("5_10");
    }

    public void Chips_are_traded_once_until_the_list_is_renewed()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUIDE_RECYCLEGOODS);
        Click(Rows + "item0");
        Station("trade");
        Falls(() => Hero.Count(RecycleRules.TinChip), () => Click("alertView/btn_buy"));
        Toast("RecycleShopView_400");
        See(Rows + "item0/sellout");

        Click(Rows + "item5");
        Click("alertView/btn_buy");
        Refused(No.Goods);

        Click("btn_refresh");
        Falls(() => Me.diamond, () => Confirm());
        Gone("sellout");
    }

    private static List<PShopItem>? Goods(StoreType store) => StoreMode.Instance.GetStoreItems(store);
}

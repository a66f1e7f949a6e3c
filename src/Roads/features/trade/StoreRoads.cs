using static com.game.consts.StoreShopConst;

namespace Lanternvale.Roads;

[Excused("is covered by NPCShopView/duihuan/StoreView/alertView/InputNumeView/mask", Because = "a click beside the keypad only puts it away")]
public sealed partial class StoreRoads : Road
{
    private const string Rows = "goodsListContainer/grid/";
    private const uint Bram = 100006;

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
        Rises(() => Me.gold, () => Hero.Give(Gold(1)));
        See(Rows + $"item{index}/selected"); // a change of money does not choose something else
        Falls(() => Me.arenaCoin, () => Click("alertView/btn_buy"));
        Toast("StoreMode_200");
        Expect(() => StoreShopView.Instance.goodsid, Goods(StoreType.SHOPTYPE_ARENA)![index].goodsId);
        Gone("sellout"); // there are more of it
        See(Rows + $"item{index}/selected");
        Click(Rows + "item1");
        Rises(() => Me.gold, () => Hero.Give(Gold(1)));
        See(Rows + "item1/selected"); // a change of money does not lead back to what was bought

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
        Open(MallControl.Instance.AutoRunOpenNpcShop);
        Opened<NpcDialogView>(seconds: 30);
        Click("btnList/0");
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

    public void What_was_bought_as_the_link_broke_is_sold_out()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUIDE_NPCSHOP);
        Click(Rows + "item0");
        LoseAnswer<GoodsBuyShopGoodsMsg_5_10>(() => Click("alertView/btn_buy"));
        See(Rows + "item0/sellout");
    }

    public void The_stall_does_not_sell_what_was_chosen_in_the_mall_above_it()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUIDE_NPCSHOP);
        Click(Rows + "item0");
        Open(UIGuideConst.UI_SHOP_JJC);
        Opened<StoreShopView>();
        Click("MallShopView/btn_close");
        Gone("alertView/btn_buy");
        Click(Rows + "item0");
        Falls(() => Me.gold, () => Click("alertView/btn_buy"));
    }

    public void The_mall_above_the_stall_keeps_its_own_goods_overnight()
    {
        AsVeteran();
        Open(UIGuideConst.UI_GUIDE_NPCSHOP);
        Open(UIGuideConst.UI_SHOP_JJC);
        Opened<StoreShopView>();
        Advance(TimeSpan.FromHours(24));
        Wait(1);
        Stays(() => Me.gold, () => Falls(() => Me.arenaCoin, () => Click("MallShopView/alertView/btn_buy")));
    }

    public void As_many_are_bought_as_were_chosen_while_the_money_lasts()
    {
        AsVeteran();
        Open(UIGuideConst.UI_SHOP_JJC);
        Until(() => Goods(StoreType.SHOPTYPE_ARENA) != null, 5);
        var index = Goods(StoreType.SHOPTYPE_ARENA)!.FindIndex(static good => good.count > 3);
        var good = Goods(StoreType.SHOPTYPE_ARENA)![index];
        Click(Rows + $"item{index}");
        Click("alertView/num/btn_a");
        Reads("alertView/price/value", $"{2 * good.price}");
        Station("two");
        Rises(() => Me.gold, () => Hero.Give(Gold(1)));
        Reads("alertView/num/input", $"2/{good.count}"); // a change of money leaves the count alone
        var (coins, had) = (Me.arenaCoin, InBag(good.goodsId));
        Click("alertView/btn_buy");
        Expect(() => InBag(good.goodsId) - had, 2 * good.num);
        Expect(() => coins - Me.arenaCoin, 2 * good.price);

        Hero.Set(Currency.Arena, (int)good.price);
        Until(() => Me.arenaCoin == good.price, 5);
        Click("alertView/num/btn_a");
        Click("alertView/btn_buy");
        Expect(() => Me.arenaCoin, 0u);
        Expect(() => InBag(good.goodsId) - had, 3 * good.num);
    }

    public void Every_store_has_goods_and_a_balance()
    {
        AsVeteran();
        Open(() => MainTopRightView.Instance.StoreOnClick(null));
        Reads("moneyValue", $"{Me.gold}");
        See("alertView/btn_buy");
        Station("general");
        foreach (var tab in (int[])[1, 2, 3, 4, 6, 7, 8, 9])
        {
            Click($"toggle{tab}");
            See("alertView/btn_buy");
            Falls(() => Goods(StoreMode.Instance.shopType)![0].count, () => Click("alertView/btn_buy"));
        }
        Station("crystals");
    }

    public void Chips_are_traded_once_until_the_list_is_renewed()
    {
        AsVeteran();
        Tap(AppMap.Instance.GetNpcDisplay(Bram));
        Click("Recycling");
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
        Click("btn_open");
        Click("btn_rule");
        See("Tin Chip");
    }

    private static List<PShopItem>? Goods(StoreType store) => StoreMode.Instance.GetStoreItems(store);
}

/*
 * Turns guide numbers and item sources into a page or store of the mall window. Guides call
 * OpenPage or OpenStore directly. Item sources go through the handlers that OfferAsSources puts
 * into CommonMode.Sources, and these add the wanted goods before they open the same window.
 */
using static com.game.consts.StoreShopConst;
using static com.game.consts.UIGuideConst;
using static com.game.module.Mall.MallShopView;

namespace com.game.module.Mall;

/// <summary>Where guides and the sources of items lead into the mall.</summary>
internal static class MallDoors
{
    [Guide(UI_GUIDE_SHANGCHENG_ITEM), Guide(UI_GUIDE_SHANGCHENG_LIMIT)]
    private static void OpenPage(int guide, object? _) => MallShopView.Instance.OpenView(PageOf(guide));

    /// <summary>
    /// UI_GUIDE_SHOP_CONVERSION, UI_SHOP_RY and UI_DianFengConvert have no arm of their own and
    /// take the last one. The three Convert numbers carry no Guide attribute here; they come in
    /// through LeadToStore.
    /// </summary>
    [Guide(UI_GUIDE_SHOP_CONVERSION), Guide(UI_SHOP_RY), Guide(UI_SHOP_JJC), Guide(UI_SHOP_MJ), Guide(UI_SHOP_JZ), Guide(UI_SHOP_HY), Guide(UI_SHOP_CTD)]
    private static void OpenStore(int guide, object? _) => MallShopView.Instance.OpenView(OpenType.Conversion, guide switch
    {
        UI_SHOP_JJC => StoreType.SHOPTYPE_ARENA,
        UI_SHOP_MJ => StoreType.SHOPTYPE_WANGXIANTAI,
        UI_SHOP_JZ => StoreType.SHOPTYPE_YUANZHENG,
        UI_SHOP_HY => StoreType.SHOPTYPE_LIVENESS,
        UI_SHOP_CTD => StoreType.SHOPTYPE_CTD,
        UI_CampConvert => StoreType.SHOPTYPE_CAMP,
        UI_MoJingConvert => StoreType.SHOPTYPE_MOJING,
        _ => StoreType.SHOPTYPE_PVPDUEL,
    });

    [At(Moment.Ready)]
    private static void OfferAsSources()
    {
        // The loop variable is new in each round, so each handler keeps its own guide number.
        foreach (var guide in (int[])[UI_GUIDE_SHANGCHENG_ITEM, UI_GUIDE_SHANGCHENG_LIMIT])
            CommonMode.Sources[guide] = (goodsId, source, showGoods) => LeadToPage(guide, goodsId, source, showGoods);
        foreach (var guide in (int[])[UI_DianFengConvert, UI_CampConvert, UI_MoJingConvert])
            CommonMode.Sources[guide] = (goodsId, _, _) => LeadToStore(guide, goodsId);
    }

    private static void LeadToPage(int guide, uint goodsId, GuideSourceItemVO source, Action? showGoods)
    {
        if (guide == UI_GUIDE_SHANGCHENG_ITEM && source.parm1 > 0)
        {
            // The sub-tab is parm2 if given, else that of the goods on page parm1, else 1. So
            // parm1 2 and parm2 0 open the Limit page on the sub-tab that holds goodsId.
            var subTab = source.parm2 > 0 ? (byte)source.parm2 : MallMode.Instance.GetPLimitgoods((byte)source.parm1, goodsId)?.subType ?? 1;
            MallShopView.Instance.OpenView((OpenType)source.parm1, subTab, showGoods);
            return;
        }
        CommonMode.Instance.OpenPanel(guide);
        // Until the tutorial has shown how to buy, it chooses the goods itself.
        MallShopView.Instance.OpenView(PageOf(guide), GuideScriptManager.Instance.GetGuideFlag(MallView.Tutorial) ? showGoods : null, StoreType.SHOPTYPE_PVPDUEL);
    }

    private static void LeadToStore(int guide, uint goodsId)
    {
        CommonMode.Instance.OpenPanel(guide);
        // This is set before the store opens, so that the view finds it there from the start.
        ConversionView.goodsid = goodsId;
        OpenStore(guide, null);
    }

    private static OpenType PageOf(int guide) => guide == UI_GUIDE_SHANGCHENG_LIMIT ? OpenType.Limit : OpenType.Item;
}

namespace Lanternvale.Roads;

// The bag, for any road that uses an item.
public abstract partial class Road
{
    protected static int InBag(uint goodsId) => GoodsMode.Instance.getGoodsCountInBag(goodsId);

    protected GoodsView OpenBag()
    {
        if (!IsOpen<GoodsView>()) Click("btn_beibao");
        return Opened<GoodsView>();
    }

    /// <summary>Opens the bag, turns to the tab and page of an item, and clicks it.</summary>
    protected void ClickInBag(uint goodsId)
    {
        var bag = OpenBag();
        Expect(() => InBag(goodsId) > 0);
        var tab = Enum.GetValues<GoodsMode.BagCategory>()
            .First(category => GoodsMode.Instance.GetPGoodsByCategory(category).Values.Any(goods => goods.goodsId == goodsId));
        if (bag.currentShowedCategory != tab) Click($"function/ckb_{tab.ToString().ToLowerInvariant()}");
        var page = (GoodsMode.Instance.GetSameGoodsIdListByGoodsId(goodsId).Min(static goods => goods.pos) - 1) / bag.PageItemNum;
        if (bag.pageIndex != page) TurnTo(page + 1, "BagView");
        Expect(() => bag.GetGoods(goodsId) != null);
        Click(bag.GetGoods(goodsId)!.Object);
    }

    /// <summary>Turns the store that lies below a name to a page, counted from 1, and lets it come to rest.</summary>
    protected void TurnTo(int page, string store)
    {
        Click($"{store}/pageBar/{page}");
        var pages = Find<ScrollView>($"{store}/content");
        Expect(() => !pages.IsSpringing);
    }
}

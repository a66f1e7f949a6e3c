namespace com.game.module.Goods;

// Fragments that are enough for a whole.
public sealed partial class GoodsMode
{
    private const int ComposedGem = 2, ComposedTreasure = 4;

    private Reminder DebrisDot => field ??= new(this, HasEnoughOfAny);

    public bool reCheckDebrisTips { get => DebrisDot.IsStale; set => DebrisDot.IsStale = value; }
    public bool showDebrisTips { get => DebrisDot.IsLit; set => DebrisDot.IsLit = value; }

    public override bool ShowTips => ShowDebrisTips();

    public bool CheckDebirsComposite(uint goodsId) =>
        ItemOf(goodsId) is { type: (int)GoodsType.Debris, cost: 1 } piece && getGoodsCountInBag(goodsId) >= Recipe.Of(piece)?.Need;

    /// <summary>Nobody is reminded of a dress that hangs in the wardrobe already.</summary>
    public bool ShowCombinTips(uint goodsId) => CheckDebirsComposite(goodsId) && !MakesOwnedDress(goodsId);

    public bool ShowDebrisTips() => DebrisDot.IsLit;

    /// <summary>Composes all gems and treasures that the bag has enough for, bound and unbound apart.</summary>
    public void compositeAllDebris()
    {
        var total = 0;
        foreach (var goods in AllDic.Values.DistinctBy(static goods => (goods.goodsId, goods.bind)))
        {
            var row = ItemOf(goods.goodsId);
            if (row is not ({ type: (int)GoodsType.Gem, subtype: ComposedGem } or { type: (int)GoodsType.Fabao, subtype: ComposedTreasure })) continue;
            if (Recipe.Of(row) is not { } recipe || recipe.TimesFrom(getGoodsCountInBag(goods.goodsId, goods.bind)) is not (> 0 and var times)) continue;
            total += times;
            GoodsControl.Instance.combineGoods(recipe.Order, (uint)times, goods.bind == 1);
        }
        MessageManager.Show(Word("GoodsMode_100", total));
    }

    private bool HasEnoughOfAny() => DebrisDic.Values.Any(goods => ShowCombinTips(goods.goodsId));

    private static bool MakesOwnedDress(uint goodsId) =>
        GoodsConst.isClosetDebris(goodsId) && Recipe.Of(ItemOf(goodsId)!) is { } recipe
        && ClosetMode.Instance.IsOwn(ClosetMode.Instance.getClosetIdFromItemOhter(ItemOf(recipe.Product)!));
}

namespace com.game.module.Goods;

// Which stack lies in which cell. A change only marks its tab; the cells are worked out when somebody looks.
public sealed partial class GoodsMode
{
    public readonly Dictionary<int, PGoods> goodsPosDic = [], debrisPosDic = [], gemPosDic = [], equipPosDic = [];

    public readonly Dictionary<BagCategory, bool> NeedUpdatePosDic = [];

    /// <summary>The stacks of a tab by position, from 1. Items lie where the server put them; the other tabs number their own.</summary>
    public Dictionary<int, PGoods> GetPGoodsByCategory(BagCategory category)
    {
        var cells = category switch { BagCategory.Item => goodsPosDic, BagCategory.Gem => gemPosDic, BagCategory.Equip => equipPosDic, _ => debrisPosDic };
        if (!NeedUpdatePosDic.GetValueOrDefault(category)) return cells;
        NeedUpdatePosDic[category] = false;
        cells.Clear();
        switch (category)
        {
            case BagCategory.Item: PlaceItems(); break;
            case BagCategory.Gem: Number(GemDic.Values, cells); break;
            case BagCategory.Equip: Number(EquipDic.Values, cells); break;
            default: Number(Sorted(DebrisDic, CompareDebris), cells); break;
        }
        return cells;
    }

    public void SortEquip() => Sort(BagCategory.Equip, EquipDic, CompareEquip);

    public void SortGem() => Sort(BagCategory.Gem, GemDic, CompareGem);

    public int CompareEquip(PGoods left, PGoods right) => BestFirst(left, right, static goods => VoUtils.GetEquiptVo(goods)?.color);

    public int CompareGem(PGoods left, PGoods right) => BestFirst(left, right, static goods => ItemOf(goods.goodsId)?.color);

    /// <summary>What can be composed comes first, then the larger heaps.</summary>
    public int CompareDebris(PGoods left, PGoods right) => (CheckDebirsComposite(left.goodsId), CheckDebirsComposite(right.goodsId)) switch
    {
        (true, true) => 0,
        (true, false) => -1,
        (false, true) => 1,
        _ => right.count.CompareTo(left.count),
    };

    private static int BestFirst(PGoods left, PGoods right, Func<PGoods, int?> quality) =>
        (quality(right), right.goodsId, right.id).CompareTo((quality(left), left.goodsId, left.id));

    /// <summary>The tab of a stack that comes or goes.</summary>
    private Dictionary<uint, PGoods> ChangedTab(PGoods goods)
    {
        var (category, tab) = KindOf(goods) switch
        {
            GoodsType.Gem => (BagCategory.Gem, GemDic),
            GoodsType.Debris or GoodsType.BossHunPo => (BagCategory.Debris, DebrisDic),
            GoodsType.Equip => (BagCategory.Equip, EquipDic),
            _ => (BagCategory.Item, GoodsDic),
        };
        NeedUpdatePosDic[category] = true;
        return tab;
    }

    private void PlaceItems()
    {
        foreach (var goods in GoodsDic.Values)
            if (!goodsPosDic.TryAdd(goods.pos, goods)) Log.Error($"GoodsDic中存在相同pos的道具 Goods1:{goods.id} Goods2:{goodsPosDic[goods.pos].id}");
    }

    private static void Number(IEnumerable<PGoods> stacks, Dictionary<int, PGoods> cells)
    {
        foreach (var goods in stacks)
        {
            goods.pos = (byte)(cells.Count + 1);
            cells.Add(cells.Count + 1, goods);
        }
    }

    private void Sort(BagCategory category, Dictionary<uint, PGoods> tab, Comparison<PGoods> order)
    {
        NeedUpdatePosDic[category] = true;
        var sorted = Sorted(tab, order);
        tab.Clear();
        foreach (var goods in sorted) tab.Add(goods.id, goods);
    }

    private static List<PGoods> Sorted(Dictionary<uint, PGoods> tab, Comparison<PGoods> order) => [.. tab.Values.Order(Comparer<PGoods>.Create(order))];
}

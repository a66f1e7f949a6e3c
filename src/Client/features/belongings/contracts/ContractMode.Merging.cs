namespace com.game.module.Contracts;

// Plans for merging small things into larger ones, for contracts and for gems alike.
public sealed partial class ContractMode
{
    /// <summary>By level, then by item id: that id and how many there are.</summary>
    public static Dictionary<int, OrderedDictionary<uint, PKeyValue>> GetGoodsLevelDic(List<PGoods> PGoodsList)
    {
        var levels = new Dictionary<int, OrderedDictionary<uint, PKeyValue>>();
        foreach (var goods in PGoodsList) Count(levels, goods.goodsId, goods.count);
        return levels;
    }

    /// <summary>All that can be merged, from the bottom up; what is made on the way is merged further.</summary>
    /// <param name="money">The fees are added to it.</param>
    public static List<POneKeyGemUpgrade> GetGemUpgradeList(List<PGoods> PGoodsList, int maxLevel, ref ulong money)
    {
        var (levels, plan) = (GetGoodsLevelDic(PGoodsList), new List<POneKeyGemUpgrade>());
        for (var level = 1; level <= maxLevel; level++)
        foreach (var stock in levels.GetValueOrDefault(level)?.Values.ToArray() ?? [])
        {
            if (RuneMode.UpgradeOf(stock.key) is not { } recipe || (uint)recipe.TimesFrom((int)stock.val) is not (> 0 and var made)) continue;
            plan.Add(new() { gems = [new() { key = recipe.Product, val = made }] });
            Count(levels, recipe.Product, made);
            money += (ulong)recipe.Price * made;
        }
        return plan;
    }

    /// <summary>The merges that would make one of an item from what the bag holds, the lowest first.</summary>
    /// <param name="needMatNum">0 if the item is there or can be made; otherwise how many of the lowest material are missing.</param>
    /// <param name="money">The fees of all steps.</param>
    public List<POneKeyGemUpgrade> CalcCompMatNeed(uint id, out int needMatNum, out ulong money)
    {
        var (bag, chain) = (GoodsMode.Instance, new List<POneKeyGemUpgrade>());
        needMatNum = bag.getGoodsCountInBag(id) > 0 ? 0 : 1;
        money = 0;
        while (needMatNum > 0 && BaseDataMgr.instance.Find<SysItemVo>(id) is { } row
            && StringUtils.GetArrayStringToInt(row.formula) is [var source, var each, var fee, ..])
        {
            if (chain.Exists(step => step.gems[0].key == row.unikey)) break; // formulas that lead in a circle
            chain.Insert(0, new() { gems = [new() { key = id, val = (uint)needMatNum }] });
            money += (ulong)fee * (ulong)needMatNum;
            id = (uint)source;
            needMatNum = Math.Max(0, needMatNum * each - bag.getGoodsCountInBag(id));
        }
        return chain;
    }

    private static void Count(Dictionary<int, OrderedDictionary<uint, PKeyValue>> levels, uint goodsId, uint count)
    {
        var level = RuneMode.LevelOf(goodsId);
        levels.TryAdd(level, []);
        levels[level].TryAdd(goodsId, new() { key = goodsId });
        levels[level][goodsId].val += count;
    }
}

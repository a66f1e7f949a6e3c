namespace com.game.module.Copy;

// What a dungeon gives, and which dungeons give a thing.
public sealed partial class CopyMode
{
    private const int
        Shards = 20,
        PetShard = 2,
        RareShard = 5,
        Rarities = 22,
        MostDropsShown = 8;

    private static readonly Comparer<uint> DisplayOrder = Comparer<uint>.Create(CompareGoodsOrEquip);

    /// <summary>All sources of an item for a calling. Which of them are open changes, so they are ordered and cut at each question.</summary>
    private readonly Dictionary<(uint Goods, int Subtype, int Job), int[]> GoodsCopyMap = [];

    /// <summary>The chapter dungeons that drop an item, open ones first.</summary>
    /// <param name="showCopySubType">Only maps of this subtype; 0 for all.</param>
    public static int[] GetGoodsCopySource(uint goodsId, int num, int showCopySubType)
    {
        var key = (goodsId, showCopySubType, MeVo.instance.job);
        if (!Instance.GoodsCopyMap.TryGetValue(key, out var sources))
            Instance.GoodsCopyMap[key] = sources =
            [
                .. from row in BaseDataMgr.instance.GetDataListByType<SysDungeonRewardVo>()
                   where DropsOf(row).Contains(goodsId)
                   let map = BaseDataMgr.instance.GetMapVo((uint)row.map_id)
                   where isCopyMap(map) && (showCopySubType == 0 || showCopySubType == map.subtype)
                   select row.map_id,
            ];
        return [.. sources.Order(Comparer<int>.Create(copySourceSortFunc)).Take(num)];
    }

    public static int copySourceSortFunc(int idA, int idB) => (IsClosed(idA), idA).CompareTo((IsClosed(idB), idB));

    private static bool IsClosed(int mapId) => !CopyPointMode.Instance.IsOpendCopy((uint)mapId);

    /// <summary>The finest drops of a map. A rare shard is always among them.</summary>
    public static uint[] GetGoodsRewards(uint mapId, int num)
    {
        var drops = DropsOf(BaseDataMgr.instance.GetSysDungeonReward(mapId)).Distinct().ToList();
        var rare = drops.Find(static id => KindOf(id) is (_, Shards, RareShard));
        drops = [.. drops.Order(DisplayOrder)];
        if (num > 0 && drops.IndexOf(rare) >= num && drops.Remove(rare)) drops.Insert(num - 1, rare);
        return [.. num >= drops.Count ? drops : drops.Take(Math.Min(num, MostDropsShown))];
    }

    /// <summary>Ids and counts in turn: the skill points for the first three stars, then what the first clear gives.</summary>
    public static uint[] GetFirstGoodsRewards(uint mapId, int num) =>
        BaseDataMgr.instance.GetSysDungeonReward(mapId) is { } row
            ? [GoodsConst.SKILL_POINT, (uint)row.first_soul, .. FirstGoodsOf(row).Take(num).SelectMany(static goods => new[] { goods.id, goods.count })]
            : [];

    public static IEnumerable<PGoodsSimple> FirstGoodsOf(SysDungeonRewardVo row) =>
        from pair in StringUtils.GetStringToInt(row.first_goods).Chunk(2) where pair.Length == 2 select Rewards.One((uint)pair[0], (uint)pair[1]);

    /// <summary>What a map's card and its panel in the fight promise.</summary>
    public static List<PGoodsSimple> ShownRewardsOf(uint mapId) =>
        BaseDataMgr.instance.GetSysDungeonReward(mapId)?.reward_show is { Length: > 0 } lists ? Rewards.Of(Rewards.ForJob(lists)) : [];

    public static int CompareGoodsOrEquip(PGoodsSimple a, PGoodsSimple b) => CompareGoodsOrEquip(a.id, b.id);

    /// <summary>The order in which rewards are shown: the most wanted first.</summary>
    public static int CompareGoodsOrEquip(uint a, uint b) => PlaceOf(a).CompareTo(PlaceOf(b));

    private static (int Rank, bool IsPlain, int Color, int Class, int Subtype) PlaceOf(uint id)
    {
        var (color, type, subtype) = KindOf(id);
        var rank = (type, subtype) switch { (Shards, PetShard) => 0, (Shards, RareShard) => 1, (Rarities, 1) => 2, _ => 3 };
        var kind = id is > 10000 and < 100000 ? 0 : type == Shards ? 1 : 2;
        return (rank, id is GoodsConst.GOLD_GOODS_ID or GoodsConst.LOW_STREN_GOODS_ID, -color, kind, subtype);
    }

    private static (int Color, int Type, int Subtype) KindOf(uint id) =>
        BaseDataMgr.instance.Find<SysItemVo>(id) is { } item ? (item.color, item.type, item.subtype)
        : BaseDataMgr.instance.Find<SysEquipVo>(id) is { } equip ? (equip.color, equip.type, equip.subtype)
        : (1, 0, 0);

    private static IEnumerable<uint> DropsOf(SysDungeonRewardVo? row) =>
        from entry in row?.goods_reward3.ElementAtOrDefault(MeVo.instance.job - 1) ?? [] where entry.Length > 0 select entry[0];
}

namespace com.game.module.Goods;

// Finding things in the bag. Lists are the caller's own.
public sealed partial class GoodsMode
{
    private const int StonesForLove = 5;

    public bool HavLoveGoods100800 => getGoodsCountInBag(GoodsConst.LOVE_CRYSTAL) > 0;

    public bool HavLove_Strength_Stone => getGoodsCountInBag(GoodsConst.LOVE_STRENGTH_STONE) >= StonesForLove;

    /// <param name="bind">Only stacks with this binding; below 0, all.</param>
    public int getGoodsCountInBag(uint goodsId, int bind = -1) =>
        bind < 0 ? CountDic.GetValueOrDefault(goodsId) : CountWith(goodsId, bind);

    public PGoods? GetPGoodsById(uint id) => AllDic.GetValueOrDefault(id);

    public PGoods? GetPGoodsByGoodsId(uint goodsId) => AllDic.Values.FirstOrDefault(goods => goods.goodsId == goodsId);

    public List<PGoods> GetSameGoodsIdListByGoodsId(uint goodsId) => All(goods => goods.goodsId == goodsId);

    /// <summary>By the type of the row, where boss souls are fragments like any other.</summary>
    public List<PGoods> GetPGoodsByType(GoodsType type) =>
        type == GoodsType.Equip ? GetEquipListInBag() : All(goods => ItemOf(goods.goodsId)?.type == (int)type);

    public List<PGoods> GetPGoodsByTypeNew(GoodsType type) => All(goods => KindOf(goods) == type);

    public List<PGoods> GetPGoodsByTypeNew(GoodsType type, byte subType) =>
        All(goods => KindOf(goods) == type && VoUtils.GetGoodsSubType(goods) == subType);

    public List<PGoods> GetEquipListInBag() => All(static goods => KindOf(goods) == GoodsType.Equip);

    public List<PGoods> GetAllEquipsInBag() => [.. EquipDic.Values.Where(static goods => goods.equip.Count > 0)];

    public List<PGoods> GetEquipListByTypePos(GoodsConst.EquipType type, byte pos) =>
        All(goods => goods.equip.Count > 0 && VoUtils.GetEquiptVo(goods) is { } row && row.type == (int)type && row.pos == pos);

    /// <summary>Identified pieces that the player could wear: precious at least, yet below this quality and no higher than this grade.</summary>
    public List<PGoods> GetEquipListByTypePos(GoodsConst.EquipType type, byte pos, byte color, int grade) =>
        GetEquipListByTypePos(type, pos).FindAll(goods => VoUtils.GetEquiptVo(goods) is { color: >= GoodsConst.PURPLE } row
            && row.color < color && row.grade <= grade && IdentifyPGoods.IsIdentify(goods) && row.job == MeVo.instance.job
            && row.lvl <= MeVo.instance.Level);

    /// <summary>The gems that fit a kind of equipment.</summary>
    public List<PGoods> GetSmeltGemListByGoodsId(uint goodsId) => BaseDataMgr.instance.getEquipVo(goodsId) is { } equip
        ? All(goods => ItemOf(goods.goodsId) is { type: (int)GoodsType.Gem } gem && equip.gem_type.Contains(gem.subtype))
        : [];

    public List<PGoods> GetSmeltGemListById(uint id) => GetPGoodsById(id) is { } goods ? GetSmeltGemListByGoodsId(goods.goodsId) : [];

    public int GetReposById(uint id) => AllDic.ContainsKey(id) ? GOODS_REPOS : 0;

    /// <summary>What the next strengthening of a place costs.</summary>
    public SysStrenthVo? GetStrenCost(PEquipPos? equipPos) =>
        equipPos == null ? null : BaseDataMgr.instance.GetDataById<SysStrenthVo>((ushort)(equipPos.stren + 1));

    private static SysItemVo? ItemOf(uint goodsId) => BaseDataMgr.instance.getGoodsVo(goodsId);

    private int CountWith(uint goodsId, int bind) => AllDic.Values.Sum(goods => goods.goodsId == goodsId && goods.bind == bind ? goods.count : 0);

    private List<PGoods> All(Func<PGoods, bool> match) => [.. AllDic.Values.Where(match)];
}

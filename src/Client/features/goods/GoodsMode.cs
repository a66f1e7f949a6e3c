namespace com.game.module.Goods;

/// <summary>What the player has.</summary>
public sealed partial class GoodsMode : BaseMode<GoodsMode>
{
    /// <summary>Lower ids are equipment.</summary>
    public const uint GoodsId = 100000;

    public enum GoodsType
    {
        GiftBag = 1, Recovery, Gem, Material, Fabao, Consumable, Medicine, PetEquip = 10, Tile, WingEquip, Other = 18, Debris = 20, Plant,
        Contract, SoulStar = 24, MaxFlag, Expire = 30, ActExchange = 50, Money = 99, Equip = 119, BossHunPo = 2005,
    }

    /// <summary>The bag by instance id: all of it, its equipment, its gems.</summary>
    public readonly OrderedDictionary<uint, PGoods> AllDic = [], EquipDic = [], GemDic = [];

    /// <summary>How much of an item the bag holds, whatever binds it.</summary>
    public readonly Dictionary<uint, int> CountDic = [];

    /// <summary>Combat power that the server has worked out for equipment of the bag.</summary>
    public readonly Dictionary<uint, ulong> m_EquipFight = [];

    /// <summary>Equipment that the server will be asked about.</summary>
    public readonly List<uint> equipIdList = [];

    public List<PGoods> GetEquipListInBag() => [.. AllDic.Values.Where(static goods => goods.goodsId < GoodsId)];

    public PGoods? GetPGoodsByGoodsId(uint goodsId) => AllDic.Values.FirstOrDefault(goods => goods.goodsId == goodsId);

    public int getGoodsCountInBag(uint goodsId) => CountDic.GetValueOrDefault(goodsId);

    /// <summary>How many the bag holds; -1 counts every binding.</summary>
    public int getGoodsCountInBag(uint goodsId, int bind) => bind == -1
        ? CountDic.GetValueOrDefault(goodsId)
        : AllDic.Values.Where(goods => goods.goodsId == goodsId && goods.bind == bind).Sum(static goods => goods.count);
}

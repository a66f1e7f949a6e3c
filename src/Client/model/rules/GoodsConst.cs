using com.game.module.Goods;
using com.game.module.Role;

namespace com.game.consts;

/// <summary>
/// The rules of goods: what an item is, where equipment is worn and how it is shown, whether the player has enough, and what equipment
/// is worth. The parts of the class take these in turn.
/// </summary>
public static partial class GoodsConst
{
    // Where an item lies
    public const byte
        REPOS_BAG = 1,
        REPOS_EQUIP = 2,
        REPOS_STORE = 3,
        REPOS_DEBRIS = 4,
        REPOS_BAGGEM = 5,
        REPOS_BAGEQUIP = 6,
        REPOS_LIGHT_WEAPON = 7,
        REPOS_FASHION = 8,
        REPOS_CONSTELLATION = 9,
        REPOS_MARRAYRING = 10,
        REPOS_PETEQUIP = 11,
        REPOS_Wing = 12,
        REPOS_Mount = 13,
        REPOS_GuardSprite = 14,
        REPOS_ShenBing = 15,
        REPOS_DragonSpirit = 16,
        REPOS_Dancer = 17,
        REPOS_SPELLBOOK = 18,
        REPOS_IMPRIT = 19,
        REPOS_SOUL = 20;

    // Places of equipment; the first ten are the common ones
    public const byte
        POS_WEAPON = 1,
        POS_HELMET = 2,
        POS_ARMOUR = 3,
        POS_PANTS = 4,
        POS_NECKLACE = 5,
        POS_RING = 6,
        POS_BELT = 7,
        POS_SHOE = 8,
        POS_SHOULDER = 9,
        POS_GLOVE = 10,
        POS_FASHION = 11,
        POS_WING = 12,
        POS_MARRY_RING = 13,
        POS_AMULET = 14,
        POS_MEDAL = 99;
    public const int CommonEquipCount = 8;

    /// <summary>The places in the order in which they are shown.</summary>
    public static readonly List<int> equipSortList =
    [
        POS_WEAPON, POS_SHOULDER, POS_ARMOUR, POS_BELT, POS_PANTS, POS_HELMET, POS_NECKLACE, POS_GLOVE, POS_RING, POS_SHOE, POS_AMULET,
        POS_MEDAL, POS_MARRY_RING,
    ];

    public static string GetEquipPosName(int pos) => LanguageManager.GetWord($"Equip.Pos{pos}");

    public static string GetPetEquipPosName(int pos) => LanguageManager.GetWord($"PetEquip.Pos{pos}");

    public static string GetEquipIndexName(int index) => GetEquipPosName(EquipIndex2VoPos(index));

    public static int EquipIndex2VoPos(int index) => equipSortList.ElementAtOrDefault(index);

    public static int EquipVoPos2Index(int pos) => equipSortList.IndexOf(pos);

    public static bool IsCommonEquip(PEquip? equip) => equip != null && IsCommonEquip(equip.pos);

    public static bool IsCommonEquip(byte equipPos) => equipPos is >= POS_WEAPON and <= POS_GLOVE;

    // ---- records of equipment -------------------------------------------------------------------------------------

    /// <summary>A piece to look at that nobody owns.</summary>
    public static PGoods BuildEquipPGoodsInfo(uint goodsId, int prefix, byte transLvl, byte transExp, List<PEquipAppraise>? appraiseAttr) => new()
    {
        goodsId = goodsId,
        count = 1,
        prefix = (byte)prefix,
        durability = (ushort)(BaseDataMgr.instance.GetDataById<SysEquipVo>(goodsId)?.durability ?? 0),
        equip = [new() { transLvl = transLvl, transExp = transExp, appraiseAttr = appraiseAttr ?? [] }],
    };

    public static PGoods GetEquipPGoodsInfoByGoodsId(uint goodsId) => BuildEquipPGoodsInfo(goodsId, 0, 0, 0, null);

    /// <summary>The kind of a worn piece.</summary>
    public static SysEquipVo? GetEquipVoById(uint Id) =>
        With(Id, RoleMode.Instance.equipList) is { } worn ? BaseDataMgr.instance.getEquipVo(worn.goodsId) : null;

    /// <summary>A piece wherever the player keeps it.</summary>
    public static PGoods? GetEquipPGoodsInfoById(uint id) =>
        With(id, RoleMode.Instance.equipList)
        ?? With(id, GoodsMode.Instance.GetEquipListInBag())
        ?? With(id, ConstellationMode.Instance.equipList)
        ?? With(id, RoleMode.Instance.otherList)
        ?? With(id, DragonSpiritMode.Instance.DragonSpiritEquipList);

    /// <summary>What is worn in a place of the present set.</summary>
    public static PGoods? GetEquipByPos(byte pos) => RoleMode.Instance.GetCurEquipSetList(0).Find(goods => goods.equip.Count > 0 && goods.pos == pos);

    public static SysEquipVo? GetEquipBuyPos(int pos) =>
        RoleMode.Instance.GetCurEquipSetList(0).Find(goods => goods.pos == pos) is { } worn ? BaseDataMgr.instance.getEquipVo(worn.goodsId) : null;

    /// <summary>Where an item lies; 0 when the player does not have it.</summary>
    public static byte GetGoodsRepos(PGoods goods)
    {
        var bag = GoodsMode.Instance;
        if (bag.EquipDic.ContainsKey(goods.id)) return REPOS_BAGEQUIP;
        if (bag.GemDic.ContainsKey(goods.id)) return REPOS_BAGGEM;
        if (bag.AllDic.ContainsKey(goods.id)) return REPOS_BAG;
        if (With(goods.id, RoleMode.Instance.equipList) != null) return REPOS_EQUIP;
        if (With(goods.id, ConstellationMode.Instance.equipList) != null) return REPOS_CONSTELLATION;
        return With(goods.id, DragonSpiritMode.Instance.DragonSpiritEquipList) != null ? REPOS_DragonSpirit : (byte)0;
    }

    private static PGoods? With(uint id, List<PGoods> list) => list.Find(goods => goods.id == id);
}

/*
 * Tells from an item's id what the item is, mostly by looking for its row in the design tables
 * behind BaseDataMgr. Has<T> asks whether a table holds the id, while Item fetches the base goods
 * row, whose type and subtype the narrower questions compare. A missing row fails such a
 * comparison, so the answer is false or 0. Equipment is told differently: IsEquip goes by a range
 * of ids and reads no table.
 */
namespace com.game.consts;

/// <summary>In which of the design tables an item has its row.</summary>
public enum ItemType { BaseGoods, Equip, Trump, PowerGoods, Wardrobe, Medal }

// What an item is.
public static partial class GoodsConst
{
    /// <summary>
    /// Both ends belong to the range: 10001 and 99999 are equipment, 10000 and 100000 are not.
    /// </summary>
    private const uint FirstEquip = 10001, LastEquip = 99999;

    public const int
        TYPE_COMMON = 0,
        SUBTYPE_COMMON = 0,
        TYPE_PET = 3,
        TYPE_TRUMP = 5,
        TYPE_TRUMP_TRUMP = 6,
        ITEM_TYPE_POWER = 8,
        ROLE_EQUIP = 0,
        PET_EQUIP = 3,
        SMELT_GOODS = 3,
        SUBTYPE_EXPIRE_EXCHANGE = 2,
        SubtypeDebirsEquipt = 1,
        SubtypeDebirsFashion = 3;

    private const int TypeOther = 18, TypeDebris = 20, TypeSoulStar = 24;

    /// <summary>Families of equipment.</summary>
    public enum EquipType
    {
        /// <summary>
        /// Numbers run on from Common, so Fashion is 2, Wing 4 and DancerEquip 12. A name put in
        /// between would shift those behind it.
        /// </summary>
        Common = 1, Fashion, GodWeapon, Wing, Marry_Ring, Amulet, WingEquip, MountEquip, GuardEquip, ShenBingEquip, TrumpEquip, DancerEquip,
        SpellbookEquip,
    }

    public enum WingSubType { Advanced = 1, Transformation }

    public enum PowerGoodsType
    {
        /// <summary>
        /// Debris has the number of its element plus 10: water is 3 and water_debris 13.
        /// </summary>
        gold = 1, wood, water, fire, earth, gold_debris = 11, wood_debris, water_debris, fire_debris, earth_debris, exp = 99,
    }

    public enum TrumpGoodsSubType { exp = 1, debris, skillBook, pet = 6 }

    public enum DebrisSubType { equipt = 1, pet, fashion, other }

    public enum OtherSubType { petEvlove = 1, closet = 8, NameColorChange = 10, contract = 14, ElfTime = 27, ElfExp, ChatBeautify = 30 }

    public enum Goods99SubType { money = 2, exp }

    /// <summary>Equipment is told by its id alone.</summary>
    public static bool IsEquip(uint goodsId) => goodsId is >= FirstEquip and <= LastEquip;

    public static bool IsTrump(uint goodsId) => Has<SysTrumpVo>(goodsId);
    public static bool IsBaseGoods(uint goodsId) => Has<SysItemVo>(goodsId);
    public static bool IsMedal(uint goodsId) => Has<SysMedal>(goodsId);
    public static bool IsWardrobe(uint goodsId) => Has<SysWardrobeVo>(goodsId);

    /// <summary>A stage of the divine weapon.</summary>
    public static bool IsWeapon(uint goodsId) => Has<SysWeaponAadvance>(goodsId);

    /// <summary>
    /// The first match wins, so the order matters: an id in the equipment range that also has a
    /// wardrobe row is Equip, not Wardrobe. BaseGoods is also the answer for an unknown id and so
    /// does not prove that a row exists.
    /// </summary>
    public static ItemType getItemType(uint goodsId) =>
        IsTrump(goodsId) ? ItemType.Trump
        : IsBaseGoods(goodsId) ? ItemType.BaseGoods
        : IsEquip(goodsId) ? ItemType.Equip
        : IsMedal(goodsId) ? ItemType.Medal
        : IsWardrobe(goodsId) ? ItemType.Wardrobe
        : ItemType.BaseGoods;

    public static bool isSoulStar(uint goodsId) => Item(goodsId)?.type == TypeSoulStar;

    public static bool isTrumpExpItem(uint goodsId) => isTrumpExpItem(Item(goodsId));

    public static bool isTrumpExpItem(SysItemVo? itemVo) => itemVo is { type: TYPE_TRUMP, subtype: (int)TrumpGoodsSubType.exp };

    /// <summary>
    /// Needs both the id range and a wardrobe row; a row under an id such as 1001 is not enough.
    /// </summary>
    public static bool isFashion(uint equipId) => IsEquip(equipId) && IsWardrobe(equipId);

    public static bool isClosetItem(uint goodsId) => Item(goodsId) is { type: TypeOther, subtype: (int)OtherSubType.closet };

    public static bool isClosetDebris(uint goodsId) => Item(goodsId) is { type: TypeDebris, subtype: (int)DebrisSubType.fashion };

    /// <summary>
    /// An item without a row is not shown, but a row counts as shown with anything except "0", even
    /// null.
    /// </summary>
    public static bool isShowPreview(uint goodsId) => Item(goodsId) is { show: not "0" };

    /// <summary>The name colour that a card gives; 0 for any other item.</summary>
    public static byte IsNameColorChangeCard(uint goodsId) =>
        Item(goodsId) is { type: TypeOther, subtype: (int)OtherSubType.NameColorChange } card
        && byte.TryParse(card.other, out var color) ? color : (byte)0;

    /// <summary>Whether a rebirth has this mask as its mark.</summary>
    public static bool IsMask(uint masklvl) =>
        masklvl != 0 && BaseDataMgr.instance.GetDataListByType<SysRoleRebirthVo>().Exists(row => row.id == masklvl);

    public static bool isSingleMarryRing(uint goodsId) => goodsId is 60004 or 60008 or 60012;

    /// <summary>
    /// An expire of 0 means that the item does not run out. The comparison is strict: with expire
    /// 100 the item still holds at 100 and is expired at 101.
    /// </summary>
    public static bool isExpire(PGoods goods) => goods.expire != 0 && goods.expire < ServerTime.Instance.Timestamp;

    // What each job begins with
    public static int getJobGoodWeapon(int job) => job switch { 1 => 20000, 2 => 20001, 3 => 20002, _ => 0 };
    /// <summary>
    /// The wings of jobs 2 and 3 do not follow the job number, and an unknown job gets a wing of
    /// its own instead of 0.
    /// </summary>
    public static int getJobGoodWing(int job) => job switch { 1 => 50011, 2 => 50013, 3 => 50012, _ => 50009 };
    public static int getJobGoodFashion(int job) => job switch { 1 => 1001, 2 => 1002, 3 => 1003, _ => 0 };

    private static SysItemVo? Item(uint id) => BaseDataMgr.instance.getGoodsVo(id);

    private static bool Has<T>(uint id) where T : class => BaseDataMgr.instance.Find<T>(id) != null;
}

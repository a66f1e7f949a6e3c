using static com.game.consts.StoreShopConst.MoneyType;
using static com.game.consts.StoreShopConst.StoreType;

namespace com.game.consts;

/// <summary>Kinds of shops and of the money that they take.</summary>
public static class StoreShopConst
{
    public const int ITEMNUMBER_6 = 6, ITEMNUMBER_12 = 20, GOODSTATE_CAN_BUY = 0, GOODSTATE_CANNOT_BUY = 1;
    public const string NPC_SHOP_NPC_ID = "100006";
    public const uint NPC_SHOP_MAP_ID = 10000;

    public enum StoreType : byte
    {
        SHOPTYPE_GERNAL = 1, SHOPTYPE_ARENA, SHOPTYPE_YUANZHENG, SHOPTYPE_WANGXIANTAI, SHOPTYPE_GUILD, SHOPTYPE_PVPDUEL,
        SHOPTYPE_LIVENESS = 8, SHOPTYPE_NPCSHOP, SHOPTYPE_CTD, SHOPTYPE_CAMP, SHOPTYPE_MOJING,
    }

    public enum MoneyType
    {
        Hot, Diamond, Gold, ARENA, EXPEDITION, SPIRIT, Contribution, DragonCard, Liveness, CTD, Diam_Bind,

        /// <summary>Bound diamonds, and when they run out, the others.</summary>
        Diam_Bind_First,
        Diam_CAMP,
        Mojing = 15,
    }

    /// <summary>The sprite of a coin; "" for a kind without one.</summary>
    public static string getMoneyIconByMoneyType(MoneyType moneyType) => moneyType switch
    {
        Diamond => "icon_ls_1",
        Gold => "icon_yb_1",
        ARENA => "900007",
        EXPEDITION => "900019",
        SPIRIT => "900020",
        Contribution => "900010",
        DragonCard => "900011",
        Liveness => "900015",
        CTD => "900037",
        Diam_Bind or Diam_Bind_First => "icon_bz_1",
        Diam_CAMP => "meishiquan",
        Mojing => "900004",
        _ => "",
    };

    public static string getMoneyNameByMoneyType(MoneyType moneyType) => moneyType switch
    {
        Diamond => LanguageManager.GetWord("VoUtils_100"),
        Gold => LanguageManager.GetWord("VoUtils_200"),
        Diam_Bind or Diam_Bind_First => LanguageManager.GetWord("VoUtils_300"),
        _ => "",
    };

    public static string getMoneyIconByStoreType(StoreType shopType) => getMoneyIconByMoneyType(shopType switch
    {
        SHOPTYPE_GERNAL => Gold,
        SHOPTYPE_ARENA => ARENA,
        SHOPTYPE_YUANZHENG => EXPEDITION,
        SHOPTYPE_WANGXIANTAI => SPIRIT,
        SHOPTYPE_GUILD => Contribution,
        SHOPTYPE_PVPDUEL => DragonCard,
        SHOPTYPE_LIVENESS => Liveness,
        SHOPTYPE_NPCSHOP => Diamond,
        SHOPTYPE_CTD => CTD,
        SHOPTYPE_CAMP => Diam_CAMP,
        SHOPTYPE_MOJING => Mojing,
        _ => Hot,
    });
}

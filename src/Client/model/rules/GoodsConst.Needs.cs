using static com.game.consts.StoreShopConst;

namespace com.game.consts;

// Whether the player has what is needed, and which potion is drunk without being asked.
public static partial class GoodsConst
{
    public const byte
        MEDICINE_TYPE_HURT = 1,
        MEDICINE_TYPE_ATT_MAX = 2,
        MEDICINE_TYPE_DEF_P = 3,
        MEDICINE_TYPE_DEF_M = 4,
        MEDICINE_TYPE_NUM = 5;
    public const uint GOODS_LUCK_MEDICINE = 5;

    private const int PotionsAtOnce = 100;
    private const double OrderPatience = 10;

    /// <summary>In the order in which they are drunk: the strongest first.</summary>
    private static readonly uint[] Auto_AddHp_Goods =
        [Auto_AddHp_GoodId1, Auto_AddHp_GoodId2, Auto_AddHp_GoodId3, Auto_AddHp_GoodId4, Auto_AddHp_GoodId5];
    private static readonly uint[] Auto_AddMp_Goods =
        [Auto_AddMp_GoodId1, Auto_AddMp_GoodId2, Auto_AddMp_GoodId3, Auto_AddMp_GoodId4, Auto_AddMp_GoodId5];

    /// <summary>Until when an order of potions is waited for.</summary>
    [OfPlayer] private static double hpOrderedUntil, mpOrderedUntil;

    /// <summary>When gold is short, the player is shown a money bag of the own bag, or how to come by gold.</summary>
    public static bool isGoldEnough(ulong gold, Action? callback)
    {
        if (MeVo.instance.gold >= gold) return true;
        if (GoodsMode.Instance.GetPGoodsByGoodsId(QIAN_DAI_ZI) is { } moneyBag)
        {
            GoodsDetailView.Instance.OpenView(moneyBag);
            return false;
        }
        GoodsGuideToGetView.Instance.OpenTheView(GOLD_GOODS_ID);
        callback?.Invoke();
        return false;
    }

    /// <summary>When diamonds are short, the player is asked to buy some.</summary>
    public static bool isDiamEnough(ulong diam, Action? callback, MoneyType type)
    {
        if (MeVo.instance.GetMoneyByType(type) >= diam) return true;
        Lifetimes.Map.Choose(LanguageManager.GetWord("GoodsConst_800"), Buy, LanguageManager.GetWord("GoodsConst_900"), null, LanguageManager.GetWord("GoodsConst_1000"));
        return false;

        void Buy()
        {
            UIGuideConst.openByUIGuideID(UIGuideConst.UI_GUIDE_CHONZHI);
            callback?.Invoke();
        }
    }

    /// <summary>How much the player has, and whether it is money (1) or an item (2).</summary>
    public static ulong[] GetItemNumAndTypeById(uint id) => [GetAmount(id), (ulong)(InPurse(id) == null ? ItemVo.Item : ItemVo.Money)];

    /// <summary>How much the player has, in a purse or in the bag.</summary>
    public static ulong GetAmount(uint id) => InPurse(id) ?? (ulong)GoodsMode.Instance.getGoodsCountInBag(id);

    /// <summary>Whether the player has as much of every item as its row says.</summary>
    public static bool IsEnough(int[][]? items, bool showTip) => items?.All(static need => Suffices((uint)need[0], need[1])) ?? true;

    public static bool IsEnough(uint[][]? items, bool showTip) => items?.All(static need => Suffices(need[0], need[1])) ?? true;

    public static ItemVo GetItemVO(uint id)
    {
        var amount = GetItemNumAndTypeById(id);
        return new() { icon = $"{Item(id)?.icon ?? 0}", num = (uint)Math.Min(amount[0], uint.MaxValue), itemType = (byte)amount[1] };
    }

    private static bool Suffices(uint id, long need) => need <= 0 || GetAmount(id) >= (ulong)need;

    private static ulong? InPurse(uint id) => id switch
    {
        DIAM_GOODS_ID => MeVo.instance.GetMoneyByType(MoneyType.Diamond),
        BIND_DIAM_GOODSID => MeVo.instance.GetMoneyByType(MoneyType.Diam_Bind_First),
        GOLD_GOODS_ID => MeVo.instance.gold,
        MAGIC_CRYSTAL => MeVo.instance.magicCrystal,
        _ => null,
    };

    // ---- potions --------------------------------------------------------------------------------------------------

    public static bool IsAutoEatHpGoodsId(uint eatid) => Auto_AddHp_Goods.Contains(eatid);

    public static bool IsAutoEatMpGoodsId(uint eatid) => Auto_AddMp_Goods.Contains(eatid);

    public static bool IsAutoEatGoodsId(uint eatid) => IsAutoEatHpGoodsId(eatid) || IsAutoEatMpGoodsId(eatid);

    /// <summary>The potion to drink now. When there is none, some are ordered if the player wants that, one order at a time.</summary>
    public static uint GetAutoEatGoodsId(bool isHp)
    {
        var potions = isHp ? Auto_AddHp_Goods : Auto_AddMp_Goods;
        ref var orderedUntil = ref isHp ? ref hpOrderedUntil : ref mpOrderedUntil;
        if (potions.FirstOrDefault(static id => GoodsMode.Instance.getGoodsCountInBag(id) > 0) is var held and not 0)
        {
            orderedUntil = 0;
            return held;
        }
        var buys = isHp ? SystemSettingMode.Instance.AutoBuyHp : SystemSettingMode.Instance.AutoBuyMp;
        if (Clock.RealTime >= orderedUntil && buys && PotionFor(MeVo.instance.Level, potions) is { } potion)
        {
            orderedUntil = Clock.RealTime + OrderPatience;
            ShopMode.Instance.AutoBuyByID((uint)potion.id, PotionsAtOnce);
        }
        return 0;
    }

    /// <summary>Keeps the player from drinking what would do nothing.</summary>
    public static bool CheckUseAutoEatGoods(uint goodsId)
    {
        var me = MeVo.instance;
        var refusal = IsAutoEatHpGoodsId(goodsId) && me.CurHp == me.Hp ? "GoodsConst_1400"
            : IsAutoEatMpGoodsId(goodsId) && me.CurMp == me.Mp ? "GoodsConst_1500" : null;
        if (refusal != null) MessageManager.Show(LanguageManager.GetWord(refusal));
        return refusal == null;
    }

    /// <summary>The best potion for a level: each names the level that it is meant for.</summary>
    private static SysItemVo? PotionFor(int level, uint[] potions)
    {
        var (best, bestLevel) = ((SysItemVo?)null, 0);
        foreach (var id in potions)
            if (Item(id) is { } potion && int.TryParse(potion.other, out var meant) && meant < level && meant >= bestLevel)
            {
                best = potion;
                bestLevel = meant;
            }
        return best;
    }
}

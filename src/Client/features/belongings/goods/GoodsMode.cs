namespace com.game.module.Goods;

/// <summary>
/// What the player carries in the bag: by instance id, by tab, and as totals by item id. The records are the server's own, and panels hold on
/// to them. The dictionaries give a new entry the place of the one removed last, so a stack that is updated keeps its place.
/// </summary>
public sealed partial class GoodsMode : BaseMode<GoodsMode>
{
    /// <summary>Lower ids are equipment, but for the imprint ticket.</summary>
    public const uint GoodsId = 100000;

    public const uint RefineGoodsId = 113758;

    /// <summary>The cells that are open before any is unlocked, and the most that a bag may have.</summary>
    public const int CapacityStart = 55, CapacityMax = 200;

    public const byte
        GOODS_REPOS = 1,
        EQUIP_REPOS = 2,
        CHIP_REPOS = 4,
        GEM_BAG_REPOS = 5,
        EQUIP_BAG_REPOS = 6;

    public const int
        UPDATE_GOODS = 1,
        UPDATE_EQUIP = 2,
        UPDATE_RUNE = 3,
        UPDATE_GRID = 4,
        UPDATE_PET_GOODS = 5,
        UPDATE_MEDICINE = 7,
        UPDATE_ADD_GOODS = 8,
        UPDATA_COMBINE = 9,
        UPDATE_QUICK_BUY = 12,
        UPDATE_FIX = 20,
        UPDATE_EQUIP_FIGHT = 33,
        UPDATE_ELEMENT_CHANGE = 34,
        UPDATE_CALCSEMELTFIGHT = 36,
        UPDATE_BAG_COUNT = 111,
        UPDATE_OUT_LOOK_REDTIPS = 888,
        UPDATE_BossHunpo = 2005;

    public enum GoodsType
    {
        GiftBag = 1, Recovery, Gem, Material, Fabao, Consumable, Medicine, PetEquip = 10, Tile, WingEquip, Other = 18, Debris = 20, Plant,
        Contract, SoulStar = 24, MaxFlag, Expire = 30, ActExchange = 50, Money = 99, Equip = 119, BossHunPo = 2005,
    }

    public enum BagCategory { Item, Debris, Gem, Equip, Store, MaxFlag }

    public enum UpdateCode
    {
        Update_Category_All, Update_Category_Fabao, Update_Category_Materials, Update_Category_Rune, Update_Category_Medicine,
        Update_Category_Consumable, Update_Category_Other, Update_Category_Hunpo, Update_Category_Debris, Update_Category_WingEquip, MaxFlag,
    }

    /// <summary>By instance id: the whole bag, and each of its tabs.</summary>
    public readonly Dictionary<uint, PGoods> AllDic = [], GoodsDic = [], DebrisDic = [], GemDic = [], EquipDic = [];

    /// <summary>How much of an item the bag holds, whatever binds it.</summary>
    public readonly Dictionary<uint, int> CountDic = [];

    /// <summary>What was combined last from a card of the item; 0 again once that card or the bag has gone on.</summary>
    public uint mergeGoodsId;

    /// <summary>Open cells.</summary>
    public int capacity = CapacityStart;

    public int goodsPosDicCount => GoodsDic.Count;

    /// <summary>How many pieces of equipment are rare at best.</summary>
    public uint rubbishNum => (uint)EquipDic.Values.Count(static goods => VoUtils.GetEquiptVo(goods)?.color <= GoodsConst.BLUE);

    /// <summary>The server has four names for the bag. An item's tab follows from its kind all the same.</summary>
    public static bool IsBag(byte repos) => repos is GOODS_REPOS or CHIP_REPOS or GEM_BAG_REPOS or EQUIP_BAG_REPOS;

    /// <summary>Merges a list of new and changed stacks; a count of 0 takes one away.</summary>
    public void UpdateGoodsInfo(List<PGoods> goodsInfo)
    {
        var flags = new bool[ChangeFlags];
        var hasNewEquip = false;
        foreach (var goods in goodsInfo)
        {
            if (goods.goodsId == GoodsConst.RANDOM_TREASUREMAP) OpenAtOnce(goods);
            else if (!HasRow(goods)) Log.Error($"stack {goods.id} of the bag is item {goods.goodsId}, which has no row");
            else
            {
                if (AllDic.TryGetValue(goods.id, out var old)) Replace(old, goods);
                else if (goods.count != 0) hasNewEquip |= Receive(goods);
                UpdateFlagsFunc(KindOf(goods), flags, goods);
            }
        }
        Revalue(goodsInfo);
        RequestAllEquipZhanLi(hasNewEquip);
        UpdateLevelCards(goodsInfo);
        ExchangeMode.Instance.UpdateActivityHHHd();
        checkOtherModeUpdate(flags);
        DataUpdate(UPDATE_GOODS);
    }

    public void DeleteGoods(List<uint> ids, byte repos)
    {
        if (!IsBag(repos)) return;
        var (flags, before) = (new bool[ChangeFlags], AllDic.Count);
        foreach (var id in ids)
        {
            if (GetPGoodsById(id) is not { } goods) continue;
            Trace("GoodsMode_400", goods);
            RemoveGoods(id);
            UpdateFlagsFunc(KindOf(goods), flags, goods);
        }
        if (AllDic.Count == before) return;
        ExchangeMode.Instance.UpdateActivityHHHd();
        checkOtherModeUpdate(flags);
        DataUpdate(UPDATE_GOODS);
    }

    public void AddGoods(PGoods goods)
    {
        CountDic[goods.goodsId] = CountDic.GetValueOrDefault(goods.goodsId) + goods.count - (GetPGoodsById(goods.id)?.count ?? 0);
        AllDic[goods.id] = ChangedTab(goods)[goods.id] = goods;
        SurpriseChestMode.Instance.UpdateHhhd();
    }

    public void RemoveGoods(uint id)
    {
        if (!AllDic.Remove(id, out var goods)) return;
        if (CountDic.TryGetValue(goods.goodsId, out var total))
        {
            if (total < goods.count) Log.Error($"物品数量不同步 可能存在擅自修改PGoods数量的代码 id：{id} goodsID: {goods.goodsId}");
            CountDic[goods.goodsId] = Math.Max(total - goods.count, 0);
        }
        ChangedTab(goods).Remove(id);
    }

    public void UpdateEquip() => DataUpdate(UPDATE_EQUIP);

    public void UpdataChangeElement(PGoods goods) => DataUpdateWithParam(UPDATE_ELEMENT_CHANGE, goods);

    public void UpdateQuickBuyInfo(GoodsBuyQuicklyMsg_5_12 message) => DataUpdate(UPDATE_QUICK_BUY);

    public void UseDrawGift(GoodsUseDrawGiftMsg_5_31 message)
    {
        MessageManager.Show(Word("GoodsMode_600"));
        DrawGiftVo.Instance.cardList = message.list;
        DrawGiftView.Instance.OpenView();
    }

    public void GetDrawGift() => MessageManager.Show(Word("GoodsMode_700"));

    /// <summary>Hears of every stack that comes, changes or goes. A script may put something here to follow them.</summary>
    public void Trace(string text) { }

    private void Trace(string key, PGoods goods) => Trace($"{Word(key)}{goods.id} pos:{goods.pos}");

    private static GoodsType KindOf(PGoods goods) => (GoodsType)VoUtils.GetGoodsType(goods);

    private static bool HasRow(PGoods goods) => KindOf(goods) == GoodsType.Equip ? VoUtils.GetEquiptVo(goods) != null : GoodsConst.IsBaseGoods(goods.goodsId);

    private static void OpenAtOnce(PGoods goods)
    {
        if (goods.count > 0) GoodsControl.Instance.UseGoodsMany(goods.id, goods.count);
    }

    private void Replace(PGoods old, PGoods goods)
    {
        RemoveGoods(old.id);
        if (goods.count != 0) AddGoods(goods);
        if (goods.count > old.count) OfferForUse(goods);
        Trace("GoodsMode_200", goods);
    }

    /// <returns>Whether it is equipment.</returns>
    private bool Receive(PGoods goods)
    {
        AddGoods(goods);
        Trace("GoodsMode_300", goods);
        EquipTips(goods);
        OfferForUse(goods);
        return GoodsConst.IsEquip(goods.goodsId);
    }
}

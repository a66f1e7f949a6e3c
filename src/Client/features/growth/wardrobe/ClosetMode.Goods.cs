namespace com.game.module.Wardrobe;

// What the bag holds for the wardrobe, and the red dot that comes of it.
public sealed partial class ClosetMode
{
    /// <summary>The items that activate a look.</summary>
    public List<SysItemVo> SysClosetItemList => field ??= Items(static item => GoodsConst.isClosetItem(item.unikey));

    /// <summary>The items that enchant one.</summary>
    public List<SysItemVo> SysFumoDebrisList =>
        field ??= Items(static item => item.unikey == LookRules.EnchantingDust || GoodsConst.isClosetDebris(item.unikey));

    public override bool NeedReCheckTips
    {
        set
        {
            base.NeedReCheckTips = value;
            DataUpdate(UPDATE_RED_TIPS);
        }
    }

    public uint getClosetIdFromItemOhter(SysItemVo item) => (uint)StringUtils.GetStringToInt(item.other).FirstOrDefault();

    public bool IsOwnById(uint goodsId) => GoodsConst.isClosetItem(goodsId) && IsOwn(getClosetIdFromItemOhter(BaseDataMgr.instance.getGoodsVo(goodsId)!));

    /// <summary>An item that suits every calling names the first one's cut; the other cuts name the item.</summary>
    public uint GetActiveNeedGoodsId(uint id) =>
        SysClosetItemList.Find(item => getClosetIdFromItemOhter(item) == id)?.unikey ?? RowOf(id)?.piece ?? 0;

    public bool HasActivationItem(uint id) => GetActiveNeedGoodsId(id) is not 0 and var item && Holdings.Count(item) > 0;

    public bool CanActive(uint id) => !IsOwn(id) && HasActivationItem(id);

    public bool CanStrengthen(PWardrobe? look) =>
        look != null && CostOf(look) is { } cost && MeVo.instance.gold >= cost.Gold && Holdings.Count(cost.Item) >= cost.Count && !IsOutDate(look);

    /// <summary>None at the last star.</summary>
    public static StarCost? CostOf(PWardrobe look) => BaseDataMgr.instance.GetDataById<SysWardrobeStr>(look.strenLvl)?.CostFor((ClosetDataType)look.type);

    protected override bool HasReminder() => checkRedTips();

    public bool checkRedTips() => checkFashionNeedRedTips() || checkWingNeedRedTips();

    public bool checkFashionNeedRedTips() => UpdateHHHd(ClosetDataType.fashion);

    public bool checkWingNeedRedTips() => UpdateHHHd(ClosetDataType.wing);

    public bool checkLightWeaponNeedRedTips() => false;

    /// <summary>Whether a look of this kind can be strengthened. The search ends at the first that has no cost.</summary>
    public bool UpdateHHHd(ClosetDataType type)
    {
        foreach (var look in OfKind(type))
        {
            if (CostOf(look) == null) break;
            if (CanStrengthen(look)) return true;
        }
        return false;
    }

    [At(MainDot.Wardrobe), RedDot("ckb_soul")]
    private static bool HasNews() => Instance.ShowTips;

    private static List<SysItemVo> Items(Predicate<SysItemVo> isWanted) => BaseDataMgr.instance.GetDataListByType<SysItemVo>().FindAll(isWanted);
}

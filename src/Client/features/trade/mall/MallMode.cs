namespace com.game.module.Mall;

/// <summary>The mall's numbered pages as the server sent them last, and what the rest of the game wants to know of them.</summary>
public sealed partial class MallMode : BaseMode<MallMode>
{
    public const int
        UPDATE_PAY_INFO = 1,
        UPDATE_LIMIT_INFO = 2,
        UPDATE_FIRST_PAY_INFO = 3,
        UPDATE_FIRST_PAY_REWARD = 4,
        UPDATE_VIP_RED_POINT_UPDATE = 5,
        UPDATE_BUY_INFO = 6,
        UPDATE_GOODSINFO = 7,
        UPDATE_INITAL_INFO = 76;

    public const byte
        ItemPage = 1,
        LimitPage = 2,
        VipPage = 3,
        BoundPage = 5,
        FestivalPage = 9;

    public const int GivingVip = 8;
    private const int PageKeeps = 300, GivingPower = 30000;
    private const string SeenKey = "MallShopList", NeverSeen = "0";

    public readonly Dictionary<byte, List<PLimitGoods>> limit = [];
    public readonly Dictionary<byte, List<PSubTypeInfo>> dictSubType = [];

    /// <summary>Until when, by the server's clock, each page counts as fresh.</summary>
    private readonly Dictionary<byte, long> limitCd = [];

    /// <summary>The sub-tab that the window shows.</summary>
    public byte subType = 1;

    /// <summary>The limited page has goods that the player has not seen.</summary>
    public bool IsChangeList { get; set; }

    /// <summary>The festival's page is on sale now.</summary>
    public bool isOpenHolidayCelebrations { get; private set; }

    /// <summary>The player has looked at the VIP page since the level last changed.</summary>
    public bool IsOpenVIP { get; set; }

    public bool VipRedPoint
    {
        get => field && !IsOpenVIP;
        set
        {
            field = value;
            DataUpdate(UPDATE_VIP_RED_POINT_UPDATE);
        }
    }

    public bool IsOpen => OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_GUIDE_SHOUCHONG, false);
    public bool CanGif => MeVo.instance is { vip: >= GivingVip, FightPoint: >= GivingPower };

    public void ApplyLimitInfo(byte page, bool force)
    {
        var now = ServerTime.Instance.Timestamp;
        if (!force && limitCd.GetValueOrDefault(page) > now) return;
        limitCd[page] = (long)now + PageKeeps;
        SendAndWait(Module_15.write_15_2(page));
    }

    public void UpdateLimitInfo(MallLimitInfoMsg_15_2 message)
    {
        message.limit.Sort(CompareGoodsFunc);
        limit[message.page] = message.limit;
        dictSubType[message.page] = message.list;
        if (message.page == VipPage) CheckVipRedPoint();
        NoticeNewGoods();
        UpdateActivity();
        DataUpdate(UPDATE_LIMIT_INFO);
    }

    public List<PLimitGoods> getPlimitgoods(byte pageType) => limit.GetValueOrDefault(pageType) ?? [];

    public PLimitGoods? GetLimitGoods(byte page, uint id) => getPlimitgoods(page).Find(entry => entry.id == id);

    /// <summary>The first entry of a page that gives an item.</summary>
    public PLimitGoods? GetPLimitgoods(byte pageType, uint goodsid) =>
        goodsid == 0 ? null : getPlimitgoods(pageType).Find(entry => entry.items.Exists(item => item.id == goodsid));

    /// <summary>What a sub-tab lists: no clothes that the player owns, unless they can be given away.</summary>
    public List<PLimitGoods> getListPlimitgoods(byte pageType, byte subType) => getPlimitgoods(pageType).FindAll(entry =>
        entry.subType == subType && entry.is_close == 0 && (!ClosetMode.Instance.IsOwnById(entry.Face.id) || entry.giveMax != 0 && CanGif));

    public List<PSubTypeInfo>? GetListSubTypeInfo(byte page) => dictSubType.GetValueOrDefault(page);

    public void RemoveLimitGoods(byte page, uint id) => getPlimitgoods(page).RemoveAll(entry => entry.id == id);

    public void CheckVipRedPoint() => VipRedPoint = getPlimitgoods(VipPage).Exists(static entry =>
        MeVo.instance.vip >= entry.vipLimit && !entry.IsSoldOut
        && VIPModel.Instance.exp >= BaseDataMgr.instance.GetDataById<SysVipInfoVo>(entry.vipLimit)?.exp);

    public static int CompareGoodsFunc(PLimitGoods a, PLimitGoods b) => Math.Sign((a.order, a.id).CompareTo((b.order, b.id)));

    public static int CompareListsubTypeFunc(PSubTypeInfo a, PSubTypeInfo b) => Math.Sign(a.subType.CompareTo(b.subType));

    [At(FirstEntry.MallLimits)]
    private void AskForPages() => AskForPages(force: true);

    public void AskForPages(bool force)
    {
        foreach (var page in (byte[])[ItemPage, VipPage, LimitPage, BoundPage]) ApplyLimitInfo(page, force);
    }

    /// <summary>The limits of the day begin anew, and money bags are sold without the mall, for bound diamonds first.</summary>
    [At(Moment.NewDay)]
    private void RenewLimits()
    {
        foreach (var page in (byte[])[LimitPage, BoundPage]) Send(Module_15.write_15_2(page));
    }

    /// <summary>Goods that have gone are no news.</summary>
    private void NoticeNewGoods()
    {
        var seen = LocalVarManager.GetString(SeenKey, NeverSeen);
        var now = getListPlimitgoods(LimitPage, 1).ConvertAll(static entry => $"{entry.id}");
        if (seen != NeverSeen && !now.Except(seen.Split(',')).Any()) return;
        IsChangeList = true;
        LocalVarManager.SetString(SeenKey, string.Join(',', now));
    }

    private void UpdateActivity()
    {
        var (first, now) = (getPlimitgoods(FestivalPage).FirstOrDefault(), ServerTime.Instance.Timestamp);
        isOpenHolidayCelebrations = first != null && first.startTime < now && now < first.endTime;
        if (isOpenHolidayCelebrations) HolidayCelebrationsMode.Instance.endTime = first!.endTime;
    }
}

using NAVIGATION_TYPE = com.game.module.Workshop.AlchemyView.NAVIGATION_TYPE;

namespace com.game.module.Workshop;

/// <summary>Whether there is anything to do in the workshop.</summary>
public sealed class AlchemyMode : BaseMode<AlchemyMode>
{
    private const ulong GoldWorthADot = 500_000;
    private const int StepsWorthABubble = 5;

    private Reminder StrenDot => field ??= new(this, CanStrengthen, static () => Strengthening.DataUpdateWithParam(StrengthenMode.UPDATE_SHOW_TIPS, null));
    private Reminder RefineDot => field ??= new(this, () => Role.equipPos.Exists(CheckEquiptRefineShowTip));
    private Reminder RefineBubble => field ??= new(Role, () => Role.equipPos.Exists(CheckEquiptRefineShowQiPao)) { IsStale = false };

    public bool NeedStrenCheckTips { get => StrenDot.IsStale; set => StrenDot.IsStale = value; }
    public bool RefineShowTipOpened { get => RefineDot.IsStale; set => RefineDot.IsStale = value; }
    public bool NeedReCheckRefine { get => RefineBubble.IsStale; set => RefineBubble.IsStale = value; }

    public int maxRefineLv => BaseDataMgr.instance.GetPurifyMaxLv();

    /// <summary>The window is thrown away when it closes, and opens again where it was.</summary>
    internal NAVIGATION_TYPE LastTab { get; set; } = NAVIGATION_TYPE.NAV_ALCHEMY;

    public override bool ShowTips =>
        StrenShowTip || RuneMode.Instance.ShowTips || CheckRefineShowTip(false) || PolishMode.Instance.ShowTips || SoulMode.Instance.ShowSoulTips;

    public bool StrenShowTip => StrenDot.IsLit && MeVo.instance.gold >= GoldWorthADot;

    private static RoleMode Role => RoleMode.Instance;
    private static StrengthenMode Strengthening => StrengthenMode.Instance;

    public bool checkEquipCanStrenOrUp(PGoods vo, PEquipPos? equipPos) => CanStep(vo, equipPos, countsStones: true);

    public bool CheckRefineShowTip(bool _) => IsOpen(UIGuideConst.UI_GUIDE_REFINE) && RefineDot.IsLit;

    public bool CheckEquiptRefineShowTip(PEquipPos? equipPos) => RefineMode.Instance.CanGoOn(equipPos, buysMissing: false);

    public bool checkRefineQiPqoTips() => IsOpen(UIGuideConst.UI_GUIDE_REFINE) && RefineBubble.IsLit;

    /// <summary>The bubble only invites to the first, easy stars of a grade.</summary>
    public bool CheckEquiptRefineShowQiPao(PEquipPos equipPos) => RefineMode.LitStars(equipPos) < StepsWorthABubble && CheckEquiptRefineShowTip(equipPos);

    /// <summary>The arrow on a worn piece, for the tab that is shown.</summary>
    public bool GetPartsUpTipShow(PGoods? parts, PEquipPos? equipPos) => parts != null && LastTab switch
    {
        NAVIGATION_TYPE.NAV_ALCHEMY => checkEquipCanStrenOrUp(parts, equipPos),
        NAVIGATION_TYPE.NAV_Gem => RuneMode.Instance.CheckEquiptGemShowTip(equipPos),
        NAVIGATION_TYPE.NAV_POLISH => PolishMode.Instance.checkEquipIsCanPolish(equipPos),
        NAVIGATION_TYPE.NAV_REFINE => CheckEquiptRefineShowTip(equipPos),
        NAVIGATION_TYPE.NAV_SOUL => SoulMode.Instance.CheckSoulShowTip(equipPos),
        _ => false,
    };

    /// <summary>Whether so many whetstones are worth a hint.</summary>
    public bool isTipsShow(uint goodsid, int itemNum) => goodsid switch { 100001 => itemNum > 20, 100002 or 100003 => itemNum > 5, _ => false };

    [At(MainDot.Workshop)]
    private bool HasWork() => ShowTips;

    private static bool IsOpen(int feature) => OpenLevelLimitManager.CheckOpenState(feature, false);

    private static bool CanStrengthen() => IsOpen(UIGuideConst.UI_GUIDE_EQUIP)
        && Role.getCommonEquipList().Exists(static worn => CanStep(worn, WornPlaces.Of(worn), countsStones: false));

    private static bool CanStep(PGoods worn, PEquipPos? place, bool countsStones)
    {
        if (place == null || VoUtils.GetEquiptVo(worn) is not { } row || Strengthening.isCurStrenMax(place.stren, row.max_stren)) return false;
        if (Strengthening.IsStrenMax(place.stren)) return false;
        if (Strengthening.IsUp(place)) return place.stren < MeVo.instance.Level && GoodsConst.IsEnough(Strengthening.GetUpCost(place), false);
        return MeVo.instance.gold >= Strengthening.GetStrenGoldCost(worn, place) && (!countsStones || Strengthening.HasStones(worn, place));
    }
}

using NAVIGATION_TYPE = com.game.module.Workshop.AlchemyView.NAVIGATION_TYPE;

namespace com.game.module.Workshop;

/// <summary>Whether there is anything to do in the workshop. It is asked every second, so it looks again only after a change.</summary>
public sealed class AlchemyMode : BaseMode<AlchemyMode>
{
    private const ulong GoldWorthADot = 500_000;
    private const int StepsWorthABubble = 5;

    public bool NeedStrenCheckTips = true, RefineShowTipOpened = true;
    private bool _StrenShowTip, RefineShowTip, _isShowRefineQiPao;

    public bool NeedReCheckRefine { get; set; }

    public int maxRefineLv => BaseDataMgr.instance.GetPurifyMaxLv();

    /// <summary>The window is thrown away when it closes, and opens again where it was.</summary>
    internal NAVIGATION_TYPE LastTab { get; set; } = NAVIGATION_TYPE.NAV_ALCHEMY;

    public override bool ShowTips =>
        StrenShowTip || RuneMode.Instance.ShowTips || CheckRefineShowTip(false) || PolishMode.Instance.ShowTips || SoulMode.Instance.ShowSoulTips;

    public bool StrenShowTip
    {
        get
        {
            if (NeedStrenCheckTips)
            {
                NeedStrenCheckTips = false;
                _StrenShowTip = IsOpen(UIGuideConst.UI_GUIDE_EQUIP)
                    && Role.getCommonEquipList().Exists(static worn => CanStep(worn, WornPlaces.Of(worn), countsStones: false));
                Strengthening.DataUpdateWithParam(StrengthenMode.UPDATE_SHOW_TIPS, null);
            }
            return _StrenShowTip && MeVo.instance.gold >= GoldWorthADot;
        }
    }

    private static RoleMode Role => RoleMode.Instance;
    private static StrengthenMode Strengthening => StrengthenMode.Instance;

    public bool checkEquipCanStrenOrUp(PGoods vo, PEquipPos? equipPos) => CanStep(vo, equipPos, countsStones: true);

    public bool CheckRefineShowTip(bool _)
    {
        if (!IsOpen(UIGuideConst.UI_GUIDE_REFINE)) return false;
        if (RefineShowTipOpened)
        {
            RefineShowTip = Role.equipPos.Exists(CheckEquiptRefineShowTip);
            RefineShowTipOpened = false;
        }
        return RefineShowTip;
    }

    public bool CheckEquiptRefineShowTip(PEquipPos? equipPos) => RefineMode.Instance.CanGoOn(equipPos, buysMissing: false);

    public bool checkRefineQiPqoTips()
    {
        if (!IsOpen(UIGuideConst.UI_GUIDE_REFINE)) return false;
        if (NeedReCheckRefine)
        {
            _isShowRefineQiPao = Role.equipPos.Exists(CheckEquiptRefineShowQiPao);
            NeedReCheckRefine = false;
        }
        return _isShowRefineQiPao;
    }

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

    [At(GoodsChanged.Strengthening, MoneyChanged.Strengthening, LevelGained.Strengthening)]
    private void LookAtStrengtheningAgain() => NeedStrenCheckTips = true;

    [At(GoodsChanged.Refining, MoneyChanged.Refining)]
    private void LookAtRefiningAgain() => RefineShowTipOpened = NeedReCheckRefine = true;

    private static bool IsOpen(int feature) => OpenLevelLimitManager.CheckOpenState(feature, false);

    private static bool CanStep(PGoods worn, PEquipPos? place, bool countsStones)
    {
        if (place == null || VoUtils.GetEquiptVo(worn) is not { } row || Strengthening.isCurStrenMax(place.stren, row.max_stren)) return false;
        if (Strengthening.IsStrenMax(place.stren)) return false;
        if (Strengthening.IsUp(place)) return place.stren < MeVo.instance.Level && GoodsConst.IsEnough(Strengthening.GetUpCost(place), false);
        return MeVo.instance.gold >= Strengthening.GetStrenGoldCost(worn, place) && (!countsStones || Strengthening.HasStones(worn, place));
    }
}

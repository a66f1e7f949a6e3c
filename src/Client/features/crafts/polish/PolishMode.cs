namespace com.game.module.Polish;

/// <summary>Polishing rolls extra attributes for a place. A result waits beside the present ones until it is kept or rolled over.</summary>
public sealed class PolishMode : BaseMode<PolishMode>
{
    public const int TopStar = 12;
    public const int
        UPDATE_CODE_1 = 1,
        UPDATE_CODE_2 = 2,
        UPDATE_CODE_3 = 3,
        UPDATE_CODE_4 = 4,
        UPDATE_CODE_5 = 5,
        UPDATE_CODE_6 = 6;
    public const ulong POLISH_GOLD = 10000;
    public const uint POLISH_GOODS = 100012, polishLockID = 100013;
    public const int GatesOfPlaces = 540;
    private const int StonesWorthADot = 20, LocksWorthADot = 10;

    public bool autoBuyItem;

    /// <summary>Automatic polishing starts without asking for the colour.</summary>
    public bool autoShow;

    /// <summary>The colour at which automatic polishing stops.</summary>
    public int autoSelectStar = 1;

    public byte pos, polishLvl = 1;

    private Reminder Dot => field ??= new(this, () => RoleMode.Instance.equipPos.Exists(place => IsWorthIt(place, StonesWorthADot, LocksWorthADot)));

    public bool NeedCheckShowTips { get => Dot.IsStale; set => Dot.IsStale = value; }

    public override bool ShowTips
    {
        get => Dot.IsLit && OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_GUIDE_POLISH, false);
        set => Dot.IsLit = value;
    }

    /// <summary>The player's level from which a place can be polished.</summary>
    public static int LevelFor(byte place) => BaseDataMgr.instance.Find<SysGuideLimitVo>((uint)(GatesOfPlaces + place))?.lvl ?? 0;

    public static SysPolishVo? Attribute(uint id) => BaseDataMgr.instance.Find<SysPolishVo>(id);

    public static uint GetPropertyValue(uint id) => Attribute(id)?.value ?? 0;

    /// <summary>It has an open slot that has never been polished.</summary>
    public bool checkEquipIsCanPolish(PEquipPos? equipPos) => equipPos != null && MeVo.instance.Level >= LevelFor(equipPos.pos) && equipPos.polishAttrs.Exists(IsBlank);

    public bool GetPartsUpTipShow(PEquipPos? equipPos) => equipPos != null && IsWorthIt(equipPos, stones: 1, locks: 0);

    /// <summary>Polishing has no total and no bonus for one, unless a script says so.</summary>
    public Dictionary<PropertyConst, int> GetTargetProperty() => [];

    public int GetPolishLvTotal() => 0;

    public bool checkIsShengPin(PEquipPos equipPos) => true;

    public void updateEquipPolishLvl(byte pos, byte polishLvl)
    {
        this.pos = pos;
        this.polishLvl = polishLvl;
        DataUpdate(UPDATE_CODE_3);
    }

    public void UpdatePolish(bool iserror) => DataUpdate(iserror ? UPDATE_CODE_5 : UPDATE_CODE_4);

    public void UpdateSmeltPolishUpgrade() => DataUpdate(UPDATE_CODE_6);

    /// <summary>With the means, a first polish is; without them, keeping a first result.</summary>
    private bool IsWorthIt(PEquipPos place, int stones, int locks) =>
        Holdings.Count(POLISH_GOODS) >= stones && Holdings.Count(polishLockID) >= locks && MeVo.instance.gold >= POLISH_GOLD
            ? checkEquipIsCanPolish(place)
            : place.polishAttrs.Exists(static slot => IsBlank(slot) && slot.polishTmp.Count > 0);

    private static bool IsBlank(PPolish slot) => slot is { isUpgrade: 1, polish.Count: 0 };
}

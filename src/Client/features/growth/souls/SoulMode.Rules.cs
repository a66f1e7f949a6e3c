namespace com.game.module.Souls;

// What souls are worth, and what can be done with them.
public sealed partial class SoulMode
{
    private const uint FirstHoleGate = 206;
    private const ulong CrystalsForDot = 10_000_000;

    private Reminder SoulDot => field ??= new(this, () => MeVo.instance.magicCrystal > CrystalsForDot && RoleMode.Instance.equipPos.Exists(CheckSoulShowTip));

    public bool NeedSoulCheckTips { get => SoulDot.IsStale; set => SoulDot.IsStale = value; }

    public float AddEatExp => GetAddExp();

    /// <summary>Only the very rich are reminded.</summary>
    public bool ShowSoulTips => OpenLevelLimitManager.CheckOpenState(Feature, false) && SoulDot.IsLit;

    public static SysSoul? RowOf(PSoul? soul) => soul == null ? null : BaseDataMgr.instance.GetDataById<SysSoul>(soul.soulId);

    /// <summary>The crystals for its next level, if that has a price.</summary>
    public static uint? CostOf(PSoul? soul) => RowOf(soul)?.cost.ElementAtOrDefault(soul!.lvl - 1) is [_, var crystals, ..] ? crystals : null;

    public static bool CanPay(PSoul? soul) => CostOf(soul) <= MeVo.instance.magicCrystal;

    public static string GetSoulName(PSoul? pSoul, SysSoul? sysSoul) => pSoul == null || sysSoul == null ? "" : pSoul.lvl switch
    {
        < SoulMaxLvl => sysSoul.name,
        SoulMaxLvl => Word("SoulMode_100", sysSoul.name),
        _ => Word("SoulMode_200", sysSoul.name, pSoul.lvl - SoulMaxLvl),
    };

    public bool CheckSoulShowTip(PEquipPos? equipPos) => equipPos != null && SoulsIn(equipPos.pos).Exists(CanPay);

    protected override bool HasReminder() => checkRedTips();

    // The game has no rule of its own for these three; a script may bring one.
    public uint calcExpAdd(PSoul mainSoul, PSoul eatSoul) => 1;
    public uint GetSoulExp(PSoul p) => 0;
    public bool checkRedTips() => false;

    public float GetAddExp() => EatList.Sum(static soul => (float)((RowOf(soul)?.swallow_exp ?? 0) + soul.exp));

    public void ClearEatList() => EatList.Clear();

    public bool IsSoulCombine(PSoul soul) => FindSoulCombine(soul) != null;

    public PSoul? FindSoulCombine(PSoul soul) => soul.lvl < SoulMaxLvl ? null
        : SoulsIn((int)SoulRepos.bag).Find(other => other.soulId == soul.soulId && other.lvl == soul.lvl && other.id != soul.id);

    /// <summary>Each entry of a row's growth is an attribute, followed by its value at every level.</summary>
    public void GetSoulAttrDic(SysSoul s, int lv, Dictionary<PropertyConst, int> dic)
    {
        foreach (var values in s.grow.Select(static entry => entry[0]))
            dic[(PropertyConst)values[0]] = dic.GetValueOrDefault((PropertyConst)values[0]) + (int)values.ElementAtOrDefault(lv);
    }

    public Dictionary<PropertyConst, int> GetPSoulListAttrDic(List<PSoul> list)
    {
        var sums = new Dictionary<PropertyConst, int>();
        foreach (var soul in list)
            if (RowOf(soul) is { } row) GetSoulAttrDic(row, soul.lvl, sums);
        return sums;
    }

    public uint GetFightPoint(int index) => PowerOf(SoulsIn(index));

    public int GetRoleSoulHoleOpenLv(int index) => BaseDataMgr.instance.GetDataById<SysGuideLimitVo>(FirstHoleGate + (uint)index)?.lvl ?? 0;

    /// <summary>One to look at, which nobody owns.</summary>
    public PSoul BuildPSoul(SysSoul sysSoul) => new() { soulId = sysSoul.id, lvl = 1 };

    private uint PowerOf(List<PSoul> souls) =>
        souls.Count == 0 ? 0 : GoodsConst.CalcFightPoint(GetPSoulListAttrDic(souls), VoUtils.getAttType(MeVo.instance.job), MeVo.instance.Level);
}

internal sealed class SoulNotice() : NoticeButton(Notice.SoulTips)
{
    protected override bool IsWanted => SoulMode.Instance.ShowSoulTips;

    protected override void Open() => AlchemyView.Instance.OpenAt(AlchemyView.NAVIGATION_TYPE.NAV_SOUL);
}

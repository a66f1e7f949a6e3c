namespace com.game.module.Constellation;

/// <summary>Spare equipment that is hung among the stars, and counts from there. Twelve slots open with the level; further ones are bought.</summary>
public sealed partial class ConstellationMode : ReminderMode<ConstellationMode>
{
    public const int LeastPotential = 16;
    public const byte UPDATE_LIST = 1, UPDATE_EXTRA_COUNT = 2;
    public const int OrdinarySlots = 12, FirstGate = 143;

    /// <summary>The player has seen the panel, and is not reminded again.</summary>
    public bool IsShowView;

    private string[]? names;

    /// <summary>The position of each is its slot, from 1.</summary>
    public List<PGoods> equipList { get; } = [];

    public byte ExtraCount { get; set; }

    public override bool ShowTips => !IsShowView && base.ShowTips;

    protected override bool HasReminder() => HasRoomAndPiece;

    public bool HasRoomAndPiece => equipList.Count < getConstellationOpenCount() && GetConstellationCountInBag() > 0;

    /// <summary>The level at which an ordinary slot opens; they count from 0 here.</summary>
    public static int? OpensAt(int index) => BaseDataMgr.instance.Find<SysGuideLimitVo>((uint)(FirstGate + index))?.lvl;

    public void UpdateExtraCount(byte count)
    {
        ExtraCount = count;
        DataUpdate(UPDATE_EXTRA_COUNT);
    }

    public void UpdateEquipsInfo(List<PGoods>? equipsInfo)
    {
        if (equipsInfo == null) return;
        foreach (var piece in equipsInfo)
        {
            equipList.RemoveAll(known => known.id == piece.id);
            equipList.Add(piece);
        }
        NeedReCheckTips = true;
    }

    public void RemoveEquips(List<uint> ids)
    {
        equipList.RemoveAll(piece => ids.Contains(piece.id));
        NeedReCheckTips = true;
    }

    public int getConstellationOpenCount() => Enumerable.Range(0, OrdinarySlots).Count(static index => MeVo.instance.Level >= OpensAt(index)) + ExtraCount;

    public int GetConstellationCountInBag() => GoodsMode.Instance.GetEquipListInBag().Count(ConstellationView.ShowRule);

    public string GetConstellationName(int index) =>
        (names ??= BaseDataMgr.instance.GetDataById<SysGuideLimitVo>(UIGuideConst.UI_CONSTELLATION)?.rules.Split('，'))?.ElementAtOrDefault(index) ?? "";

    public GearSums GetPropertys() => GearAttributes.Sum(equipList);

    [RedDot("ckb_shuxing")]
    private static bool HasNews() => Instance.ShowTips;
}

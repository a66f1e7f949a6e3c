namespace com.game.module.Trump;

// The track of the treasures. Each stage is a figure that counts as the treasure whose id is the stage.
public sealed partial class TrumpMode() : CompanionTrackMode<TrumpMode>(UPDATE_TRUMP_STOPAUTO)
{
    public const int
        UPDATE_TRUMP_ADVANCE_INFO = Recorded,
        UPDATE_TRUMP_ADVANCE = Advanced,
        UPDATE_TRUMP_ADVANCE_TALENT = Talent,
        UPDATE_TRUMP_ADVANCE_GROWUP = Growth,
        UPDATE_TRUMP_ADVANCE_GET_REWARD = Rewarded,
        UPDATE_TRUMP_ADVANCE_EQUIP = Equipped,
        UPDATE_TRUMP_STOPAUTO = 28;

    public TrumpAdvanceInfoMsg_38_49? m_CurTrumpAdvanceInfo => (TrumpAdvanceInfoMsg_38_49?)Info;
    public TrackTalent? m_CurTrumpTalent => LastTalent;
    public TrackGrowth? m_CurTrumpGrowUp => LastGrowth;

    public override TrackTraits Traits { get; } =
        new(AdvancetipsView.Tipstype.Trump, GoodsConst.EquipType.TrumpEquip, "TRUMP_ADVANCED", Feast: 10002, 45001, 45101, 45201);

    /// <summary>Here 11 tells of transformed skills, so a change of what is worn goes by the code of putting on.</summary>
    public override TrackCodes Codes => field ??= base.Codes with { Worn = Equipped };

    public override TrackRequests Requests => TrumpControl.Instance.Requests;
    public override int LastStage => BaseDataMgr.instance.CountOf<SysTrumpAdvance>();
    public override uint Power => GoodsConst.CalcTrumpFightPoint(AllAttr(), false);

    protected override int Mastery => 3333;

    public static TrackStage StageOf(SysTrumpAdvance row) => new(row.level, row.name, row.color, row.att, row.bless_value, row.goods, row.clear, row.rewards)
    {
        StarIcons = (int)row.level_2 - 1, TalentPill = row.aptitude_max, GrowthPill = row.grow_max,
    };

    public SysTrumpAdvance? GetTrumpAdvanceInfo(uint lvl) => Row<SysTrumpAdvance>((int)lvl);

    public List<PKeyValue[]> GetTrumpAttrList(uint lvl) => PairsOf(lvl);

    public override TrackStage? StageAt(int level) => Row<SysTrumpAdvance>(level) is { } row ? StageOf(row) : null;

    public override uint TalentSkillAt(int level) => Row<SysTrumpAdvance>(level)?.talent_skill ?? 0;

    public override void OpenPanel() => TrumpView.Instance.OpenView(false, TrumpView.AdvanceTab, 1, false);

    public bool CheckAptitudeTips(SysTrumpAdvance? sysGrow) => sysGrow == null ? CheckAptitudeTips() : CanTake(sysGrow.aptitude_max, Now.Talent);
    public bool CheckGrowupTips(SysTrumpAdvance? sysGrow) => sysGrow == null ? CheckGrowupTips() : CanTake(sysGrow.grow_max, Now.Grow);
    public bool CheckTrumpAdvanceTips() => base.CheckShowTips();

    public override bool CheckShowTips() => TrumpLogic.checkNeedTips() || CheckTrumpAdvanceTips();

    public void UpdateTrumpAdvanceInfo(TrumpAdvanceInfoMsg_38_49 info) => TakeInfo(info);
    public void UpdateTrumpAdvance(bool isstop) => DataUpdate(isstop ? Codes.Stop : Advanced);
    public void UpdateTrumpAdvanceTalent(TrackTalent info) => TakeTalent(info);
    public void UpdateTrumpAdvanceGrowUp(TrackGrowth info) => TakeGrowth(info);
    public void UpdateTrumpEquip() => DataUpdate(Equipped);

    internal int CountStored(uint goodsId) => CountWorn(goodsId);

    internal SysItemVo? ProductOfStored(uint goodsId, bool isCounted) => ProductOf(goodsId, isCounted);

    protected override TrackAdvancetipsMode NextAfter(TrackInfo left) => new TrumpAdvancetipsMode(left);

    [At(MainDot.Pets)]
    private bool HasNews() => ShowTips;
}

public sealed class TrumpAdvancetipsMode(TrackInfo m_CurTrumpAdvanceInfo) : TrackAdvancetipsMode(TrumpMode.Instance, m_CurTrumpAdvanceInfo.lvl)
{
    /// <param name="ilvl">0 for the stage reached.</param>
    public static Dictionary<PropertyConst, int> AllAttr(uint ilvl) => TrumpMode.Instance.AllAttr(ilvl);

    public SysTrumpAdvance? GetDataVo() => TrumpMode.Instance.GetTrumpAdvanceInfo((uint)Left);

    public override string AdvanceName() => Title("AdvancetipsView_400");

    public override uint GetZhanli() => GoodsConst.CalcFightPoint(AllAttr(0), useMyWX: true);

    public override void LoadMode(ModelStage stage) => stage.ShowTreasure(TrumpLogic.CreateTrumpVo((uint)Reached, 1, 0, 0),
        GetDataVo() is { } left ? new(TrumpView.ModelDisplayScale((uint)Reached) * left.model_radio, left.show_angle) : null);
}

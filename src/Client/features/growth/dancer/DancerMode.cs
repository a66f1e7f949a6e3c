namespace com.game.module.Dancer;

/// <summary>The dancer who follows the player. She has to be claimed before she can be raised.</summary>
public sealed partial class DancerMode() : CompanionTrackMode<DancerMode>(UPDATE_DANCER_STOPAUTO)
{
    public const int
        UPDATE_DANCER_ADVANCE_INFO = Recorded,
        UPDATE_DANCER_ADVANCE = Advanced,
        UPDATE_DANCER_ADVANCE_TALENT = Talent,
        UPDATE_DANCER_ADVANCE_GROWUP = Growth,
        UPDATE_DANCER_EVOLVE = 24,
        UPDATE_DANCER_TRAIN = 25,
        UPDATE_DANCER_ADVANCE_GET_REWARD = Rewarded,
        UPDATE_DANCER_ADVANCE_EQUIP = Equipped,
        UPDATE_DANCER_ACTIVE = 28,
        UPDATE_DANCER_OUT = Out,
        UPDATE_DANCER_SKILL = SkillRaised,
        UPDATE_ACTIVE_TIME = 31,
        UPDATE_DANCER_STOPAUTO = 32,
        UPDATE_DANCER_NAME = 33;

    public DancerAdvanceInfoMsg_124_1? m_CurDancerAdvanceInfo => (DancerAdvanceInfoMsg_124_1?)Info;
    public TrackTalent? m_CurDancerTalent => LastTalent;
    public TrackGrowth? m_CurDancerGrowUp => LastGrowth;
    public DesignTable? m_SysDancerAdList => BaseDataMgr.instance.GetDicByType<SysDancerAdvanceVo>();
    public List<PGoods> DancerEquipList => Worn;

    public override TrackTraits Traits { get; } =
        new(AdvancetipsView.Tipstype.Dancer, GoodsConst.EquipType.DancerEquip, ConfirmCommands.DANCER_ADVANCED, Feast: 10005, 46001, 46101, 46201, 46301);

    public override TrackRequests Requests => DancerControl.Instance.Requests;
    public override int LastStage => BaseDataMgr.instance.CountOf<SysDancerAdvanceVo>();

    public static TrackStage StageOf(SysDancerAdvanceVo row) => new(row.level, row.name, row.color, row.att, row.bless_value, row.goods, row.clear, row.rewards)
    {
        StarIcons = (int)row.level_2 - 1, Skills = Array.ConvertAll(row.normal_skill, static id => (int)id), TalentPill = row.aptitude_max, GrowthPill = row.grow_max,
    };

    public override TrackStage? StageAt(int level) => GetDancerAdvanceInfo((uint)level) is { } row ? StageOf(row) : null;
    public override uint TalentSkillAt(int level) => GetDancerAdvanceInfo((uint)level)?.talent_skill ?? 0;
    public override void OpenPanel() => DancerAdvanceView.Instance.OpenView();

    public SysDancerAdvanceVo? GetDancerAdvanceInfo(uint lvl) => Row<SysDancerAdvanceVo>((int)lvl);
    public List<PKeyValue[]> GetDancerAttrList(uint lvl) => PairsOf(lvl);
    public int GetDancerEquipCount(uint goodsId) => CountWorn(goodsId);
    public SysItemVo? GetDancerEquipComposite(uint goodsId, bool isInPag) => ProductOf(goodsId, isInPag);

    public bool CheckAptitudeTips(SysDancerAdvanceVo? sysGrow) => sysGrow == null ? CheckAptitudeTips() : CanTake(sysGrow.aptitude_max, Now.Talent);
    public bool CheckGrowupTips(SysDancerAdvanceVo? sysGrow) => sysGrow == null ? CheckGrowupTips() : CanTake(sysGrow.grow_max, Now.Grow);
    public bool CheckDancerAdvanceTips() => CheckShowTips();

    public void UpdateDancerAdvanceInfo(DancerAdvanceInfoMsg_124_1 info) => TakeInfo(info);
    public void UpdateDancerAdvance(bool isstop) => DataUpdate(isstop ? Codes.Stop : Advanced);
    public void UpdateDancerAdvanceTalent(TrackTalent info) => TakeTalent(info);
    public void UpdateDancerAdvanceGrowUp(TrackGrowth info) => TakeGrowth(info);
    public void UpdateDancerEquip() => DataUpdate(Equipped);

    public void UpdateNormalSkill(DancerSkillUpMsg_124_11 msg) => TakeSkill(Now.Skills.ElementAtOrDefault(msg.pos - 1), msg.newSkill);

    protected override TrackAdvancetipsMode NextAfter(TrackInfo left) => new DancerAdvancetipsMode(left);

    [At(MainDot.Dancer)]
    private bool HasNews() => ShowTips;

    [At(Moment.Ready)]
    private static void KeepEquipment() => Keep(FeatureStore.DancerMode);
}

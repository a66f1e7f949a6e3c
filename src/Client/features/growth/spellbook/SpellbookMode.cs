namespace com.game.module.Spellbook;

/// <summary>The spellbook that hovers beside the player. It has to be claimed before it can be raised.</summary>
public sealed partial class SpellbookMode() : CompanionTrackMode<SpellbookMode>(UPDATE_SPELLBOOK_STOPAUTO)
{
    public const int
        UPDATE_SPELLBOOK_ADVANCE_INFO = Recorded,
        UPDATE_SPELLBOOK_ADVANCE = Advanced,
        UPDATE_SPELLBOOK_ADVANCE_TALENT = Talent,
        UPDATE_SPELLBOOK_ADVANCE_GROWUP = Growth,
        UPDATE_SPELLBOOK_ADVANCE_GET_REWARD = Rewarded,
        UPDATE_SPELLBOOK_ADVANCE_EQUIP = Equipped,
        UPDATE_SPELLBOOK_OUT = Out,
        UPDATE_SPELLBOOK_SKILLUP = SkillRaised,
        UPDATE_SPELLBOOK_STOPAUTO = 31;

    public SpellbookAdvanceInfoMsg_125_1? m_CurSpellbookAdvanceInfo => (SpellbookAdvanceInfoMsg_125_1?)Info;
    public TrackTalent? m_CurSpellbookTalent => LastTalent;
    public TrackGrowth? m_CurSpellbookGrowUp => LastGrowth;
    public DesignTable? m_SysSpellbookAdList => BaseDataMgr.instance.GetDicByType<SysSpellbook>();
    public List<PGoods> SpellbookEquipList => Worn;

    public override TrackTraits Traits { get; } =
        new(AdvancetipsView.Tipstype.Spellbook, GoodsConst.EquipType.SpellbookEquip, ConfirmCommands.SPELLBOOK_ADVANCED, Feast: 10006, 47001, 47101, 47201, 47301);

    public override TrackRequests Requests => SpellbookControl.Instance.Requests;
    public override int LastStage => BaseDataMgr.instance.CountOf<SysSpellbook>();

    public static TrackStage StageOf(SysSpellbook row) => new(row.level, row.name, row.color, row.att, row.bless_value, row.goods, row.clear, row.rewards)
    {
        StarIcons = (int)row.level_2 - 1, Skills = Array.ConvertAll(row.skill, static id => (int)id), TalentPill = row.aptitude_max, GrowthPill = row.grow_max,
    };

    public override TrackStage? StageAt(int level) => GetSpellbookAdvanceInfo((uint)level) is { } row ? StageOf(row) : null;
    public override uint TalentSkillAt(int level) => GetSpellbookAdvanceInfo((uint)level)?.talent_skill ?? 0;
    public override void OpenPanel() => SpellbookView.Instance.OpenView();

    public SysSpellbook? GetSpellbookAdvanceInfo(uint lvl) => Row<SysSpellbook>((int)lvl);
    public List<PKeyValue[]> GetSpellbookAttrList(uint lvl) => PairsOf(lvl);
    public int GetSpellbookEquipCount(uint goodsId) => CountWorn(goodsId);
    public SysItemVo? GetSpellbookEquipComposite(uint goodsId, bool isInPag) => ProductOf(goodsId, isInPag);

    public bool CheckAptitudeTips(SysSpellbook? row) => row == null ? CheckAptitudeTips() : CanTake(row.aptitude_max, Now.Talent);
    public bool CheckGrowupTips(SysSpellbook? row) => row == null ? CheckGrowupTips() : CanTake(row.grow_max, Now.Grow);
    public bool CheckTrumpAdvanceTips() => CheckShowTips();

    /// <summary>The dot without the skills, and only while the player is still reminded of attempts.</summary>
    public bool CheckSpellbookAdvanceTips() =>
        Now.Stage is >= 1 and <= LastRemindedStage && (CheckAptitudeTips() || CheckGrowupTips() || CheckEquipTips() || HoldsAdvanceCost);

    public void UpdateSpellbookAdvanceInfo(SpellbookAdvanceInfoMsg_125_1 info) => TakeInfo(info);
    public void UpdateSpellbookAdvance(bool isstop) => DataUpdate(isstop ? Codes.Stop : Advanced);
    public void UpdateSpellbookAdvanceTalent(TrackTalent info) => TakeTalent(info);
    public void UpdateSpellbookAdvanceGrowUp(TrackGrowth info) => TakeGrowth(info);
    public void UpdateSpellbookEquip() => DataUpdate(Equipped);

    public void UpdateSkillUpMsg(SpellbookSkillUpMsg_125_11 msg) => TakeSkill(Now.Skills.FirstOrDefault(slot => slot.key == msg.pos), msg.newSkill);

    protected override TrackAdvancetipsMode NextAfter(TrackInfo left) => new SpellbookAdvancetipsMode(left);

    [At(MainDot.Spellbook)]
    private bool HasNews() => ShowTips;

    [At(Moment.Ready)]
    private static void KeepEquipment() => Keep(FeatureStore.SpellbookMode);
}

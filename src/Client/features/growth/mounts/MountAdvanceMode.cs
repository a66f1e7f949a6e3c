namespace com.game.module.Mount;

/// <summary>The mount that everybody raises. A stage's number serves as the id of its mount.</summary>
public sealed partial class MountAdvanceMode : StarredTrackMode<MountAdvanceMode>
{
    public HeroTrackInfo? m_CurMountInfo => Info;
    public TrackTalent? m_MountTalent => zizhi;
    public TrackGrowth? m_MountGrow => grow;
    public TrackSkills? m_CurSkillInfo => skillupdata;

    public DesignTable? m_SysMountAdList => BaseDataMgr.instance.GetDicByType<SysMountAdvance>();
    public List<uint> WingAdvancedIdList { get => Looks; set => Looks = value; }
    public List<PGoods> WingEquipList => Worn;

    public override TrackTraits Traits { get; } =
        new(AdvancetipsView.Tipstype.Mount, GoodsConst.EquipType.MountEquip, ConfirmCommands.MountAdvanced, Feast: 10001, 42001, 42101, 42201, 42301);

    public override TrackRequests Requests => MountAdvanceControl.Instance.Requests;
    public override int LastStage => BaseDataMgr.instance.CountOf<SysMountAdvance>();

    public override TrackStage? StageAt(int level) => GetSysMountAdVo(level) is { } row ? TrackStage.Of(row) : null;

    public override void OpenPanel() => MountView.Instance.OpenView(MountView.AdvanceTab, 1, false);

    public SysMountAdvance? GetSysMountAdVo(int lvl) => Row<SysMountAdvance>(lvl);

    public List<SysMountAdvance> Skillwing() => BaseDataMgr.instance.GetDataListByType<SysMountAdvance>().FindAll(static row => row.skill is [_, not 0, ..]);

    public List<PKeyValue[]> GetWingGrowAttrs(uint lv) => PairsOf(lv);

    public bool CheckAptitudeTips(SysMountAdvance? sysGrow) => sysGrow == null ? CheckAptitudeTips() : CanTake(sysGrow.aptitude_max, Now.Talent);

    public bool CheckGrowupTips(SysMountAdvance? sysGrow) => sysGrow == null ? CheckGrowupTips() : CanTake(sysGrow.grow_max, Now.Grow);

    public void UpdateWinginfoMsg(HeroTrackInfo msg) => TakeInfo(msg);

    protected override TrackAdvancetipsMode NextAfter(HeroTrackInfo left) => new MountAdvancetipsMode(left);

    protected override uint LookOf(int level) => (uint)(GetSysMountAdVo(level)?.mount ?? 0);

    [At(MainDot.Mounts)]
    private bool HasNews() => ShowTips || MountMode.Instance.ShowTips;

    [At(Moment.Ready)]
    private static void KeepEquipment() => Keep(FeatureStore.MountAdvanceMode);
}

namespace com.game.module.Advance;

/// <summary>The divine weapon. It has to be woken before it can be raised.</summary>
public sealed partial class ShenBingMode : StarredTrackMode<ShenBingMode>
{
    public HeroTrackInfo? ShenBinginfo => Info;
    public DesignTable? ShenBingDic => BaseDataMgr.instance.GetDicByType<SysWeaponAadvance>();
    public List<uint> ShenBingAdvancedIdList { get => Looks; set => Looks = value; }
    public List<PGoods> ShenBingEquipList => Worn;

    public override TrackTraits Traits { get; } =
        new(AdvancetipsView.Tipstype.ShenBing, GoodsConst.EquipType.ShenBingEquip, ConfirmCommands.ShenBingAdvanced, Feast: 10004, 44001, 44101, 44201, 44301);

    public override TrackRequests Requests => ShenBingControl.Instance.Requests;
    public override int LastStage => BaseDataMgr.instance.CountOf<SysWeaponAadvance>();

    public override TrackStage? StageAt(int level) => Row<SysWeaponAadvance>(level) is { } row ? TrackStage.Of(row, MeVo.instance.job) : null;

    public override void OpenPanel() => ShenBingView.Instance.OpenView();

    public List<SysWeaponAadvance> Skillwing() => BaseDataMgr.instance.GetDataListByType<SysWeaponAadvance>().FindAll(static row => row.skill is [_, not 0, ..]);

    public List<PKeyValue[]> GetShenBingGrowAttrs(uint lv) => PairsOf(lv);

    public void UpdateShenBinginfoMsg(HeroTrackInfo msg) => TakeInfo(msg);

    public void UpdataShenBingEquip2() => UpdataWingEquip2();

    protected override TrackAdvancetipsMode NextAfter(HeroTrackInfo left) => new ShenBingAdvancetipsMode(left);

    protected override uint LookOf(int level) => (uint)(Row<SysWeaponAadvance>(level)?.resource_id.ElementAtOrDefault(MeVo.instance.job - 1) ?? 0);

    [At(Moment.Ready)]
    private static void KeepEquipment() => Keep(FeatureStore.ShenBingMode);
}

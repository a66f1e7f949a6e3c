namespace com.game.module.Advance;

/// <summary>The divine weapon. It has to be woken before it can be raised.</summary>
public sealed partial class ShenBingMode : HeroTrackMode<ShenBingMode>
{
    public WeaponInfoMsg_69_1? ShenBinginfo { get; private set; }
    public WeaponAdvanceMsg_69_2? jinjiemsg { get; private set; }
    public WeaponTalentUpMsg_69_3? zizhi { get; private set; }
    public WeaponGrowUpMsg_69_4? grow { get; private set; }
    public WeaponSkillUpdateMsg_69_6? skillupdata { get; private set; }

    public DesignTable? ShenBingDic => BaseDataMgr.instance.GetDicByType<SysWeaponAadvance>();
    public List<uint> ShenBingAdvancedIdList { get => Looks; set => Looks = value; }
    public List<PGoods> ShenBingEquipList => Worn;

    public override TrackTraits Traits { get; } =
        new(AdvancetipsView.Tipstype.ShenBing, GoodsConst.EquipType.ShenBingEquip, ConfirmCommands.ShenBingAdvanced, Feast: 10004, 44001, 44101, 44201, 44301);

    public override TrackRequests Requests => ShenBingControl.Instance.Requests;
    public override uint? TalentReply => zizhi?.talent;
    public override uint? GrowthReply => grow?.grow;
    public override int LastStage => BaseDataMgr.instance.CountOf<SysWeaponAadvance>();

    protected override TrackState? Record => ShenBinginfo is { } it ? new(it.lvl, it.star, it.talent, it.grow, it.bless, it.blessExpire, it.skillList) : null;

    public override TrackStage? StageAt(int level) => Row<SysWeaponAadvance>(level) is { } row ? TrackStage.Of(row, MeVo.instance.job) : null;

    public override void OpenPanel() => ShenBingView.Instance.OpenView();

    public List<PKeyValue[]> GetShenBingGrowAttrs(uint lv) => PairsOf(lv);

    public void UpdateShenBinginfoMsg(WeaponInfoMsg_69_1 msg)
    {
        var left = ShenBinginfo is { } before ? new ShenBingAdvancetipsMode(before) : null;
        ShenBinginfo = msg;
        NeedReCheckActive = true;
        TakeRecord(left);
    }

    public void UpdateJinjieMsg(WeaponAdvanceMsg_69_2 msg)
    {
        jinjiemsg = msg;
        if (ShenBinginfo is { } record) (record.bless, record.blessCount, record.blessExpire) = (msg.bless, msg.blessCount, msg.blessExpire);
        TakeAttempt(new(msg.lvl, msg.star, msg.bless, msg.blessExpire));
    }

    public void UpdateZiZhiMsg(WeaponTalentUpMsg_69_3 msg)
    {
        zizhi = msg;
        DataUpdate(UPDATE_CODE_3);
    }

    public void UpdateGrowUpMsg(WeaponGrowUpMsg_69_4 msg)
    {
        grow = msg;
        DataUpdate(UPDATE_CODE_4);
    }

    public void UpdateSkillUpMsg(WeaponSkillUpdateMsg_69_6 msg)
    {
        skillupdata = msg;
        ShenBinginfo?.skillList = msg.skillList;
        DataUpdate(UPDATE_CODE_6);
    }

    public void UpdataShenBingEquip2() => DataUpdate(UPDATE_CODE_10);

    protected override uint LookOf(int level) => (uint)(Row<SysWeaponAadvance>(level)?.resource_id.ElementAtOrDefault(MeVo.instance.job - 1) ?? 0);

    [At(Moment.Ready)]
    private static void KeepEquipment() => Keep(FeatureStore.ShenBingMode);

    [At(GoodsChanged.DivineWeapon, MoneyChanged.DivineWeapon)]
    private void LookAgain() => NeedReCheckTips = true;
}

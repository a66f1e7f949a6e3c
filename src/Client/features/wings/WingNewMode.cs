namespace com.game.module.Wings;

/// <summary>The wings that everybody raises. Each stage looks like a piece of equipment.</summary>
public sealed partial class WingNewMode : HeroTrackMode<WingNewMode>
{
    public const int UPDATA_RED_TIPS = 100;

    public WingInfoMsg_51_1? winginfo { get; private set; }
    public WingAdvanceMsg_51_2? jinjiemsg { get; private set; }
    public WingTalentUpMsg_51_3? zizhi { get; private set; }
    public WingGrowUpMsg_51_4? grow { get; private set; }
    public WingSkillUpdateMsg_51_6? skillupdata { get; private set; }

    public DesignTable? wingDic => BaseDataMgr.instance.GetDicByType<SysWingGrowVo>();
    public List<uint> WingAdvancedIdList { get => Looks; set => Looks = value; }
    public List<PGoods> WingEquipList => Worn;

    public override bool NeedReCheckTips
    {
        get;
        set
        {
            field = value;
            if (value) DataUpdate(UPDATA_RED_TIPS);
        }
    }

    public override TrackTraits Traits { get; } =
        new(AdvancetipsView.Tipstype.Wing, GoodsConst.EquipType.WingEquip, ConfirmCommands.WingAdvanced, Feast: 10003, 41001, 41101, 41201, 41301);

    public override TrackRequests Requests => WingControl.Instance.Requests;
    public override uint? TalentReply => zizhi?.talent;
    public override uint? GrowthReply => grow?.grow;
    public override int LastStage => BaseDataMgr.instance.CountOf<SysWingGrowVo>();

    protected override TrackState? Record => winginfo is { } it ? new(it.lvl, it.star, it.talent, it.grow, it.bless, it.blessExpire, it.skillList) : null;

    public override TrackStage? StageAt(int level) =>
        Row<SysWingGrowVo>(level) is { } row ? TrackStage.Of(row, Row<SysEquipVo>(row.wing)?.color ?? GoodsConst.WHITE) : null;

    public override void OpenPanel() => WingView.Instance.OpenView(WingViewType.Advanced);

    public List<PKeyValue[]> GetWingGrowAttrs(uint lv) => PairsOf(lv);

    public bool checkAdvancedRedTips() => CheckShowTips();

    public void UpdateWinginfoMsg(WingInfoMsg_51_1 msg)
    {
        var left = winginfo is { } before ? new WingAdvancetipsMode(before) : null;
        winginfo = msg;
        TakeRecord(left);
    }

    public void UpdateJinjieMsg(WingAdvanceMsg_51_2 msg)
    {
        jinjiemsg = msg;
        if (winginfo is { } record) (record.bless, record.blessCount, record.blessExpire) = (msg.bless, msg.blessCount, msg.blessExpire);
        TakeAttempt(new(msg.lvl, msg.star, msg.bless, msg.blessExpire));
    }

    public void UpdateZiZhiMsg(WingTalentUpMsg_51_3 msg)
    {
        zizhi = msg;
        DataUpdate(UPDATE_CODE_3);
    }

    public void UpdateGrowUpMsg(WingGrowUpMsg_51_4 msg)
    {
        grow = msg;
        DataUpdate(UPDATE_CODE_4);
    }

    public void UpdateSkillUpMsg(WingSkillUpdateMsg_51_6 msg)
    {
        skillupdata = msg;
        winginfo?.skillList = msg.skillList;
        DataUpdate(UPDATE_CODE_6);
    }

    public void UpdataWingEquip2() => DataUpdate(UPDATE_CODE_10);

    protected override uint LookOf(int level) => (uint)(Row<SysWingGrowVo>(level)?.wing ?? 0);

    [At(MainDot.Wings)]
    private bool HasNews() => ShowTips;

    [At(Moment.Ready)]
    private static void KeepEquipment() => Keep(FeatureStore.WingNewMode);

    [At(GoodsChanged.Wings, MoneyChanged.Wings)]
    private void LookAgain() => NeedReCheckTips = true;
}

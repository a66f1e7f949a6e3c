namespace com.game.module.GuardSprite;

/// <summary>The guardian sprite. Its stages have no stars, and its skills come with them.</summary>
public sealed partial class GuardSpriteMode : HeroTrackMode<GuardSpriteMode>
{
    public const int UPDATE_GUARD_STOPAUTO = UPDATE_STOPAUTO;

    private const int OnlyStar = 1;
    private const string IsHidden = "IsShowGuardKey";

    public GuardInfoMsg_63_1? guardinfo { get; private set; }
    public GuardAdvanceMsg_63_2? jinjiemsg { get; private set; }

    public DesignTable? guardDic => BaseDataMgr.instance.GetDicByType<SysGuardAdvance>();
    public List<uint> GuardAdvancedIdList { get => Looks; set => Looks = value; }
    public List<PGoods> GuardEquipList => Worn;

    /// <summary>The player wants to see the companions that do not fight.</summary>
    public bool isShowGuard { get => !LocalVarManager.GetBool(IsHidden); set => LocalVarManager.SetBool(IsHidden, !value); }

    public override TrackTraits Traits { get; } =
        new(AdvancetipsView.Tipstype.Guard, GoodsConst.EquipType.GuardEquip, ConfirmCommands.GuardAdvanced, Feast: 0, 43001, 43101, 43201, 43301);

    public override TrackRequests Requests => GuardSpriteControl.Instance.Requests;
    public override int LastStage => BaseDataMgr.instance.CountOf<SysGuardAdvance>();

    protected override TrackState? Record => guardinfo is { } it ? new(it.lvl, OnlyStar, it.talent, it.grow, it.bless, it.blessExpire, it.skillList) : null;

    public override TrackStage? StageAt(int level) => Row<SysGuardAdvance>(level) is { } row ? TrackStage.Of(row) : null;

    public override void OpenPanel() => RoleView.Instance.OpenSprite();

    public List<SysGuardAdvance> Skillwing() => BaseDataMgr.instance.GetDataListByType<SysGuardAdvance>().FindAll(static row => row.skill is [_, not 0, ..]);

    public List<PKeyValue> GetGuardGrowAttrs(uint lv) => [.. PairsOf(lv).SelectMany(static pairs => pairs)];

    public override bool CheckShowTips() => CheckAptitudeTips() || CheckGrowupTips() || HoldsAdvanceCost;

    public override bool checkAdvancedQiPqoTips() => false;

    public void UpdateGuardinfoMsg(GuardInfoMsg_63_1 msg)
    {
        var next = guardinfo is { } left ? new GuardAdvancetipsMode(left) : null;
        guardinfo = msg;
        TakeRecord(next);
    }

    public void UpdateJinjieMsg(GuardAdvanceMsg_63_2 msg)
    {
        jinjiemsg = msg;
        TakeAttempt(new(msg.lvl, OnlyStar, msg.bless, msg.blessExpire));
    }

    public override void UpdateSkillUpMsg(TrackSkills msg)
    {
        guardinfo?.skillList = msg.skillList;
        base.UpdateSkillUpMsg(msg);
    }

    public void UpdataGuardEquip2() => UpdataWingEquip2();

    protected override uint LookOf(int level) => (uint)(Row<SysGuardAdvance>(level)?.model ?? 0);

    /// <summary>A piece counts with one attribute, and its stars only if that is attack.</summary>
    protected override IEnumerable<KeyValuePair<PropertyConst, int>> AttributesOf(PGoods worn) => VoUtils.GetEquiptVo(worn) is { extra_attr: [_, ..] } row
        ? [new(PropertyConst.att_max, (int)TrackPiece.Starred(TrackPiece.Extra(row), worn))]
        : GoodsConst.GetEquipProperty(worn).Where(static attribute => attribute.Value != 0).Take(1);

    [At(MainDot.Guardian), RedDot("ckb_sprite")]
    private static bool HasNews() => Instance.ShowTips;

    [At(Moment.Ready)]
    private static void KeepEquipment() => Keep(FeatureStore.GuardSpriteMode);
}

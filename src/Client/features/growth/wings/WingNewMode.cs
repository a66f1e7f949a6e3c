/*
 * Ties the wings everybody raises to the shared track in StarredTrackMode. The overrides tell that
 * track which tables, requests, window and tip belong to wings, and the other members give wing
 * names to what it keeps. A stage number is the key of a SysWingGrowVo row, and the row's wing is
 * in turn the key of the item that gives name and colour. New records come in through
 * UpdateWinginfoMsg.
 */
namespace com.game.module.Wings;

/// <summary>The wings that everybody raises. Each stage looks like a piece of equipment.</summary>
public sealed partial class WingNewMode : StarredTrackMode<WingNewMode>
{
    public const int UPDATA_RED_TIPS = 100;

    public HeroTrackInfo? winginfo => Info;
    public DesignTable? wingDic => BaseDataMgr.instance.GetDicByType<SysWingGrowVo>();
    /// <summary>
    /// The same list as Looks. WingView and WingAdvancetipsMode read it at stage minus one, so its
    /// order must follow the stages.
    /// </summary>
    public List<uint> WingAdvancedIdList { get => Looks; set => Looks = value; }
    public List<PGoods> WingEquipList => Worn;

    public override bool NeedReCheckTips
    {
        set
        {
            // Stored before the update goes out, so that listeners who read the flag see the new
            // value.
            base.NeedReCheckTips = value;
            if (value) DataUpdate(UPDATA_RED_TIPS);
        }
    }

    public override TrackTraits Traits { get; } =
        new(AdvancetipsView.Tipstype.Wing, GoodsConst.EquipType.WingEquip, ConfirmCommands.WingAdvanced, Feast: 10003, 41001, 41101, 41201, 41301);

    public override TrackRequests Requests => WingControl.Instance.Requests;
    /// <summary>
    /// The number of rows serves as the highest stage, which holds as long as the rows are numbered
    /// from 1 without gaps.
    /// </summary>
    public override int LastStage => BaseDataMgr.instance.CountOf<SysWingGrowVo>();

    /// <summary>
    /// No row means no stage, hence null; a row whose wing has no item still counts, in white.
    /// </summary>
    public override TrackStage? StageAt(int level) =>
        Row<SysWingGrowVo>(level) is { } row ? TrackStage.Of(row, Row<SysEquipVo>(row.wing)?.color ?? GoodsConst.WHITE) : null;

    public override void OpenPanel() => WingView.Instance.OpenView(WingViewType.Advanced);

    /// <summary>
    /// Keeps rows whose skill has at least two entries and a second one other than 0: [7, 3] stays,
    /// while [7, 0], [7] and null drop out.
    /// </summary>
    public List<SysWingGrowVo> Skillwing() => BaseDataMgr.instance.GetDataListByType<SysWingGrowVo>().FindAll(static row => row.skill is [_, not 0, ..]);

    public List<PKeyValue[]> GetWingGrowAttrs(uint lv) => PairsOf(lv);

    public bool checkAdvancedRedTips() => CheckShowTips();

    public void UpdateWinginfoMsg(HeroTrackInfo msg) => TakeInfo(msg);

    protected override TrackAdvancetipsMode NextAfter(HeroTrackInfo left) => new WingAdvancetipsMode(left);

    protected override uint LookOf(int level) => (uint)(Row<SysWingGrowVo>(level)?.wing ?? 0);

    [At(MainDot.Wings)]
    private bool HasNews() => ShowTips;

    [At(Moment.Ready)]
    private static void KeepEquipment() => Keep(FeatureStore.WingNewMode);
}

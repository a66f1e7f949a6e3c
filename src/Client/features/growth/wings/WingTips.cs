/*
 * Fills the shared tips of the advance track with what is particular to wings. WingAdvancetipsMode
 * supplies the name, model and table row for the tip about a new stage. The talent and growth tips
 * differ only in their words, and both take their figures from WingNewMode as their track.
 */
namespace com.game.module.Wings;

public sealed class WingAdvancetipsMode(HeroTrackInfo winginfo) : TrackAdvancetipsMode(WingNewMode.Instance, winginfo.lvl)
{
    /// <summary>
    /// Stages count from 1 and the list from 0, so stage 3 reads index 2. Outside the list the
    /// result is 0.
    /// </summary>
    private uint Look => WingNewMode.Instance.WingAdvancedIdList.ElementAtOrDefault(Reached - 1);

    public static Dictionary<PropertyConst, int> AllAttr() => WingNewMode.Instance.AllAttr();

    /// <summary>
    /// Goes by Left, whereas name and model go by Reached.
    /// </summary>
    public SysWingGrowVo? GetDataVo() => BaseDataMgr.instance.GetDataById<SysWingGrowVo>((uint)Left);
    /// <summary>
    /// Empty when the look has no item, so the tip can do without a name.
    /// </summary>
    public override string AdvanceName() => BaseDataMgr.instance.Find<SysEquipVo>(Look) is { } wings ? wings.name.InQuality(wings.color) : "";
    public override void LoadMode(ModelStage stage) => stage.ShowHero(MeVo.instance.WeaponId, Look);
}

public sealed class ZizhitipsView : TalentTip<ZizhitipsView>
{
    protected override IAdvanceTrack Track => WingNewMode.Instance;

    protected override PillWords Words { get; } =
        new("ZizhitipsView_100", "ZizhitipsView_200") { Later = new("ZizhitipsView_400", "ZizhitipsView_300") };
}

public sealed class GrowuptipsView : GrowthTip<GrowuptipsView>
{
    protected override IAdvanceTrack Track => WingNewMode.Instance;

    protected override PillWords Words { get; } =
        new("GrowuptipsView_100", "GrowuptipsView_200") { Later = new("GrowuptipsView_400", "GrowuptipsView_300") };
}

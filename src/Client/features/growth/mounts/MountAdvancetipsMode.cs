namespace com.game.module.Mount;

public sealed class MountAdvancetipsMode(HeroTrackInfo m_CurMountInfo) : TrackAdvancetipsMode(MountAdvanceMode.Instance, m_CurMountInfo.lvl)
{
    public static Dictionary<PropertyConst, int> AllAttr() => MountAdvanceMode.Instance.AllAttr();

    public SysMountAdvance? GetDataVo() => BaseDataMgr.instance.GetDataById<SysMountAdvance>((uint)Left);
    public override string AdvanceName() => Title("AdvancetipsView_300");
    public override void LoadMode(ModelStage stage) => MountAdvanceView.ShowMount(stage, Reached);
}

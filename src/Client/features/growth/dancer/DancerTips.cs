namespace com.game.module.Dancer;

public sealed class DancerAdvancetipsMode(TrackInfo m_CurDancerAdvanceInfo) : TrackAdvancetipsMode(DancerMode.Instance, m_CurDancerAdvanceInfo.lvl)
{
    public static Dictionary<PropertyConst, int> AllAttr(uint ilvl) => DancerMode.Instance.AllAttr(ilvl);

    public SysDancerAdvanceVo? GetDataVo() => DancerMode.Instance.GetDancerAdvanceInfo((uint)Left);
    public override string AdvanceName() => Title("AdvancetipsView_500");
    public override void LoadMode(ModelStage stage) => DancerAdvanceView.ShowDancer(stage, Reached, GetDataVo());
}

public sealed class DancerSkillTipsView : SkillNote<DancerSkillTipsView>
{
    public override string url => "UI/Dancer/DancerSkillTipsView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;
}

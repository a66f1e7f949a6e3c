namespace com.game.module.Identify;

/// <summary>Its guide leads to the second appraisal; who comes to an appraiser begins with the first.</summary>
internal sealed class AppraisalFunction() : NpcFunction(UIGuideConst.UI_GUIDE_IDENTIFY)
{
    public override void Click(uint npcId)
    {
        if (OpenLevelLimitManager.CheckOpenState(Id, isShowTips: true)) IdentifyMainView.Instance.OpenIdentifyView(IdentifyViewType.first, 0);
    }
}

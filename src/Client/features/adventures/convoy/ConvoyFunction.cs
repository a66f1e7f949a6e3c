namespace com.game.module.Convoy;

/// <summary>Hands the ward over at the end of the way.</summary>
internal sealed class ConvoyFunction() : NpcFunction(UIGuideConst.UI_CONVOY_SUBMIT)
{
    public override void Click(uint npcId)
    {
        if (ConvoyMode.Instance.IsConvoying) ConvoyControl.Instance.SubMit();
        else MessageManager.Show(Word("NpcFunctionView_200"));
    }
}

namespace com.game.module.Convoy;

/// <summary>Hands the ward over at the end of the way.</summary>
internal sealed class ConvoyFunction() : NpcFunction(184)
{
    public override void Click(uint npcId)
    {
        if (ConvoyMode.Instance.IsConvoying) ConvoyControl.Instance.SubMit();
        else MessageManager.Show(Word("NpcFunctionView_200"));
    }
}

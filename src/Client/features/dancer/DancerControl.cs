namespace com.game.module.Dancer;

[Unbuilt]
public sealed partial class DancerControl : BaseControl<DancerControl>
{
    public void Send_124_10() => AppNet.gameNet.send(Module_124.write_124_10());
}

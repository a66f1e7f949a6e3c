namespace com.game.module.Wings;

[Unbuilt]
public sealed partial class WingControl : BaseControl<WingControl>
{
    public void request5(byte skill) => AppNet.gameNet.send(Module_51.write_51_5(skill));
}

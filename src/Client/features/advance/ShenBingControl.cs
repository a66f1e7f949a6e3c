namespace com.game.module.Advance;

[Unbuilt]
public sealed partial class ShenBingControl : BaseControl<ShenBingControl>
{
    public void requestWeaponActive() => AppNet.gameNet.send(Module_69.write_69_12());
}

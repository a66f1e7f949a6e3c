namespace com.game.module.Relics;

[Unbuilt]
public sealed partial class HalidomControl : BaseControl<HalidomControl>
{
    public void requestHolyActive(uint id) => AppNet.gameNet.send(Module_121.write_121_4((ushort)id));
}

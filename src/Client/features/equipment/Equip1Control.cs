namespace com.game.module.Equipment;

/// <summary>Puts equipment on, takes it off and destroys it.</summary>
[Unbuilt]
public sealed partial class Equip1Control : BaseControl<Equip1Control>
{
    public void AutoEquipDestory() { }
    public void requestTakeOnEquip(uint id, byte repos, byte set) => AppNet.gameNet.send(Module_5.write_5_6(id, repos, set));
}

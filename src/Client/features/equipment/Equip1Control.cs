namespace com.game.module.Equipment;

/// <summary>Puts equipment on, takes it off and destroys it.</summary>
[Unbuilt]
public sealed partial class Equip1Control : BaseControl<Equip1Control>
{
    public void AutoEquipDestory() { }
}

namespace com.game.module.Medicine;

/// <summary>Medicines that raise attributes for good.</summary>
[Unbuilt]
public sealed partial class MedicineMode : BaseMode<MedicineMode>
{
    public void checkMedicineTips() { }
}

namespace com.game.module.Medicine;

public sealed partial class MedicineControl : BaseControl<MedicineControl>
{
    private static MedicineMode Mode => MedicineMode.Instance;

    [At(RoleEntered.Medicines)]
    public void medicineList() => Send(Module_39.write_39_1());

    public void medicineUpgrade(byte type) => SendOnce(Module_39.write_39_2(type));

    public void medicineOnekeyUpgrade() => SendOnce(Module_39.write_39_3());

    private void Fun_39_1(INetData data) => Mode.UpdateMedicineList(data.Read<MedicineInfoMsg_39_1>());

    private void Fun_39_2(INetData data)
    {
        var reply = data.Read<MedicineUpgradeMsg_39_2>();
        if (!Refused(reply.code)) Mode.UpgradeMedicine(reply.fightPoint, [reply.medicine]);
    }

    private void Fun_39_3(INetData data)
    {
        var reply = data.Read<MedicineOneKeyUpgradeMsg_39_3>();
        Mode.UpgradeMedicine(reply.fightPoint, reply.list);
    }
}

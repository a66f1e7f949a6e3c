namespace com.game.module.DragonVein;

public sealed partial class DragonVienControl : BaseControl<DragonVienControl>
{
    /// <summary>Asks how the vein stands.</summary>
    [At(RoleEntered.DragonVein)]
    public void Sen_5_42() => Send(Module_5.write_5_42());

    /// <summary>Takes the next step.</summary>
    public void Sen_5_43() => SendOnce(Module_5.write_5_43());

    private void Fun_5_42(INetData data) => DragonVienMode.Instance.UpdateDragonVien(data.Read<GoodsDragonEvinMsg_5_42>());

    /// <summary>A step that was taken shows in the state that comes with it.</summary>
    private void Fun_5_43(INetData data) => Refused(data.Read<GoodsDragonEvinUpMsg_5_43>().code);
}

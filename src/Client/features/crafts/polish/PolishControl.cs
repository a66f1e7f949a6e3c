namespace com.game.module.Polish;

/// <summary>The attributes themselves never come in these replies, but with the place's record.</summary>
public sealed partial class PolishControl : BaseControl<PolishControl>
{
    private static PolishMode Mode => PolishMode.Instance;

    /// <summary>Opens a slot.</summary>
    public void Request14_10(byte pos, byte slot) => SendOnce(Module_14.write_14_10(pos, slot));

    /// <param name="locks">The row ids of the attributes that stay.</param>
    public void Request14_11(byte pos, byte slot, bool isautobuy, List<uint> locks) => SendOnce(Module_14.write_14_11(pos, slot, isautobuy, locks));

    /// <summary>Keeps the result that waits.</summary>
    public void Request14_12(byte pos, byte slot) => SendOnce(Module_14.write_14_12(pos, slot));

    private void Fun_14_10(INetData data)
    {
        Log.Info("Fun14-10");
        if (!Refused(data.Read<SmeltPolishUpgradeMsg_14_10>().code)) Mode.UpdateSmeltPolishUpgrade();
    }

    private void Fun_14_11(INetData data) => Mode.UpdatePolish(iserror: Refused(data.Read<SmeltPolishMsg_14_11>().code));

    private void Fun_14_12(INetData data)
    {
        if (!Refused(data.Read<SmeltPolishSaveMsg_14_12>().code)) Mode.NeedCheckShowTips = true;
    }
}

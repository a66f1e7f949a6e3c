namespace com.game.module.Prison;

public sealed partial class PrisonControl : BaseControl<PrisonControl>
{
    public const int HeldFrom = 200;
    public const uint Warrant = 100062;
    /// <summary>Has somebody put on a wanted poster.</summary>
    public void Send3_12(string name) => SendOnce(Module_3.write_3_12(name));

    private void Fun_3_12(INetData data) => Refused(data.Read<RolePrisonWantedMsg_3_12>().code);
}

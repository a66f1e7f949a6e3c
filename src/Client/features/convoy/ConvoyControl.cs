namespace com.game.module.Convoy;

/// <summary>Hears the server about convoys.</summary>
[Unbuilt]
public sealed partial class ConvoyControl : BaseControl<ConvoyControl>
{
    public void GiveUp() { }
    public void SubMit() { }
    public void ForHelp() { }
    public void Help(ulong roleId) { }
}

/*
 * Declares the divorce request, the proposal window and an update code for the marriage feature;
 * both methods have empty bodies, so calling them has no effect.
 */
namespace com.game.module.marry;

[Unbuilt]
public sealed partial class MarryControl : BaseControl<MarryControl>
{
    public enum DivorceType : byte { Normal = 1, Free }

    public void CallDivorce(bool isForce, DivorceType type) { }
}

[Unbuilt]
public sealed partial class MarryProposeView : BaseView<MarryProposeView>
{
    public void OpenView(byte type, string? marryName, ulong marryId, byte requestType, Panel parent) { }
}

public sealed partial class MarryMode
{
    [Unbuilt] public const int UPDATE_LOVE_INFO = 22;
}

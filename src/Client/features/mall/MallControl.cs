/*
 * Reads the server's message 45_6 and hands it to MallMode, keeping nothing itself.
 */
namespace com.game.module.Mall;

[At(FirstConnect.MallControl)]
public sealed partial class MallControl : BaseControl<MallControl>
{
    private void Fun_45_6(INetData data)
    {
        var message = data.Read<PayGioneePayOrderMsg_45_6>();
        MallMode.Instance.GetPayOrderInfo(message);
    }
}

namespace com.game.module.Mall;

[MadeOnConnect(64)]
public sealed partial class MallControl : BaseControl<MallControl>
{
    private void Fun_45_6(INetData data)
    {
        var message = data.Read<PayGioneePayOrderMsg_45_6>();
        MallMode.Instance.GetPayOrderInfo(message);
    }
}

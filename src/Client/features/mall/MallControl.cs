namespace com.game.module.Mall;

[MadeOnConnect(64)]
public sealed partial class MallControl : BaseControl<MallControl>
{
    protected override void NetListener() => AppNet.main.addCMD(Main.Code(45, 6), Fun_45_6);

    private void Fun_45_6(INetData data)
    {
        var message = new PayGioneePayOrderMsg_45_6();
        message.read(data.GetMemoryStream());
        MallMode.Instance.GetPayOrderInfo(message);
    }
}

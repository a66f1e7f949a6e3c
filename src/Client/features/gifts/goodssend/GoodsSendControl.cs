namespace com.game.module.GoodsSend;

public sealed partial class GoodsSendControl : BaseControl<GoodsSendControl>
{
    private static GoodsSendMode Mode => GoodsSendMode.Instance;

    public void request1(GoodsSendType type) => Send(Module_78.write_78_1((byte)type));

    public void request2(GoodsSendType type, byte id) => SendOnce(Module_78.write_78_2((byte)type, id));

    [At(FirstEntry.SentGoods)]
    public void request3() => Send(Module_78.write_78_3());

    public void request4(BackMaterialsType type) => SendOnce(Module_78.write_78_4((byte)type));

    private void Fun_78_1(INetData data) => Mode.UpdateSendInfo(data.Read<GoodsSendInfoMsg_78_1>());

    private void Fun_78_2(INetData data)
    {
        var message = data.Read<GoodsSendGetMsg_78_2>();
        if (Refused(message.code)) return;
        Mode.GetGoodsSendSucced(message);
        MessageManager.Show(Word("GoodsSendControl_100"));
    }

    private void Fun_78_3(INetData data) => Mode.UpdateBackInfo(data.Read<GoodsSendMaterialInfoMsg_78_3>().info);

    private void Fun_78_4(INetData data) =>
        IfGranted(data.Read<GoodsSendMaterialGetMsg_78_4>(), message => Mode.GetBackAwardSucced((BackMaterialsType)message.type));
}

internal sealed class BackMaterialsButton() : FeatureButton(BarButton.btn_fancailiao)
{
    protected override bool IsWanted => GoodsSendMode.Instance.IsShowMainViewBackMaterailsBtn();

    protected override void Open() => BackMaterialsView.Instance.RequestDataAfterOpenView();
}

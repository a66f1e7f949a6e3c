namespace com.game.module.Exchange;

public sealed partial class ExchangeControl : BaseControl<ExchangeControl>
{
    private static ExchangeMode Mode => ExchangeMode.Instance;

    private void Fun_16_1(INetData data) => Mode.SetActExchanges(data.Read<ExchangeInfoMsg_16_1>().list);

    private void Fun_16_2(INetData data)
    {
        var message = data.Read<ExchangeDoMsg_16_2>();
        if (Refused(message.code)) return;
        MessageManager.Show(Word("ExchangeControl_100"));
        Mode.UpdateDoActExchange(message.id, message.num);
    }

    private void Fun_3_51(INetData data)
    {
        var message = data.Read<RolePointMsg_3_51>();
        Mode.SetPoint(message.type, message.point);
    }
}

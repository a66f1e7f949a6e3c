namespace com.game.module.MagicCrystalExchange;

public sealed partial class ExchangeControl : BaseControl<ExchangeControl>
{
    public void request1(ushort type) => Send(Module_17.write_17_1(type));

    public void request2(ushort id, ushort num) => SendAndWait(Module_17.write_17_2(id, num));

    private void Fun_17_1(INetData data)
    {
        var message = data.Read<DailyExchangeInfoMsg_17_1>();
        ExchangeMode.Instance.UpdateExchangeInfo(message.type, message.list);
    }

    private void Fun_17_2(INetData data)
    {
        var message = data.Read<DailyExchangeDoMsg_17_2>();
        if (!Refused(message.code)) ExchangeMode.Instance.UpdateExchangeCount(message.id, message.num);
    }
}

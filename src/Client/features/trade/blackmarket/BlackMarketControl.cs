namespace com.game.module.BlackMarket;

public sealed partial class BlackMarketControl : BaseControl<BlackMarketControl>
{
    public const byte WithItem = 1, WithDiamonds = 2;

    /// <summary>The coins have been told once; the server tells of every change by itself.</summary>
    public bool hasData;

    private static BlackMarketMode Mode => BlackMarketMode.Instance;

    public void request1(bool force)
    {
        if (force || !hasData) Send(Module_70.write_70_1());
    }

    /// <summary>Asks for the offer, which opens the panel.</summary>
    public void request2() => SendAndWait(Module_70.write_70_2());

    public void request3(byte pos) => SendAndWait(Module_70.write_70_3(pos));

    public void request4(byte type) => SendOnce(Module_70.write_70_4(type));

    private void Fun_70_1(INetData data)
    {
        Mode.updateCoin(data.Read<BlackMarketBlackCoinMsg_70_1>().coin);
        hasData = true;
    }

    private void Fun_70_2(INetData data)
    {
        Mode.updateInfo(data.Read<BlackMarketInfoMsg_70_2>());
        if (BlackMarketView.Existing is not { IsOpened: true }) BlackMarketView.Instance.OpenView();
    }

    private void Fun_70_3(INetData data) => IfGranted(data.Read<BlackMarketBuyMsg_70_3>(), Mode.buySucceed);
    private void Fun_70_4(INetData data) => IfGranted(data.Read<BlackMarketRefreshMsg_70_4>(), Mode.reFreshSucceed);
}

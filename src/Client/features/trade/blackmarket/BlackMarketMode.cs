namespace com.game.module.BlackMarket;

/// <summary>A few goods for black coins, each to be bought once, until the server or the player has them replaced.</summary>
public sealed class BlackMarketMode : BaseMode<BlackMarketMode>
{
    /// <summary>The coins have changed; the offer; one slot is sold; a second has passed.</summary>
    public const int UPDATE_CODE_1 = 1, UPDATE_CODE_2 = 2, UPDATE_CODE_3 = 3, UPDATE_CODE_4 = 4;

    public uint coin;

    /// <summary>Seconds until the server replaces the offer.</summary>
    public ushort nextTimeRe;

    public ushort diamRefreshCount, diamRefreshCountMax;
    public List<PBlackMarket> posInfo = [];

    private Timer? ticking;

    public void updateCoin(uint coin)
    {
        this.coin = coin;
        DataUpdate(UPDATE_CODE_1);
    }

    public void updateInfo(BlackMarketInfoMsg_70_2 msg)
    {
        nextTimeRe = msg.nextTimeRe;
        Restock(msg.diamRefreshCount, msg.diamRefreshMaxCount, msg.posInfo);
    }

    public void reFreshSucceed(BlackMarketRefreshMsg_70_4 msg) => Restock(msg.diamRefreshCount, msg.diamRefreshMaxCount, msg.posInfo);

    public void buySucceed(BlackMarketBuyMsg_70_3 msg)
    {
        if (posInfo.Find(slot => slot.pos == msg.pos) is not { } bought)
        {
            Log.Error($"the black market has sold slot {msg.pos}, which it did not offer");
            return;
        }
        bought.canBuy = false;
        if (BlackMarketView.Existing is { } view && view.TellGuide())
        {
            view.CloseView();
            return;
        }
        DataUpdate(UPDATE_CODE_3);
        CommonNewItemsAlertView.Instance.Show([Rewards.One(bought.goodsId, bought.num, 0)]);
    }

    private void Restock(ushort refreshes, ushort mostRefreshes, List<PBlackMarket> slots)
    {
        diamRefreshCount = refreshes;
        diamRefreshCountMax = mostRefreshes;
        posInfo = slots;
        timeFunc();
        DataUpdate(UPDATE_CODE_2);
    }

    private void timeFunc()
    {
        ticking?.Cancel();
        if (nextTimeRe > 0) ticking = Timers.Repeat(1, 1, nextTimeRe, Countdown);
    }

    private void Countdown()
    {
        if (nextTimeRe == 0) return;
        nextTimeRe--;
        DataUpdate(UPDATE_CODE_4);
    }
}

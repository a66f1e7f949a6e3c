namespace com.game.module.Exchange;

/// <summary>Trades of goods for goods. Those that have an end belong to a festival. It also keeps two kinds of points.</summary>
public sealed class ExchangeMode : BaseMode<ExchangeMode>
{
    public enum LimitType : byte { No, Day, Time }

    public const byte Type_PVP = 1, Type_TOWER = 2;
    public const int UPDATE_PVP_POINT = 3, UPDATE_TOWER_POINT = 4, UPDATE_ACT_EXCHANGE = 5, UPDATE_DO_ACT_EXCHANGE = 6;

    /// <summary>When the last trade of the festival ends.</summary>
    private uint _timestamp;
    private bool showHHHdHolidayCelebrations;

    /// <summary>Here a countdown is the moment of the end, by the server's clock; 0 for none.</summary>
    public List<PExchange> ActExchanges { get; private set; } = [];

    public uint PvpPoint { get; private set; }
    public uint TowerPoint { get; private set; }

    /// <summary>The last list held a trade of the festival.</summary>
    public bool isOpenHolidayCelebrations => _timestamp != 0;

    /// <summary>A trade of the festival could be made now.</summary>
    public bool ShowHHHdHolidayCelebrations => showHHHdHolidayCelebrations && Now < _timestamp;

    private static uint Now => (uint)ServerTime.Instance.Timestamp;

    [At(FirstEntry.Exchange, Moment.NewDay)]
    public void RequestActExchange() => Send(Module_16.write_16_1());

    public void DoExchange(ushort id, ushort num) => SendAndWait(Module_16.write_16_2(id, num));

    public void SetActExchanges(List<PExchange> list)
    {
        ActExchanges = list;
        _timestamp = 0;
        foreach (var entry in list.Where(static entry => entry.countdown != 0))
        {
            entry.countdown = (uint)Math.Min((long)entry.countdown + Now, uint.MaxValue);
            _timestamp = Math.Max(_timestamp, entry.countdown);
        }
        HolidayCelebrationsMode.Instance.endTime = _timestamp;
        UpdateActivityHHHd();
        DataUpdate(UPDATE_ACT_EXCHANGE);
    }

    /// <summary>A festival has one token, so the first cost of its first trade stands for all.</summary>
    public void UpdateActivityHHHd()
    {
        var running = ActExchanges.FindAll(static entry => entry.countdown > Now && entry.costList.Count > 0);
        var held = running is [var first, ..] ? GoodsMode.Instance.getGoodsCountInBag(first.costList[0].id) : 0;
        showHHHdHolidayCelebrations = running.Exists(entry => entry.count != 0 && held >= entry.costList[0].count);
    }

    public void UpdateDoActExchange(ushort id, ushort num)
    {
        var traded = ActExchanges.FindAll(entry => entry.id == id);
        if (traded is [var first, ..]) CommonNewItemsAlertView.Instance.Show([Rewards.One(first.goodsId, (uint)num * first.num, 0)]);
        foreach (var entry in traded) entry.count -= Math.Min(num, entry.count);
        UpdateActivityHHHd(); // the bag has changed before the count did
        DataUpdate(UPDATE_DO_ACT_EXCHANGE);
    }

    public void SetPoint(byte type, uint point)
    {
        if (type == Type_PVP) PvpPoint = point;
        else if (type == Type_TOWER) TowerPoint = point;
        else return;
        DataUpdate(type == Type_PVP ? UPDATE_PVP_POINT : UPDATE_TOWER_POINT);
    }
}

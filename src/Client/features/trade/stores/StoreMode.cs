using static com.game.consts.StoreShopConst;

namespace com.game.module.Stores;

/// <summary>What new goods cost in a store; with no kind of money there are none to be had any more.</summary>
public sealed record RefreshVo(byte moneyType, uint money, ushort num);

/// <summary>The stores, one for each currency. The server stocks them four times a day, and a list is kept until then.</summary>
public sealed class StoreMode : BaseMode<StoreMode>
{
    public const int
        UPDATE_LIMITED = 1,
        UPDATE_GOODS = 2,
        UPDATE_GOLDGOODS = 3,
        UPDATE_REFRESH = 4,
        UPDATE_BUYGOODS = 5;

    /// <summary>Hours after midnight.</summary>
    private static readonly (int Hour, string Key)[] Restocking =
    [
        (9, "StoreShopView.today9Hour"), (12, "StoreShopView.today12Hour"), (18, "StoreShopView.today18Hour"), (21, "StoreShopView.today21Hour"),
        (33, "StoreShopView.tomorrow9Hour"),
    ];

    private readonly Dictionary<StoreType, Stock> stocks = [];

    private sealed record Stock(List<PShopItem> Items, RefreshVo Refresh, uint StaleAfter);

    /// <summary>The store whose goods are on the counter: that of the window that was used last.</summary>
    public StoreType shopType { get; set; }

    /// <summary>The slot of the last purchase.</summary>
    public byte buyPos { get; private set; }

    private IEnumerable<SysStoresVo> Rows => BaseDataMgr.instance.GetDataListByType<SysStoresVo>().Where(row => row.type == (int)shopType);
    private static (int Hour, string Key) NextRestocking => Array.Find(Restocking, static at => at.Hour > TimeUtil.GetServerDateTime().Hour);

    public List<PShopItem>? GetStoreItems(StoreType shopType) => stocks.GetValueOrDefault(shopType)?.Items;

    public RefreshVo? GetRefreshInfo(StoreType type) => stocks.GetValueOrDefault(type)?.Refresh;

    public RefreshVo? GetRefreshInfo() => GetRefreshInfo(shopType);

    public void CheckAndGetStoreItems() => CheckAndGetStoreItems(shopType);

    public void CheckAndGetStoreItems(StoreType store)
    {
        if (!stocks.TryGetValue(store, out var stock) || stock.StaleAfter < ServerTime.Instance.Timestamp) StoreControl.Instance.GetStoreInfo(store);
    }

    /// <summary>Something may have been sold whose answer was lost.</summary>
    [At(Reconnecting.Stores)]
    private void DoubtStocks()
    {
        foreach (var (store, stock) in stocks.ToArray()) stocks[store] = stock with { StaleAfter = 0 };
    }

    public void UpdateStoreItems(StoreType shopType, List<PShopItem> items, byte refreshType, uint refreshMoney, ushort num)
    {
        items.Sort(static (a, b) => a.pos.CompareTo(b.pos));
        stocks[shopType] = new(items, new(refreshType, refreshMoney, num), GetNextRefreshTime());
        DataUpdate(UPDATE_GOODS);
    }

    public void UpdateBuy(StoreType shopType, byte pos)
    {
        if (GetStoreItems(shopType)?.ElementAtOrDefault(pos - 1) is not { } good) return;
        buyPos = pos;
        if (good.count > 0) good.count--;
        MessageManager.Show($"{Word("StoreMode_200")}{GoodsNames.Plain(good.goodsId)}[09C600]X{good.num}");
        if (shopType == this.shopType) DataUpdate(UPDATE_BUYGOODS);
    }

    /// <summary>How many goods the store has at the player's level.</summary>
    public int GetGridNum() => Rows.LastOrDefault(static row => row.lvl <= MeVo.instance.Level)?.cell_number ?? 0;

    /// <summary>For scripts: the lines are read as they are wanted.</summary>
    public void InitSayContent() { }

    /// <summary>One of the shopkeeper's lines.</summary>
    public string GetRandomContent() => Rows.ToList() is [_, ..] rows ? rows[Randomizer.Range(0, rows.Count)].talk : "";

    public uint GetNextRefreshTime() => TimeUtil.ConvertDateTimeInt(TimeUtil.GetServerDateTime().Date.AddHours(NextRestocking.Hour));

    public string GetNexRefreshTimeStr() => Word(NextRestocking.Key);
}

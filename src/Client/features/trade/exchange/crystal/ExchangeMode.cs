namespace com.game.module.MagicCrystalExchange;

/// <summary>What can be had for crystals and goods, by type. The lists are kept only while the panel is open.</summary>
public sealed class ExchangeMode : BaseMode<ExchangeMode>
{
    public const int UPDATE_EXCHANGE_INFO = 1, UPDATE_EXCHANGE_ITEM = 2;
    private const byte Unlimited = 0;

    private readonly Dictionary<uint, List<PDailyExchange>> dic = [];

    public List<SysExchangeCrystalTypeVo> GetExchangeTypes() => [.. BaseDataMgr.instance.GetDataListByType<SysExchangeCrystalTypeVo>()];

    public List<PDailyExchange>? GetExchangeInfo(uint type) => dic.GetValueOrDefault(type);

    public void ClearCache() => dic.Clear();

    public void UpdateExchangeInfo(uint type, List<PDailyExchange> list)
    {
        SortList(dic[type] = list);
        DataUpdate(UPDATE_EXCHANGE_INFO);
    }

    public void UpdateExchangeCount(ushort id, ushort num)
    {
        var list = dic.Values.FirstOrDefault(entries => entries.Exists(entry => entry.id == id));
        if (list?.Find(entry => entry.id == id) is not { type: not Unlimited } traded) return;
        traded.count -= Math.Min(num, traded.count);
        if (traded.count == 0) SortList(list);
        DataUpdateWithParam(UPDATE_EXCHANGE_ITEM, traded);
    }

    private static void SortList(List<PDailyExchange> list) => list.Sort(static (a, b) => (IsSoldOut(a), a.id).CompareTo((IsSoldOut(b), b.id)));

    private static bool IsSoldOut(PDailyExchange entry) => entry is { type: not Unlimited, count: 0 };
}

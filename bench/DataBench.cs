/*
 * Builds a packed design file in memory, times how long it takes to read, and compares lookups in
 * the store with a plain dictionary. Both sides hold the same item rows and get the same keys, so
 * their ratio shows what the store adds. FindInStore and FindInDictionary are kept alike for that
 * reason, and a change to one loop belongs in the other too.
 */
using com.game.data;
using com.game.manager;
using Lanternvale.ContentBuilder.Tables;

namespace Lanternvale.Bench;

/// <summary>Loading a design file of the size of a full game, and finding rows in it.</summary>
public static class DataBench
{
    private const int Rows = 60_000;
    private const int Lookups = 2_000_000;

    public static void Run()
    {
        var file = SampleFile();
        // The first time counts: a player loads once.
        Figure.Print("data.load", Figure.BestOf(1, () => SysDataRead.Read(file)), "ms");

        var store = new BaseDataMgr();
        store.init(SysDataRead.Read(file));
        var plain = store.GetDataListByType<SysItemVo>().ToDictionary(row => row.unikey);
        // The fixed seed repeats the same keys on each start, and they are drawn from existing
        // rows, so no lookup misses.
        var keys = new Random(1).GetItems(plain.Keys.ToArray(), Lookups);

        var before = GC.GetAllocatedBytesForCurrentThread();
        var ours = Figure.BestOf(15, () => FindInStore(store, keys));
        var allocated = GC.GetAllocatedBytesForCurrentThread() - before;
        // A ratio above 1 means that the store is slower than the dictionary.
        Figure.Print("data.lookup.ratio", ours / Figure.BestOf(15, () => FindInDictionary(plain, keys)));
        // Whole-number division: less than 30,000,000 bytes over the 15 runs prints 0, so the few
        // bytes of the measuring itself vanish.
        Figure.Print("data.lookup.allocated", allocated / 15 / Lookups, "bytes");
    }

    private static uint FindInStore(BaseDataMgr store, uint[] keys)
    {
        uint sum = 0;
        foreach (var key in keys)
            sum += store.GetDataById<SysItemVo>(key)!.unikey;
        return sum;
    }

    private static uint FindInDictionary(Dictionary<uint, SysItemVo> rows, uint[] keys)
    {
        uint sum = 0;
        foreach (var key in keys)
            sum += rows[key].unikey;
        return sum;
    }

    private static byte[] SampleFile()
    {
        // The rows are shared out evenly among the tables, rounded down, and each table numbers
        // its own from 1.
        var rows = Rows / DesignTables.Order.Length;
        return DesignFile.Pack(kind => [.. Enumerable.Range(1, rows).Select(key => SampleRow.Of(kind.Row, (uint)key))]);
    }
}

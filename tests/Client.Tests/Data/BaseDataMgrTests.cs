/*
 * Checks how the store of design tables finds rows, notes missing ones and combines two numbers
 * into a key. Store packs the given rows into the binary design file and reads them back, so the
 * tests also pass through the real format; other test classes build their data with it too. A
 * missing row gives null and may be noted in nullTable, whereas a missing table mostly throws.
 */
using com.game.data;
using com.game.manager;
using com.world.bases;
using Lanternvale.ContentBuilder.Tables;

namespace Lanternvale.Tests.Data;

public class BaseDataMgrTests
{
    /// <summary>A store with these rows; every other table is there and empty.</summary>
    internal static BaseDataMgr Store(params object[] rows)
    {
        var store = new BaseDataMgr();
        // Rows are matched by their exact class and keep the order in which they were passed.
        store.init(SysDataRead.Read(DesignFile.Pack(kind => [.. rows.Where(row => row.GetType() == kind.Row)])));
        return store;
    }

    [Fact]
    public void Missing_rows_are_remembered_newest_first_and_twenty_at_most()
    {
        var store = Store(new SysMapVo { unikey = 1 });
        Assert.Equal("", store.NullTableRecord());
        Assert.Equal(1u, store.GetDataById<SysMapVo>(1)!.unikey);
        // Asking for 0 again moves its entry to the newest place instead of adding a second one.
        foreach (var key in new uint[] { 0, 5, 0 })
            Assert.Null(store.GetDataById<SysMapVo>(key));
        Assert.Equal("SysMapVo_0\nSysMapVo_5\n", store.NullTableRecord());

        Assert.Null(store.GetSysBuffVo(12, 3));
        // The key is 12 * 100 + 3. The list itself holds the newest entry last, the reverse of
        // NullTableRecord.
        Assert.Equal("SysBuffVo_1203", store.nullTable[^1]);

        // These are 21 misses, from 100 to 120, so the entry for 100 has to give way.
        for (uint key = 100; key < 121; key++)
            Assert.Null(store.GetDataById("SysItemVo", key));
        Assert.Equal(Enumerable.Range(101, 20).Select(key => $"SysItemVo_{key}"), store.nullTable);

        // Neither of these two lookups notes its miss, so item 120 stays the newest entry.
        Assert.Null(store.getSysMonsterVo(9));
        Assert.Null(store.GetDataByTypeAndId<SysSkillActionVo>("SysSkillActionVo", 9));
        Assert.Equal("SysItemVo_120", store.nullTable[^1]);
    }

    [Fact]
    public void A_table_that_does_not_exist_is_an_error_but_may_be_asked_after()
    {
        var empty = new BaseDataMgr();
        Assert.Null(empty.GetDicByType<SysMapVo>());
        Assert.Throws<InvalidOperationException>(() => empty.GetDataById<SysMapVo>(1));

        var store = Store(new SysMapVo { unikey = 1 });
        // SysTreasure is not among the packed tables. Getters for a whole table or a derived list
        // answer with null or nothing, but asking for a row by key throws.
        Assert.Null(store.GetDicByType<SysTreasure>());
        Assert.Null(store.GetSysTreasureDic());
        Assert.Null(store.getColorVo(1));
        Assert.Empty(store.getCompositeRelations_power());
        Assert.Throws<KeyNotFoundException>(() => store.GetDataById<SysTreasure>(1));
        // Table names are case-sensitive: the v is small here.
        Assert.Throws<KeyNotFoundException>(() => store.GetDataListByType("SysMapvo"));
        Assert.Throws<InvalidCastException>(() => store.GetDataByTypeAndId<SysItemVo>("SysMapVo", 1));
        Assert.Empty(store.nullTable);
    }

    [Fact]
    public void Each_list_of_rows_is_the_callers_own()
    {
        var store = Store(new SysMapVo { unikey = 3 }, new SysMapVo { unikey = 1 });
        // Clearing the returned list must leave the table intact for the next caller.
        store.GetDataListByType<SysMapVo>().Clear();
        Assert.Equal([3, 1], store.GetDataListByType<SysMapVo>().Select(map => map.unikey));
    }

    [Fact]
    public void Two_numbers_make_one_key()
    {
        var store = Store(new SysBuffVo { unikey = 307 }, new SysBuffVo { unikey = 200 }, new SysStoresVo { unikey = 205 },
            new SysMagicLoopVo { unikey = 6_553_755 }, new SysNpcVo { unikey = 1 });
        Assert.Equal(307u, store.GetSysBuffVo(3, 7)?.unikey);
        // The second number may run past 99: 1 * 100 + 100 is 200, the same key as for 2 and 0.
        Assert.Equal(200u, store.GetSysBuffVo(1, 100)?.unikey);
        Assert.Equal(205u, store.GetStoreVo(2, 5)?.unikey);
        // 65535 * 100 + 255 is 6553755, which no longer fits the 16 bits of the first number.
        Assert.Equal(6_553_755u, store.GetSysMagicLoopVo(65535, 255)?.unikey);
        // 4294967297 is 2^32 + 1, and only its low 32 bits, 1, are used as the key.
        Assert.Equal(1u, store.GetNpcVoById(4_294_967_297ul)?.unikey);
    }

    [Fact]
    public void Maps_come_with_their_tile_grid()
    {
        var store = Store();
        var tiles = new byte[2, 3];
        store.initMapData(new Dictionary<string, object>
        {
            ["map"] = new Dictionary<uint, MapDataVo> { [1001] = new() { imageLinkId = 7 }, [1002] = new() { imageLinkId = 8 } },
            ["tile"] = new Dictionary<uint, byte[,]> { [7] = tiles },
        });
        // The grid is found through imageLinkId: map 1001 points to grid 7.
        Assert.Same(tiles, store.GetMapDataVo(1001)!.tiles);
        Assert.Same(store.GetMapDataVo(1001), store.GetMapDataVo(1001));
        // Map 1002 exists but its grid 8 does not, which throws; an unknown map only gives null
        // and is noted.
        Assert.Throws<KeyNotFoundException>(() => store.GetMapDataVo(1002));
        Assert.Null(store.GetMapDataVo(1003));
        Assert.Equal(["MapDataVo_1003"], store.nullTable);
    }
}

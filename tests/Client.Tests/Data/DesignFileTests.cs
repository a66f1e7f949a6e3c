/*
 * Checks the binary design file by packing rows and reading them again. The helper File fills
 * every table with sample rows whose keys count from 1, and SampleRow.Of can make the same row
 * again for comparison. Further tests alter, cut or hand-write the bytes to see how the reader
 * treats names, surplus data and damage. Read accepts any table name; only Complete insists on the
 * expected ones.
 */
using com.game.data;
using Lanternvale.ContentBuilder.Tables;
using Proto;

namespace Lanternvale.Tests.Data;

public class DesignFileTests
{
    private static byte[] File(int rows) =>
        DesignFile.Pack(kind => [.. Enumerable.Range(1, rows).Select(key => SampleRow.Of(kind.Row, (uint)key))]);

    /// <summary>Counts the fields of each kind: the server writes the same catalogue.</summary>
    [Fact]
    public void The_catalogue_holds_the_agreed_fields()
    {
        // Every field of every table is counted by its type, so adding, removing or retyping a
        // field changes a number below. Both sides are sorted by type name because they are
        // compared in order.
        var kinds = DesignTables.Order.SelectMany(table => DesignRow.Fields(table.Row)).GroupBy(field => field.FieldType);
        Assert.Equal(
            new Dictionary<Type, int>
            {
                [typeof(uint)] = 617, [typeof(int)] = 526, [typeof(string)] = 304, [typeof(uint[])] = 122, [typeof(uint[][])] = 86,
                [typeof(int[])] = 73, [typeof(bool)] = 66, [typeof(byte)] = 62, [typeof(uint[][][])] = 35, [typeof(int[][])] = 33,
                [typeof(ushort)] = 5, [typeof(byte[])] = 2, [typeof(ulong)] = 2, [typeof(string[])] = 2, [typeof(string[][])] = 1,
                [typeof(ushort[])] = 1,
            }.OrderBy(kind => kind.Key.Name),
            kinds.ToDictionary(kind => kind.Key, kind => kind.Count()).OrderBy(kind => kind.Key.Name));

        var names = DesignTables.Order.Select(table => table.Name).ToList();
        Assert.Equal(205, names.Count);
        // ConvoyVo stands first, outside the alphabet; the other names follow in order, ignoring
        // case.
        Assert.Equal(["ConvoyVo", .. names.Skip(1).Order(StringComparer.OrdinalIgnoreCase)], names);
    }

    [Fact]
    public void Every_row_class_reads_back_what_was_written()
    {
        var tables = SysDataRead.Read(File(rows: 3));
        foreach (var kind in DesignTables.Order)
        {
            Assert.Equal([1u, 2u, 3u], tables[kind.Name].Keys);
            // The expected row is made anew from its class and key, and the strict comparison also
            // rejects members that only one side has.
            foreach (var (key, row) in tables[kind.Name])
                Assert.Equivalent(SampleRow.Of(kind.Row, key), row, strict: true);
        }
    }

    [Fact]
    public void Rows_keep_the_order_of_the_file_and_whatever_follows_is_ignored()
    {
        // The keys are deliberately unsorted, to show that reading does not sort them.
        var file = DesignFile.Pack(kind => kind.Row == typeof(SysMapVo)
            ? [.. new uint[] { 30, 10, 20 }.Select(key => new SysMapVo { unikey = key })]
            : []);
        var tables = SysDataRead.Read([.. file, 1, 2, 3]);
        Assert.Equal([30u, 10u, 20u], tables["SysMapVo"].Keys);
        Assert.Empty(tables["SysItemVo"]);
    }

    [Fact]
    public void A_table_counts_by_the_name_in_the_file()
    {
        var file = File(rows: 0);
        Assert.Equal(205 + DesignTables.Supplement.Length, DesignTables.Complete(SysDataRead.Read(file)).Count);
        // The name follows a length of two bytes, so its first letter is at index 2. The length
        // stays correct and the file can still be read.
        file[2] = (byte)'X'; // the first letter of "ConvoyVo"
        var tables = SysDataRead.Read(file);
        Assert.Contains("XonvoyVo", tables.Keys);
        Assert.Contains("no table ConvoyVo", Assert.Throws<InvalidDataException>(() => DesignTables.Complete(tables)).Message);
    }

    [Fact]
    public void A_list_may_hold_255_items()
    {
        // Two lists: the first has length 0, the second 255, followed by 255 numbers of four
        // bytes. 255 is the most a length of one byte can say, and it would turn negative if read
        // as signed.
        var stream = new ProtoStream([2, 0, 255, .. new byte[255 * 4]]);
        Assert.Equal([0, 255], DataRead_Ex.readLoopUInt2(stream).Select(list => list.Length));
        // Nothing may be left over, or whatever is read next would start at the wrong byte.
        Assert.Equal(0, stream.Remaining);
    }

    [Fact]
    public void A_damaged_file_says_where_it_broke()
    {
        var file = File(rows: 1);
        // Cuts the file every 97 bytes, beginning with an empty one, so that the breaks fall in
        // many different places. Each must give the same kind of exception and not a shorter
        // result.
        for (var length = 0; length < file.Length; length += 97)
            Assert.Throws<InvalidDataException>(() => SysDataRead.Read(file[..length]));

        Assert.Contains("table SysItemVo: two rows have the key 7", Assert.Throws<InvalidDataException>(() => SysDataRead.Read(
            DesignFile.Pack(kind => kind.Row == typeof(SysItemVo) ? [SampleRow.Of(kind.Row, 7), SampleRow.Of(kind.Row, 7)] : []))).Message);

        // "ConvoyVo" and an empty table, twice.
        var twice = Convert.FromHexString("0008436F6E766F79566F0000" + "0008436F6E766F79566F0000");
        Assert.Contains("a second table is named ConvoyVo", Assert.Throws<InvalidDataException>(() => SysDataRead.Read(twice)).Message);
    }
}

namespace com.game.data;

/// <summary>Reads the design file: all tables, one after another, in the order of <see cref="DesignTables"/>.</summary>
public static class SysDataRead
{
    /// <summary>The tables by the name that the file gives them. A damaged file gives an error that names the place, and no tables.</summary>
    public static Dictionary<string, DesignTable> Read(byte[] data)
    {
        var stream = new ProtoStream(data);
        var tables = new Dictionary<string, DesignTable>(DesignTables.Order.Length);
        foreach (var kind in DesignTables.Order.Concat(DesignTables.Supplement.Where(kind => ComesNext(stream, kind))))
        {
            try
            {
                ReadTable(stream, kind, tables);
            }
            catch (Exception error) when (error is ProtoException or InvalidDataException)
            {
                throw new InvalidDataException($"Design data, table {kind.Name}: {error.Message}", error);
            }
        }
        return tables;
    }

    /// <summary>Whatever else follows the fixed tables is ignored.</summary>
    private static bool ComesNext(ProtoStream stream, DesignTableKind kind)
    {
        var name = new ProtoStream();
        proto_util.writeString(name, kind.Name);
        return stream.Data[stream.Position..].StartsWith(name.Data);
    }

    private static void ReadTable(ProtoStream stream, DesignTableKind kind, Dictionary<string, DesignTable> tables)
    {
        var name = proto_util.readString(stream);
        var table = new DesignTable();
        if (!tables.TryAdd(name, table))
            throw new InvalidDataException($"a second table is named {name}");
        kind.ReadRows(stream, table);
    }

    internal static void ReadRows<T>(ProtoStream stream, DesignTable table) where T : IDesignRow, new()
    {
        int rows = proto_util.readUShort(stream);
        // A row takes at least the four bytes of its key: a broken count reserves no more than the file could fill.
        table.EnsureCapacity(Math.Min(rows, stream.Remaining / sizeof(uint)));
        for (var i = 0; i < rows; i++)
        {
            var row = new T();
            row.Read(stream);
            if (!table.TryAdd(row.Key, row))
                throw new InvalidDataException($"two rows have the key {row.Key}");
        }
    }
}

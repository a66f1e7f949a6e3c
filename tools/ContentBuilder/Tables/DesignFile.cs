using com.game.data;
using Proto;

namespace Lanternvale.ContentBuilder.Tables;

/// <summary>Packs tables into the form that the client reads.</summary>
public static class DesignFile
{
    /// <summary>All tables in their fixed order; a table that <paramref name="rowsOf"/> gives no rows for is there all the same.</summary>
    public static byte[] Pack(Func<DesignTableKind, IReadOnlyCollection<object>> rowsOf, bool withSupplement = false)
    {
        var stream = new ProtoStream();
        foreach (var kind in DesignTables.Order.Concat(withSupplement ? DesignTables.Supplement : []))
        {
            var rows = rowsOf(kind);
            if (rows.Count > ushort.MaxValue)
                throw new InvalidDataException($"{kind.Name} has {rows.Count} rows; {ushort.MaxValue} is the most");
            proto_util.writeString(stream, kind.Name);
            proto_util.writeUShort(stream, rows.Count);
            foreach (var row in rows)
                DesignRow.Write(stream, row);
        }
        return stream.ToArray();
    }
}

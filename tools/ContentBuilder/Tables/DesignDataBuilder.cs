/*
 * Reads the table files into rows by table name and id, checks them and packs them into one byte
 * array. Problems are gathered in one list instead of stopping at the first, and the checks run on
 * the full set of tables, since rows may refer to each other.
 */
global using AllTables = System.Collections.Generic.Dictionary<string, System.Collections.Generic.Dictionary<uint, Lanternvale.ContentBuilder.Tables.TableRow>>;
using com.game.data;

namespace Lanternvale.ContentBuilder.Tables;

/// <summary>Turns content/tables into the design data of the client. A table without a file is empty.</summary>
public static class DesignDataBuilder
{
    /// <summary>
    /// The data is packed even when there are problems, so the caller has to look at the list
    /// before using it.
    /// </summary>
    public static (byte[] Data, IReadOnlyList<Problem> Problems) Build(string contentFolder)
    {
        var problems = new List<Problem>();
        var tables = Read(new(contentFolder), problems);
        problems.AddRange(References.Check(tables));
        problems.AddRange(Traces.Check(tables));
        problems.AddRange(Whereabouts.Check(tables));
        return (DesignFile.Pack(kind => [.. tables[kind.Name].Values.Select(row => row.Row)], withSupplement: true), problems);
    }

    /// <summary>
    /// Each known table gets its dictionary before a file is read, so the checks and the packing
    /// can look up a table by name even if it has no file.
    /// </summary>
    internal static AllTables Read(Sources sources, List<Problem> problems)
    {
        var kinds = DesignTables.Order.Concat(DesignTables.Supplement).ToDictionary(kind => kind.Name);
        var tables = kinds.Keys.ToDictionary(name => name, _ => new Dictionary<uint, TableRow>());
        foreach (var file in sources.Files("tables", "*.yaml"))
        {
            if (kinds.TryGetValue(TableFile.TableOf(file), out var kind)) TableFile.Read(sources, file, kind, tables[kind.Name], problems);
            else problems.Add(new(file, 1, "there is no table of this name"));
        }
        return tables;
    }
}

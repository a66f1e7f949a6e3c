using com.game.data;

namespace Lanternvale.ContentBuilder.Tables;

/// <summary>Turns content/tables into the design data of the client. A table without a file is empty.</summary>
public static class DesignDataBuilder
{
    public static (byte[] Data, IReadOnlyList<Problem> Problems) Build(string contentFolder)
    {
        var folder = Path.Combine(contentFolder, "tables");
        var problems = new List<Problem>(Strangers(folder));
        var tables = DesignTables.Order.ToDictionary(kind => kind.Name,
            kind => TableFile.Read(Path.Combine(folder, kind.Name + ".yaml"), kind, problems));
        problems.AddRange(References.Check(tables));
        problems.AddRange(Traces.Check(tables));
        return (DesignFile.Pack(kind => [.. tables[kind.Name].Values.Select(row => row.Row)]), problems);
    }

    private static IEnumerable<Problem> Strangers(string folder) =>
        Directory.EnumerateFiles(folder, "*.yaml").Select(path => Path.GetFileName(path)).Order()
            .Where(file => !DesignTables.Order.Any(kind => kind.Name + ".yaml" == file))
            .Select(file => new Problem(file, 1, "there is no table of this name"));
}

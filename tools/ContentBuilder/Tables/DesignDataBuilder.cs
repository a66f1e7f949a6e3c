using com.game.data;

namespace Lanternvale.ContentBuilder.Tables;

/// <summary>Turns content/tables into the design data of the client. A table without a file is empty.</summary>
public static class DesignDataBuilder
{
    public static (byte[] Data, IReadOnlyList<Problem> Problems) Build(string contentFolder)
    {
        var problems = new List<Problem>(Strangers(contentFolder));
        var tables = DesignTables.Order.ToDictionary(kind => kind.Name, kind => TableFile.Read(contentFolder, kind, problems));
        problems.AddRange(References.Check(tables));
        problems.AddRange(Traces.Check(tables));
        return (DesignFile.Pack(kind => [.. tables[kind.Name].Values.Select(row => row.Row)]), problems);
    }

    private static IEnumerable<Problem> Strangers(string contentFolder) =>
        new Sources(contentFolder).Files("tables", "*.yaml").Select(file => Path.GetFileNameWithoutExtension(file))
            .Except(DesignTables.Order.Select(kind => kind.Name))
            .Select(name => new Problem(TableFile.NameOf(name), 1, "there is no table of this name"));
}

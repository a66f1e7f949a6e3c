namespace Lanternvale.ContentBuilder.Tables;

/// <summary>
/// Whether the content fits together: what no single file can tell. A feature may be tried before all of it holds, so the build only
/// warns of these, and a test insists.
/// </summary>
public static class Fit
{
    /// <param name="project">The folder with "content" and "src".</param>
    /// <param name="trade">What only the server knows; without it, costs are not looked at.</param>
    public static IEnumerable<Problem> Problems(string project, Trade? trade = null)
    {
        var content = new Sources(Path.Combine(project, "content"));
        var tables = DesignDataBuilder.Read(content, problems: []);
        return
        [
            .. Descriptions.Check(tables, Art.ArtCatalog.Read(content)),
            .. trade == null ? [] : Costs.Check(tables, trade),
            .. trade == null ? [] : Whereabouts.Check(tables, trade.Shelves),
            .. Leads.Check(tables),
            .. Gates.Check(tables, new(project)),
            .. Walks.Check(content),
            .. MapScales.Check(tables, content),
        ];
    }
}

/// <param name="Offered">Items that the server sells or gives by rules of its own.</param>
/// <param name="Needed">Items that it asks for by such rules.</param>
/// <param name="Shelves">Where its shops have what they sell.</param>
public sealed record Trade(IEnumerable<uint> Offered, IEnumerable<uint> Needed, ILookup<uint, Shelf> Shelves);

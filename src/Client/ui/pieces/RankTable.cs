namespace com.game.Public.UICommon;

/// <summary>One entry of a ranking. Name and detail are shown as they are, whatever brackets they hold.</summary>
public sealed record RankLine(string Name, string Value, bool IsMine = false)
{
    /// <summary>A column between the two: a guild, a calling.</summary>
    public string Detail { get; init; } = "";

    /// <summary>Where several share a place; otherwise the place in the list counts.</summary>
    public int? Place { get; init; }

    public Action? Click { get; init; }
}

/// <summary>A ranking with medals, the player's own row lit, and the own place below: the piece "ranks".</summary>
public sealed class RankTable : Component
{
    [Stored] public RowList Rows { get; set; }
    [Stored] public Label Own { get; set; }

    /// <param name="ownPlace">0 when the player is not ranked.</param>
    /// <param name="more">Asks for the next page; none on the last.</param>
    public void Show(IEnumerable<RankLine> lines, int ownPlace, Action? more = null)
    {
        Own.Text = ownPlace > 0 ? StringUtils.Format(LanguageManager.GetWord("Pieces.OwnPlace"), ownPlace) : LanguageManager.GetWord("Pieces.Unranked");
        Rows.Show(lines, static (row, line) =>
        {
            row.Place(line.Place ?? row.Index + 1);
            row.Text("name", Label.Verbatim(line.Name));
            row.Text("detail", Label.Verbatim(line.Detail));
            row.Text("value", line.Value);
            row.Icon("bg", line.IsMine ? "diban07" : row.Index % 2 == 0 ? "liebiaodi1" : "liebiaodi2");
            row.OnClick(line.Click);
        }, more);
    }
}

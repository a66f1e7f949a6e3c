namespace com.game.module.Drawing;

public static class WinnersLog
{
    /// <summary>One line of text a row, as in the piece "winners".</summary>
    public static void ShowLines(this RowList list, IEnumerable<string> lines) => list.Show(lines, static (row, line) => row.Text("", line));
}

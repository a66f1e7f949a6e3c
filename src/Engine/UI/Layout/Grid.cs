using System.Numerics;

namespace Lanternvale.Engine.UI;

public enum GridArrangement { Rows, Columns }

/// <summary>Puts the children into cells of one size, row by row or column by column.</summary>
public sealed class Grid : ChildLayout
{
    [Stored] public GridArrangement Arrangement { get; set; }
    [Stored] public float CellWidth { get; set; } = 100;
    [Stored] public float CellHeight { get; set; } = 100;

    /// <summary>Cells in a row, or in a column; 0 puts all into one.</summary>
    [Stored] public int MaxPerLine { get; set; }

    /// <summary>Which cell of the block lies on the grid's own place: the first, or for example the middle of the top row.</summary>
    [Stored] public Pivot Pivot { get; set; }

    protected override void Place(List<SceneObject> children)
    {
        var perLine = MaxPerLine > 0 ? MaxPerLine : Math.Max(1, children.Count);
        var (longest, lines) = (Math.Min(perLine, children.Count) - 1, (children.Count - 1) / perLine);
        var (lastColumn, lastRow) = Arrangement == GridArrangement.Rows ? (longest, lines) : (lines, longest);
        var shift = new Vector2((int)Pivot % 3 * lastColumn / 2f, (int)Pivot / 3 * lastRow / 2f);
        for (var i = 0; i < children.Count; i++)
        {
            var (line, inLine) = Math.DivRem(i, perLine);
            var (column, row) = Arrangement == GridArrangement.Rows ? (inLine, line) : (line, inLine);
            var transform = children[i].Transform;
            transform.LocalPosition = new((column - shift.X) * CellWidth, (shift.Y - row) * CellHeight, transform.LocalPosition.Z);
        }
    }
}

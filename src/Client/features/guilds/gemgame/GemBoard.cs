/*
 * Draws a board of four by four gems and plays the slide of a swipe. A board is a flat list of
 * levels, row by row from the top left, with 0 for an empty cell. Slide moves the tiles from the
 * old board to the cells Landings works out; Show must follow with the new board, because it
 * returns each tile to its own cell and gives it its new level.
 */
using System.Numerics;

namespace com.game.module.GemGame;

public enum Swipe : byte { Left, Right, Up, Down }

/// <summary>The sixteen tiles. They only show: where gems come to lie is the server's word.</summary>
public sealed class GemBoard
{
    public const int Side = 4;

    private const float CellWidth = 87.5f, SlideSeconds = 0.1f;

    /// <summary>
    /// The index is a tile's home cell; a tile that slid away still belongs to the cell it started
    /// from.
    /// </summary>
    private readonly SceneObject[] tiles = new SceneObject[Side * Side];

    public GemBoard(SceneObject grid, SceneObject ground, SceneObject tile)
    {
        for (var cell = 0; cell < tiles.Length; cell++) Copy(ground, cell);
        for (var cell = 0; cell < tiles.Length; cell++) tiles[cell] = Copy(tile, cell);
        ground.SetActive(false);
        tile.SetActive(false);
        // Cells missing from a board read as 0, so the empty list hides all the tiles.
        Show([]);

        SceneObject Copy(SceneObject pattern, int cell)
        {
            var copy = SceneObject.Copy(pattern, grid);
            copy.Name = pattern.Name + cell;
            copy.Transform.LocalPosition = PlaceOf(cell);
            return copy;
        }
    }

    /// <summary>Right and up are much easier to hit than down, and whatever is none of them is left.</summary>
    public static Swipe CacheAngel(Vector2 drag) => Vector2.Normalize(drag) switch
    {
        { X: > 0.25f } => Swipe.Right,
        { X: < -0.75f } => Swipe.Left,
        { Y: >= 0.25f } => Swipe.Up,
        { Y: <= -0.75f } => Swipe.Down,
        _ => Swipe.Left,
    };

    /// <summary>From which cell to which each gem slides. One that fuses lands on its partner.</summary>
    public static IEnumerable<(int From, int To)> Landings(IReadOnlyList<byte> board, Swipe way)
    {
        for (var line = 0; line < Side; line++)
        {
            // landing is the next free place of the line; unfused is the level of the last gem
            // that can still take a partner, or 0.
            var (landing, unfused) = (0, 0);
            for (var step = 0; step < Side; step++)
            {
                var level = board.ElementAtOrDefault(Cell(line, step));
                if (level == 0) continue;
                // Stepping back puts the gem on its partner, and clearing unfused keeps a fused
                // pair from fusing again. Levels 2, 2, 2, 0 swiped left land on 0, 0 and 1.
                if (level == unfused)
                {
                    unfused = 0;
                    landing--;
                }
                else unfused = level;
                yield return (Cell(line, step), Cell(line, landing++));
            }
        }

        int Cell(int line, int step) => way switch
        {
            Swipe.Left => line * Side + step,
            Swipe.Right => line * Side + Side - 1 - step,
            Swipe.Up => step * Side + line,
            _ => (Side - 1 - step) * Side + line,
        };
    }

    /// <summary>
    /// The board given must be the one on show, since its cells choose which tiles move.
    /// </summary>
    public void Slide(IReadOnlyList<byte> before, Swipe way)
    {
        foreach (var (from, to) in Landings(before, way)) Tweens.MoveLocal(tiles[from], PlaceOf(to), SlideSeconds);
    }

    public void Show(IReadOnlyList<byte> board)
    {
        foreach (var (cell, tile) in tiles.Index())
        {
            var level = board.ElementAtOrDefault(cell);
            // A slide still running would pull the tile away again after it has been put back.
            Tweens.Stop(tile);
            tile.Transform.LocalPosition = PlaceOf(cell);
            tile.SetActive(level != 0); // an empty slot would cover the gems that slide beneath it
            if (level == 0) continue;
            var slot = tile.Get<ItemContainer>("gem")!;
            slot.setTipsActive(false);
            slot.Show(GemRefineMode.GetGemID(level));
            slot.Get<BoxCollider>()?.Enabled = false;
            tile.Get<Label>("level")!.Text = $"{level}";
        }
    }

    /// <summary>
    /// Rows run downwards, hence the minus: cell 6 is column 2 of row 1 and lies at 175, -87.5.
    /// </summary>
    private static Vector3 PlaceOf(int cell) => new(CellWidth * (cell % Side), -CellWidth * (cell / Side), 0);
}

/*
 * Checks the path search over small grids drawn as text, where "." is free and every other sign is
 * closed. Draw turns the rows into an Astar and Path writes the found way as "x,y" pairs, or
 * "none" for null, so that ways compare as strings. The last test sets the search against
 * PlainSearch on random grids.
 */
using System.Numerics;
using com.world.bases;
using com.world.path;
using Lanternvale.Engine;

namespace Lanternvale.Tests.Scene;

public class AstarTests
{
    /// <summary>A grid drawn with "." for free tiles; the first row is y 0.</summary>
    private static Astar Draw(params string[] rows)
    {
        // Tiles are indexed row first, [y, x], while ways and nodes are written x first. The first
        // row sets the width, so a shorter row after it throws.
        var tiles = new byte[rows.Length, rows[0].Length];
        for (var y = 0; y < rows.Length; y++)
            for (var x = 0; x < rows[0].Length; x++)
                tiles[y, x] = (byte)(rows[y][x] == '.' ? 1 : 2);
        var astar = new Astar();
        astar.Init(new() { tiles = tiles, tileRow = rows.Length, tileCol = rows[0].Length });
        return astar;
    }

    private static string Path(Astar astar, Vector2 from, Vector2 to, int cut = 0, bool optimize = true) =>
        astar.FindPath(from, to, cut, optimize) is { } path ? string.Join(" ", path.Select(at => $"{at.X},{at.Y}")) : "none";

    [Fact]
    public void Ways_run_tile_by_tile_or_straight_and_stop_short()
    {
        var open = Draw("......", "......");
        // Fractions are cut off, so 0.9 starts in tile 0. Without optimizing, each tile is listed
        // with the start, and cut has no effect.
        Assert.Equal("0,0 1,0 2,0 3,0", Path(open, new(0.9f, 0), new(3, 0.5f), cut: 2, optimize: false));
        Assert.Equal("5,0", Path(open, new(0, 0), new(5, 0)));
        // The straight way to tile 3 ends two tiles early, at 1. In the next case the goal is only
        // two tiles off, so nothing would be left, and the way keeps its full length.
        Assert.Equal("1,0", Path(open, new(0, 0), new(3, 0), cut: 2));
        Assert.Equal("2,0", Path(open, new(0, 0), new(2, 0), cut: 2));
        Assert.Equal("1,1", Path(open, new(1, 1), new(1.5f, 1.5f)));
        Assert.Equal("1,1", Path(open, new(1, 1), new(1, 1), optimize: false));
    }

    [Fact]
    public void A_corner_may_be_cut_past_one_closed_tile_but_not_between_two()
    {
        // Between 0,0 and 1,1 lie the tiles 1,0 and 0,1. One of them free is enough for the
        // diagonal; with both closed there is no way.
        Assert.Equal("0,0 1,1", Path(Draw("..", "#."), new(0, 0), new(1, 1), optimize: false));
        Assert.Equal("none", Path(Draw(".#", "#."), new(0, 0), new(1, 1)));
        Assert.Equal("none", Path(Draw("##", "##"), new(0, 0), new(1, 1)));
    }

    [Fact]
    public void Closed_ends_give_way_to_the_first_free_tile_of_the_nearest_ring()
    {
        var astar = Draw(".......", ".#####.", ".#####.", ".#####.", ".#####.", ".#####.", "......."); 
        // The closed block is 5 by 5 around 3,3, so the nearest free tiles are three steps out: a
        // reach of 3 finds the corner 0,0 and a reach of 2 gives null.
        Assert.Equal(new Node(0, 0), astar.checkNode(new(3, 3), 3));
        Assert.Null(astar.checkNode(new(3, 3), 2));
        // Around a place between tiles the ring takes two columns on one side and none on the other.
        Assert.Equal([2, 2, 2], Draw("....", "....", "....").getOutLine(new(2.7f, 1), 1).Where(node => node.y == 0).Select(_ => 2));
        // The check above only counts the ring's nodes in row 0, three of them; this one shows
        // that the tile just right of 2.7 is left out.
        Assert.DoesNotContain(new Node(3, 1), Draw("....", "....", "....").getOutLine(new(2.7f, 1), 1));
    }

    [Fact]
    public void Tiles_close_for_a_while()
    {
        var astar = Draw("...", "#.#", "...");
        // Tile 1,1 is the only gap in the middle row, so closing it parts the top from the bottom.
        astar.setTileWalkable(1, 1, false);
        Assert.Equal((false, "none"), (astar.getTileWalkable(1, 1), Path(astar, new(0, 0), new(0, 2))));
        astar.setTileWalkable(1, 1, true);
        // This tile was drawn closed and stays so: opening gives back only ground that was free
        // from the start. The call after it lies outside the grid and must pass without an
        // exception.
        astar.setTileWalkable(0, 1, true);
        astar.setTileWalkable(-1, 9, false);
        Assert.Equal((true, false), (astar.getTileWalkable(1, 1), astar.getTileWalkable(0, 1)));
    }

    [Fact]
    public void Short_lines_are_always_free()
    {
        var astar = Draw(".#........");
        Assert.True(astar.checkCanGo(0.3f, 0.3f, 1.2f, 0.3f));
        Assert.False(astar.checkCanGo(0.3f, 0.3f, 3.2f, 0.3f));
        Assert.True(astar.pathCheck(2, 0, 9, 0));
    }

    [Fact]
    public void Beside_a_tile_the_last_choice_is_never_drawn()
    {
        Randomizer.Seed(1);
        var two = Draw("###", ".#.", "###");
        // Both 0,1 and 2,1 are free, yet fifty draws never give the second. A single free
        // neighbour is still returned, and none gives null.
        Assert.All(Enumerable.Range(0, 50), _ => Assert.Equal(new Node(0, 1), two.getArround(1, 1)));
        Assert.Equal(new Node(0, 1), Draw("###", ".##", "###").getArround(1, 1));
        Assert.Null(Draw("###", "#.#", "###").getArround(1, 1));
    }

    /// <summary>Ways go over the wire, so every client must find the same: the plain reading of the rules is the judge.</summary>
    [Fact]
    public void Ways_are_exactly_those_of_the_plain_search()
    {
        // The fixed seed makes the same forty grids in each run, so a failure can be repeated.
        var dice = new Random(4);
        for (var round = 0; round < 40; round++)
        {
            var rows = Enumerable.Range(0, 30).Select(_ => string.Concat(Enumerable.Range(0, 30).Select(_ => dice.Next(100) < 32 ? '#' : '.'))).ToArray();
            // The ends lie in the first and last row, so opening both rows keeps start and goal on
            // free tiles.
            rows[0] = rows[29] = new('.', 30);
            var astar = Draw(rows);
            Vector2 from = new(dice.Next(30), 0), to = new(dice.Next(30), 29);
            // Whole ways are compared, so another way of equal cost fails too. PlainSearch lists
            // each tile, hence no optimizing.
            Assert.Equal(PlainSearch.Find(rows, from, to), Path(astar, from, to, optimize: false));
        }
    }
}

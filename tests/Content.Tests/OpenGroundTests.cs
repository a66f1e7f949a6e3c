using com.game.data;
using com.world.bases;
using Lanternvale.ContentBuilder.Walking;

namespace Lanternvale.Tests;

public class OpenGroundTests
{
    [Fact]
    public void Only_what_the_marks_of_a_map_lead_to_stays_open()
    {
        var tiles = new byte[20, 20];
        for (var x = 2; x < 18; x++) tiles[10, x] = 9;
        tiles[11, 18] = tiles[14, 5] = tiles[15, 6] = 1; // beyond two closed corners, and a pocket
        var map = new MapDataVo { map_id = 1, offsetX = 1000, width = 4000, elements = [new() { tx = 3, ty = 10 }] };
        var open = OpenGround.Of(map, tiles);
        Assert.Equal((9, 0, 0, 0), (open[10, 17], open[11, 18], open[14, 5], open[15, 6]));
        Assert.Equal(1, tiles[14, 5]); // another map may share the grid
        Assert.Same(tiles, OpenGround.Of(new(), tiles));
    }

    [Theory]
    [InlineData(12, 0)] // the wood ends the ground
    [InlineData(17, 3)] // somebody waits behind it
    public void Nobody_walks_deeper_below_treetops_than_their_rim_unless_a_way_leads_there(int mark, int stays)
    {
        var tiles = new byte[20, 20];
        for (var x = 2; x < 18; x++) tiles[10, x] = (byte)(x < 14 ? 1 : 3);
        var map = new MapDataVo { map_id = 1, offsetX = 1000, width = 4000, elements = [new() { tx = 3, ty = 10 }, new() { tx = mark, ty = 10 }] };
        var open = OpenGround.Of(map, tiles);
        Assert.Equal((1, 3, stays), (open[10, 13], open[10, 14], open[10, 15]));
    }

    [Theory]
    [InlineData(12, 0)] // nobody is needed behind the task list
    [InlineData(2, 9)] // somebody waits at the end of the way
    public void The_ground_ends_before_the_sides_of_the_picture_unless_a_mark_lies_there(int mark, int stays)
    {
        var tiles = new byte[20, 20];
        for (var x = 2; x < 18; x++) tiles[10, x] = 9;
        var left = (TileConstant.ToWorld(2) + TileConstant.ToWorld(10)) * MathF.Sqrt(0.5f); // the picture begins there
        var map = new MapDataVo { map_id = 1, offsetX = (int)(left * 100) + 2000, width = 4000, elements = [new() { tx = 12, ty = 10 }, new() { tx = mark, ty = 10 }] };
        Assert.Equal((stays, 9), (OpenGround.Of(map, tiles)[10, 2], OpenGround.Of(map, tiles)[10, 12]));
    }

    [Fact]
    public void The_ground_narrows_towards_a_way_out()
    {
        var tiles = new byte[20, 20];
        for (var i = 0; i < tiles.Length; i++) tiles[i / 20, i % 20] = 1;
        var map = new MapDataVo { map_id = 1, offsetX = 1000, width = 4000, elements = [new() { tx = 3, ty = 16 }] };
        var open = OpenGround.Of(map, tiles, new WayOut(10, 10, 1, -1));
        Assert.Equal((1, 1), (open[10, 10], open[13, 7])); // the way out, and the road before it
        Assert.Equal((0, 0, 0), (open[13, 11], open[9, 7], open[9, 11])); // to the right, to the left, and beyond
        Assert.Equal((1, 1), (open[10, 15], open[5, 10])); // and farther off nothing has changed
    }
}

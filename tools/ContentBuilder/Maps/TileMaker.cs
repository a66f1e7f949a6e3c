/*
 * Builds the grid of tile flags for a map, indexed by row and then column. The constructor draws
 * the whole scene once as a sheet of distances seen by the camera, and this must be done before a
 * tile is judged. Make then turns each tile's world position into layout measure and asks TileAt,
 * which tests the plan for closed ground and the sheet for hidden spots.
 */
using System.Numerics;
using com.world.bases;
using Lanternvale.ContentBuilder.Maps.Painting;

namespace Lanternvale.ContentBuilder.Maps;

/// <summary>The tile grid of a map: what looks solid is closed, and whoever stands behind something tall is seen through.</summary>
internal sealed class TileMaker
{
    /// <summary>How near a body's middle comes to a wall, and the heights at which bodies are looked at.</summary>
    private const float Shoulder = 0.24f, Knee = 0.4f, Head = 1.0f;
    private const int SamplesPerUnit = 8;

    private readonly MapPlan _plan;
    private readonly bool _isSafe;
    private readonly Eye _eye = Eye.Camera(SamplesPerUnit);
    private readonly Sheet _seen;

    private TileMaker(MapPlan plan, bool isSafe)
    {
        _plan = plan;
        _isSafe = isSafe;
        _seen = new(_eye, plan.Site.Clay, 0, 0, (int)(plan.Layout.Picture.X * SamplesPerUnit), (int)(plan.Layout.Picture.Y * SamplesPerUnit), onlyDistance: true);
        _seen.LayGround();
        _seen.Draw();
    }

    public static byte[,] Make(MapPlan plan, bool isSafe)
    {
        var maker = new TileMaker(plan, isSafe);
        // The tile at the far edge belongs to the grid too, hence one more than its index.
        var side = TileConstant.ToTile(plan.Layout.Side) + 1;
        var tiles = new byte[side, side];
        for (var y = 0; y < side; y++)
            for (var x = 0; x < side; x++)
                tiles[y, x] = maker.TileAt(plan.Layout.FromWorld(new(TileConstant.ToWorld(x), TileConstant.ToWorld(y))));
        return tiles;
    }

    private byte TileAt(Vector2 at)
    {
        if (!IsOpen(at)) return TileConstant.BLOCK_TYPE;
        var tile = TileConstant.ROAD_TYPE;
        // Both heights must be covered: a low fence that hides the knee but not the head leaves
        // the tile without this flag.
        if (IsHidden(at, Knee) && IsHidden(at, Head)) tile |= TileConstant.alpha;
        if (_isSafe) tile |= TileConstant.safe;
        return (byte)tile;
    }

    private bool IsOpen(Vector2 at)
    {
        var (columns, rows) = (_plan.Layout.Columns, _plan.Layout.Rows);
        if (at.X < 0.6f || at.Y < 0.6f || at.X > columns - 0.6f || at.Y > rows - 0.6f) return false;
        if (_plan.Ground.Cell((int)at.X, (int)at.Y) is GroundKind.Dark) return false;
        if (_plan.Ground.Share(at.X, at.Y, GroundKind.Water)[0] > 0.42f && !_plan.Site.Bridges.Exists(bridge => bridge.Covers(at, 0))) return false;
        return !_plan.Site.Closed.Exists(closed => closed.Covers(at, Shoulder));
    }

    private bool IsHidden(Vector2 at, float height)
    {
        var place = _eye.See(new(at.X, height, at.Y));
        var (x, y) = ((int)place.X, (int)place.Y);
        // The cast to uint makes a negative number huge, so one comparison rejects both sides; a
        // point outside the picture counts as seen. The 0.3 keeps a surface at nearly the point's
        // own distance from hiding it.
        return (uint)x < (uint)_seen.Width && (uint)y < (uint)_seen.Height && _seen.Distance[y * _seen.Stride + x] < place.Z - 0.3f;
    }
}

using System.Numerics;
using com.game.module.Hotfix;

namespace com.world.path;

/// <summary>A walkable tile.</summary>
public readonly record struct Node(int x, int y)
{
    public Vector2 pt => new(x, y);
}

/// <summary>Which tiles of one map can be walked on. Barriers and traps close some of them for a while.</summary>
[NoSlots]
public sealed class Grid
{
    private const byte Free = 1, Closed = 2;

    /// <summary>Column by column.</summary>
    private readonly byte[] _tiles;

    public Grid(MapDataVo vo)
    {
        var tiles = vo.tiles ?? throw new ArgumentException($"map data {vo.map_id} comes without its tile grid");
        tileRow = vo.tileRow;
        tileCol = vo.tileCol;
        _tiles = new byte[tileRow * tileCol];
        for (var y = 0; y < tileRow; y++)
            for (var x = 0; x < tileCol; x++)
                _tiles[x * tileRow + y] = (byte)(tiles[y, x] & TileConstant.ROAD_TYPE);
    }

    public int tileRow { get; }
    public int tileCol { get; }

    public Node? getNode(int x, int y) => IsFree(x, y) ? new Node(x, y) : null;

    /// <summary>Closes a tile for a while, or gives it back to what the map says. Outside the map nothing happens.</summary>
    public void setApplicationCheck(int x, int y, bool value)
    {
        if (!IsInside(x, y)) return;
        ref var tile = ref _tiles[x * tileRow + y];
        tile = (byte)(value ? tile | Closed : tile & ~Closed);
    }

    public bool IsFree(int x, int y) => IsInside(x, y) && _tiles[x * tileRow + y] == Free;

    /// <summary>The tile beside another can be stepped on from there: a corner may be cut past one closed tile, not between two.</summary>
    public bool IsStep(int x, int y, int toX, int toY) => IsFree(toX, toY) && (IsFree(x, toY) || IsFree(toX, y));

    internal bool IsFree(in Line line, float distance)
    {
        var tile = line.At(distance) / TileConstant.TILE_SIZE;
        return IsFree((int)tile.X, (int)tile.Y);
    }

    /// <summary>Looks at a line step by step, so that the shortest ones, below one unit, are always free.</summary>
    internal float? FindObstacle(in Line line, float step)
    {
        for (var at = step; at <= line.Length; at += step)
            if (!IsFree(line, at)) return at;
        return null;
    }

    private bool IsInside(int x, int y) => (uint)x < (uint)tileCol && (uint)y < (uint)tileRow;
}

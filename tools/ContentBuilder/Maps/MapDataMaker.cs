/*
 * Reads the line behind each mark of one map and fills lists of elements, transfers, barriers and
 * ways out, from which the map's data is put together. Make takes the marks sign by sign; only
 * then does it make the tiles, check the ground under the player's marks and hand the ways out to
 * OpenGround. Transfers look into the plans of other maps for their places of arrival. The lists
 * are not emptied, so a maker serves for one call of Make.
 */
using System.Numerics;
using com.world.bases;
using Lanternvale.ContentBuilder.Walking;
using static com.world.bases.ItemTypeConstant;

namespace Lanternvale.ContentBuilder.Maps;

/// <summary>Turns the marks of a map into what the game places there.</summary>
internal sealed class MapDataMaker(MapText text, MapPlan plan, Func<string, MapPlan?> others)
{
    private readonly List<MapElementVo> _elements = [];
    private readonly List<MapTransferVo> _transfers = [];
    private readonly List<BarrierTiles> _barriers = [];
    private readonly List<WayOut> _ways = [];

    public PackedMap Make()
    {
        foreach (var group in plan.Marks.GroupBy(mark => mark.Sign)) Take([.. group]);
        var (layout, tiles) = (plan.Layout, TileMaker.Make(plan, text.IsSafe));
        // The middle of the map is measured along the camera's right and up, in hundredths: 20
        // columns and 10 rows have their middle at (10, 5), which lies 15 units to the right and 0
        // up, so offsetX is 1500 and offsetY 0.
        var center = layout.ToWorld(layout.Center);
        var map = new MapDataVo
        {
            map_id = text.Number, name = text.Number.ToString(), imageLinkId = (uint)text.Number, tiles = tiles,
            tileRow = tiles.GetLength(0), tileCol = tiles.GetLength(1),
            offsetX = Hundredths(Vector3.Dot(new(center.X, 0, center.Y), Layout.Right)),
            offsetY = Hundredths(Vector3.Dot(new(center.X, 0, center.Y), Layout.Up)),
            width = Hundredths(layout.Picture.X), height = Hundredths(layout.Picture.Y),
            elements = [.. _elements], transfers = [.. _transfers],
        };
        // The lowest bit of the tile must be set under these marks. Tiles are indexed row first,
        // so ty comes before tx, and the check sees them before OpenGround has its turn.
        foreach (var element in _elements.Where(element => element.itemType is BORN_POINT or PLAYGROUND && (tiles[element.ty, element.tx] & 1) == 0))
            throw new ContentException(text.File, 1, $"a mark for the player stands too near to something solid (tile {element.tx}, {element.ty})");
        map.tiles = OpenGround.Of(map, tiles, _ways);
        return new(map, _barriers);
    }

    private void Take(List<Mark> marks)
    {
        // The marks of a sign share one line, so it is read once for the whole group. It starts
        // anew because others read the same line too, as ArrivalHere does for another map.
        var words = marks[0].Words.Restart();
        words.Word("sign");
        var what = words.Word("the meaning of the sign");
        switch (what)
        {
            case "npc": Place(NPC, Number("NPC")); break;
            case "monster": Place(MONSTER, Number("monster"), words.Take("group") ? Number("group") : 0); break;
            case "trap": Place(BACKGROUD, Number("trap")); break;
            case "free": Place(BACKGROUD, 0); break;
            case "born": Place(BORN_POINT, 0); break;
            case "start": Place(PLAYGROUND, BackGroundTypeConst.START_POINT); break;
            case "finish": Place(PLAYGROUND, BackGroundTypeConst.END_POINT); break;
            case "point": Place(PLAYGROUND, Number("point")); break;
            case "transfer": AddTransfer(marks[0], words); break;
            case "barrier": AddBarrier(marks, words); break;
            // Nothing is placed: the mark is there for other lines to name, such as the start of a
            // barrier's wave.
            case "place": break;
            default: throw words.Error($"'{what}' is neither a thing nor a mark");
        }
        words.End();

        int Number(string of) => (int)words.Float($"the number of the {of}");

        void Place(int type, int id, int group = 0)
        {
            foreach (var mark in marks)
            {
                var (world, tile) = Find(mark.At);
                _elements.Add(new() { id = id, itemType = type, monsterGroup = group, x = world.X, z = world.Y, tx = tile.X, ty = tile.Y });
            }
        }
    }

    /// <summary>
    /// transfer ID to GAME-MAP FILE SIGN: the sign marks the place of arrival on the other map. transfer ID from SIGN: the game knows where it leads.
    /// </summary>
    private void AddTransfer(Mark mark, Line words)
    {
        var (world, tile) = Find(mark.At);
        var transfer = new MapTransferVo { id = (int)words.Float("the number of the transfer"), x = world.X, z = world.Y, tx = tile.X, ty = tile.Y };
        if (words.Take("to"))
        {
            transfer.tar_Map = (int)words.Float("the number of the other map");
            var file = words.Word("the file of the other map");
            // Only the plan of the other map is asked for, not its data, so two maps can lead to
            // each other without an endless round.
            var other = others(file) ?? throw words.Error($"there is no map {file}");
            var sign = words.Word("the sign of the place of arrival");
            var arrival = other.Marks.Find(there => there.Sign == sign[0]) ?? throw words.Error($"{file} has no mark '{sign}'");
            var target = other.Layout.ToWorld(arrival.At);
            transfer.tar_x = target.X;
            transfer.tar_z = target.Y;
            transfer.tar_tx = TileConstant.ToTile(target.X);
            transfer.tar_ty = TileConstant.ToTile(target.Y);
            // The road to this gate begins where the other map sets down whoever comes from there.
            // The first mark that leads here decides; if there is none, no way out is noted.
            var back = other.Marks.Select(there => ArrivalHere(there.Words.Restart())).FirstOrDefault(static arrival => arrival != null);
            if (back != null) AddWayOut(mark.At, tile, back); // whoever comes back from there arrives before the gate
        }
        else if (words.Take("from")) AddWayOut(mark.At, tile, words.Word("the sign of the place where its road begins"));
        _transfers.Add(transfer);
    }

    private void AddWayOut(Vector2 gate, (int X, int Y) tile, string from)
    {
        var start = plan.Marks.Find(mark => mark.Sign == from[0]) ?? throw new ContentException(text.File, 1, $"the map has no mark '{from}'");
        var along = gate - start.At;
        // The longer part of the way from the road's start to the gate decides the side. Right on
        // the map is +x and +z in the world, away is -x and +z: a gate 7 to the right and 1 away
        // gives (1, 1), one 1 to the right and 5 away gives (-1, 1).
        _ways.Add(MathF.Abs(along.X) > MathF.Abs(along.Y)
            ? new(tile.X, tile.Y, Math.Sign(along.X), Math.Sign(along.X))
            : new(tile.X, tile.Y, -Math.Sign(along.Y), Math.Sign(along.Y)));
    }

    /// <summary>The sign of the place at which a gate of another map leads onto this one, if it does.</summary>
    private string? ArrivalHere(Line words)
    {
        // Follows the words in the order in which AddTransfer reads them, and gives null as soon
        // as the line turns out to be of another kind or to lead to another map.
        words.Word("sign");
        if (!words.Take("transfer")) return null;
        words.Word("the number of the transfer");
        if (!words.Take("to")) return null;
        words.Word("the number of the other map");
        return words.Take(Path.GetFileName(text.File)) ? words.Word("the sign of the place of arrival") : null;
    }

    /// <summary>barrier WAVE from SIGN RADIUS: the cells of the sign are closed until the wave is beaten, which begins around the other sign.</summary>
    private void AddBarrier(List<Mark> marks, Line words)
    {
        var wave = (int)words.Float("the wave of the barrier");
        if (!words.Take("from")) throw words.Error("'from' with the sign of the place where the wave begins is missing");
        var sign = words.Word("the sign of the place where the wave begins");
        var opens = plan.Marks.Find(mark => mark.Sign == sign[0]) ?? throw words.Error($"the map has no mark '{sign}'");
        var (open, radius) = (Find(opens.At).Tile, words.Float("the radius"));
        // The ends are the two cells farthest apart, to their outer sides.
        Vector2 first = marks[0].At, last = marks[^1].At, along = Vector2.Normalize(last - first) / 2;
        var closed = new List<(int, int)>();
        for (var y = 0; y < TileConstant.ToTile(plan.Layout.Side); y++)
            for (var x = 0; x < TileConstant.ToTile(plan.Layout.Side); x++)
                if (marks.Exists(mark => IsNear(mark.At, plan.Layout.FromWorld(new(TileConstant.ToWorld(x), TileConstant.ToWorld(y)))))) closed.Add((x, y));
        // OpenEnd lies the radius away from the start of the wave along x alone, so the distance
        // of the two tiles tells the radius. For cells from (2.5, 4.5) to (5.5, 4.5) half a step
        // is (0.5, 0), and the ends fall on (2, 4.5) and (6, 4.5).
        _barriers.Add(new(wave, open, (open.X + (int)MathF.Round(radius * TileConstant.TILE_SIZE3D), open.Y),
            Find(first - along).Tile, Find(last + along).Tile, [.. closed]));

        // A cell reaches 0.5 from its middle; 0.75 also closes the tiles a quarter of a cell
        // around it.
        static bool IsNear(Vector2 cell, Vector2 at) => Math.Max(MathF.Abs(cell.X - at.X), MathF.Abs(cell.Y - at.Y)) < 0.75f;
    }

    private (Vector2 World, (int X, int Y) Tile) Find(Vector2 at)
    {
        var world = plan.Layout.ToWorld(at);
        return (world, (TileConstant.ToTile(world.X), TileConstant.ToTile(world.Y)));
    }

    private static int Hundredths(float units) => (int)MathF.Round(units * 100);
}

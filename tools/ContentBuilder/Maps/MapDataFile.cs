/*
 * Packs the finished maps into one run of bytes. The tile grids go first, each under its key, and
 * the maps after them name their grid by that key alone. Lists are preceded by their count and no
 * field carries a name, so whoever reads the bytes must follow the very order of the writes here.
 * Places in the world travel as whole thousandths, missing avatar names as empty strings.
 */
using com.world.bases;
using Proto;
using static Proto.proto_util;

namespace Lanternvale.ContentBuilder.Maps;

/// <summary>Where a barrier stands, in tiles: the map data set keeps tiles, the game turns them into places.</summary>
public sealed record BarrierTiles(int Wave, (int X, int Y) Open, (int X, int Y) OpenEnd, (int X, int Y) End1, (int X, int Y) End2, (int X, int Y)[] Closed);

/// <summary>A map as the data set keeps it.</summary>
public sealed record PackedMap(MapDataVo Map, IReadOnlyList<BarrierTiles> Barriers);

/// <summary>Writes the map data set: each grid once, then the maps.</summary>
public static class MapDataFile
{
    public static byte[] Pack(IReadOnlyList<PackedMap> maps)
    {
        var to = new ProtoStream();
        // Maps with the same imageLinkId share one grid: the tiles of the first of them are
        // written, those of the others are left out.
        var grids = maps.DistinctBy(map => map.Map.imageLinkId).ToList();
        writeUShort(to, grids.Count);
        foreach (var grid in grids) WriteGrid(to, grid.Map.imageLinkId, grid.Map.tiles!);
        writeUShort(to, maps.Count);
        foreach (var map in maps) WriteMap(to, map);
        return to.ToArray();
    }

    private static void WriteGrid(ProtoStream to, uint key, byte[,] tiles)
    {
        writeUInt(to, key);
        writeUShort(to, tiles.GetLength(0));
        writeUShort(to, tiles.GetLength(1));
        // The last index runs fastest: a grid of 2 by 3 goes out as [0,0], [0,1], [0,2], [1,0] and
        // so on. The two lengths before it are needed to cut it into rows again.
        foreach (var tile in tiles) writeUByte(to, tile);
    }

    private static void WriteMap(ProtoStream to, PackedMap packed)
    {
        var map = packed.Map;
        writeInt(to, map.map_id);
        writeString(to, map.name);
        writeUInt(to, map.imageLinkId);
        foreach (var value in (int[])[map.tileRow, map.tileCol, map.offsetX, map.offsetY, map.width, map.height]) writeInt(to, value);
        writeUShort(to, map.elements.Length);
        foreach (var element in map.elements)
        {
            foreach (var value in (int[])[element.id, element.tx, element.ty, Thousandths(element.x), Thousandths(element.z), element.itemType])
                writeInt(to, value);
            writeString(to, element.avatarId ?? "");
            writeInt(to, element.monsterGroup);
        }
        writeUShort(to, map.transfers.Length);
        foreach (var way in map.transfers) WriteTransfer(to, way);
        writeUShort(to, packed.Barriers.Count);
        foreach (var barrier in packed.Barriers) WriteBarrier(to, barrier);
    }

    private static void WriteTransfer(ProtoStream to, MapTransferVo way)
    {
        foreach (var value in (int[])[
            way.id, way.tx, way.ty, Thousandths(way.x), Thousandths(way.z),
            way.tar_Map, way.tar_tx, way.tar_ty, Thousandths(way.tar_x), Thousandths(way.tar_z),
            way.hw, way.yl, way.wl, way.minLevel, way.maxLevel])
            writeInt(to, value);
        writeString(to, way.avatarId ?? "");
    }

    private static void WriteBarrier(ProtoStream to, BarrierTiles barrier)
    {
        writeInt(to, barrier.Wave);
        // These are four places in each barrier, so they need no count; the closed tiles vary in
        // number and get one.
        foreach (var (x, y) in ((int, int)[])[barrier.Open, barrier.OpenEnd, barrier.End1, barrier.End2]) Write(x, y);
        writeInt(to, barrier.Closed.Length);
        foreach (var (x, y) in barrier.Closed) Write(x, y);

        void Write(int x, int y)
        {
            writeInt(to, x);
            writeInt(to, y);
        }
    }

    /// <summary>
    /// Rounds to the nearest thousandth instead of cutting off: 7.0717 becomes 7072.
    /// </summary>
    private static int Thousandths(float value) => (int)MathF.Round(value * 1000);
}

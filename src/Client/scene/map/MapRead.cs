using System.Runtime.InteropServices;
using static Proto.proto_util;

namespace com.world.bases;

/// <summary>Reads the map data set: all tile grids, then all maps.</summary>
public static class MapRead
{
    /// <summary>The maps by id under "map", the grids by key under "tile". Damaged data gives an error and nothing else.</summary>
    public static Dictionary<string, object> Read(byte[] data)
    {
        var stream = new ProtoStream(data);
        var (grids, maps) = (new Dictionary<uint, byte[,]>(), new Dictionary<uint, MapDataVo>());
        try
        {
            for (int left = readUShort(stream, "grid count"); left > 0; left--)
            {
                var key = readUInt(stream, "grid key");
                if (!grids.TryAdd(key, ReadGrid(stream))) throw new InvalidDataException($"two tile grids have the key {key}");
            }
            for (int left = readUShort(stream, "map count"); left > 0; left--)
            {
                var map = ReadMap(stream);
                if (!maps.TryAdd((uint)map.map_id, map)) throw new InvalidDataException($"two maps have the id {map.map_id}");
            }
        }
        catch (Exception error) when (error is ProtoException or InvalidDataException)
        {
            throw new InvalidDataException($"Map data: {error.Message}", error);
        }
        return new() { ["map"] = maps, ["tile"] = grids };
    }

    private static byte[,] ReadGrid(ProtoStream stream)
    {
        int rows = readUShort(stream, "rows"), columns = readUShort(stream, "columns");
        var bytes = stream.Take((int)Math.Min((long)rows * columns, int.MaxValue), "tiles");
        var grid = new byte[rows, columns];
        bytes.CopyTo(MemoryMarshal.CreateSpan(ref MemoryMarshal.GetArrayDataReference(grid), grid.Length));
        return grid;
    }

    private static MapDataVo ReadMap(ProtoStream stream) => new()
    {
        map_id = readInt(stream, "map_id"),
        name = readString(stream, "name"),
        imageLinkId = readUInt(stream, "imageLinkId"),
        tileRow = readInt(stream, "tileRow"),
        tileCol = readInt(stream, "tileCol"),
        offsetX = readInt(stream, "offsetX"),
        offsetY = readInt(stream, "offsetY"),
        width = readInt(stream, "width"),
        height = readInt(stream, "height"),
        elements = ReadAll(stream, ReadElement),
        transfers = ReadAll(stream, ReadTransfer),
        barriers = ReadAll(stream, ReadBarrier) is { Length: > 0 } barriers ? barriers : null,
    };

    private static float Thousandths(ProtoStream stream) => (float)(readInt(stream) * 0.001);

    private static T[] ReadAll<T>(ProtoStream stream, Func<ProtoStream, T> read)
    {
        var items = new T[readUShort(stream, "count")];
        for (var i = 0; i < items.Length; i++) items[i] = read(stream);
        return items;
    }

    private static MapElementVo ReadElement(ProtoStream stream) => new()
    {
        id = readInt(stream),
        tx = readInt(stream),
        ty = readInt(stream),
        x = Thousandths(stream),
        z = Thousandths(stream),
        itemType = readInt(stream),
        avatarId = readString(stream),
        monsterGroup = readInt(stream),
    };

    private static MapTransferVo ReadTransfer(ProtoStream stream) => new()
    {
        id = readInt(stream),
        tx = readInt(stream),
        ty = readInt(stream),
        x = Thousandths(stream),
        z = Thousandths(stream),
        tar_Map = readInt(stream),
        tar_tx = readInt(stream),
        tar_ty = readInt(stream),
        tar_x = Thousandths(stream),
        tar_z = Thousandths(stream),
        hw = readInt(stream),
        yl = readInt(stream),
        wl = readInt(stream),
        minLevel = readInt(stream),
        maxLevel = readInt(stream),
        avatarId = readString(stream),
    };

    private static MapElementVo ReadBarrier(ProtoStream stream)
    {
        var barrier = new MapElementVo
        {
            monsterBarrierGroup = readInt(stream),
            openPtX = TileConstant.ToWorld(readInt(stream)),
            openPtZ = TileConstant.ToWorld(readInt(stream)),
            openEndPtX = TileConstant.ToWorld(readInt(stream)),
            openEndPtZ = TileConstant.ToWorld(readInt(stream)),
            barrierPt1X = TileConstant.ToWorld(readInt(stream)),
            barrierPt1Z = TileConstant.ToWorld(readInt(stream)),
            barrierPt2X = TileConstant.ToWorld(readInt(stream)),
            barrierPt2Z = TileConstant.ToWorld(readInt(stream)),
        };
        barrier.openPtDistance = MathF.Sqrt(
            MathF.Pow(barrier.openEndPtX - barrier.openPtX, 2) + MathF.Pow(barrier.openEndPtZ - barrier.openPtZ, 2));
        var tiles = readInt(stream, "blocked tile count");
        if (tiles < 0 || tiles > stream.Remaining / 8) throw new InvalidDataException($"a barrier cannot close {tiles} tiles");
        barrier.barriersX = new int[tiles];
        barrier.barriersZ = new int[tiles];
        for (var i = 0; i < tiles; i++)
        {
            barrier.barriersX[i] = readInt(stream);
            barrier.barriersZ[i] = readInt(stream);
        }
        return barrier;
    }
}

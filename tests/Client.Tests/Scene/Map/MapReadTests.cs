/*
 * Checks the packed map format in both directions and the look-ups on the map data that comes out
 * of it. Maps are packed with MapDataFile and read back with MapRead, which returns maps and tile
 * grids in separate dictionaries. Damaged input must throw InvalidDataException. The last test
 * builds a map by hand and needs table rows loaded, because the look-ups judge places by them.
 */
using System.Numerics;
using com.game.data;
using com.game.manager;
using com.world.bases;
using Lanternvale.ContentBuilder.Maps;
using Lanternvale.Tests.Data;
using static com.world.bases.ItemTypeConstant;

namespace Lanternvale.Tests.Scene;

public class MapReadTests
{
    /// <summary>
    /// Two rows by three columns with six different values, so that a swap of rows and columns
    /// would show. Maps made without a grid number share grid 7.
    /// </summary>
    private static MapDataVo Map(int id, uint grid = 7) => new()
    {
        map_id = id, name = "1001", imageLinkId = grid, tileRow = 2, tileCol = 3, offsetX = -5, offsetY = 6, width = 700, height = 800,
        tiles = new byte[,] { { 1, 2, 3 }, { 4, 5, 6 } },
    };

    private static (Dictionary<uint, MapDataVo> Maps, Dictionary<uint, byte[,]> Grids) Read(params PackedMap[] maps)
    {
        var read = MapRead.Read(MapDataFile.Pack(maps));
        return ((Dictionary<uint, MapDataVo>)read["map"], (Dictionary<uint, byte[,]>)read["tile"]);
    }

    [Fact]
    public void A_map_comes_back_with_its_places_in_world_units()
    {
        var map = Map(1001);
        map.elements = [new() { id = 4, tx = 1, ty = 2, x = 1.5f, z = -0.25f, itemType = NPC, avatarId = "a", monsterGroup = 3 }];
        map.transfers = [new() { id = 1, x = 2, tar_Map = 10001, tar_tx = 9, tar_z = 0.5f, maxLevel = 8 }];
        var barrier = new BarrierTiles(2, (0, 1), (0, 1), (0, 0), (3, 0), [(0, 1), (1, 2)]);
        var (maps, grids) = Read(new(map, [barrier]), new(Map(1002), []));

        var read = maps[1001];
        Assert.Equal(("1001", 2, 3, -5, 6, 700, 800), (read.name, read.tileRow, read.tileCol, read.offsetX, read.offsetY, read.width, read.height));
        Assert.Equal((4, 1, 2, 1.5f, -0.25f, NPC, 3), (read.elements[0].id, read.elements[0].tx, read.elements[0].ty, read.elements[0].x, read.elements[0].z, read.elements[0].itemType, read.elements[0].monsterGroup));
        Assert.Equal((10001, 9, 0.5f, 8), (read.transfers[0].tar_Map, read.transfers[0].tar_tx, read.transfers[0].tar_z, read.transfers[0].maxLevel));
        var stands = Assert.Single(read.barriers!);
        // The barrier was packed in tile numbers: tile 0 comes back as 0.311 in world units, while
        // the closed tiles below remain tile numbers.
        Assert.Equal((2, 0.31112698f, 0f), (stands.monsterBarrierGroup, stands.barrierPt1X, stands.openPtDistance));
        Assert.Equal([(0, 1), (1, 2)], stands.barriersX.Zip(stands.barriersZ));
        // A map without barriers has null there, but one without transfers has an empty list, so
        // only the barriers need a null check.
        Assert.Null(maps[1002].barriers);
        Assert.Empty(maps[1002].transfers);
        // Both maps name grid 7, so it is stored once.
        Assert.Equal(map.tiles, Assert.Single(grids).Value);
    }

    [Fact]
    public void Damaged_data_is_told_and_gives_nothing()
    {
        var sound = MapDataFile.Pack([new(Map(1), [new(1, default, default, default, default, [])])]);
        // Cuts the file at each length from nothing to one byte short; no cut may pass for a
        // smaller, valid file.
        for (var length = 0; length < sound.Length; length++)
            Assert.Throws<InvalidDataException>(() => MapRead.Read(sound[..length]));
        // A map number that occurs twice is an error; neither entry replaces the other.
        Assert.Throws<InvalidDataException>(() => MapRead.Read(MapDataFile.Pack([new(Map(1), []), new(Map(1), [])])));
        // The only barrier has no closed tiles, so its count fills the last four bytes, and this
        // is the one that holds the sign.
        sound[^4] = 0xFF; // a negative count of closed tiles
        Assert.Throws<InvalidDataException>(() => MapRead.Read(sound));
        Assert.Throws<InvalidDataException>(() => MapRead.Read([0, 1, 0, 0, 0, 1, 0xFF, 0xFF, 0xFF, 0xFF]));
    }

    [Fact]
    public void Places_are_found_in_the_order_of_the_file()
    {
        // Monsters 1 and 2 differ only in camp, and monster 3 need not be killed. Element 99 and
        // transfer 4 below have no row and must be passed over.
        var rows = BaseDataMgrTests.Store(new SysMonsterVo { unikey = 1, must_kill = true, camp = 1 }, new SysMonsterVo { unikey = 2, must_kill = true, camp = 2 },
            new SysMonsterVo { unikey = 3 }, new SysTransPosVo { unikey = 5, type = 2 }, new SysTransPosVo { unikey = 6, type = 1 });
        BaseDataMgr.instance.init(rows.data!);
        MapElementVo At(int type, int id, float x = 0) => new() { itemType = type, id = id, x = x };
        var map = new MapDataVo
        {
            elements = [At(MONSTER, 1, 4), At(MONSTER, 2, -4), At(MONSTER, 3, 9), At(MONSTER, 99, 50), At(PLAYGROUND, 10001), At(PLAYGROUND, 10000), At(BORN_POINT, 0)],
            transfers = [new() { id = 4 }, new() { id = 5, tx = 1 }, new() { id = 6 }, new() { id = 5, tx = 2 }],
        };
        // The start is playground 10000 and the end 10001, whichever comes first in the list.
        Assert.Equal((map.elements[5], map.elements[4], map.elements[6]), (map.getStartPointVo(), map.getEndPointVo(), map.getBornPointVo()));
        // Type 1 in the transfer's row makes the copy point and type 2 the transfer point. Two
        // transfers have id 5, and the first one wins.
        Assert.Equal((map.transfers[2], map.transfers[1], map.transfers[1]), (map.getCopyPointVo(), map.getTransPointVo(), map.getTransferVoById(5)));
        // Both monsters that must be killed count at first; with true, one of them drops out for
        // its camp.
        Assert.Equal((2, 1), (map.getMonstersInMap(false), map.getMonstersInMap(true)));
        // Monsters 1 and 2 are equally far, at 4 and -4, and the earlier one is given. A map
        // without elements gives zero, not the place asked from.
        Assert.Equal(new Vector3(4, 0, 0), map.GetNearestMonsterPosition(Vector3.Zero));
        Assert.Equal(Vector3.Zero, new MapDataVo().GetNearestMonsterPosition(Vector3.One));
        Assert.Null(map.getMapBackGroundVos());
    }
}

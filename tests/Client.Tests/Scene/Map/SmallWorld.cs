/*
 * Builds the tables, map data and tile grid that the scene tests share, so that they need neither
 * content files nor a loaded scene. The constructor sets up the Stage with rows, hands the maps to
 * BaseDataMgr and empties the scene and the road search. A test then calls Enter to choose map and
 * phase, and Dispose clears what it left in the shared instances.
 */
using com.game.data;
using com.game.manager;
using com.game.vo;
using com.world.bases;
using com.world.bases.consts;
using Lanternvale.Engine;
using Lanternvale.Tests.Model;

namespace Lanternvale.Tests.Scene;

/// <summary>Two open countries that lead to each other, 10000 and 10001, and a dungeon of two phases, 20011. All are 20 by 20 free tiles.</summary>
internal sealed class SmallWorld : IDisposable
{
    private readonly Stage _stage;

    public SmallWorld(params object[] rows)
    {
        // Each inner list of resource is one phase and begins with its map data number, so the
        // dungeon has phase 1 on 1001 and phase 2 on 2001. Rows from the caller are added at the
        // end.
        _stage = new(
        [
            new SysMapVo { unikey = 10000, id = 10000, name = "Town", type = 4, subtype = 1, zoom = 100, resource = "[[1001,0,0]]", through_data = "[]" },
            new SysMapVo { unikey = 10001, id = 10001, name = "Field", type = 4, subtype = 1, zoom = 100, resource = "[[1002,0,0]]", through_data = "[]" },
            new SysMapVo
            {
                unikey = 20011, id = 20011, name = "Cellar", type = 2, subtype = 1, zoom = 100, resource = "[[1001,0,0],[2001,1,2]]",
                through_con = 3, through_data = "[[5],[1001,3],[1,2,3]]",
            },
            .. rows,
        ]);
        // Town also serves as the dungeon's first phase, so elements put into it appear there too.
        Town = Map(1001, new MapTransferVo { id = 1, x = 5, z = 5, tar_Map = 10001 });
        Cellar = Map(2001);
        BaseDataMgr.instance.initMapData(new Dictionary<string, object>
        {
            ["map"] = new Dictionary<uint, MapDataVo> { [1001] = Town, [1002] = Map(1002, new MapTransferVo { id = 2, x = 3, z = 3, tar_Map = 10000 }), [2001] = Cellar },
            ["tile"] = new Dictionary<uint, byte[,]> { [7] = Free() },
        });
        // The loop goes over a copy, because remove may change the list it would otherwise be
        // walking.
        foreach (var display in AppMap.Instance.ObjectList.ToArray()) AppMap.Instance.remove(display, false);
        AutoRoad.Init();
        AutoRoad.ClearRoadPath();
    }

    public MapDataVo Town { get; }
    public MapDataVo Cellar { get; }

    public static MapParser Here => MapParser.Instance;

    /// <summary>Places the player on a map without its scene.</summary>
    public static void Enter(uint map, uint phase = 1)
    {
        // Map and phase come before InitAStar, which builds its grid for the present map.
        Here.MapId = map;
        Here.Phase = phase;
        MeVo.instance.mapId = map;
        AutoRoad.InitAStar();
    }

    public void Dispose()
    {
        // These live in shared instances and would otherwise carry over into the next test.
        AppMap.Instance.me = null;
        Here.barrierObjects.Clear();
        Here.mapDataVo = null;
        _stage.Dispose();
    }

    /// <summary>
    /// All maps name grid 7 and so share one set of tiles. The size of 2000 by 1000 makes a picture
    /// of 20 by 10 world units.
    /// </summary>
    private static MapDataVo Map(int id, params MapTransferVo[] transfers) => new()
    {
        map_id = id, name = $"{id}", imageLinkId = 7, tileRow = 20, tileCol = 20, offsetX = 880, width = 2000, height = 1000, transfers = transfers,
    };

    private static byte[,] Free()
    {
        var tiles = new byte[20, 20];
        // One counter runs over all tiles: 45 is row 2, column 5.
        for (var i = 0; i < 400; i++) tiles[i / 20, i % 20] = 1;
        // Three tiles in row 2 differ for the tests that ask about tiles: 0 is closed ground, 3 is
        // open and half transparent, and 9 stands for a value other than these.
        tiles[2, 3] = 0;
        tiles[2, 4] = 3;
        tiles[2, 5] = 9;
        return tiles;
    }
}

/*
 * Checks the game's map and task data for places that nobody could reach or stand on. Maps and
 * Tables are read from the design bundles at first use and then shared by the tests. Transfers and
 * task goals name a map by its table id, so they go through Ground, which turns that id into the
 * map data with the tiles.
 */
using com.game.data;
using com.game.module.Tasks;
using com.world.bases;
using com.world.path;
using Lanternvale.ContentBuilder;
using Lanternvale.Engine;
using static com.world.bases.ItemTypeConstant;

namespace Lanternvale.Tests;

public class MapTests
{
    private static readonly Lazy<Dictionary<uint, MapDataVo>> Maps = new(() =>
    {
        var bundle = Bundle.Open(Path.Combine(Content.Folder, "Design/MapData.assetbundle"));
        var read = MapRead.Read(((TextAsset)bundle.Main!).Bytes);
        var maps = (Dictionary<uint, MapDataVo>)read["map"];
        // The grids are stored apart from the maps, and maps with the same imageLinkId get the
        // same array, so a write to one map's tiles would show in the other.
        foreach (var map in maps.Values) map.tiles = ((Dictionary<uint, byte[,]>)read["tile"])[map.imageLinkId];
        return maps;
    });

    private static readonly Lazy<Dictionary<string, OrderedDictionary<uint, object>>> Tables = new(() =>
        SysDataRead.Read(((TextAsset)Bundle.Open(Path.Combine(Content.Folder, "Design/DesignData.assetbundle")).Main!).Bytes));

    /// <summary>Whoever is placed on a map can be reached, and so can every way out of it.</summary>
    [Fact]
    public void All_places_of_a_map_are_joined()
    {
        foreach (var map in Maps.Value.Values)
        {
            var astar = new Astar();
            astar.Init(map);
            var places = map.elements.Select(element => (element.tx, element.ty)).Concat(map.transfers.Select(way => (tx: way.tx, ty: way.ty))).ToList();
            // With no places the loop below would have nothing to check and the map would pass
            // unseen.
            Assert.NotEmpty(places);
            foreach (var (x, y) in places)
                Assert.True(astar.FindPath(new(places[0].tx, places[0].ty), new(x, y), 0, true) != null && astar.checkNode(new(x, y), 1) != null, $"map {map.map_id}: nobody reaches tile {x}, {y}");
        }
    }

    /// <summary>A gate rises as soon as the hero is near its mark. One that rose on the hero, or before it, would end the dungeon there.</summary>
    [Fact]
    public void A_gate_closes_well_behind_the_hero()
    {
        const float Room = 0.5f;
        foreach (var map in Maps.Value.Values)
            foreach (var gate in map.barriers ?? [])
            {
                // Zip pairs the two arrays into tiles. With the nearest tile 3 from the mark and
                // an opening distance of 2, 1 is left and the gate passes; at 2.4 only 0.4 is left
                // and it fails.
                var nearest = gate.barriersX.Zip(gate.barriersZ).Min(tile =>
                    float.Hypot(TileConstant.ToWorld(tile.First) - gate.openPtX, TileConstant.ToWorld(tile.Second) - gate.openPtZ));
                Assert.True(nearest - gate.openPtDistance >= Room, $"map {map.map_id}, gate {gate.monsterBarrierGroup}: {nearest} from its mark");
            }
    }

    [Fact]
    public void Transfers_lead_to_a_place_where_one_can_stand()
    {
        // Tiles are indexed by row first, so y comes before x.
        foreach (var way in Maps.Value.Values.SelectMany(map => map.transfers).Where(way => way.tar_Map != 0))
            Assert.True((Ground((uint)way.tar_Map).tiles![way.tar_ty, way.tar_tx] & TileConstant.ROAD_TYPE) == 1, $"nobody can stand where transfer {way.id} leads");
        Assert.Contains(Maps.Value[2001].barriers!, barrier => barrier.monsterBarrierGroup == 3);
        Assert.Contains(Maps.Value[2001].elements, element => element.itemType == BORN_POINT);
    }

    /// <summary>Whoever comes from another map stops at the gate when the tile that he is sent to is closed.</summary>
    [Fact]
    public void Tasks_lead_across_maps_to_open_ground()
    {
        var roads = RoadLinkData.GetRoadLinks();
        // A task gives one goal for each comma-separated trace. The underscore before the map
        // number keeps map 12 from matching a road that ends in _112.
        var goals = Tables.Value[nameof(SysTask)].Values.Cast<SysTask>()
            .SelectMany(static task => $"{task.trace_accept},{task.trace_uncom},{task.trace_com}".Split(','), static (task, trace) => (task.name, Trace: new TaskTrace(trace)))
            .Where(goal => goal.Trace is { IsWalk: true, Tile: not null } && roads.Keys.Any(road => road.EndsWith($"_{goal.Trace.Map}", StringComparison.Ordinal))).ToList();
        Assert.NotEmpty(goals);
        foreach (var (name, trace) in goals)
        {
            var map = Ground(trace.Map);
            var (x, y) = trace.Tile!.Value;
            Assert.True(map.tiles![y, x] != TileConstant.BLOCK_TYPE, $"'{name}' leads to closed ground: {trace}");
        }
    }

    /// <summary>
    /// The first number of resource is the key into Maps: "[2001,5]" gives 2001. A comma has to
    /// follow it if a bracket closes the list, since only opening brackets are trimmed.
    /// </summary>
    private static MapDataVo Ground(uint map) => Maps.Value[uint.Parse(((SysMapVo)Tables.Value[nameof(SysMapVo)][map]).resource.Trim('[').Split(',')[0])];
}

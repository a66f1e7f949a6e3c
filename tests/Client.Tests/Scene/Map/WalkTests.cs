/*
 * Checks how AutoRoad and MapControl send the player over maps, and the geometry behind the map
 * window: dots, names and taps. xUnit makes a new instance for each test, so each one starts with
 * its own SmallWorld, holding one NPC, and its own Stroller as the player's controller. A walking
 * test enters a map, gives an order and reads where the way ends from Goal. AutoRoad keeps its
 * progress in static members, so a walk over two maps needs Enter before CheckCrossMove.
 */
using System.Numerics;
using com.game.data;
using com.game.module.Map;
using com.game.vo;
using com.world.bases;
using Lanternvale.Engine;
using PCustomDataType;

namespace Lanternvale.Tests.Scene;

public sealed class WalkTests : IDisposable
{
    private readonly SmallWorld _world = new(new SysNpcVo { unikey = 5, mapid = 10001 });
    private readonly Stroller _hero = new SceneObject("hero").Add<Stroller>();

    public WalkTests() => AppMap.Instance.me = new() { Controller = _hero };

    public void Dispose() => _world.Dispose();

    /// <summary>Notes where it is sent instead of going there.</summary>
    private sealed class Stroller : ActionControler
    {
        public string Goal => Paths.Count == 0 ? "none" : $"{Paths[^1].x},{Paths[^1].y}";
    }

    [Fact]
    public void Ways_travel_as_hundredths_cut_to_whole_numbers()
    {
        var point = Assert.Single(AutoRoad.ToPoints([new(3, 7)]));
        Assert.Equal((217, 466), (point.x, point.y));
    }

    [Fact]
    public void A_walk_across_maps_goes_on_on_the_next_one()
    {
        SmallWorld.Enter(10000);
        AutoRoad.moveTo(new RunPathVo(10001, 9, 9, "", "", 0, false), null, false);
        Assert.Equal([10001], AutoRoad.rolePaths);
        Assert.Equal("528,528", _hero.Goal); // the tile of the transfer

        // Arriving is just a change of map here. The first check empties rolePaths and leads on to
        // the target given as 9, 9; the second ends the road.
        SmallWorld.Enter(10001);
        AutoRoad.CheckCrossMove();
        Assert.Equal(("591,591", 0), (_hero.Goal, AutoRoad.rolePaths.Count));
        AutoRoad.CheckCrossMove();
        Assert.False(AutoRoad.isRoading);
    }

    [Fact]
    public void A_guide_walks_the_player_to_an_npc_of_another_map()
    {
        SmallWorld.Enter(10000);
        // NPC 5 stands on map 10001 and the player on 10000, so the way ends at the transfer while
        // targetPoint already names the far map.
        MapControl.WalkToNpc(5);
        Assert.Equal(("528,528", 10001u), (_hero.Goal, AutoRoad.targetPoint!.MapId));
    }

    [Fact]
    public void Without_a_road_the_player_stays()
    {
        SmallWorld.Enter(10000);
        AutoRoad.moveTo(new RunPathVo(20011, 9, 9, "", "", 0, false), null, false);
        Assert.Equal(("none", 0, 20011u), (_hero.Goal, AutoRoad.rolePaths.Count, AutoRoad.targetPoint!.MapId));
    }

    [Fact]
    public void Whoever_is_there_already_is_told_at_once()
    {
        SmallWorld.Enter(10000);
        var told = 0;
        AutoRoad.moveTo(_hero, _hero.Transform.Position, 0, _ => told++, false);
        AutoRoad.moveTo(null, default, 0, _ => told++, false);
        Assert.Equal((2, "none"), (told, _hero.Goal));
    }

    [Fact]
    public void The_way_on_the_map_has_a_dot_every_two_units()
    {
        PPath At(float x, float y) => new() { x = (ushort)(x * 100), y = (ushort)(y * 100) };
        Assert.Empty(SubCurMapView.GetPath(Vector3.Zero, [At(1.5f, 0)]));
        // The dots lie 2.5 apart: the leg of 7.5 gets three, its end included, and the last leg of
        // one unit gets none.
        Assert.Equal([new(2.5f, 0), new(5, 0), new(7.5f, 0)], SubCurMapView.GetPath(Vector3.Zero, [At(7.5f, 0), At(7.5f, 1)]));
    }

    [Fact]
    public void Names_on_the_map_keep_clear_of_each_other_and_inside_the_sheet()
    {
        Vector4 name = new(0, 0, 80, 12), gate = new(0, -30, 20, -2), atTheEdge = new(170, 50, 230, 62);
        // Moving the second name up by 12 would put it on the gate, so it goes down by its own
        // height. The third sticks out to 230 and is pushed back by 30 to the edge at 200.
        Assert.Equal([new(0, 0), new(0, 12), new(-30, 0)], MapNames.Spread([name, name, atTheEdge], [gate], new(-200, -100, 200, 100)));
    }

    [Fact]
    public void A_tap_finds_the_ground_behind_the_picture()
    {
        // From height 5, falling one unit per step, the line meets the plane after five steps, at
        // z = 5. A line parallel to the plane gives zero.
        var ground = SubCurMapView.CalPlaneLineIntersectPoint(Vector3.UnitY, Vector3.Zero, new(0, -1, 1), new(2, 5, 0));
        Assert.Equal(new Vector3(2, 0, 5), ground);
        Assert.Equal(Vector3.Zero, SubCurMapView.CalPlaneLineIntersectPoint(Vector3.UnitY, Vector3.Zero, Vector3.UnitX, Vector3.One));
    }
}

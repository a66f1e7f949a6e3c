/*
 * Checks what MapParser tells about the present map: its kinds, phases and goals, the nature of
 * its tiles and its gates. SmallWorld supplies the tables and grids, and its Enter sets map and
 * phase without loading a scene. MapParser is a shared instance, so each test first sets the map
 * it asks about.
 */
using com.game.data;
using com.game.vo;
using com.world.bases;
using Lanternvale.Engine;

namespace Lanternvale.Tests.Scene;

public sealed class PresentMapTests : IDisposable
{
    /// <summary>
    /// The two monsters differ only in camp, which decides whether they count towards a dungeon's
    /// goal.
    /// </summary>
    private readonly SmallWorld _world = new(new SysMonsterVo { unikey = 1, must_kill = true, camp = 1 }, new SysMonsterVo { unikey = 2, must_kill = true, camp = 2 });

    private static MapParser Here => MapParser.Instance;

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// Map 40007 is a wild boss under type 4 and a duel under type 5, so the type weighs as well as
    /// the id.
    /// </summary>
    [Theory]
    [InlineData(40006, 2, 1, "IsMatchedDuel isMaterialCopy IsPVPMap IsShowQuitTips")]
    [InlineData(40007, 4, 9, "IsShowQuitTips IsWildBoss")]
    [InlineData(40007, 5, 9, "IsLuanDou IsMatchedDuel IsPVPMap IsShowQuitTips")]
    [InlineData(10000, 4, 1, "IsShowCallLove IsWildBoss IsWildMap")]
    [InlineData(1, 2, 23, "IsLuanDou IsLuanDouMini IsShowQuitTips")]
    [InlineData(96102, 9, 0, "IsGuildMap IsZiFu IsZiFuFight")]
    public void A_map_is_of_several_kinds(uint id, int type, int subtype, string kinds)
    {
        Here.MapVo = new() { unikey = id, type = type, subtype = subtype };
        // Each public bool property whose name starts with "is" in either case is read, except
        // two, so a new one that is true for a row changes that row's expected text. Sorting
        // ignores case too, which puts isMaterialCopy between its neighbours.
        var found = typeof(MapParser).GetProperties().Where(p => p.PropertyType == typeof(bool) && p.Name.StartsWith("is", StringComparison.OrdinalIgnoreCase)
            && p.Name is not ("IsChange" or "IsSpecialChangeMapType") && (bool)p.GetValue(Here)!).Select(p => p.Name).Order(StringComparer.OrdinalIgnoreCase);
        Assert.Equal(kinds, string.Join(' ', found));
    }

    [Fact]
    public void A_map_or_phase_that_does_not_exist_changes_nothing()
    {
        SmallWorld.Enter(10000);
        var errors = 0;
        void Count(string text, string stack, LogKind kind) => errors += kind == LogKind.Error ? 1 : 0;
        Log.Written += Count;
        // Map 99 has no row, and map 20011 has only two phases. Each call must log one error and
        // leave map, phase and resource as they were.
        Here.LoadMap(99, 1, preloadList: null, callback: null);
        Here.LoadMap(20011, 3, preloadList: null, callback: null);
        // The event is static, so a handler left on it would go on counting in other tests.
        Log.Written -= Count;
        Assert.Equal((2, 10000u, 1u, 1001u), (errors, Here.MapId, Here.Phase, Here.MapResouceId));
    }

    /// <summary>Both maps share their scene, so none is loaded.</summary>
    [Fact]
    public void The_goals_of_a_dungeon_count_in_its_last_phase()
    {
        _world.Cellar.elements = [new() { itemType = 5, id = 1 }, new() { itemType = 5, id = 2 }];
        SmallWorld.Enter(20011, 2);
        Here.LoadMap(20011, 2, preloadList: null, callback: null);
        // The 1 and 2 for coming in and going out are the last two numbers of the resource entry
        // [2001,1,2]. Two monsters stand in the cellar, but only one counts.
        Assert.Equal((2u, 2001u, (byte)1, (byte)2, 1), (Here.TotalPhase, Here.MapResouceId, Here.comeInPhaseType, Here.goOutPhaseType, Here.MonsterNum));
        // From the row's [[5],[1001,3],[1,2,3]] a single number becomes a goal with id 0, a pair
        // becomes id and number, and the list of three gives no goal.
        Assert.Equal([(0, 5), (1001, 3)], Here.ClearData.Select(goal => (goal.id, goal.num)));
        Assert.False(Here.IsChange);

        SmallWorld.Enter(20011);
        // Phase 0 is taken as the first phase.
        Here.LoadMap(20011, 0, preloadList: null, callback: null);
        Assert.Equal((1u, 1001u), (Here.Phase, Here.MapResouceId));
    }

    [Fact]
    public void Places_are_asked_by_their_tile()
    {
        _world.Town.elements = [new() { tx = 4, ty = 2 }]; // hidden ground is open where somebody waits
        SmallWorld.Enter(10000);
        float At(int tile) => TileConstant.ToWorld(tile);
        // In row 2 of the small grid, tile 3 holds 0 and is closed, and tile 4 holds 3 and is
        // open. A place off the map counts as open.
        Assert.Equal((false, true, true), (Here.isCanMove(At(3), At(2)), Here.isCanMove(At(4), At(2)), Here.isCanMove(-0.5f, 1)));
        Assert.Equal((false, true, false), (Here.isHalf_Transparent(At(3), At(2)), Here.isHalf_Transparent(At(4), At(2)), Here.isHalf_Transparent(-9, 1)));
        // Only the tile that holds 3 is answered with false; tiles with 0 and 9 and a place off
        // the map give true.
        Assert.Equal((true, false, true, true), (Here.isHalf_Safe(At(3), At(2)), Here.isHalf_Safe(At(4), At(2)), Here.isHalf_Safe(At(5), At(2)), Here.isHalf_Safe(-9, 1)));
        Assert.Equal((false, true), (Here.isCanMoveByTile(10001, 3, 2), Here.isCanMoveByTile(10001, 3, 3)));
    }

    [Fact]
    public void One_gate_is_open_at_a_time_and_gates_outlast_a_new_grid()
    {
        // Each gate closes one tile of its own in row 10: wave 1 has x 11, wave 2 has 12 and wave
        // 3 has 13.
        MapElementVo Gate(int wave) => new() { monsterBarrierGroup = wave, barriersX = [10 + wave], barriersZ = [10] };
        _world.Cellar.barriers = [Gate(1), Gate(2), Gate(3)];
        SmallWorld.Enter(20011, 2);
        foreach (var wave in new[] { 1, 2, 3 }) Here.barrierObjects[wave] = new($"barrier{wave}");
        // Enter has already built a grid, but before the barrier objects were there. The new one
        // must keep all three gates closed.
        AutoRoad.InitAStar();
        Assert.Equal("closed closed closed", Gates());
        Assert.Null(Here.GetCurrentOpenBarrier());

        // A value of false opens a gate. Without force, opening gate 3 shuts gate 1 again.
        Here.DoTileDataByBarrier(1, value: false, force: false);
        Here.DoTileDataByBarrier(3, value: false, force: false);
        Assert.Equal("closed closed open", Gates());
        // With force the gate opens beside the others, and the one opened last is the current one.
        Here.DoTileDataByBarrier(2, value: false, force: true);
        Assert.Equal("closed open open", Gates());
        Assert.Same(_world.Cellar.barriers[1], Here.GetCurrentOpenBarrier());

        Here.UnLockAllBarrier(true);
        Assert.Equal("open open open", Gates());
        // Taking the general unlocking back restores the state before it: gate 1 closes, while 2
        // and 3 stay open.
        Here.UnLockAllBarrier(false);
        Assert.Equal("closed open open", Gates());

        string Gates() => string.Join(' ', new[] { 11, 12, 13 }.Select(x => Here.isCanMoveByTile(x, 10) ? "open" : "closed"));
    }
}

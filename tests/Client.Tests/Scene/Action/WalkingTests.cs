/*
 * Exercises how actors walk and turn on a map of square tiles. Each test builds a Field, enters an
 * actor, gives it an order by method, stick or key, and runs frames before it reads position, yaw
 * or clip. The hero starts at (10, 0, 10) unless a test places him elsewhere. Field.Sent collects
 * outgoing messages as text; those with 4_18 carry points in hundredths of a unit. Screen
 * directions lie aslant on the ground: up is -X +Z, right is +X +Z.
 */
using System.Numerics;
using com.game.consts;
using com.game.data;
using com.game.vo;
using com.world.bases;
using Lanternvale.Engine;
using PCustomDataType;

namespace Lanternvale.Tests.Scene;

public class WalkingTests
{
    [Fact]
    public void An_actor_is_as_fast_as_its_speed_says_and_tells_when_it_is_there()
    {
        using var field = new Field();
        var hero = field.EnterHero();
        BaseControler? arrived = null;
        // The way is 3.888 units long and the hero runs 3.888 a second, so half a second brings
        // him to 11.944, and 1.1 s leave time to arrive and fall back to idle.
        hero.MoveTo(13.888f, 10, controler => arrived = controler, true);
        Field.Step(0.5f);
        Assert.Equal(11.944f, hero.Transform.Position.X, 2);
        Assert.Equal(ActionState.RUN, hero.ACTControler!.State);
        Field.Step(0.6f);
        Assert.Same(hero, arrived);
        Assert.Equal(13.888f, hero.Transform.Position.X, 2);
        Assert.Equal(ActionState.IDLE, hero.ACTControler.State);
    }

    [Fact]
    public void The_end_of_a_walk_may_begin_the_next()
    {
        using var field = new Field();
        var hero = field.EnterHero();
        // The callback runs as the first walk ends, so the end of that walk must not wipe the
        // order given here; otherwise he would stay at z 10.
        hero.MoveTo(10.5f, 10, _ => hero.MoveTo(10.5f, 11, callback: null, isLookAt: true), true);
        Field.Step(1);
        Assert.Equal(new(10.5f, 0, 11), hero.Transform.Position);
    }

    [Fact]
    public void Ways_are_told_where_they_begin_and_where_they_end()
    {
        using var field = new Field(needsReports: true);
        var hero = field.EnterHero();
        field.Sent.Clear();
        hero.SetMovePath([Point(10.5f, 10), Point(10.5f, 11)], null);
        Field.Step(1);
        Assert.Equal("4_18 1050,1000 1050,1100", Assert.Single(field.Sent, static sent => sent.StartsWith("4_18", StringComparison.Ordinal))); // it ends where it was told to
        field.Sent.Clear();
        hero.SetMovePath([Point(14, 11)], null);
        Field.Step(0.2f);
        hero.StopWalk(true);
        Assert.Equal("4_18 1400,1100", field.Sent[0]);
        // The first message names the goal, the last one the place where he was stopped; the cast
        // drops what is less than a hundredth.
        Assert.Equal($"4_18 {(int)(hero.Transform.Position.X * 100)},1100", field.Sent[^1]);
    }

    [Fact]
    public void A_held_stick_is_told_four_times_a_second()
    {
        using var field = new Field(needsReports: true);
        var hero = field.EnterHero();
        field.Sent.Clear();
        hero.MoveDirAngle = Vector2.UnitY;
        Field.Step(2);
        // Four a second over 2 s make 8, with one to spare for how the frames fall. The way itself
        // is about 2 * 3.888 = 7.78 units.
        Assert.InRange(field.Sent.Count(static sent => sent.StartsWith("4_18", StringComparison.Ordinal)), 7, 8);
        var way = hero.Transform.Position - new Vector3(10, 0, 10);
        Assert.Equal(-way.X, way.Z, 2); // up on the screen
        Assert.InRange(way.Length(), 7.4f, 7.9f);
    }

    [Fact]
    public void Where_one_can_ride_ways_are_told_less_often()
    {
        using var field = new Field(needsReports: true, canRide: true);
        var hero = field.EnterHero();
        field.Sent.Clear();
        hero.MoveDirAngle = Vector2.UnitY;
        Field.Step(2);
        Assert.InRange(field.Sent.Count(static sent => sent.StartsWith("4_18", StringComparison.Ordinal)), 2, 4);
        Assert.InRange(field.Sent.Count(static sent => sent == "4_6"), 6, 9);
        hero.MoveDirAngle = Vector2.Zero;
        hero.StopWalk(true);
        Field.Step(1);
        var place = hero.Transform.Position; // where he stands is told, however soon after the last way
        Assert.Equal($"4_18 {(int)(place.X * 100)},{(int)(place.Z * 100)}", field.Sent.Last(static sent => sent.StartsWith("4_18", StringComparison.Ordinal)));
    }

    [Fact]
    public void Keys_walk_the_player_until_they_are_let_go()
    {
        using var field = new Field();
        var hero = field.EnterHero();
        field.Platform.Input.Held.Add(Key.D);
        Field.Step(0.1f);
        var run = hero.ACTControler!.animation!.Playing!;
        var steps = run.Time;
        Field.Step(0.1f);
        Assert.Equal(("run", steps + 0.1f), (run.Name, run.Time)); // one step follows the other
        Field.Step(0.3f);
        field.Platform.Input.Held.Clear();
        // One more frame lets the release be noticed before the place is taken that must not
        // change any more. Half a second of running covers 1.94 units, about 1.37 on either axis,
        // hence the bound of 11.
        App.Step();
        var place = hero.Transform.Position;
        Assert.True(place.X > 11 && place.Z > 11, $"{place}"); // right on the screen
        Field.Step(0.5f);
        Assert.Equal(place, hero.Transform.Position);
        Assert.Equal(ActionState.IDLE, hero.ACTControler!.State);
    }

    [Theory]
    [InlineData(true, false, false)]
    [InlineData(false, true, false)]
    [InlineData(false, false, true)]
    public void Nobody_steers_a_player_who_is_led(bool story, bool disabled, bool held)
    {
        using var field = new Field();
        var hero = field.EnterHero();
        MapMode.InStory = story;
        MapMode.DisableInput = disabled;
        // StateFlag is a bit mask and the constant a bit position, so it has to be shifted.
        if (held) MeVo.instance.StateFlag = 1u << GameConst.STATE_POS_NO_MOVE;
        field.Platform.Input.Held.Add(Key.D);
        Field.Step(0.5f);
        field.Platform.Input.Held.Clear();
        Assert.Equal(new(10, 0, 10), hero.Transform.Position);
    }

    [Fact]
    public void Behind_a_wall_there_is_a_way_around()
    {
        using var field = new Field();
        field.Close(18, 0, 20); // world z 11.2, right up to x 12.4
        var hero = field.EnterHero();
        hero.Transform.Position = new(10, 0, 11.1f);
        hero.Transform.Rotation = Quaternion.Identity;
        // Twenty tiles reach x 12.4, so a tile measures 0.62 and row 18 begins at z 11.16. From
        // 11.1 the way straight ahead, yaw 0 along +Z, is therefore blocked.
        Assert.False(hero.checkMove(0, false));
        hero.MoveByAngle(0, false);
        Field.Step(0.3f);
        // A float as third argument is a tolerance, here ten degrees; the integers in the other
        // yaw checks are decimal places.
        Assert.Equal(90, hero.Transform.Euler.Y, 10f); // it looks where it goes
        Field.Step(3);
        Assert.True(hero.Transform.Position.Z > 11.8f, $"{hero.Transform.Position}");
    }

    [Fact]
    public void Two_keys_held_straight_against_an_edge_lead_along_it_and_no_farther()
    {
        using var field = new Field();
        // The first block closes the ground from z 11.16 on, the second from x 14.88 on, so they
        // meet in a corner to his right. W and D together add up to straight +Z.
        for (var row = 18; row < 40; row++) field.Close(row, 0, 40);
        for (var row = 5; row < 18; row++) field.Close(row, 24, 40);
        var hero = field.EnterHero();
        field.Platform.Input.Held.UnionWith([Key.W, Key.D]);
        Field.Step(4);
        var end = hero.Transform.Position;
        Field.Step(0.1f);
        Assert.True(end.X > 13, $"{end}");
        Assert.Equal(end, hero.Transform.Position); // to and fro, he would tremble in the corner
        field.Platform.Input.Held.Clear();
    }

    [Fact]
    public void Two_keys_held_against_a_wall_lead_around_it()
    {
        using var field = new Field();
        // The wall starts at column 12, x 7.44, so he has to go some 2.6 units left before he can
        // pass.
        field.Close(18, 12, 40); // only on the left one gets by
        var hero = field.EnterHero();
        field.Platform.Input.Held.UnionWith([Key.W, Key.D]);
        Field.Step(3);
        field.Platform.Input.Held.Clear();
        Assert.True(hero.Transform.Position.Z > 12, $"{hero.Transform.Position}");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_order_that_waits_for_the_end_of_a_blow_gives_way_to_a_later_one(bool isKey)
    {
        using var field = new Field();
        var hero = field.EnterHero();
        hero.ACTControler!.SetImmediately(ActionState.NAME_ATTACK1);
        // The blow holds this order back. It leads to a larger x and both later orders to a
        // smaller one, so an x above 10 at the end would show that the old order had come through.
        AutoRoad.moveTo(new RunPathVo(MeVo.instance.mapId, 24, 16));
        if (isKey) field.Platform.Input.Held.Add(Key.A);
        else AutoRoad.moveTo(hero, new(7, 0, 10));
        Field.Step(0.1f);
        field.Platform.Input.Held.Clear();
        Field.Step(2);
        Assert.True(hero.Transform.Position.X <= 10, $"{hero.Transform.Position}");
    }

    /// <summary>
    /// The block spans x 12.4 to 14.26 and z 11.16 to 14.26. Running aslant from z 10, he reaches x
    /// 12.4 at z 11.3, 11.1 or 14.1 for the three starts: just above the lower corner, just below
    /// it, and just under the upper one.
    /// </summary>
    [Theory]
    [InlineData(11.1f)]
    [InlineData(11.3f)]
    [InlineData(8.3f)]
    public void Nobody_cuts_through_the_corner_of_a_wall(float x)
    {
        using var field = new Field();
        for (var row = 18; row < 23; row++) field.Close(row, 20, 23);
        var hero = field.EnterHero(x);
        hero.MoveDirAngle = Vector2.UnitX; // right on the screen is aslant on the ground
        // The place is checked after each frame, because a corner cut on the way would no longer
        // show at the end.
        for (var frame = 0; frame < 90; frame++)
        {
            App.Step();
            var place = hero.Transform.Position;
            Assert.True(MapParser.Instance.isCanMove(place.X, place.Z), $"{place}");
        }
    }

    [Fact]
    public void Nobody_squeezes_between_two_closed_corners_and_who_stands_on_closed_ground_walks_out()
    {
        using var field = new Field();
        // Row 16 is closed from column 17 on and row 17 up to column 16, so the open tile (17, 17)
        // touches his own only at a corner.
        field.Close(16, 17, 30);
        field.Close(17, 5, 17); // the hero's tile is (16, 16)
        var hero = field.EnterHero(TileConstant.ToWorld(16), TileConstant.ToWorld(16));
        hero.MoveTo(TileConstant.ToWorld(18), TileConstant.ToWorld(18), callback: null, isLookAt: true);
        hero.MoveDirAngle = Vector2.UnitX;
        Field.Step(1);
        Assert.True(hero.Transform.Position.Z < 17 * TileConstant.TILE_SIZE, $"{hero.Transform.Position}");
        hero.MoveDirAngle = Vector2.Zero;

        // Column 20 of row 16 is closed. In 0.3 s he gets about 0.8 units along +Z, more than a
        // tile, which takes him into the open part of row 17.
        hero.Transform.Position = new(TileConstant.ToWorld(20), 0, TileConstant.ToWorld(16));
        hero.MoveDirAngle = Vector2.UnitX;
        Field.Step(0.3f);
        Assert.True(MapParser.Instance.isCanMove(hero.Transform.Position.X, hero.Transform.Position.Z), $"{hero.Transform.Position}");
    }

    [Fact]
    public void Others_turn_step_by_step()
    {
        using var field = new Field(rows: new SysMonsterVo { id = 1, unikey = 1, speed = [1000], skill_ids = "", drop = "" });
        var monster = field.EnterMonster(new() { id = 1 });
        monster.Transform.Rotation = Quaternion.Identity;
        // Turning goes at 180 degrees a second: 90 after half a second, the last 10 within the
        // next tenth. The later turn from 100 to 270 takes 170 / 180 = 0.94 s, so one second is
        // enough.
        monster.SmoothAngleChangeByAngle(100);
        Field.Step(15 / 30f);
        Assert.Equal(90, monster.Transform.Euler.Y, 1);
        Assert.Equal(ActionState.RUN, monster.ACTControler!.State);
        Field.Step(3 / 30f);
        Assert.Equal(100, monster.Transform.Euler.Y, 1);
        monster.SmoothAngleChange(monster.Transform.Position - Vector3.UnitX);
        Assert.True(monster.IsSmoothAngle);
        Field.Step(1);
        Assert.Equal(270, monster.Transform.Euler.Y, 1);
        Assert.Equal(ActionState.IDLE, monster.ACTControler.State);
    }

    [Fact]
    public void A_player_turns_at_once_but_is_seen_turning()
    {
        using var field = new Field();
        var hero = field.EnterHero();
        hero.Transform.Rotation = Quaternion.Identity;
        // The visible body trails the transform, so it first gets time to settle at yaw 0.
        Field.Step(0.5f);
        hero.SmoothAngleChange(hero.Transform.Position - Vector3.UnitX);
        Assert.Equal(270, hero.Transform.Euler.Y, 1);
        var seen = hero.Me!.GoCloth!.Transform;
        App.Step();
        // From 0, which is also 360, the body takes the short way down; one frame covers 45 of the
        // 90 degrees.
        Assert.Equal(315, seen.Euler.Y, 1);
        Field.Step(0.5f);
        Assert.Equal(270, seen.Euler.Y, 1);
    }

    private static PPath Point(float x, float z) => new() { x = (ushort)(x * 100), y = (ushort)(z * 100) };
}

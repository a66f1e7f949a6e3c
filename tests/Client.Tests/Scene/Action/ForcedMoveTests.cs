/*
 * Checks movement that an actor does not choose: being pushed, being knocked up and being thrown
 * back in death. Each test places an actor at z 10 in a Field, starts the movement through its
 * controller and steps the frames until it must be over. Where a direction matters, the actor is
 * turned to face along z first, so that one coordinate tells the whole way.
 */
using System.Numerics;
using com.game.data;
using com.world.bases;
using Lanternvale.Engine;

namespace Lanternvale.Tests.Scene;

public class ForcedMoveTests
{
    /// <summary>
    /// The target is 10 plus the distance unless the wall is nearer: 3 gives 13, -2 gives 8, and 20
    /// stops at 17.5. A negative time moves nobody.
    /// </summary>
    [Theory]
    [InlineData(0, 3, 13)]
    [InlineData(0.3f, 3, 13)]
    [InlineData(0, -2, 8)]
    [InlineData(0.3f, 20, 17.5f)] // up to the wall
    [InlineData(0, 20, 17.5f)]
    [InlineData(-1, 3, 10)]
    public void A_push_ends_where_the_ground_does(float time, float distance, float z)
    {
        using var field = new Field();
        field.Close(29, 0, 40); // world z 18
        var hero = field.EnterHero();
        hero.Transform.Rotation = Quaternion.Identity;
        hero.MoveController!.Movement(0.1f, time, distance);
        Field.Step(0.6f);
        // The tolerance is wider ahead than behind: for 13 it runs from 12.95 to 13.55.
        Assert.InRange(hero.Transform.Position.Z, z - 0.05f, z + 0.55f);
        Assert.True(hero.Transform.Position.Z < 18.05f);
    }

    [Fact]
    public void Whoever_is_knocked_up_comes_down_and_stands()
    {
        using var field = new Field();
        var hero = field.EnterHero();
        var body = hero.Me!.GoCloth!.Transform;
        hero.MoveController!.IsFloating = true;
        var top = 0f;
        // The height is back at 0 in the end, so the peak has to be taken frame by frame. The
        // bound of 60 frames ends the loop even if the body never lands.
        for (var frame = 0; frame < 60 && hero.MoveController.IsFloating; frame++)
        {
            App.Step();
            top = Math.Max(top, body.LocalPosition.Y);
        }
        Assert.InRange(top, 2, 2.5f);
        Assert.Equal((false, 0f, ActionState.IDLE), (hero.MoveController.IsFloating, body.LocalPosition.Y, hero.ACTControler!.State));
    }

    [Fact]
    public void A_monster_that_flies_in_death_slides_and_lies_down()
    {
        using var field = new Field(rows: new SysMonsterVo { id = 1, unikey = 1, death_type = 1, speed = [1000], skill_ids = "", drop = "", boom = "0" });
        var monster = field.EnterMonster(new() { id = 1 });
        monster.Transform.Rotation = Quaternion.Identity;
        monster.DoDeath();
        // Looked for before any frame has run: the report leaves with DoDeath itself, even though
        // this field was opened without needsReports.
        Assert.Contains("4_12", field.Sent);
        Field.Step(0.1f);
        Assert.True(monster.MoveController!.IsFloating);
        Field.Step(2);
        // It faces along z and started at 10, so ending below 9 means that it slid backwards by
        // more than one unit.
        Assert.True(monster.Transform.Position.Z < 9, $"{monster.Transform.Position}");
        Assert.Equal((0f, ActionState.DEATH), (monster.Transform.Position.Y, monster.ACTControler!.State));
    }
}

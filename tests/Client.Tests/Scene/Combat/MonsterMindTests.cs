/*
 * Covers what monsters choose and suffer: the order of skills, warnings, paths, shed goods, speed
 * and being thrown down, and also a barrier trap that closes tiles. Kind makes a monster's row,
 * Open loads rows together with three skills, and Enter puts a monster on the map and returns its
 * mind, through which the tests reach its controllers. Enter passes on just the row's unikey, so
 * the same row has to be given to Open first.
 */
using System.Numerics;
using com.game.data;
using com.game.vo;
using com.world.bases;
using com.world.bases.consts;
using static com.world.bases.ActionState;

namespace Lanternvale.Tests.Scene;

public class MonsterMindTests
{
    private const uint Bite = 1, Slam = 2, Stamp = 3;

    private static SysMonsterVo Kind(uint id = 5, string skills = "[1]", int ai = 0, int type = 1, string boom = "0", string sheds = "[]") => new()
    {
        unikey = id, id = (int)id, type = type, camp = 2, quality = 1, ai = ai, skill_ids = skills, speed = [2000], model_radio = 100, attackAccuracy = 100,
        sight_range = 500, track_range = 1000, boom = boom, goods_normal = sheds, idle_speak = "0",
    };

    private static Field Open(params object[] rows) => new(rows:
        [.. rows, .. CastingTests.Skill(Bite, ATTACK1), .. CastingTests.Skill(Slam, SKILL1, warning: [0, 100, 100, 1000]), .. CastingTests.Skill(Stamp, SKILL2)]);

    private static MonsterAiController Enter(Field field, SysMonsterVo kind, float x = 11)
    {
        var vo = new MonsterVo { Id = kind.unikey, Type = DisplayType.MONSTER, ModelID = "300001", monsterId = kind.unikey, Hp = 1000, CurHp = 1000 };
        var mind = (MonsterAiController)field.Enter<ActionControler>(new MonsterDisplay(), vo, x, 10).AiController!;
        Field.Step(0.1f);
        return mind;
    }

    [Fact]
    public void An_unknown_skill_moves_no_warning_to_another_slot()
    {
        var kind = Kind(skills: "[99,1,2]");
        using var field = Open(kind);
        // Skill 99 has no row, but its slot stays as null, so Slam's warning keeps index 2. Slam's
        // 100, 100 and 1000 come out as 1, 1 and 1.
        Assert.Equal([null, null, new SkillWarnData("0", 1, 1, 1)], Enter(field, kind).MeController!.SkillController!.WarnSkillData);
    }

    [Fact]
    public void Skills_in_order_take_turns()
    {
        var kind = Kind(skills: "[1,3,2]", ai: 1);
        using var field = Open(kind);
        field.EnterHero();
        // The hero has to live through the whole round of blows.
        MeVo.instance.IsUnbeatable = true;
        var mind = Enter(field, kind);
        mind.SetAi(true);
        List<int> shown = [];
        for (var frame = 0; frame < 300 && shown.Count < 4; frame++)
        {
            Field.Step(0.04f);
            // A state is noted when it is an attack other than the last one noted, so the many
            // frames of one clip make one entry. The fourth entry shows that the round starts
            // over.
            if (mind.MeController!.ACTControler!.State is var state && IsAttack(state) && shown.LastOrDefault() != state) shown.Add(state);
        }
        Assert.Equal([ATTACK1, SKILL2, SKILL1, ATTACK1], shown);
    }

    [Theory]
    [InlineData("lives", SKILL1)] // also though its mark cannot be shown
    [InlineData("dies", IDLE)]
    [InlineData("rises as another", IDLE)]
    public void A_warning_ends_in_a_blow_only_for_who_gave_it(string meanwhile, int state)
    {
        var kind = Kind();
        using var field = Open(kind);
        var mind = Enter(field, kind);
        mind.TryToUseSpecialSkill(Slam, true);
        Assert.True(mind._isWarning);
        if (meanwhile == "dies") mind.BaseRoleVo!.CurHp = 0;
        if (meanwhile == "rises as another") mind.Reset();
        // Slam's warning lasts 1000 ms, so 1.2 s see it end. A living monster then strikes, while
        // one at zero health or one that was Reset in the meantime stays idle.
        Field.Step(1.2f);
        Assert.Equal((false, state), (mind._isWarning, mind.MeController!.ACTControler!.State));
    }

    [Fact]
    public void Nobody_sets_out_for_a_place_in_a_wall()
    {
        var kind = Kind();
        kind.cruise_range = 90;
        using var field = Open(kind);
        field.Close(row: 15, 0, 40);
        var mind = Enter(field, kind);
        var here = mind.Transform.Position;
        // One good place would prove little, so both methods are asked 200 times. Vector3.Zero
        // passes as well, as the answer that there is nowhere to go.
        for (var i = 0; i < 200; i++)
            Assert.All([mind.GetPointInCruise(), mind.GetCanGoDest(here, here)], static place =>
                Assert.True(place == Vector3.Zero || MapParser.Instance.isCanMoveByTile((int)TileConstant.ToTile(place.X), (int)TileConstant.ToTile(place.Z)), $"{place}"));
    }

    [Fact]
    public void Each_kind_circles_on_its_own_path()
    {
        // boom holds the centre tile and the radius in tiles, so 25,25,6 is a circle of six tiles
        // around tile (25, 25). With two kinds in one field, the second would fail if it were
        // handed the first one's path.
        SysMonsterVo small = Kind(5, type: 9, boom: "10,10,2"), large = Kind(6, type: 9, boom: "25,25,6");
        using var field = Open(small, large);
        foreach (var (kind, tile, tiles) in new[] { (small, 10, 2), (large, 25, 6) })
            Assert.All(Enter(field, kind).initCircle(), point =>
                Assert.Equal(tiles * TileConstant.TILE_SIZE, Vector3.Distance(point, new Vector3(tile, 0, tile) * TileConstant.TILE_SIZE), 0.001f));
    }

    [Theory]
    [InlineData("[1000,900003,2,10000]", 6)]
    [InlineData("[3000,900003,1,10000]", 1)]
    [InlineData("[0,900003,2,10000]", 0)]
    [InlineData("[[900003,1000]]", 0)]
    public void A_great_wound_sheds_for_every_step_of_health(string sheds, int count)
    {
        var kind = Kind(sheds: sheds);
        using var field = Open(kind);
        var mind = Enter(field, kind);
        // 350 of 1000 health are gone. A step of 1000 ten-thousandths is 10 %, which fits three
        // times at 2 goods each, so 6; a step of 30 % fits once. A step of 0 and a nested list
        // shed nothing.
        mind.BaseRoleVo!.CurHp = 650;
        List<PCustomDataType.PKeyValue> shed = [];
        // The second look at the same health must add nothing, or the sums would double.
        for (var look = 0; look < 2 && mind.CheckDropType(); look++) mind.CheckHurtDropOne(0, shed);
        Assert.Equal(count, shed.Sum(static goods => goods.val));
    }

    [Theory]
    [InlineData(50, 3000)]
    [InlineData(0, 4000)]
    [InlineData(100, 2000)]
    public void Monsters_are_faster_against_a_weak_hero(ulong power, int speed)
    {
        var kind = Kind();
        using var field = Open(kind, new SysMonsterAiVo { unikey = 1, fight_capacity_influence = 10, move_speed_add = 10 });
        // A hero of power 50 lacks 50 % of the map's 100: 50 / 10 = 5 steps of 10 % turn 2000 into
        // 3000. With no power at all, ten steps double the speed.
        MapParser.Instance.MapVo!.fight_capacity = 100;
        MapParser.Instance.MapVo.monster_ai = 1;
        MeVo.instance.FightPoint = power;
        Assert.Equal(speed, Enter(field, kind).MeController!.MoveSpeed);
    }

    [Theory]
    [InlineData(95, HURT1, 100)]
    [InlineData(100, HITFLY, 0)]
    public void Enough_heavy_hits_throw_a_monster_down(uint resists, int state, uint after)
    {
        var kind = Kind();
        using var field = Open(kind);
        var mind = Enter(field, kind);
        // A heavy hit at 95 adds 5 and just hurts; at 100 it throws the monster down and the count
        // returns to 0. In both cases the monster is at the hit's destination at once, with no
        // time stepped in between.
        mind.BaseRoleVo!.HurtDownResist = resists;
        DamageCheck.isFirstMeAttack = false;
        mind.MeController!.BeAttackedController!.BeAttacked(new() { SkillId = Bite, HurtType = ActionVo.HURT_FLY, HurtDestination = new(12, 0, 10) });
        Assert.Equal((state, after, 12f), (mind.MeController.ACTControler!.State, mind.BaseRoleVo.HurtDownResist, mind.Transform.Position.X));
    }

    /// <summary>
    /// The first number in data is how many blows the barrier takes, the second picks a shape and
    /// the third its size: shape 2 with size 1 closes nine tiles, shape 3 with size 2 five.
    /// </summary>
    [Theory]
    [InlineData("3,1,1", 1)]
    [InlineData("3,2,1", 9)]
    [InlineData("3,3,2", 5)]
    [InlineData("3,4,1", 3)]
    public void A_barrier_closes_its_tiles_until_it_has_taken_its_blows(string data, int closed)
    {
        using var field = Open(new SysTrapVo { unikey = 1, type = 3, subType = 3, data = data, model_radio = 100, action = "idel" });
        field.EnterHero(5, 5);
        var display = new TrapDisplay();
        field.Enter<BaseControler>(display, new TrapVo { TrapId = 1, Type = DisplayType.Trap }, 10, 10);
        Field.Step(0.1f);
        Assert.Equal(closed, Closed());
        // Three blows are borne and the fourth call returns false; the tiles are open again after
        // the next step.
        Assert.Equal([true, true, true, false], Enumerable.Range(0, 4).Select(_ => display.trapController!.ReduceAttackCount()));
        Field.Step(0.1f);
        Assert.Equal(0, Closed());

        // Walks the 40 by 40 tiles by row and column. This test closes no others, so the count is
        // the barrier's own.
        static int Closed() => Enumerable.Range(0, 1600).Count(static tile => !MapParser.Instance.isCanMoveByTile(tile / 40, tile % 40));
    }
}

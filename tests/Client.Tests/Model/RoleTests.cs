/*
 * Checks the base of all actors, BaseRoleVo: its attribute arithmetic, the ways to fill attributes
 * from records or other actors, state flags, buffs, skills and its place on the map. Most tests
 * set values on a fresh role and read them back. Those that concern the body call _stage.Show
 * first and compare the notes that Take returns. Stage.Me and MapMode are shared, so a test that
 * switches input off switches it on again.
 */
using System.Numerics;
using com.game.consts;
using com.game.data;
using com.game.vo;
using com.world.bases;
using Lanternvale.Engine;
using PCustomDataType;

namespace Lanternvale.Tests.Model;

public sealed class RoleTests : IDisposable
{
    /// <summary>
    /// A buff without a level finds the row id * 100 + 1, so buff 1 reads row 101. Buffs 1 and 2
    /// carry body scales of 1.5 and 2 in ten-thousandths, buff 3 carries none. Skill 9 and
    /// refinement 3 have no row.
    /// </summary>
    private readonly Stage _stage = new(
        new SysBuffVo { unikey = 101, valueArray = [1015, 1, 15000] }, new SysBuffVo { unikey = 201, valueArray = [1015, 1, 20000] },
        new SysBuffVo { unikey = 301, valueArray = [22, 1, 5] },
        new SysMapVo { unikey = 10, type = 1 }, new SysMapVo { unikey = 20, type = 2 },
        new SysSkillBaseVo { unikey = 3001, id = 3001 }, new SysSkillBaseVo { unikey = 1001, id = 1001 }, new SysSkillBaseVo { unikey = 5001, id = 5001, type = 6 },
        new SysSkillRefineVo { unikey = 1, skill_group = 7 }, new SysSkillRefineVo { unikey = 2, skill_group = 7 });

    public void Dispose() => _stage.Dispose();

    /// <summary>
    /// The percentage is in ten-thousandths: 1000 at 5000 gives 1500. The result is unsigned, so it
    /// has to stop at 0 rather than wrap, even for int.MinValue, and 8,000,000,000 must pass
    /// without being cut to 32 bits.
    /// </summary>
    [Theory]
    [InlineData(1000ul, 0, 5000, 1500ul)]
    [InlineData(1000ul, 0, -10000, 0ul)]
    [InlineData(1000ul, 0, -20000, 0ul)]
    [InlineData(1000ul, 10, 0, 1010ul)]
    [InlineData(1000ul, -1, 0, 999ul)]
    [InlineData(5ul, int.MinValue, 0, 0ul)]
    [InlineData(8_000_000_000ul, 0, 0, 8_000_000_000ul)]
    public void Attributes_grow_and_shrink_but_not_below_nothing(ulong value, int add, int percent, ulong result) =>
        Assert.Equal(result, BaseRoleVo.AddAndMul(value, add, percent));

    /// <summary>
    /// Luck moves the lower bound towards the maximum: 100 + 101 * 50 / 100 gives 150. The maximum
    /// is excluded, so 201 means at most 200, until luck reaches 100 and always yields it. A
    /// minimum above the maximum gives the maximum. The large case allows 1000 below the exact
    /// 3,500,000,000.
    /// </summary>
    [Theory]
    [InlineData(0u, 100u, 201u, 100u, 200u)]
    [InlineData(50u, 100u, 201u, 150u, 200u)]
    [InlineData(100u, 100u, 201u, 201u, 201u)]
    [InlineData(250u, 100u, 201u, 201u, 201u)]
    [InlineData(50u, 3_000_000_000u, 4_000_000_000u, 3_499_999_000u, 3_999_999_999u)]
    [InlineData(0u, 20u, 10u, 10u, 10u)]
    [InlineData(0u, 0u, 0u, 0u, 0u)]
    public void Luck_lifts_the_least_attack(uint luck, uint min, uint max, uint from, uint to)
    {
        var role = new BaseRoleVo { AttType = AttType.phy, Luck = luck, AttPMin = min, AttPMax = max };
        Assert.All(Enumerable.Range(0, 200), _ => Assert.InRange(role.Att, from, to));
        // A changed body triples the maximum health and the attack, but not the current health.
        role.ChangedBody = true;
        role.ChangeAttackRadio = 3;
        role.Hp = 100;
        role.CurHp = 100;
        Assert.Equal((300ul, 100ul), (role.Hp, role.CurHp));
        // The tripled attack can be compared exactly only where the draw has a single outcome.
        if (from == to) Assert.Equal(from * 3, role.Att);
    }

    [Fact]
    public void Attributes_come_from_the_servers_record()
    {
        var record = new PBaseAttr { hpFull = 6_000_000_000, hpCur = 5, mpFull = 9, mpCur = 4, attType = 1, mpBurn = 2, mpRecover = 3, charm = 8, slow = 11, defSlow = 12, poison = 13, defPoison = 14, fatal = 15, fightPoint = 77 };
        var role = new BaseRoleVo { CurHp = 1, HurtAddPer = 6 };
        // The flag decides whether current health and mana are taken over. With false they keep 1
        // and 0, and HurtAddPer, which the record does not set, keeps 6.
        role.setAttrByPBase(record, false);
        Assert.Equal((6_000_000_000ul, 1ul, 0u), (role.Hp, role.CurHp, role.CurMp));
        Assert.Equal((2u, 3u, 6u, 77ul, AttType.phy), (role.MpBurn, role.MpRecover, role.HurtAddPer, role.FightPoint, role.AttType));
        Assert.Equal([8ul, 0, 11, 12, 13, 14, 15], new[] { 1010, 59, 101, 201, 121, 221, 122 }.Select(role.GetAttrValueById));
        role.setAttrByPBase(record, true);
        Assert.Equal((5ul, 4u), (role.CurHp, role.CurMp));

        var other = new BaseRoleVo { AttPMax = 50 };
        // This record has no attack, so AttPMax stays at 50.
        other.setAttrByPOtherDefAttr(new() { hpFull = 10, hp = 3, dodge = 4, defSlow = 5 }, true);
        Assert.Equal((50u, 3ul, 4u, 5ul), (other.AttPMax, other.CurHp, other.Dodge, other.GetAttrValueById(PropertyConst.slow_def)));
    }

    [Fact]
    public void Attributes_come_from_other_actors()
    {
        var strong = new BaseRoleVo { Hp = 10_000_000_000, CurHp = 8, Mp = 6, CurMp = 4, DefP = 101, FightPoint = 9 };
        var copy = new BaseRoleVo { CurHp = 1, DefM = 2 };
        // DefM is 0 in the source, and the copy keeps its 2.
        copy.setAttr(strong, false);
        Assert.Equal((10_000_000_000ul, 1ul, 0u, 2u, 9ul), (copy.Hp, copy.CurHp, copy.CurMp, copy.DefM, copy.FightPoint));
        // Adding sums the maxima and attributes, 101 + 101 = 202, but leaves current health at 1.
        copy.setAttrByAdd(strong);
        Assert.Equal((20_000_000_000ul, 1ul, 202u, 18ul), (copy.Hp, copy.CurHp, copy.DefP, copy.FightPoint));

        // With true, health is spared while the rest is divided and fractions are dropped: 101 / 2
        // gives 50. With false, the maximum health is halved too.
        strong.setAttrWithDiv(2, true);
        Assert.Equal((10_000_000_000ul, 8ul, 3u, 2u, 50u), (strong.Hp, strong.CurHp, strong.Mp, strong.CurMp, strong.DefP));
        strong.setAttrWithDiv(2, false);
        Assert.Equal(5_000_000_000ul, strong.Hp);
        // A negative value from the dictionary becomes 0 instead of wrapping to a huge unsigned
        // number.
        strong.setAttrByDict(new() { [PropertyConst.hp] = -5 });
        Assert.Equal(0ul, strong.Hp);
    }

    [Fact]
    public void The_state_binds_an_actor()
    {
        var role = new BaseRoleVo { Id = 2, StateFlag = 3 };
        Assert.True(role.IsNoMove() && role.isNoUseSkill() && role.isOther(33) && !role.isSleep());
        // Once the flag is set this way, assigning false does not lift it.
        role.SetUnbeatFlag();
        role.IsUnbeatable = false;
        Assert.True(role.IsUnbeatable);

        _stage.Show(role);
        // Bit 0 alone binds the actor, so its body is also told to stop.
        role.StateFlag = 1;
        Assert.Equal("visible, record 1, stop", _stage.Take());

        Stage.Me.StateFlag = 1;
        Assert.True(Stage.Me.IsNoMove());
        // With input disabled the own role no longer counts as bound, while other actors still do.
        // The switch is static, so it is set back at the end.
        MapMode.DisableInput = true;
        Assert.Equal((false, true), (Stage.Me.IsNoMove(), role.IsNoMove()));
        MapMode.DisableInput = false;
    }

    [Theory]
    [InlineData(ActionState.IDLE, true, "sit")]
    [InlineData(ActionState.IDLE, false, "")]
    [InlineData(ActionState.UIONLINEHOOK, true, "idel")]
    [InlineData(ActionState.UIONLINEHOOK, false, "idel")]
    [InlineData(5, true, "")]
    public void Who_is_away_sits_down(int action, bool isAway, string played)
    {
        // Bit 20 marks an actor as away. It makes an idle actor sit, the hook action returns to
        // idle either way, and any other action such as 5 is left alone.
        var role = new BaseRoleVo { Id = 2, StateFlag = isAway ? 1u << 20 : 0 };
        var mover = _stage.Show(role);
        mover.Actions.Do(action);
        role.OnLineHook(mover);
        Assert.Equal(played, _stage.Take());
    }

    [Fact]
    public void Buffs_come_stay_and_go()
    {
        var role = new BaseRoleVo { Id = 2 };
        var body = _stage.Show(role).Transform;
        BuffData Buff(uint id) => new(new PBuff { id = id });
        string Ids() => string.Join(' ', role.Buffer.Select(buff => buff.id));

        role.Buffer = [Buff(1), Buff(3)];
        Assert.Equal(("show 1, show 3", new Vector3(1.5f), 1), (_stage.Take(), body.LocalScale, role.GetBuff(0)!.pBuff.overlap));
        // Replacing the list compares old and new: 1 is hidden, 2 is shown, and 3, which is in
        // both, is not shown again. The overlap checked above counts as 1 when the server sends
        // none.
        role.Buffer = [Buff(3), Buff(2)];
        Assert.Equal(("hide 1, show 2", "3 2", new Vector3(2)), (_stage.Take(), Ids(), body.LocalScale));
        role.AddBuff(Buff(1));
        // A buff already present moves to the end without being shown again, so 3 2 1 becomes 2 1
        // 3.
        role.AddBuff(Buff(3));
        Assert.Equal(("show 1", "2 1 3", new Vector3(2)), (_stage.Take(), Ids(), body.LocalScale));
        Assert.True(role.removeBuff(1));
        // Removing an unknown buff returns false but still asks the body to hide it.
        Assert.False(role.removeBuff(9));
        Assert.Equal(("hide 1, hide 9", Vector3.One), (_stage.Take(), body.LocalScale));
        // Null empties the list, and reading a missing place gives null.
        role.Buffer = null;
        Assert.Equal(0, role.BufferCount);
        Assert.Null(role.GetBuff(0));
    }

    [Fact]
    public void Skills_are_sorted_and_told_apart()
    {
        var role = new BaseRoleVo { job = 2 };
        Assert.Null(role.skillNormalVO);
        // Skills are sorted by id, 9 is dropped for want of a row, and 5001 goes to the equipment
        // skills because of its type 6.
        role.SetSkillList([3001, 5001, 9, 1001]);
        Assert.Equal([1001, 3001], role.skills);
        Assert.Equal([5001], role.equipSkillList);
        Assert.Equal(1001, role.skillNormalVO!.id);
        Assert.Equal([20001, 20002, 1001, 0, 3001], SkillConst.AddNomalSkillList(role));
        // Refinements 1 and 2 share group 7; the later one wins, and 3 is skipped.
        role.refineSkills = [1, 2, 3];
        Assert.Equal(2u, role.refineDic[7].unikey);
    }

    [Fact]
    public void Places_are_tiles_in_the_city_and_remembered_elsewhere()
    {
        var role = new BaseRoleVo { Id = 2 };
        _stage.Show(role).Transform.Position = new(10, 4, 20);
        Stage.Me.mapId = 20;
        // On a map of type 2 the place is not worked out but remembered, and nothing has been
        // stored yet.
        Assert.Equal(Vector3.Zero, role.PointPos);
        Stage.Me.mapId = 10;
        // On a map of type 1 it follows the body: x and z are scaled and the height of 4 is
        // dropped.
        Assert.Equal(new(1.6070609f * 10, 0, 1.6070609f * 20), role.PointPos);
        // The body moves to zero, yet back on map 20 the place from map 10 is still returned.
        role.Controller!.Transform.Position = Vector3.Zero;
        Stage.Me.mapId = 20;
        Assert.Equal(1.6070609f * 10, role.PointPos.X);
    }
}

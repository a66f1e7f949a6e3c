/*
 * Pins how the treasures, elves and dancers that go with a player react when their properties are
 * set. Several setters do more than store: they look up a record, revive a figure or notify
 * listeners, so the order of the assignments is part of each test. The Stage supplies the records
 * and the own character, and its Take hands over what was noted since the last call.
 */
using com.game.data;
using com.game.module.Convoy;
using com.game.module.Trump;
using com.game.vo;
using com.world.bases;
using PCustomDataType;

namespace Lanternvale.Tests.Model;

public sealed class CompanionTests : IDisposable
{
    /// <summary>
    /// Treasure 60 has two skills and a star record for level 3 only, and treasure 61 has no
    /// record, which the lookups below rely on.
    /// </summary>
    private readonly Stage _stage = new(
        new SysTrumpVo { unikey = 60, normal_skill = [7, 8] }, new SysTrumpStar { unikey = 1, id = 60, lvl = 3, grade = 2 },
        new SysElfVo { unikey = 1, id = 1 }, new SysElfVo { unikey = 2, id = 2 },
        new SysDancerAdvanceVo { unikey = 5, name = "Mira", talent_skill = 70 });

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_treasure_has_always_the_same_health()
    {
        MapParser.Instance.MapVo = new() { type = 2 };
        var treasure = new TrumpVo { MasterVo = Stage.Me, Hp = 4000 };
        var mover = _stage.Show(treasure);
        // The figure has to be dead first, so that the later change of health can be seen to bring
        // it back to idle.
        mover.Actions.Do(ActionState.DEATH);
        treasure.CurHp = 1000;
        Assert.Equal("", _stage.Take());
        // The first value is kept: setting 5 afterwards leaves 1000 and only triggers the revival.
        treasure.CurHp = 5;
        Assert.Equal((1000ul, "me 4, idel, shadow"), (treasure.CurHp, _stage.Take()));
        // With another master the same assignment has a different effect, so the figure is put
        // back to idle before it.
        treasure.MasterVo = new() { Id = 2 };
        mover.Actions.Do(ActionState.IDLE);
        treasure.CurHp = 6;
        Assert.Equal("record 1", _stage.Take());
    }

    [Fact]
    public void A_treasure_follows_its_record()
    {
        var treasure = new TrumpVo { pTrump = new() { trumpId = 60, star = 3, normalSkills = [8], train = [new() { val = 5 }, new() { val = 6 }] } };
        // Training is the sum 5 + 6.
        Assert.Equal((11u, 1), (treasure.sumTrain, treasure.resGrade));
        // Skills come from the record, and are open only if the server's list names them: 7 is
        // shown closed, 8 open.
        Assert.Equal([(7u, false), (8u, true)], treasure.normalSkillList.Select(skill => (skill.id, skill.isOpen)));

        treasure.attr = new() { hpFull = 9, fightPoint = 12 };
        treasure.pTrump = new() { trumpId = 61 };
        // The attributes outlive the change of treasure, while resGrade falls to 0 as 61 has no
        // star record.
        Assert.Equal((9ul, 12ul, 0), (treasure.Hp, treasure.fight, treasure.resGrade));
    }

    [Fact]
    public void Companions_know_their_kind()
    {
        var elf = new ElfNVo { m_ElfId = 1 };
        Assert.Equal(1u, elf.ElfNInfo!.id);
        // The record was already read for id 1, so this catches a lookup that is kept when the id
        // changes.
        elf.m_ElfId = 2;
        Assert.Equal(2u, elf.ElfNInfo!.id);

        var dancer = new DancerVo { dancerId = 5 };
        Assert.Equal(("Mira", 70u), (dancer.Name, Assert.Single(dancer.normalSkillList).id));
        dancer.Name = "Vesna";
        Assert.Equal("Vesna", dancer.Name);
    }

    [Fact]
    public void The_own_convoy_reports_its_health()
    {
        var updates = 0;
        // Codes are added up, so the 18 below is a sum and not a number of calls.
        ConvoyMode.Instance.AddListener((_, code) => updates += code);
        _ = new ElfVo { Id = 2, CurHp = 50 };
        Assert.Equal(0, updates);
        // Id is set before CurHp, because initializers run in order and the health setter has to
        // know whose convoy it is.
        _ = new ElfVo { Id = 1, CurHp = 50 };
        var mine = new ElfVo { Id = 1, CurHp = 50 };
        mine.CurHp = 40;
        // The last health is the one before the change to 40.
        Assert.Equal((50ul, 18), (ConvoyMode.Instance.MyElfLastHp, updates));
        ConvoyMode.Instance.Clear();
    }

    /// <summary>
    /// Type 1 shows the need alone, type 2 what is held as well; the red tag depends on 3 being
    /// less than 10.
    /// </summary>
    [Theory]
    [InlineData(2, 3u, "[FF0001]3/10[-]")]
    [InlineData(1, 3u, "[FF0001]10[-]")]
    [InlineData(2, 12u, "12/10")]
    public void Needs_are_red_until_they_are_met(byte type, uint held, string text) =>
        Assert.Equal(text, new ItemVo { itemType = type, num = held }.getNumStr(10));
}

/*
 * Checks the talents of pets, one kind at a time: bursts, reflections, shields, dodges, auras,
 * regeneration, cast skills and revival. Gifted puts a single talent on a pet in a Ring; the test
 * then strikes, calls the pet's talentSkillController or lets time pass with Field.Step, and
 * compares health, buffs and reports. Arguments of a talent mean different things for different
 * kinds, so each test's numbers hold for its own kind. Talents that give a buff need ShellRow
 * among the ring's rows.
 */
using com.game.data;
using com.game.module.Trump;
using com.game.vo;
using com.world.bases;
using Lanternvale.Engine;
using Lanternvale.ProtocolMirror;
using Lanternvale.Tests.Scene;

namespace Lanternvale.Tests.Combat;

public sealed class TalentTests
{
    /// <summary>
    /// Always is a rate that can't fail, and Shell the id of the buff that the talents hand out.
    /// </summary>
    private const int Always = 10000, Shell = 9;

    /// <summary>
    /// The key joins id and level: 9 * 100 + 1 = 901 for level 1, the level the talents below ask
    /// for.
    /// </summary>
    private static readonly SysBuffVo ShellRow = new() { unikey = Shell * 100 + 1, id = Shell, lvl = 1, last_type = 1, last_val = 5000 };

    private static PetDisplay Gifted(Ring ring, int kind, TrumpSpecialEffectVo talent, PlayerDisplay? master = null)
    {
        var pet = ring.Pet(master ?? ring.Hero);
        ((TrumpVo)pet.Vo!).trumpSpecialEffects[kind] = [talent];
        return pet;
    }

    [Theory]
    [InlineData(false, true, 966, 0)]
    [InlineData(true, true, 966, 3)]
    [InlineData(true, false, 1000, 0)]
    public void Every_third_blow_ends_in_a_burst_that_is_divided_among_those_near(bool isSynchronised, bool isMine, ulong left, int reports)
    {
        using var ring = new Ring(isSynchronised);
        var pet = Gifted(ring, 15, new() { intArg1 = 3, intArg2 = 100, intArg3 = 3000 }, isMine ? null : ring.Player());
        MonsterDisplay[] moths = [ring.Monster(), ring.Monster(), ring.Monster(), ring.Monster(x: 20)];
        // Five blows hold one third blow, so one burst is due; a sixth would bring another. Its
        // 100 are divided among the three moths nearby: 33.3 each, rounded up to 34, which leaves
        // 966. The moth at 20 is out of reach.
        for (var blow = 0; blow < 5; blow++) pet.talentSkillController!.PetBeAttack(moths[0], 10);
        Assert.Equal([left, left, left, 1000], moths.Select(static moth => moth.Monster!.CurHp));
        Assert.Equal(reports, ring.Sent.OfType<Request_13_12>().Sum(static report => report.damage.Count));
    }

    [Fact]
    public void A_reflection_that_kills_is_shown_all_the_same()
    {
        using var ring = new Ring();
        var (pet, moth) = (Gifted(ring, 23, new() { intArg1 = 2550 }), ring.Monster());
        // Less than the 26 that come back from a blow of 100 (25.5, rounded up), so the reflection
        // kills and its number must still appear after the death.
        moth.Monster!.CurHp = 20;
        pet.talentSkillController!.PetBeAttack(moth, 100);
        Assert.Equal("moth death, moth -26", ring.Take());
    }

    [Fact]
    public void A_shield_gives_back_until_it_is_spent()
    {
        using var ring = new Ring(false, ShellRow);
        var shield = new TrumpSpecialEffectVo { rate = Always, intArg1 = Shell, intArg2 = 1, intArg3 = 150 };
        var (pet, moth) = (Gifted(ring, 16, shield), ring.Monster());
        // The shield holds 150. The first blow raises it and is given back in full, the second
        // gets the remaining 50 back, and the third costs all 100. The blows fall while
        // Assert.Equal walks the sequence.
        Assert.Equal([1000, 950, 850], Enumerable.Range(0, 3).Select(_ =>
        {
            ring.Strike(moth, pet);
            // Keeps later blows from raising a new shield, which would hide that the first one
            // runs out.
            shield.rate = 0;
            return Ring.RoleOf(pet).CurHp;
        }));
    }

    [Fact]
    public void Dodges_are_spent_one_a_blow_and_their_buff_with_the_last()
    {
        using var ring = new Ring(false, ShellRow);
        var dodges = new TrumpSpecialEffectVo { rate = Always, intArg1 = Shell, intArg2 = 1, intArg3 = 2 };
        var (pet, moth) = (Gifted(ring, 19, dodges), ring.Monster());
        // The first blow still costs 100 but brings the buff with two dodges. The next two blows
        // are dodged, the buff leaves with the second dodge, and the fourth blow lands.
        Assert.Equal([(900, 1), (900, 1), (900, 0), (800, 0)], Enumerable.Range(0, 4).Select(_ =>
        {
            ring.Strike(moth, pet);
            dodges.rate = 0;
            return ((int)Ring.RoleOf(pet).CurHp, Ring.RoleOf(pet).BufferCount);
        }));
    }

    [Fact]
    public void After_two_hits_the_third_is_great()
    {
        using var ring = new Ring();
        var (pet, moth) = (Gifted(ring, 20, new() { intArg1 = 2, intArg2 = 2500 }), ring.Monster());
        // The third hit takes 250, two and a half times 100, and the fourth is plain again because
        // the count starts over. A strike that failed would show up as 0.
        Assert.Equal([900, 800, 550, 450], Enumerable.Range(0, 4).Select(_ => ring.Strike(pet, moth) ? moth.Monster!.CurHp : 0));
    }

    [Fact]
    public void Luck_raises_every_chance()
    {
        using var ring = new Ring();
        var talents = Gifted(ring, 22, new() { rate = 1000 }).talentSkillController!;
        // The talent adds its 1000 to the 2000 asked for. A roll has to be below 3000, so 2999
        // succeeds and 3000 fails.
        Randomizer.Script(2999, 3000);
        Assert.Equal((true, false), (talents.CheckTrumpRate(2000), talents.CheckTrumpRate(2000)));
    }

    [Fact]
    public void An_aura_lets_go_of_whoever_leaves_it()
    {
        using var ring = new Ring(false, ShellRow);
        var moth = ring.Monster();
        Gifted(ring, 17, new() { intArg1 = 3000, intArg2 = Shell, intArg3 = 1 });
        Field.Step(1.1f);
        Assert.Equal(1, moth.Monster!.BufferCount);
        // Ten units from the pet's place, well outside the aura; at 11 the moth stood within it.
        moth.Pos(20, 10);
        Field.Step(1.1f);
        Assert.Equal(0, moth.Monster.BufferCount);
    }

    [Theory]
    [InlineData(18, 500, 551, "3")]
    [InlineData(30, 551, 500, "2")]
    [InlineData(31, 551, 551, "2 3")]
    public void Regeneration_rounds_up_and_is_reported(int kind, ulong master, ulong own, string reported)
    {
        using var ring = new Ring(isSynchronised: true);
        var pet = Ring.RoleOf(Gifted(ring, kind, new() { intArg1 = 5000, intArg2 = 1, intArg3 = 500, effectTime = -5 }));
        foreach (var role in new[] { pet, MeVo.instance })
        {
            // An odd maximum brings out the rounding: 5 percent of 1001 is 50.05, which counts as
            // 51 and lifts 500 to 551. One such rise falls within the three seconds below.
            role.Hp = 1001;
            role.CurHp = 500;
        }
        Field.Step(3);
        Assert.Equal((master, own, reported), (MeVo.instance.CurHp, pet.CurHp, string.Join(' ', ring.Sent.OfType<Request_35_7>().Select(static report => report.type))));
    }

    [Theory]
    [InlineData(3, 650, 0, 500, 1)]
    [InlineData(4, 500, 70, 500, 1)]
    [InlineData(6, 650, 0, 650, 1)]
    [InlineData(2, 500, 0, 500, 1)]
    [InlineData(7, 500, 0, 500, 0)]
    public void Cast_talents_mend_and_give_their_buff(int kind, ulong health, uint mana, ulong own, int buffs)
    {
        using var ring = new Ring(false, ShellRow, new SysSkillBaseVo
        {
            unikey = 5, id = 5, spcID = kind, data_per = 1000, data_fixed = 50, buff_id = [Shell, 1], buff_target = 3, buff_condition = Always,
        });
        // Has to follow the ring, whose tables now hold skill 5, the talent the pet is given next.
        com.game.module.Skill.SkillViewLogic.InitConfig();
        var (me, pet) = (MeVo.instance, ring.Pet(ring.Hero, talent: 5));
        me.CurHp = 500;
        me.Mp = 200;
        Ring.RoleOf(pet).CurHp = 500;
        pet.talentSkillController!.UseTalentSkill();
        Field.Step(1.1f);
        // A tenth of the maximum plus 50 is mended: 100 + 50 of 1000 health, 20 + 50 of 200 mana.
        // Kind 6 mends master and pet alike, kind 2 gives just the buff, and kind 7 does nothing.
        Assert.Equal((health, mana, own, buffs), (me.CurHp, me.CurMp, Ring.RoleOf(pet).CurHp, me.BufferCount));
    }

    [Theory]
    [InlineData(2000, 1000, 1000)]
    [InlineData(2000, 0, 0)]
    [InlineData(0, 1000, 0)]
    public void A_fallen_pet_rises_if_the_map_lets_it_and_its_master_lives(int afterMilliseconds, ulong masters, ulong own)
    {
        using var ring = new Ring();
        com.game.manager.BaseDataMgr.instance.GetMapVo(1)!.pet_revive = afterMilliseconds;
        var pet = ring.Pet(ring.Hero);
        Ring.RoleOf(pet).CurHp = 0;
        MeVo.instance.CurHp = masters;
        pet.talentSkillController!.PetDead();
        // The two steps stand on either side of the 2000 milliseconds: nothing may happen by 1.9
        // seconds, and by 2.1 the pet is back at full health. A revival time of 0 means that it
        // stays down.
        Field.Step(1.9f);
        Assert.Equal(0ul, Ring.RoleOf(pet).CurHp);
        Field.Step(0.2f);
        Assert.Equal(own, Ring.RoleOf(pet).CurHp);
    }
}

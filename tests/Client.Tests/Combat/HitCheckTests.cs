using System.Numerics;
using com.game.data;
using com.game.module.Skill;
using com.game.vo;
using com.world.bases;
using Lanternvale.Engine;
using Lanternvale.ProtocolMirror;
using Proto;

namespace Lanternvale.Tests.Combat;

public sealed class HitCheckTests
{
    /// <summary>
    /// These name the two values of isSynchronised. A victim with 60 health that takes 100 ends at
    /// 0 with Here, but at 1 with Server.
    /// </summary>
    private const bool Here = false, Server = true;

    /// <summary>The victim is a moth, or the hero when a moth strikes. Reports read "kind:amount".</summary>
    [Theory]
    [InlineData("hero", Here, "", 900, "moth flinches, moth -100", "")]
    [InlineData("hero", Here, "frail", 0, "moth sparks, moth -100", "4_12")]
    [InlineData("hero", Here, "dodging", 1000, "moth dodges", "")]
    [InlineData("hero", Here, "special", 899, "moth flinches, moth -101", "")]
    [InlineData("hero", Here, "fixed", 993, "moth flinches, moth -7", "")]
    [InlineData("hero", Here, "shelled", 999, "moth flinches, moth -1", "")]
    [InlineData("hero", Here, "absorbing", 930, "moth flinches, moth -70", "")]
    [InlineData("hero", Server, "frail", 1, "moth flinches, moth -100", "1:100")]
    [InlineData("hero", Server, "dodging", 1000, "moth dodges", "1:0")]
    [InlineData("hero", Server, "prickly", 900, "moth flinches, moth -100, hero -26", "1:100 2:26")]
    [InlineData("other", Here, "", 900, "moth flinches, moth -100", "")]
    [InlineData("other", Here, "frail", 0, "moth flinches, moth flinches, moth -100", "4_12")]
    [InlineData("other", Here, "dodging", 1000, "moth flinches", "")]
    [InlineData("other", Here, "special", 899, "moth flinches, moth -101", "")]
    [InlineData("other", Server, "", 1000, "moth flinches", "")]
    [InlineData("double", Server, "frail", 1, "moth flinches, moth flinches, moth -100", "1:100")]
    [InlineData("double", Server, "prickly", 900, "moth flinches, moth flinches, moth -100, double -26", "1:100 2:26")]
    [InlineData("pet", Here, "frail", 0, "moth flies, moth -100", "4_12")]
    [InlineData("pet", Here, "dodging", 1000, "", "")]
    [InlineData("pet", Here, "special", 900, "moth flinches, moth -100", "")]
    [InlineData("pet", Here, "shelled", 999, "moth flinches, moth -1", "")]
    [InlineData("pet", Server, "prickly", 900, "moth flinches, moth -100, pet -26", "1:100 3:26")]
    [InlineData("other's pet", Here, "shelled", 900, "moth flinches, moth -100", "")]
    [InlineData("other's pet", Server, "", 1000, "", "")]
    [InlineData("moth", Here, "", 900, "hero flinches, hero -100", "")]
    [InlineData("moth", Here, "frail", 0, "hero flinches, hero death, hero -100", "")]
    [InlineData("moth", Here, "dodging", 1000, "hero dodges", "")]
    [InlineData("moth", Here, "unbeatable", 1000, "", "")]
    [InlineData("moth", Here, "frail in the first dungeon", 60, "hero flinches, hero dodges", "")]
    [InlineData("moth", Server, "frail", 1, "hero flinches, hero -100", "sum:100")]
    [InlineData("moth", Server, "prickly", 900, "hero flinches, hero -100, moth -26", "1:26 sum:100")]
    public void Attackers_differ(string attacker, bool isSynchronised, string victimIs, ulong left, string seen, string told)
    {
        using var ring = new Ring(isSynchronised);
        var moth = ring.Monster();
        // A name without an arm of its own falls through to the moth, so a misspelt attacker in a
        // row would test the moth's blows.
        ActionDisplay striker = attacker switch
        {
            "hero" => ring.Hero, "other" => ring.Player(), "double" => ring.Double(), "pet" => ring.Pet(ring.Hero), "other's pet" => ring.Pet(ring.Player()), _ => moth,
        };
        ActionDisplay victim = striker == moth ? ring.Hero : moth;
        // The role belongs to whoever is struck, but kind is the moth's row even when the moth
        // strikes. So "special" and "fixed" mean something only in rows where the moth is the
        // victim.
        var (role, kind) = (Ring.RoleOf(victim), moth.Monster!.MonsterVO!);
        // "frail in the first dungeon" meets this condition and the next one: the hero has 60
        // health on map 20011 and is expected to keep all 60.
        if (victimIs.StartsWith("frail")) role.CurHp = 60;
        if (victimIs.EndsWith("first dungeon")) MeVo.instance.mapId = 20011;
        if (victimIs == "dodging") role.Dodge = 20000;
        if (victimIs == "special")
        {
            // The pair that begins with 3 matches this type and lifts the blow from 100 to 101;
            // the pair for 2 must not count. A pet's blow stays at 100.
            kind.special_type = 3;
            Ring.Skill.vs_special = [[2, 5000], [3, 1000]];
        }
        if (victimIs == "fixed") kind.fixed_injury = 7;
        // With the shell up, the blows of the hero and of his pet take 1 instead of 100, while the
        // pet of another player still takes the full 100.
        if (victimIs == "shelled") moth.Monster.CurSheldDef = moth.Monster.MaxShielDef = 2;
        if (victimIs == "absorbing")
        {
            // Of the 100, 30 are absorbed and 70 reach the health. The end time has to lie ahead
            // of the ring's clock, or the buff would have run out.
            role.BuffAbsorbEndTime = 1000;
            role.BuffAbsorbValue = 30;
        }
        if (victimIs == "prickly")
        {
            role.BuffReflectEndTime = 1000;
            role.BuffReflectHurtPercent = true;
            // With the percent flag set, 2550 stands for 25.5 percent: of 100 that is 25.5, which
            // the rows expect as 26.
            role.BuffReflectHurtValue = 2550;
        }
        role.IsUnbeatable = victimIs == "unbeatable";
        if (victimIs == "dodging") Randomizer.Script(9999);

        // A dodged blow still counts as a strike and returns true; only the unbeatable victim
        // makes the check return false.
        Assert.Equal(victimIs != "unbeatable", ring.Strike(striker, victim));
        // This comes before the outbox is read, so that the summed reports are among the words
        // compared below.
        SkillMode.Instance.SendMonHurt();
        Assert.Equal((left, seen, told), (role.CurHp, ring.Take(), string.Join(' ', ring.Sent.SelectMany(Words))));
    }

    /// <summary>The server settles the fight, so the victim keeps a last point of health.</summary>
    [Theory]
    [InlineData("moth")]
    [InlineData("hero")]
    public void A_last_blow_shows_the_loss_and_no_rise_before_it(string who)
    {
        using var ring = new Ring(Server);
        var moth = ring.Monster();
        var (striker, victim) = who == "moth" ? ((ActionDisplay)ring.Hero, (ActionDisplay)moth) : (moth, ring.Hero);
        var role = Ring.RoleOf(victim);
        // Less than the 100 of a blow, so it would kill if the loss were settled here. The handler
        // is added only afterwards and doesn't see this change.
        role.CurHp = 60;
        Clock.Advance(1); // a change so soon after the last one would wait
        List<ulong> shown = [];
        role.DataUpdatedHandler.Add(_ => shown.Add(role.CurHp));
        ring.Strike(striker, victim);
        // A single entry means that health went from 60 to 1 in one change, with no 0 or higher
        // value shown in between.
        Assert.Equal([1], shown);
    }

    [Fact]
    public void The_hero_visits_from_the_last_and_others_from_the_first()
    {
        using var ring = new Ring();
        List<ActionDisplay> moths = [ring.Monster("a"), ring.Monster("b")];
        ring.Strike(ring.Hero, moths);
        // Both moths are struck, and the first note tells whose turn came first. Take also clears
        // the notes, so the next check sees the other player's blow alone.
        Assert.StartsWith("b ", ring.Take());
        ring.Strike(ring.Player(), moths);
        Assert.StartsWith("a ", ring.Take());
    }

    [Fact]
    public void Pets_follow_the_hero_to_each_new_enemy_but_keep_the_first_attacker()
    {
        using var ring = new Ring();
        var pet = ring.Pet(ring.Hero);
        var first = ring.Monster();
        var second = ring.Monster();
        // In each round the hero strikes a moth, which then strikes him and his pet. After two
        // rounds the hero's target has moved on to the second moth, while both attacker fields
        // still hold the first.
        foreach (var moth in new[] { first, second })
        {
            ring.Strike(ring.Hero, moth);
            ring.Strike(moth, ring.Hero, pet);
        }
        Assert.Equal<(ActionDisplay?, ActionDisplay?, ActionDisplay?)>((second, first, first), (pet.masterAttackDisplay, pet.attackMasterDisplay, pet.attackPetDisplay));
    }

    [Fact]
    public void A_death_is_counted_and_reported_once_and_only_a_monsters()
    {
        using var ring = new Ring();
        var moth = ring.Monster();
        var other = ring.Player();
        var check = DamageCheck.Instance;
        // Set once the moth has entered, so that entering can't alter the count. Of the three
        // deaths below only the moth's first may lower it, from 5 to 4.
        MonsterMgr.Instance.LiveMonsterNumber = 5;
        check.OtherDead(Ring.RoleOf(other), other, ownerTransForm: null, 0, _attackVo: null, killer: true);
        check.OtherDead(moth.Monster!, moth, ownerTransForm: null, 0, _attackVo: null, killer: true);
        check.OtherDead(moth.Monster!, moth, ownerTransForm: null, 0, _attackVo: null, killer: true);
        Assert.Equal((4, 1), (MonsterMgr.Instance.LiveMonsterNumber, ring.Sent.OfType<Request_4_12>().Count()));
    }

    [Fact]
    public void A_bonus_against_monsters_keeps_64_bits()
    {
        using var ring = new Ring();
        MeVo.instance.buffHurtMonEndTime = 1000;
        MeVo.instance.buffHurtMon = 1;
        // A bonus of 1 doubles the hurt. Both 2^33 and 2^34 become 0 when cut to 32 bits, so a
        // narrowing anywhere on the way would show.
        Assert.Equal(1ul << 34, DamageCheck.Instance.CheckBuffHurtMon(1ul << 33, ring.Hero, ring.Monster()));
    }

    /// <summary>The caster looks along z. The victim's box is one unit wide; five tiles are 3.11 units.</summary>
    [Theory]
    [InlineData("sector", 0, 3.6f, true)]
    [InlineData("sector", 0, 3.7f, false)]
    [InlineData("sector", 2, 2.1f, true)]
    [InlineData("sector", 2.2f, 2, false)]
    [InlineData("sector", 0.2f, -0.3f, true)] // the caster stands within the victim
    [InlineData("bullet", 1.1f, -2, true)]
    [InlineData("bullet", 1.2f, 0, false)]
    [InlineData("bullet from its start", 0, -1, false)]
    [InlineData("bullet from its start", 0, 3.6f, true)]
    [InlineData("dash", 0, -1.2f, true)] // run past on the way
    [InlineData("dash", 0, -3, false)]
    [InlineData("no shape", 0, 1, false)]
    public void Shapes_cover(string shape, float x, float z, bool covers)
    {
        using var ring = new Ring();
        var (moth, caster) = (ring.Monster(x: 10 + x, z: 10 + z), ring.Hero.GoBase.Transform);
        caster.Rotation = Quaternion.Identity;
        // A tile is 3.11 / 5 = 0.622 units. The sector reaches 3.11 plus half the victim's box,
        // 3.61, which lies between the rows 3.6 and 3.7. The bullet reaches 0.622 + 0.5 = 1.122 to
        // the side, between 1.1 and 1.2. The owner's point two units back is where the dash
        // begins.
        var damage = new Damage
        {
            transform = caster, ownerPoint = caster.Position - Vector3.UnitZ * 2,
            skillVo = new() { type = 1, subtype = shape == "no shape" ? 10 : 9, special_data = [90, 5], harm_ratio = 10000 },
            actionVo = new()
            {
                IsBullet = shape.StartsWith("bullet"), BulletWidth = 2, BulletHeight = 5, bullet_centre = shape.EndsWith("start") ? 1 : 0,
                movement = shape == "dash" ? [0, 0, 0, 1, 0] : [],
            },
        };
        Assert.Equal(covers, DamageCheck.Instance.IsSkillCovered(damage, caster, moth));
    }

    [Fact]
    public void Damage_falls_off_to_half_at_the_rim()
    {
        using var ring = new Ring();
        Ring.Skill.harm_ratio = 5000;
        // The skill reaches 8 tiles, so 4 is half way, and 0.49 makes up for nearly half the width
        // of the box, as the near edge counts. Half way between 100 and 50 percent is 75, which
        // leaves 925.
        var halfWay = ring.Monster(x: 10 + 4 * TileConstant.TILE_SIZE + 0.49f);
        ring.Strike(ring.Hero, halfWay);
        Assert.Equal(925ul, halfWay.Monster!.CurHp);
    }

    /// <summary>
    /// Turns a request into the words used in the rows: one for each hit or sum it carries, or else
    /// the type's name without its prefix, such as "4_12".
    /// </summary>
    private static IEnumerable<string> Words(object request) => request switch
    {
        Request_13_12 hits => hits.damage.Select(static hit => $"{hit.type}:{hit.hurt}"),
        Request_13_28 sums => sums.damage.Select(static sum => $"sum:{sum.hurt}"),
        _ => [request.GetType().Name["Request_".Length..]],
    };
}

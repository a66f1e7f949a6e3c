/*
 * Checks how buffs change attributes, states, health and mana, and when they end. Every test
 * builds a Ring with the buff rows it needs, puts buffs on through BuffMode or a server message,
 * moves time with Field.Step where time matters, and reads the roles. Ticks and endings are
 * handled when CheckBuffs is called, so a test that steps the clock calls it afterwards to see
 * them. The hero is the shared MeVo.instance, which is why tests set the health or mana they rely
 * on.
 */
using com.game.data;
using com.game.vo;
using com.world.bases;
using Lanternvale.Engine;
using Lanternvale.ProtocolMirror;
using Lanternvale.Tests.Scene;
using PCustomDataType;

namespace Lanternvale.Tests.Combat;

public sealed class BuffTests
{
    private const uint
        Weary = 1,
        Stun = 2,
        Dent = 3,
        Steadfast = 4,
        Mana = 5,
        Poison = 100004,
        Thirst = 7;

    private static BuffMode Mode => BuffMode.Instance;

    /// <summary>
    /// Makes the row of level 1, whose key is id × 100 + 1, so Weary is found under 101. It lasts
    /// 2000 ms unless the server's list gives another time.
    /// </summary>
    private static SysBuffVo Row(uint id, int type, int[] values, bool isBad = false, int interval = 0) => new()
    {
        unikey = id * 100 + 1, id = (int)id, lvl = 1, type = type, valueArray = values, is_debuff = isBad, last_type = 1, last_val = 2000, last_interval = interval,
    };

    /// <summary>
    /// Values refer to other rows or are shares of 10 000: Dent names Stun, level 1, after 3 dents,
    /// and Weary's 2000 takes a fifth off attack.
    /// </summary>
    private static Ring NewRing(bool isSynchronised = false) => new(
        isSynchronised, Row(Weary, 1, [3, 1, 2000], true), Row(Stun, 3, [1000, 0, 1], true), Row(Dent, 5, [(int)Stun, 1, 3], true), Row(Steadfast, 3, [1014, 0, 1]),
        Row(Mana, 2, [2, 0, 5], interval: 1000), Row(Poison, 2, [1, 0, 100], true, 1000), Row(Thirst, 3, [1011, 1, 1000]),
        Row(11, 11, [0, 1, 1000]), Row(12, 11, [0, 0, 250]), Row(13, 12, [10, 0, 300]));

    [Fact]
    public void A_monsters_attributes_and_state_follow_its_buffs_until_they_run_out()
    {
        using var ring = NewRing();
        var moth = ring.Monster();
        var role = moth.Monster!;
        role.MonsterVO!.att_p_min = 500;
        Mode.AddBuff(Weary, 1, moth, false);
        for (var dents = 0; dents < 3; dents++)
        {
            // Asked before each dent, so that neither the first nor the second may stun already.
            Assert.False(role.IsNoMove());
            Mode.AddBuff(Dent, 1, moth, false);
        }
        // Attack is 500 − 20 % = 400. The count is 3 for Weary, Dent and Stun, as the three dents
        // share one entry.
        Assert.Equal((400u, true, 3), (role.AttPMin, role.IsNoMove(), role.BufferCount));
        // Just beyond the 2000 ms of the rows, so all three have run out by the check.
        Field.Step(2.1f);
        Mode.CheckBuffs();
        Assert.Equal((500u, 0u, 0), (role.AttPMin, role.StateFlag, role.BufferCount));
    }

    /// <summary>
    /// Weary and Stun are bad, Thirst is not. With Steadfast on, the count of 2 includes Steadfast
    /// itself, so only one of the other three was let in.
    /// </summary>
    [Theory]
    [InlineData("[999999]", false, 0)]
    [InlineData("[999998]", false, 1)]
    [InlineData("[2]", false, 2)]
    [InlineData("[]", true, 2)]
    [InlineData("[]", false, 3)]
    public void Monsters_resist(string resists, bool isImmune, int kept)
    {
        using var ring = NewRing();
        var moth = ring.Monster();
        moth.Monster!.buff_resist = com.game.utils.StringUtils.GetStringToInt(resists);
        if (isImmune) Mode.AddBuff(Steadfast, 1, moth, false);
        foreach (var buff in new[] { Weary, Stun, Thirst }) Mode.AddBuff(buff, 1, moth, false);
        Assert.Equal(kept, moth.Monster.BufferCount);
    }

    /// <summary>
    /// A tick takes 100, or 50 at quality 3. At 80 health the tick would kill, so a synchronised
    /// client leaves the health at 80.
    /// </summary>
    [Theory]
    [InlineData(false, 1, 1000, 900)]
    [InlineData(false, 3, 1000, 950)]
    [InlineData(false, 1, 80, 0)]
    [InlineData(true, 1, 80, 80)]
    public void Poison_is_halved_on_the_strong_and_kills_only_where_this_client_may(bool isSynchronised, int quality, ulong before, ulong after)
    {
        using var ring = NewRing(isSynchronised);
        var moth = ring.Monster();
        moth.Monster!.CurHp = before;
        moth.Monster.MonsterVO!.quality = quality;
        Mode.AddBuff(Poison, 1, moth, false);
        // The first tick falls due at once; no time has to pass between adding and checking.
        Mode.CheckBuffs();
        Assert.Equal(after, moth.Monster.CurHp);
    }

    [Fact]
    public void Only_the_heros_own_mana_buff_gives_it_mana()
    {
        using var ring = NewRing();
        MeVo.instance.Mp = 100;
        // The moth carries the same buff, and counting it for the hero would give 10 instead of 5.
        Mode.AddBuff(Mana, 1, ring.Monster(), false);
        Mode.AddBuff(Mana, 1, ring.Hero, false);
        Mode.CheckBuffs();
        Assert.Equal(5u, MeVo.instance.CurMp);
    }

    [Fact]
    public void A_buff_of_fifty_days_does_not_end_early()
    {
        using var ring = NewRing();
        // 4 294 968 seconds are 4 294 968 000 ms, just over 2 to the 32nd; in 32 bits only 704 ms
        // would be left, and the buff would be gone after 1.1 seconds. Weary, with one second, is
        // the one that must end and be reported.
        Mode.SetMeBuff([new() { id = Thirst, lvl = 1, type = 2, val = 4_294_968 }, new() { id = Weary, lvl = 1, type = 2, val = 1 }]);
        Field.Step(1.1f);
        Mode.CheckBuffs();
        Assert.Equal(Thirst, Assert.Single(MeVo.instance.Buffer).id);
        Assert.Equal(Weary, Assert.Single(ring.Sent.OfType<Request_35_4>()).buffId);
    }

    [Fact]
    public void A_new_list_does_not_hold_up_a_buff_that_stays()
    {
        using var ring = NewRing();
        MeVo.instance.Mp = 100;
        MeVo.instance.CurMp = 0;
        // The lists come 0.7 seconds apart, less than the interval of 1000 ms, so an interval
        // begun anew by each list would never run out. Two ticks of 5 in 2.8 seconds make the 10.
        for (var lists = 0; lists < 4; lists++)
        {
            Mode.SetMeBuff([new() { id = Mana, lvl = 1, type = 2, val = 60 }]);
            Field.Step(0.7f);
            Mode.CheckBuffs();
        }
        Assert.Equal(10u, MeVo.instance.CurMp);
    }

    [Fact]
    public void Life_steal_is_capped_by_its_level()
    {
        using var ring = NewRing();
        var me = MeVo.instance;
        // Full health is raised well above the result, so that 2001 shows the cap of the steal and
        // not the limit of the hero's health.
        me.Hp = 10_000;
        Mode.AddBuff(Thirst, 1, ring.Hero, false);
        BuffEffect.Instance.OnAttackOver(me, me, 50_000);
        BuffEffect.Instance.OnAttackOver(me, me, 3);
        Assert.Equal(2001ul, me.CurHp);
    }

    [Fact]
    public void The_servers_buff_goes_to_the_pet_that_it_names_not_the_givers()
    {
        using var ring = NewRing();
        var giver = ring.Player();
        var (mine, givers) = (ring.Pet(ring.Hero), ring.Pet(giver));
        // The hero is named as the pet's owner and the other player as the giver; both have a pet,
        // so a mix-up would show.
        BuffControl.Instance.AddBuffForPet(new Proto.SkillPetBuffMsg_13_14 { rid = MeVo.instance.Id, buffId = Weary, level = 1, actorType = 2, actorId = giver.Vo!.Id });
        Assert.Equal((1, 0), (Ring.RoleOf(mine).BufferCount, Ring.RoleOf(givers).BufferCount));
    }

    [Fact]
    public void Bonuses_at_the_workbench_add_up_and_end_at_their_level()
    {
        using var ring = NewRing();
        Mode.SetMeBuff([.. new uint[] { 11, 12, 13 }.Select(static id => new PBuff { id = id, lvl = 1 })]);
        var bonuses = GlobalBuffMode.Instance;
        // On a base of 40, 1000 marked 1 is a tenth, 4, and 250 marked 0 is 2.5; 6.5 comes out as
        // 6. The refining bonus of 3 still holds at level 10 and is gone at 11.
        Assert.Equal((6, 3, 0), (bonuses.GetStrengthenRateAdd(40), bonuses.GetRefineRateAdd(new() { refine = 10 }, 40), bonuses.GetRefineRateAdd(new() { refine = 11 }, 40)));
    }

    [Fact]
    public void A_passive_buff_for_low_health_comes_and_goes_but_not_within_its_cooldown()
    {
        using var ring = new Ring(false, Row(Thirst, 3, [1011, 1, 1000]), new SysSkillBaseVo { unikey = 45, spcID = 45, spcArg = [3000], buff_id = [(int)Thirst, 1], cd = 4 });
        var me = MeVo.instance;
        me.equipSkillList = [45];
        // Init comes after the skill list is set, so that the passive skill is among those taken
        // up.
        ring.Hero.Controller!.passiveSkillController!.Init();
        bool HasItAt(ulong health, float seconds)
        {
            me.CurHp = health;
            Field.Step(seconds);
            return me.BufferCount == 1;
        }
        // The calls run from left to right and share one clock. The buff comes at 300 health, not
        // at 301; at 900 it is still there after 3.5 seconds and leaves once the 4 of the cooldown
        // have passed.
        Assert.Equal([false, true, true, false], [HasItAt(301, 0.1f), HasItAt(300, 0.1f), HasItAt(900, 3.5f), HasItAt(900, 0.6f)]);
    }
}

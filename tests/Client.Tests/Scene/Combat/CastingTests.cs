/*
 * Covers the hero in a fight: skill slots, cooldowns, casts that wait or cut in, the queue of
 * orders, and what hits do to him. Open loads a small set of skills, Hero fills the player's
 * record and enters him, and the tests then call his controllers and let time pass.
 * RequestUseSkill answers 0.5 for a cast that begins, 1 for one that has to wait and 0 for a
 * refusal. Cooldowns are milliseconds in the rows but are counted down in seconds.
 */
using com.game.data;
using com.game.vo;
using com.world.bases;
using Lanternvale.Engine;
using static com.world.bases.ActionState;
using static com.world.bases.SkillController;

namespace Lanternvale.Tests.Scene;

public class CastingTests
{
    private const uint Chained = 11001, Slow = 12001, Free = 13001;

    /// <summary>
    /// Builds the two rows that make up one skill, tied together by the same unikey;
    /// MonsterMindTests builds its skills here too. A null warning becomes an empty list.
    /// </summary>
    internal static object[] Skill(uint id, int action, int cd = 0, int cdPublic = 0, uint times = 0, int[]? warning = null) =>
    [
        new SysSkillBaseVo { unikey = id, id = (int)id, skill_group = id, type = 1, cd = cd, cd_public = cdPublic, continue_use_times = times, special_data = [90, 4], mon_spacing = 2000, stiff_pro = 10000 },
        new SysSkillActionVo { unikey = id, id = (int)id, action_id = action, warn_eff = warning ?? [] },
    ];

    private static Field Open() => new(rows:
    [
        .. Skill(10000, ROLL, cd: 4000), .. Skill(10001, ATTACK1), .. Skill(10002, ATTACK2), .. Skill(10003, ATTACK3), .. Skill(10004, ATTACK4),
        .. Skill(Chained, SKILL1, cd: 10000, cdPublic: 500, times: 3), .. Skill(Slow, SKILL2, cd: 10000, cdPublic: 2000), .. Skill(Free, SKILL3),
    ]);

    private static MeControler Hero(Field field, params uint[] learned)
    {
        MeVo.instance.job = 1;
        // The record is filled before the hero enters, so that his slots can be built from it. The
        // order of the default list matters: a later test replaces Slow by its index, 3.
        MeVo.instance.skills = learned.Length > 0 ? [.. learned] : [10000, 10004, Chained, Slow, Free];
        var hero = field.EnterHero();
        Field.Step(0.1f);
        return hero;
    }

    [Fact]
    public void The_roll_keeps_the_last_slot_however_few_skills_are_learned()
    {
        using var field = Open();
        // Having learned 10004 is enough to fill the four attack slots. Unused skill slots hold 0,
        // which keeps the roll at index 8.
        Assert.Equal([10001, 10002, 10003, 10004, Chained, 0, 0, 0, 10000], Hero(field, Chained, 10000, 10004).SkillController!.LearnedSkillList);
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, 1.5f)]
    [InlineData(3, 2)]
    public void Each_further_cast_of_a_chain_adds_half_a_cooldown(int casts, float cooldowns)
    {
        using var field = Open();
        var skills = Hero(field).SkillController!;
        for (var i = 0; i < casts; i++)
        {
            Assert.Equal(0.5f, skills.RequestUseSkill(Skill1));
            Field.Step(0.6f);
        }
        Field.Step(0.8f);
        // The ratio is 1 + (casts - 1) / 2, so three casts make 2 cooldowns, 20 s. At least 18.7 s
        // must be left although 2.6 s have passed since the first request: the count starts anew
        // with the last cast.
        Assert.Equal(cooldowns, skills.TotalCdTimeRadio[Skill1]);
        Assert.InRange(skills._LeftCdTimes[Skill1], 10 * cooldowns - 1.3f, 10 * cooldowns);
    }

    [Fact]
    public void The_public_cooldown_turns_the_dials_of_the_other_skills_once()
    {
        using var field = Open();
        var skills = Hero(field).SkillController!;
        skills.RequestUseSkill(Skill2);
        Assert.True(skills.IsSkillCdReady(Skill2)); // nothing is paid before the release
        Field.Step(0.3f);
        // Slow's public cooldown is 2 s and Chained's own is 10 s, so the dial is scaled by 10 / 2
        // = 5: 2 / 10 * 5 is one full turn. Free has no cooldown and gets 1, and the plain blow is
        // not held up.
        Assert.Equal((5f, 1f, 0f), (skills.LeftCdTimeRadio[Skill1], skills.LeftCdTimeRadio[Skill3], skills._LeftCdTimes[Attack1]));
        Assert.Equal(0, skills.RequestUseSkill(Skill1));
        Field.Step(2);
        Assert.Equal((true, false), (skills.IsSkillCdReady(Skill1), skills.IsSkillCdReady(Skill2)));

        skills.RequestUseSkill(Skill3); // it has no cooldown to divide by
        Field.Step(0.6f);
        Assert.Equal((true, 1f), (skills.IsSkillCdReady(Skill3), skills.TotalCdTimeRadio[Skill3]));
    }

    [Fact]
    public void A_new_body_and_a_raised_skill_change_nothing_else_in_a_fight()
    {
        using var field = Open();
        var hero = Hero(field);
        var (skills, mind) = (hero.SkillController!, hero.AiController);
        skills.RequestUseSkill(Skill2);
        Field.Step(0.6f);
        AppMap.Instance.me!.ReLoad();
        AppMap.Instance.me.LoadModelCallBack(Field.Body());
        Field.Step(1);
        Assert.Equal((hero, mind, skills), (AppMap.Instance.me.Controller, hero.AiController, hero.SkillController));
        // About 1.6 s have passed since the request. A cooldown begun again with the new body
        // would still stand at 9 s or more.
        Assert.InRange(skills._LeftCdTimes[Skill2], 8, 8.8f);
        // Index 3 held Slow. Its slot now gives Free, yet the running cooldown stays with the
        // slot, so swapping a skill does not make it ready.
        MeVo.instance.skills[3] = Free;
        skills.InitTotalCdTime();
        Assert.Equal((Free, false), (skills.SkillAt(Skill2), skills.IsSkillCdReady(Skill2)));
        Assert.Equal(0.5f, skills.RequestUseSkill(Skill3));
    }

    [Fact]
    public void One_skill_waits_for_a_blow_and_only_the_next_blow_cuts_in()
    {
        using var field = Open();
        var hero = Hero(field);
        var skills = hero.SkillController!;
        skills.RequestUseSkill(Attack1);
        Assert.Equal(0, skills.RequestUseSkill(Attack2)); // it has not landed yet
        Field.Step(0.37f);
        // Tuples are evaluated from left to right: Attack3 is refused because Attack1 was the last
        // blow, then Attack2 cuts in. On the next line Skill2 takes the one waiting place, so
        // Skill1 is turned away.
        Assert.Equal((0f, 0.5f), (skills.RequestUseSkill(Attack3), skills.RequestUseSkill(Attack2)));
        Assert.Equal((1f, 0f), (skills.RequestUseSkill(Skill2), skills.RequestUseSkill(Skill1)));
        hero.AttackController!.AddAttackList(new() { ActionType = ActionVo.ATTACK }, false);
        Field.Step(0.7f);
        Assert.Equal((SKILL2, 0), (hero.ACTControler!.State, hero.AttackController.AttackList.Count));
    }

    [Fact]
    public void A_cast_that_the_server_has_ordered_cools_nothing()
    {
        using var field = Open();
        var skills = Hero(field).SkillController!;
        skills.UseSkillById(Slow, Replayed);
        Field.Step(0.4f);
        // curDamage shows that the cast did take place, so the sum of zero does not come from a
        // refusal.
        Assert.Equal((Slow, 0f), (skills.curDamage.skillVo!.unikey, skills._LeftCdTimes.Sum()));
    }

    [Theory]
    [InlineData(false, 4)]
    [InlineData(true, 2)]
    public void Copies_that_nothing_can_kill_do_not_pile_up(bool isSynchronised, int left)
    {
        using var field = new Field(isSynchronised);
        var skills = field.EnterHero().SkillController!;
        for (var i = 0; i < 4; i++) skills.SplitFollow(new() { data_per = 5000 }, default);
        // data_per counts in ten-thousandths, so 5000 becomes 0.5.
        Assert.Equal(Enumerable.Repeat(0.5f, left), PlayerMgr.Instance.getFollowFromByMaster(1).Select(static copy => copy.damage_per));
        // PlayerMgr is a singleton, so the copies would outlast this test.
        PlayerMgr.Instance.removeFollowsByMaster(1, false);
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(3, 0)]
    [InlineData(4, 0)]
    [InlineData(5, 0)]
    public void A_buff_for_a_master_finds_nobody_when_a_player_casts_it(int whom, int found)
    {
        using var field = Open();
        Assert.Equal(found, Hero(field).SkillController!.GetEnemyDisplay(new() { type = 1, subtype = 14, buff_target = whom }, false).Count);
    }

    [Theory]
    [InlineData(NAME_IDLE, false, "attack attack", "attack")]
    [InlineData(NAME_ATTACK3, false, "run attack", "run attack")]
    [InlineData(NAME_ATTACK4, false, "attack", "")]
    [InlineData(NAME_ROLL, false, "attack death", "death")]
    [InlineData(NAME_ROLL, true, "attack run", "run")]
    [InlineData(NAME_SKILL4, true, "run", "")]
    public void A_player_takes_orders_by_what_it_does(string clip, bool isPush, string offered, string taken)
    {
        using var field = Open();
        var hero = Hero(field);
        hero.ACTControler!.SetImmediately(clip);
        // What is kept depends on the clip: at idle a second attack is dropped, in the third blow
        // both orders stay, and in a roll a push lets run in but still no attack.
        foreach (var order in offered.Split(' ')) hero.AttackController!.AddAttackList(new() { ActionType = order }, isPush);
        Assert.Equal(taken, string.Join(' ', hero.AttackController!.AttackList.Select(static order => order.ActionType)));
    }

    [Fact]
    public void Four_hits_harden_a_player_against_the_next_ones()
    {
        using var field = Open();
        var takes = Hero(field).BeAttackedController!;
        // The sequence is lazy: the six calls happen one after another while Assert compares, and
        // earlier hits decide the later answers.
        Assert.Equal([true, true, true, true, false, false], Enumerable.Range(0, 6).Select(_ => takes.CheckHurtStiff(Slow, false)));
        Field.Step(0.6f);
        Assert.True(takes.CheckHurtStiff(Slow, false));
        Assert.Equal(7000u, MeVo.instance.stiffOpp);
    }

    [Theory]
    [InlineData(12, 12)]
    [InlineData(12.7f, 12.44f)]
    [InlineData(14, 12.44f)] // a fence, with open ground behind
    public void A_glide_never_ends_in_a_wall_or_behind_it(float towards, float farthest)
    {
        using var field = Open();
        field.Close(20, 0, 40);
        var hero = Hero(field);
        ((PlayerBeAttackedController)hero.BeAttackedController!).MoveTo(0.6f, new(10, 0, towards));
        Field.Step(0.8f);
        // Row 20 covers z 12.4 to 13.02. The goal 12.7 lies inside it and 14 beyond, and both
        // glides must end at its near edge; the lower bound shows that he did get there.
        Assert.InRange(hero.Transform.Position.Z, farthest - 0.45f, farthest);
    }
}

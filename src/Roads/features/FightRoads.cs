using static com.world.bases.ActionState;

namespace Lanternvale.Roads;

/// <summary>The hero's own hands: blows, skills, the roll.</summary>
public sealed class FightRoads : FightingRoad
{
    private const uint Moth = 1001, Sergeant = 1013, OldTusk = 1007, Mimic = 1109;

    public void Field_four_blows_chain_and_the_server_pays_for_the_kill()
    {
        AsBeginner(map: Meadow, stage: At(OnMeadow(25, 25)));
        var moth = Summon(Moth);
        HashSet<int> blows = [];
        Press(Key.J);
        Strip("blow", 0.6f);
        Sent("13_11");
        Sent("13_12");
        Expect(() => moth.Monster!.CurHp < moth.Monster.Hp);

        var exp = Me.exp;
        StrikeUntil(() => !moth.IsAlive);
        Strip("kill", 1.5f);
        Expect(() => Me.exp > exp || Me.Level > 1);
        Sent("8_59"); // what it has dropped is picked up

        var sergeant = Summon(Sergeant);
        StrikeUntil(() => blows.Add(StateOf(AppMap.Instance.me!)) && blows.IsSupersetOf([ATTACK1, ATTACK2, ATTACK3, ATTACK4]), 4);
        Strip("fourth-blow", 0.6f);
        Expect(() => sergeant.Monster!.CurHp < sergeant.Monster.Hp);
    }

    public void Any_steady_tapping_gets_through_the_chain_of_the_lanternguard() => TapAtEveryPace(job: 1, ATTACK4);

    public void Any_steady_tapping_gets_through_the_chain_of_the_wickwitch() => TapAtEveryPace(job: 2, ATTACK3);

    public void Any_steady_tapping_gets_through_the_chain_of_the_duskrunner() => TapAtEveryPace(job: 3, ATTACK4);

    public void Skills_of_the_lanternguard() => CastAll(job: 1);

    public void Skills_of_the_wickwitch() => CastAll(job: 2);

    public void Skills_of_the_duskrunner() => CastAll(job: 3);

    public void Skills_are_refused_without_mana()
    {
        AsBeginner(map: DrillYard, level: 4);
        Expect(() => MySkills.SkillMpCost[SkillController.Skill1] > 1);
        Me.CurMp = 1;
        Stays(() => StateOf(AppMap.Instance.me!), () => Press(Key.K));
        Toast("SkillController_300");
        Expect(() => MySkills.IsSkillCdReady(SkillController.Skill1));
    }

    public void Chain_of_three_casts_doubles_the_cooldown()
    {
        AsBeginner(map: DrillYard, level: 20);
        var slot = Enumerable.Range(SkillController.Skill1, 4).First(slot => MySkills.RowAt(slot)!.continue_use_times == 3);
        var key = SkillKeys[slot - SkillController.Skill1];
        for (var cast = 0; cast < 3; cast++)
        {
            Expect(() => MySkills.IsSkillCdReady(slot) && StateOf(AppMap.Instance.me!) == IDLE);
            Falls(() => Me.CurMp, () => Press(key));
        }
        Expect(() => MySkills.TotalCdTimeRadio[slot], 2);
        Expect(() => MySkills._LeftCdTimes[slot] > 1.9f * MySkills._TotalCdTimes[slot]);
    }

    public void Roll_out_of_a_warning_and_the_blow_misses()
    {
        AsBeginner(map: DrillYard, level: 20, stage: At(InYard(30, 23)));
        var boar = Summon(OldTusk, right: -2.5f);
        var mind = (MonsterAiController)boar.Controller!.AiController!;
        Until(() => mind._isWarning);
        var health = Me.CurHp;
        Strip("warning", 0.6f, 3);
        Hold(Key.D);
        Press(Key.Space);
        Release();
        Expect(() => StateOf(AppMap.Instance.me!), ROLL);
        Strip("roll", 1.2f);
        Expect(() => boar.Controller.SkillController!.curDamage is { skillVo.warn_time: > 0, checkedTime: 1 });
        Expect(() => Me.CurHp, health);

        Until(() => mind._isWarning); // whoever stays is hit
        health = Me.CurHp;
        Strip("stays", 2.1f);
        Expect(() => Me.CurHp < health);
    }

    public void Dungeon_monsters_flinch_fly_shed_goods_and_die_once()
    {
        AsBeginner(map: DrillYard, level: 8, stage: At(InYard(30, 20)));
        var mimic = Summon(Mimic);
        var vo = mimic.Monster!;
        StrikeUntil(() => StateOf(mimic) == HURT1);
        Strip("flinch", 0.5f);
        Expect(() => StateOf(AppMap.Instance.me!) is IDLE or RUN);
        Press(Key.U);
        Expect(() => StateOf(mimic), FLOAT);
        Strip("knocked-up", 0.9f);
        var mind = (MonsterAiController)mimic.Controller!.AiController!;
        StrikeUntil(() => vo.CurHp == 0);
        Expect(() => mind.GetDropItems().Count, 1);
        Strip("death", 1.2f);
        Expect(() => !mimic.IsUsing);
        Expect(() => TimesSent("4_12"), 1);
    }

    private static readonly Key[] SkillKeys = [Key.K, Key.U, Key.I, Key.O];

    /// <summary>From ten taps a second down to little more than two; the chain must not fall back to its first blow on the way.</summary>
    private void TapAtEveryPace(int job, int lastBlow)
    {
        const int framesOfAPress = 3, slowest = 13;
        AsBeginner(job, DrillYard, level: 20, stage: At(InYard(30, 23)));
        for (var frames = framesOfAPress; frames <= slowest; frames++)
        {
            Expect(() => StateOf(AppMap.Instance.me!), IDLE);
            while (StateOf(AppMap.Instance.me!) != lastBlow)
            {
                Trip.Hand.Press(Key.J);
                for (var frame = framesOfAPress; frame < frames; frame++) Trip.Step();
                if (!IsAttack(StateOf(AppMap.Instance.me!))) Fail($"the chain breaks with a tap every {frames} frames");
                if (Clock.Time > 60) Fail($"the chain does not go on with a tap every {frames} frames");
            }
        }
    }

    private void CastAll(int job)
    {
        AsBeginner(job, DrillYard, level: 20, stage: At(InYard(30, 23)));
        MonsterDisplay[] targets = [Summon(Sergeant, 2), Summon(Sergeant, 3, 1.2f), Summon(Sergeant, 3, -1.2f)];
        ulong Left() => targets.Aggregate(0ul, static (sum, target) => sum + target.Monster!.CurHp);
        Falls(Left, () => Press(Key.J));
        Strip("blow", 0.4f, 3);
        foreach (var (place, key) in SkillKeys.Index())
        {
            var slot = SkillController.Skill1 + place;
            var mana = Me.CurMp;
            var left = Left();
            WalkTo(targets[0].Place - Right * 1.6f, 0.5f);
            Until(() => MySkills.IsSkillCdReady(slot) && StateOf(AppMap.Instance.me!) == IDLE);
            Press(key);
            Strip($"skill-{key}", 1.5f);
            Expect(() => Me.CurMp < mana && !MySkills.IsSkillCdReady(slot));
            Expect(() => Left() < left || Me.BufferCount > 0 || AppMap.Instance.followList.Count > 0);
        }
    }
}

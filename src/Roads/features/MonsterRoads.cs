using static com.world.bases.ActionState;
using Status = com.world.bases.MonsterAiController.MonsterStatus;

namespace Lanternvale.Roads;

/// <summary>What monsters do, by the client's own mind and by the server's.</summary>
public sealed class MonsterRoads : FightingRoad
{
    private const uint
        Moth = 1001,
        Wolf = 1006,
        LongNight = 910000,
        Dog = 1101,
        Imp = 1102,
        Lurker = 1103,
        ShyRat = 1104,
        Sentry = 1105,
        Runner = 1106,
        Mayfly = 1107,
        Puffcap = 1108,
        OakPost = 1110,
        Drillmaster = 1112,
        HeadsUp = 80007,
        LastLesson = 80011;

    public void Monsters_notice_chase_bite_and_go_home()
    {
        AsBeginner(map: DrillYard, level: 20, stage: At(InYard(39, 36)));
        var dog = Nearest(Dog);
        var (mind, home) = (MindOf(dog), dog.Place);
        Until(() => mind.IsRunAI);
        Hold(Key.D);
        Expect(() => dog.Controller!.GoGTH!.ActiveSelf);
        Release();
        Strip("notices", 1.8f);
        Until(() => Me.CurHp < Me.Hp, 10);
        WalkTo(InYard(30, 36));
        Until(() => mind._currentStatus == Status.STATUS_CRUISE, 15);
        Expect(() => Apart(dog.Place, home) < 5);
    }

    public void Monsters_of_the_server_chase_bite_and_go_home()
    {
        AsBeginner(map: Meadow, level: 20, stage: At(OnMeadow(25, 25)));
        var wolf = Summon(Wolf, right: -4);
        var home = wolf.Place;
        Strip("chase", 2.4f);
        Until(() => Me.CurHp < Me.Hp, 10);
        Sent("13_28");
        WalkTo(OnMeadow(44, 13));
        Until(() => Away(wolf) > 14 && Apart(wolf.Place, home) < 5, 20);
    }

    public void Monsters_of_the_server_give_warning()
    {
        AsVeteran(map: Meadow, stage: At(OnMeadow(26, 9)));
        var boss = Summon(LongNight, right: -3);
        Until(() => MindOf(boss)._isWarning, 10);
        var health = Me.CurHp;
        Strip("warning", 3.3f);
        Expect(() => Me.CurHp, health);
        Strip("blow", 1.8f);
        Expect(() => boss.Controller!.SkillController!.curDamage.skillVo?.unikey, LastLesson);
        Expect(() => Me.CurHp < health);

        WalkTo(Here + Right * 5);
        Until(() => boss.Controller!.SkillController!.curDamage.skillVo?.unikey == HeadsUp);
        Falls(() => Me.CurHp, () => Strip("rock", 1.5f));
    }

    public void A_charmed_monster_turns_on_its_charmer()
    {
        const uint smitten = 100033;
        AsBeginner(map: DrillYard, level: 20, stage: At(InYard(30, 23)));
        var (post, dog) = (Summon(OakPost, 3.5f), Summon(Dog, 1.5f));
        Open(() => BuffMode.Instance.AddBuff(smitten, 1, dog, false, post));
        dog.Monster!.Buffer[0].endTime += 10;
        var health = Me.CurHp;
        Until(() => IsAttack(StateOf(dog)), 8);
        Expect(() => Vector3.Dot(dog.GoBase.Transform.Forward, Vector3.Normalize(post.Place - dog.Place)) > 0.9f && Me.CurHp == health);
        Until(() => !dog.Monster.IsCharm() && Me.CurHp < health, 25);
    }

    public void Whoever_finds_the_way_barred_sets_out_when_it_opens()
    {
        OnEmptyField(keepsFolk: true);
        Hero.Place!.Folk[0].Stay(60);
        Until(() => AppMap.Instance.GetPlayer(Hero.Place.Folk[0].Hero.Id) is { Controller: ActionControler });
        var other = (ActionControler)AppMap.Instance.GetPlayer(Hero.Place.Folk[0].Hero.Id)!.Controller!;
        Until(() => !other.IsWalking);
        var (from, goal) = (other.Transform.Position, other.Transform.Position + Right * 6);
        void Bar(bool isOpen)
        {
            for (var x = -5; x <= 5; x++)
                for (var z = -5; z <= 5; z++)
                    if (Math.Max(Math.Abs(x), Math.Abs(z)) >= 3)
                        AutoRoad.GetAstar().setTileWalkable(TileConstant.ToTile(from.X) + x, TileConstant.ToTile(from.Z) + z, isOpen);
        }
        Bar(isOpen: false);
        other.SetAutoRunEndPosition(goal.X, goal.Z);
        Wait(2);
        Expect(() => Apart(other.Transform.Position, from) < 1);
        Bar(isOpen: true);
        Until(() => Apart(other.Transform.Position, goal) < 1, 8);
    }

    public void Invented_players_hunt_with_their_pets()
    {
        AsBeginner(map: Meadow, stage: At(OnMeadow(25, 18)));
        PlayerDisplay? Hunter() =>
            AppMap.Instance.playerList.Find(static player => player is not MeDisplay && player.Controller != null && IsAttack(StateOf(player)));
        Until(() => Hunter() != null);
        var hunter = Hunter()!;
        Until(() => hunter.PetList is [{ Controller: not null } pet] && IsAttack(StateOf(pet)));
        WalkTo(hunter.Place, near: 4);
        Strip("hunt", 2.4f);
        Until(() => Hero.Place!.Beasts.Exists(static beast => !beast.IsAlive));
    }

    public void Drill_map_is_reached_from_the_meadow()
    {
        AsVeteran(map: Meadow, stage: At(OnMeadow(50, 12)));
        var gate = AppMap.Instance.GetMapPointByMapid(DrillYard)!;
        WalkTo(new(gate.x, 0, gate.z), near: 0.2f);
        Arrive(DrillYard);
        Nearest(Drillmaster);
        Station("yard");
    }

    public void Drill_map_monsters_run_to_a_goal_expire_and_circle()
    {
        AsVeteran(map: DrillYard, stage: At(InYard(33, 21)));
        var runner = Nearest(Runner);
        var mayfly = Nearest(Mayfly);
        var sentry = Nearest(Sentry);
        Expect(() => mayfly.Controller!.GoLifeTime is { ActiveSelf: true } label && label.Get<Label>("text")!.Text.EndsWith('s'));
        Station("mayfly");
        Until(() => !mayfly.IsUsing, 30);

        var middle = new Vector3(22, 0, 53) * TileConstant.TILE_SIZE;
        HashSet<(bool, bool)> quarters = [];
        Until(() => quarters.Add((sentry.Place.X > middle.X, sentry.Place.Z > middle.Z)) && quarters.Count == 4, 30);
        Expect(() => Math.Abs(Apart(sentry.Place, middle) - 5 * TileConstant.TILE_SIZE) < 0.3f);
        Until(() => runner.Monster!.CurHp == 0, 40);
        Expect(() => Apart(runner.Place, InYard(0, 30)) < 4);
    }

    public void Drill_map_monsters_flee_appear_shoot_and_explode()
    {
        AsBeginner(map: DrillYard, level: 20, stage: At(InYard(30, 23)));
        var rat = Summon(ShyRat);
        Until(() => Away(rat) > 5, 10);

        var puffcap = Summon(Puffcap);
        StrikeUntil(() => !puffcap.IsAlive);
        var (health, stood) = (Me.CurHp, Here);
        Strip("blast", 1.2f);
        Expect(() => Me.CurHp < health && Here != stood);

        var lurker = Summon(Lurker, -3);
        Expect(() => lurker.isTransparent);
        Expect(() => !lurker.isTransparent);
        StrikeUntil(() => !lurker.IsAlive);

        var post = Summon(OakPost);
        StrikeUntil(() => post.Monster!.CurHp < post.Monster.Hp);
        Expect(() => post.Monster!.CurHp, post.Monster!.Hp - 1);

        var imp = Summon(Imp, 4);
        HashSet<uint?> casts = [];
        Until(() => IsAttack(StateOf(imp)));
        Strip("imp", 1.2f);
        Until(() => casts.Add(imp.Controller!.SkillController!.curDamage.skillVo?.unikey) && casts.IsSupersetOf([80002, 80004]), 20);
        Strip("imp-sneezes", 1.2f);
    }

    public void A_body_that_nobody_aimed_at_can_be_struck_in_its_next_life()
    {
        AsBeginner(map: DrillYard, level: 20, stage: At(InYard(30, 23)));
        var sentry = Summon(Sentry);
        MonsterMgr.Instance.RemoveMonster($"{sentry.Vo!.Id}");
        var moth = Summon(Moth);
        Expect(() => moth == sentry);
        StrikeUntil(() => !moth.IsAlive);
    }

    public void The_next_one_of_a_kind_waits_for_a_moment_too()
    {
        AsBeginner(map: DrillYard, level: 20, stage: At(InYard(30, 23)));
        var dog = Summon(Dog);
        Until(() => MindOf(dog).IsAi);
        MonsterMgr.Instance.RemoveMonster($"{dog.Vo!.Id}");
        var next = Summon(Dog);
        Expect(() => next == dog && !MindOf(dog).IsAi);
        Until(() => MindOf(dog).IsAi);
    }

    public void Drill_map_boss_casts_by_weights_and_once_at_low_health()
    {
        AsVeteran(map: DrillYard, stage: At(InYard(30, 9)));
        var boss = Nearest(Drillmaster);
        var skills = boss.Controller!.SkillController!;
        HashSet<uint> seen = [];
        while (seen.Count < skills.LearnedSkillList.Count)
        {
            Me.CurHp = Me.Hp;
            Until(() => skills.curDamage.skillVo is { } cast && seen.Add(cast.unikey), 400);
            Strip(skills.curDamage.skillVo!.name.Replace(' ', '-'), 1.5f);
            WalkTo(InYard(30, 8));
        }
        Expect(() => !seen.Contains(LastLesson));

        boss.Monster!.CurHp = boss.Monster.Hp * 3 / 10 - 1;
        Until(() => skills.curDamage.skillVo!.unikey == LastLesson, 10);
        Strip("last-lesson", 0.9f);
        Expect(() => MindOf(boss).getAiBehaviour().Count, 0);
    }

    private static MonsterAiController MindOf(MonsterDisplay monster) => (MonsterAiController)monster.Controller!.AiController!;
}

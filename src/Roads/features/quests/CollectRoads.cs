namespace Lanternvale.Roads;

public sealed class CollectRoads : FightingRoad
{
    private static readonly Vector3 Wick = OnMeadow(5, 6), Nearby = OnMeadow(8, 6);

    public void A_wick_is_gathered_unless_the_hero_walks_away()
    {
        AsVeteran(map: Meadow, stage: At(Nearby));
        var before = InBag(CollectRules.Loot);
        WalkTo(Wick, near: 1);
        See("collect/foreground");
        Hold(Key.D, 0.8f);
        Sent("62_3");
        Gone("collect/foreground");
        Expect(() => InBag(CollectRules.Loot), before);

        WalkTo(Wick, near: 1);
        Reads("collect/ts", "Picking a wick");
        Wait(1);
        Station("gathering");
        Opened<CommonNewItemsAlertView>();
        Expect(() => InBag(CollectRules.Loot) == before + 1 && Hero.Done<Gathered>().Ever == 1 && !CollectMode.Instance.IsCollecting());
    }

    public void Whoever_only_passes_a_wick_leaves_it_alone()
    {
        AsVeteran(map: Meadow, stage: At(Nearby));
        Hold(Key.A, 1.5f);
        Expect(static () => Apart(Here, Wick) > 1.1f && Here.X < Wick.X);
        NotSent("62_1");
    }

    public void Whoever_reads_meanwhile_is_told_in_passing()
    {
        AsVeteran(map: Meadow, stage: At(Nearby));
        WalkTo(Wick, near: 1);
        See("collect/foreground");
        Open<MailView>();
        Toast("CollectControl_600");
        Expect(() => !IsOpen<CommonNewItemsAlertView>());
    }

    public void A_glowworm_is_caught_only_from_near()
    {
        AsVeteran(map: Meadow, stage: At(OnMeadow(26, 12)));
        var (near, far) = (Glowworm(tilesAway: 2), Glowworm(tilesAway: 9));
        Open(() => CollectMode.Instance.CollectIn(far.Vo!, CollectType.Monster));
        Refused(No.TooFar);
        Expect(() => CollectMode.Instance.isCollect);

        Open(() => CollectMode.Instance.CollectIn(near.Vo!, CollectType.Monster));
        Reads("collect/ts", "CollectView_100");
        Opened<CommonNewItemsAlertView>();
        Expect(() => !CollectMode.Instance.isCollect && !near.IsAlive);
    }

    public void A_glowworm_that_a_task_wants_is_caught_by_walking_up_to_it()
    {
        const uint readingLamp = 300003;
        AsBeginner(map: Meadow, level: 40, stage: static hero =>
        {
            At(OnMeadow(23, 9))(hero);
            TaskRules.StartAt(hero, TaskModel.EndOfTheLine);
            TaskRules.StartAt(hero, readingLamp);
        });
        Expect(() => TaskModel.Instance.IsCollectionMonster(1220));
        var worm = Glowworm(tilesAway: 4);
        WalkTo(worm.Place, near: 1);
        See("collect/foreground");
        Wait(1);
        Hold(Key.D, 1);
        Sent("62_3");
        Gone("collect/foreground");

        WalkTo(worm.Place, near: 1);
        See("collect/foreground");
        Station("catching");
        Expect(() => !worm.IsAlive && !TaskModel.Instance.IsCollectionMonster(1220));
    }

    public void Who_signs_in_again_while_he_catches_one_can_catch_the_next()
    {
        const uint readingLamp = 300003;
        AsBeginner(map: Meadow, level: 40, stage: static hero =>
        {
            At(OnMeadow(23, 9))(hero);
            TaskRules.StartAt(hero, TaskModel.EndOfTheLine);
            TaskRules.StartAt(hero, readingLamp);
        });
        WalkTo(Glowworm(tilesAway: 4).Place, near: 1);
        See("collect/foreground");
        SignInAgain();
        Expect(() => TaskModel.Instance.IsCollectionMonster(1220));
        WalkTo(Glowworm(tilesAway: 4).Place, near: 1);
        See("collect/foreground");
    }

    private MonsterDisplay Glowworm(int tilesAway)
    {
        var id = $"{Hero.Place!.Spawn(1220, new(Hero.X + tilesAway, Hero.Y)).Id}";
        Until(() => AppMap.Instance.GetMonster(id)?.Controller != null, 20);
        return AppMap.Instance.GetMonster(id)!;
    }
}

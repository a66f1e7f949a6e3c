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

    private MonsterDisplay Glowworm(int tilesAway)
    {
        var id = $"{Hero.Place!.Spawn(1220, new(Hero.X + tilesAway, Hero.Y)).Id}";
        Until(() => AppMap.Instance.GetMonster(id)?.Controller != null, 20);
        return AppMap.Instance.GetMonster(id)!;
    }
}

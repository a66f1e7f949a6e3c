namespace Lanternvale.Roads;

public sealed class CollectRoads : FightingRoad
{
    private static readonly Vector3 Wick = OnMeadow(9, 14), Road = OnMeadow(14, 12);

    public void A_wick_is_gathered_unless_the_hero_walks_away()
    {
        AsVeteran(map: Meadow, stage: At(Road));
        var before = InBag(CollectRules.Loot);
        WalkTo(Wick, near: 0.6f);
        See("collect/foreground");
        Hold(Key.D, 0.8f);
        Sent("62_3");
        Gone("collect/foreground");
        Expect(() => InBag(CollectRules.Loot), before);

        WalkTo(Wick, near: 0.6f);
        Reads("collect/ts", "Picking up a wick");
        Wait(1);
        Station("gathering");
        Opened<CommonNewItemsAlertView>();
        Expect(() => InBag(CollectRules.Loot) == before + 1 && Hero.Done<Gathered>().Ever == 1 && !CollectMode.Instance.IsCollecting());
    }

    public void A_glowworm_is_caught_only_from_near()
    {
        AsVeteran(map: Meadow, stage: At(OnMeadow(29, 28)));
        var near = Summon(1220, right: 1);
        var far = Summon(1220, right: 7);
        Open(() => CollectMode.Instance.CollectIn(far.Vo!, CollectType.Monster));
        Refused(No.TooFar);
        Expect(() => CollectMode.Instance.isCollect);

        Open(() => CollectMode.Instance.CollectIn(near.Vo!, CollectType.Monster));
        Reads("collect/ts", "CollectView_100");
        Opened<CommonNewItemsAlertView>();
        Expect(() => !CollectMode.Instance.isCollect && !near.IsAlive);
    }
}

namespace Lanternvale.Roads;

public sealed class AwakeningFightRoads : FightingRoad
{
    private const uint Sergeant = 1013, PastItsTask = 100060;

    private static FightAwakeMode Mode => FightAwakeMode.Instance;
    private static FollowDisplay? Spirit => AppMap.Instance.followList.Find(static copy => copy.playerVo!.followMasterId == Me.Id);

    public void The_spirit_fights_until_its_anger_is_spent_and_then_rests()
    {
        OnEmptyField(stage: static hero => SpiritTrack.One.Reach(hero, 3).Look = 3);
        Hero.Give(Item(GoodsConst.ANGER_MEDICINE));
        Push(new TaskInfoMsg_6_1 { nextId = PastItsTask });
        Click("btn_fa");
        Expect(() => Spirit?.playerVo!.FightSpirit is { lvl: 3 });
        Falls(() => Mode.SpiritAnger, () => Wait(2));

        var sergeant = Summon(Sergeant, 2);
        Until(() => ActionState.IsAttack(StateOf(Spirit!)), 10);
        Falls(() => sergeant.Monster!.CurHp, () => Strip("fight", 1.8f));
        Until(() => Spirit == null && !Me.isHaveFightSpirit, SummonRules.Stays);

        Open(() => FightAwakeControl.Instance.SetWork(1));
        Refused(SummonRules.Resting);
        Click("btn_fa");
        NotSent("108_3");
        Click("eatview/item2");
        Expect(() => Mode.FightSpiritCd <= ServerTime.Instance.Timestamp);
    }
}

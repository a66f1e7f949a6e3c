namespace Lanternvale.Roads;

public sealed class TrapRoads : FightingRoad
{
    private const uint
        Wick = 2,
        Embers = 101,
        Sink = 102,
        Frost = 103,
        Wind = 104,
        Lamp = 105,
        Vent = 106,
        Fountain = 107,
        Spores = 108,
        Crate = 109,
        Oil = 110,
        Barricade = 111,
        Bread = 112;

    public void Ground_hurts_drains_slows_and_speeds()
    {
        AsBeginner(map: DrillYard, level: 20, stage: At(InYard(9, 36)));
        Falls(() => Me.CurHp, () => StepOn(Embers));
        Strip("embers", 0.6f, 3);
        Falls(() => Me.CurMp, () => StepOn(Sink));
        Station("sink");
        StepOn(Frost);
        Expect(() => MyBody.MoveSpeedRadio, 0.5f);
        StepOn(Wind);
        Expect(() => MyBody.MoveSpeedRadio, 1.6f);
        Station("wind");
        WalkTo(InYard(11, 25));
        Expect(() => MyBody.MoveSpeedRadio, 1);

        var health = Me.CurHp;
        Until(() => Apart(Trap(Lamp).Place, Here) < 0.01f, 95); // it finds the hero anywhere
        Strip("lamp", 2.1f);
        Expect(() => Me.CurHp, health - Me.Hp * 3 / 100);
    }

    public void Some_come_and_go_with_fire_gold_or_poison()
    {
        AsBeginner(map: DrillYard, level: 20, stage: At(InYard(18, 34)));
        Falls(() => Me.CurHp, () => StepOn(Vent));
        Strip("vent", 3.5f, 9);
        Rises(() => Me.gold, () => StepOn(Fountain));
        Station("fountain");
        Rises(() => Me.BufferCount, () => StepOn(Spores));
        Station("spores");
    }

    public void Things_break_and_a_barrier_lets_the_hero_through()
    {
        AsBeginner(map: DrillYard, level: 20, stage: At(InYard(20, 28)));
        var drops = DisplayCreater.DropID;
        Break(Crate);
        Expect(() => DisplayCreater.DropID > drops);
        Falls(() => Me.CurHp, () => Break(Oil));

        var gate = Trap(Barricade).Place;
        WalkTo(gate - Up * 2.8f, 0.7f);
        Station("barricade");
        Expect(() => !MapParser.Instance.isCanMove(gate.X, gate.Z));
        Break(Barricade);
        Hold(Key.W, 1.3f);
        Expect(() => Vector3.Dot(Here - gate, Up) > 1);
    }

    public void Bread_is_taken_and_a_wick_offered_for_gathering()
    {
        AsBeginner(map: DrillYard, level: 20, stage: At(InYard(22, 23)));
        Station("bread");
        Rises(() => Me.BufferCount, () => StepOn(Bread));
        Expect(() => !AppMap.Instance.trapList.Exists(static trap => trap.GetTrapVo()!.TrapId == Bread));

        object? offered = null;
        CollectMode.Instance.dataUpdatedWithParam += (_, code, thing) => offered = code == CollectMode.EVENT_COLLECTIN_TRAP ? thing : offered;
        StepOn(Wick);
        Expect(() => offered == Trap(Wick).Vo);
        Station("wick");
    }

    private TrapDisplay Trap(uint kind)
    {
        TrapDisplay? Find() => AppMap.Instance.trapList.Find(trap => trap.GetTrapVo()!.TrapId == kind && trap.trapController != null);
        if (Find() == null) Expect(() => Find() != null);
        return Find()!;
    }

    private void StepOn(uint kind) => WalkTo(Trap(kind).Place, 0.6f);

    private void Break(uint kind)
    {
        var thing = Trap(kind);
        var (trap, name) = (thing.trapController!, thing.GetTrapVo()!.SysTrapVo!.name);
        WalkTo(thing.Place - Up * 4, 0.7f);
        Hold(Key.W, 0.3f);
        StrikeUntil(() => trap.isRemoved, 6);
        Strip(name.Replace(' ', '-'), 0.9f);
        Expect(() => !AppMap.Instance.trapList.Contains(thing));
    }
}

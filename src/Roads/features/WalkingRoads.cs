using PracticeSpot = Lanternvale.PracticeServer.Map.Spot;

namespace Lanternvale.Roads;

/// <summary>How the player leads the hero about.</summary>
public sealed class WalkingRoads : FightingRoad
{
    private const uint Town = 10000, GullRock = 11111;

    public void A_key_held_on_from_the_last_map_shuts_no_gate_but_the_way_back()
    {
        AsVeteran(map: GullRock);
        Hold(Key.S);
        var above = InTown(21, 34) * TileConstant.TILE_SIZE3D;
        Open(() => Hero.SendTo(new PracticeSpot(Town, (ushort)above.X, (ushort)above.Z)));
        Arrive(Meadow, 20);
    }

    public void A_way_that_begins_on_an_unknown_map_leads_through_its_only_gate()
    {
        AsBeginner(map: DrillYard, level: 20);
        Open(static () => AutoRoad.MoveToNpc(100001, isTask: false));
        Arrive(Town, 90);
    }

    public void A_held_blow_goes_on_when_a_window_has_closed()
    {
        AsVeteran(map: Meadow, stage: At(OnMeadow(23, 9)));
        Hold(Key.J);
        Until(IsStriking);
        Open<GoodsView>();
        Until(() => !IsStriking());
        Open(GoodsView.Instance.CloseView);
        Until(IsStriking);

        bool IsStriking() => ActionState.IsAttack(MyBody.ACTControler!.State);
    }

    public void An_order_to_walk_waits_for_the_end_of_a_blow()
    {
        AsVeteran(map: Meadow, stage: At(OnMeadow(23, 9)));
        var goal = OnMeadow(30, 9) * TileConstant.TILE_SIZE3D;
        Press(Key.J);
        Expect(() => !MyBody.isCanMove());
        Open(() => AutoRoad.moveTo(new RunPathVo(Meadow, goal.X, goal.Z)));
        Until(() => Apart(Here, OnMeadow(30, 9)) < 1 && !AutoRoad.isRoading, 10);
        Press(Key.J);
        Expect(() => !MyBody.isCanMove());
        Tap(OnMeadow(26, 9));
        Until(() => Apart(Here, OnMeadow(26, 9)) < 1, 10);
    }

    public void Whoever_walks_and_fights_by_the_keys_is_left_alone_also_the_next_time()
    {
        AsBeginner(map: Meadow, level: 5, stage: At(OnMeadow(23, 9)));
        var account = Hero.Session!.Account;
        Hold(Key.D, 1);
        Press(Key.J);
        Expect(static () => BattleMode.Instance is { WalksByHand: true, FightsByHand: true });
        Open(static () => AppNet.main.ShowSDKLoginView(true));
        Opened<LoginView>(20);
        Trip.SignIn(account, world: 1, new(IsVeteran: false));
        Expect(static () => BattleMode.Instance is { WalksByHand: true, FightsByHand: true });
    }
}

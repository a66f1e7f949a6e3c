using com.game.module.Map;
using PracticeSpot = Lanternvale.PracticeServer.Map.Spot;

namespace Lanternvale.Roads;

/// <summary>How the player leads the hero about.</summary>
public sealed class WalkingRoads : FightingRoad
{
    private const uint Town = 10000, GullRock = 11111, Moss = 100004;

    public void A_key_held_on_from_the_last_map_shuts_no_gate_but_the_way_back()
    {
        AsVeteran(map: GullRock);
        Hold(Key.S);
        var above = InTown(21, 34) * TileConstant.TILE_SIZE3D;
        Open(() => Hero.SendTo(new PracticeSpot(Town, (ushort)above.X, (ushort)above.Z)));
        Opened<MailView>(20).CloseView(); // it holds him up
        Arrive(Meadow, 20);
    }

    public void A_way_that_begins_on_an_unknown_map_leads_through_its_only_gate()
    {
        AsBeginner(map: DrillYard, level: 20);
        Open(static () => AutoRoad.MoveToNpc(100001, isTask: false));
        Arrive(Town, 90);
    }

    public void A_way_over_several_maps_ends_where_the_player_sends_the_hero_elsewhere()
    {
        const uint mothwood = 10002;
        AsVeteran(map: Town);
        Click("container/btn_map");
        Click("toggleWorld");
        Click("worldMap/8"); // beyond Mothwood
        Closed<MapView>();
        Click("container/btn_map");
        ClickPicture("gate", beside: "To Mothwood");
        Arrive(mothwood, 60);
        Stays(static () => Here, () => Wait(2));
    }

    public void A_held_blow_goes_on_when_a_window_has_closed() => GoesOnBehindNoWindow(Key.J, static () => ActionState.IsAttack(MyBody.ACTControler!.State));

    public void A_held_step_goes_on_when_a_window_has_closed() => GoesOnBehindNoWindow(Key.D, static () => MyBody.IsWalking);

    public void The_panel_of_a_fight_leaves_the_keys_to_the_hero()
    {
        AsVeteran(map: MapTypeConst.LEVELING_PLACE);
        Opened<LevelingPlaceView>();
        var from = Here;
        Hold(Key.D, 1);
        Expect(() => Apart(from, Here) > 1);
    }

    public void Whoever_is_bitten_while_he_reads_strikes_back()
    {
        AsBeginner(map: Meadow, level: 12, stage: At(OnMeadow(12, 27)));
        var from = Here;
        MyBody.AiController!.SetTaskMonster(new(0, monsterId: 1001, default)); // he was on his way to others
        Open<GoodsView>();
        Until(static () => Me.CurHp < Me.Hp, 30);
        Until(() => Hero.Done<Slain>().Ever > 0, 30);
        Wait(40);
        Expect(() => Apart(from, Here) < 10); // he leaps at what bites him, and goes hunting nowhere
        Click("BagView/btn_close");
        Until(static () => MyBody.AiController is { isHalfAi: false });
        Expect(static () => MyBody.AiController!.taskMonster?.monsterId, 1001u);
    }

    public void Whoever_is_asked_by_another_goes_on_fighting_himself()
    {
        AsBeginner(map: Meadow, level: 12, stage: At(OnMeadow(12, 27)));
        Open(static () => Questions.PassOn("Wren asks whether you come along.", static _ => { }, "Yes", "No"));
        Until(static () => Me.CurHp < Me.Hp, 30);
        Stays(() => Hero.Done<Slain>().Ever, () => Wait(8));
    }

    public void What_is_given_behind_anothers_question_waits_for_the_answer_and_holds_up_nobody()
    {
        AsBeginner(map: Meadow, level: 25, stage: At(OnMeadow(23, 9)));
        Open(static () => Questions.PassOn("Wren asks whether you come along.", static _ => { }, "Yes", "No"));
        CommonNewItemsAlertView.Instance.Show([Rewards.One(100002)]);
        Wait(CommonNewItemsAlertView.UsualSeconds + 2);
        var from = Here;
        Hold(Key.D, 1);
        Expect(() => Apart(from, Here) > 1);
        Opened<CommonNewItemsAlertView>();
        Cancel();
        Closed<CommonNewItemsAlertView>();
    }

    public void Nobody_strikes_or_goes_back_to_his_hunt_in_the_middle_of_a_talk()
    {
        AsBeginner(map: Meadow, level: 25, stage: At(OnMeadow(23, 9)));
        Click("btn_daguai");
        Until(static () => ActionState.IsAttack(MyBody.ACTControler!.State), 30);
        Click("container/btn_map");
        Click($"subType/{Moss}");
        Click("MapView/btnClose");
        Opened<NpcDialogView>(60);
        Stays(static () => ActionState.IsAttack(MyBody.ACTControler!.State), () => Press(Key.J));
        Stays(static () => Here, () => Wait(8));
    }

    public void Whoever_strikes_back_behind_the_map_goes_where_it_sends_him()
    {
        AsBeginner(map: Meadow, level: 12, stage: At(OnMeadow(12, 27)));
        Click("container/btn_map");
        Until(static () => MyBody.AiController is { isHalfAi: true }, 30);
        Click($"subType/{Moss}");
        Until(static () => AutoRoad.IsOnErrand, 2);
        Until(static () => Apart(Here, AppMap.Instance.GetNpcDisplay(Moss)!.Place) < 2, 10);
        Opened<NpcDialogView>();
        Closed<MapView>(); // he is found
    }

    public void Whoever_strikes_back_is_done_with_it_on_the_next_map()
    {
        const uint Mothwood = 10002;
        AsBeginner(map: Meadow, level: 12, stage: At(OnMeadow(12, 27)));
        Open<GoodsView>();
        Until(static () => MyBody.AiController is { isHalfAi: true }, 30);
        Open(static () => MapMode.Instance.changeScene(Mothwood));
        Arrive(Mothwood);
        Expect(static () => MyBody.AiController is { isHalfAi: false });
    }

    public void A_click_on_the_ground_walks_when_a_fight_has_been_stopped()
    {
        AsBeginner(map: Meadow, level: 25, stage: At(OnMeadow(23, 9)));
        Click("btn_daguai");
        Until(static () => ActionState.IsAttack(MyBody.ACTControler!.State), 30);
        Click("btn_daguai");
        Expect(static () => MyBody.isCanMove() && !MyBody.IsWalking);
        var goal = Here + Right * 3;
        Tap(goal);
        Until(() => Apart(Here, goal) < 1, 5);
    }

    public void Whoever_fights_on_the_way_to_somebody_talks_to_nobody()
    {
        AsBeginner(map: Meadow, level: 34, stage: At(new(TileConstant.ToWorld(37), 0, TileConstant.ToWorld(60))));
        Click("container/btn_map");
        Click($"subType/{Moss}");
        if (IsOpen<MapView>()) Click("MapView/btnClose");
        Expect(static () => MyBody.IsWalking);
        Click("btn_daguai");
        Open(static () => MyBody.Transform.Position = AppMap.Instance.GetNpcDisplay(Moss)!.Place); // the fight leads him there
        Wait(1);
        Expect(static () => !IsOpen<NpcDialogView>());
    }

    public void What_is_asked_for_in_the_middle_of_a_blow_gives_way_to_a_fight()
    {
        AsBeginner(map: Meadow, level: 34, stage: static hero => TaskRules.StartAt(hero, 100026));
        Press(Key.J);
        Click("panel/task/1/btn_renwu");
        Open(static () => MainView.Instance.skillView.CallHalfEntrust(null)); // at once
        Wait(3);
        Expect(static () => BattleMode.Instance.IsHalfAutoSystem);
    }

    private void GoesOnBehindNoWindow(Key key, Func<bool> isAtIt)
    {
        AsVeteran(map: Meadow, stage: At(OnMeadow(23, 9)));
        Hold(key);
        Until(isAtIt);
        Open<GoodsView>();
        Until(() => !isAtIt());
        Stays(isAtIt, () => Wait(1));
        Open(GoodsView.Instance.CloseView);
        Until(isAtIt);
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
        Hold(Key.D, 1);
        Press(Key.J);
        Expect(static () => BattleMode.Instance is { WalksByHand: true, FightsByHand: true });
        SignInAgain();
        Expect(static () => BattleMode.Instance is { WalksByHand: true, FightsByHand: true });
    }
}

namespace Lanternvale.Roads;

[Excused("btnConvoy: BattleView opens late", Because = "the convoy sets off, and its clock is there")]
public sealed class ConvoyRoads : AdventuringRoad
{
    private const uint Mothwood = 10002, Tollbridge = 10004;

    private static ConvoyMode Mode => ConvoyMode.Instance;
    private static ElfVo? Fairy => ElfMgr.Instance.GetElfVo(Me.Id);

    public void A_fairy_is_walked_over_the_bridges_robbed_and_handed_in()
    {
        AsVeteran(map: Meadow);
        Join("Fairy Escort");
        Station("rules");
        Click("btnGo");
        Arrive(Town);
        Reads("items/3/numCost", "3/4");
        Wait(1);
        Station("fairies");
        Click("items/2/btnConvoy");
        Falls(() => InBag(ConvoyMode.Honey), () => Confirm("ConvoyView_300"));
        Closed<ConvoyView>();
        See("convoy/time");
        Wait(9);
        Station("town");
        Arrive(Tollbridge, seconds: 90);
        Expect(() => Fairy?.RobbedTimes == 0);
        ConvoyRules.Rob(Hero);
        Expect(() => Fairy?.RobbedTimes == 1);
        Push(new ConvoyUpdateBeRobbedTimesMsg_85_10 { id = 7, times = 2, robRoles = [8, 9] });
        Expect(() => Fairy!.robRoles.Count, 1);
        Station("bridges");
        Click("topright/btn_call");
        Toast("ConvoyControl_300");
        Until(() => Hero.Place!.Folk.Count > 0, 5);
        var gold = Hero.Count(Currency.Gold);
        Until(IsOpen<NpcDialogView>, 60);
        Station("keeper");
        Until(() => !Mode.IsConvoying, 10);
        Expect(() => Hero.Count(Currency.Gold) - gold, 14000 * 4 / 5 * 2);
        Expect(() => Fairy == null);
        Reads("dungeonInfo", "Convoys left: 2");
    }

    public void Who_calls_for_help_at_once_keeps_everything()
    {
        AsVeteran(map: Town);
        SetOutWithFairy();
        Arrive(Tollbridge, seconds: 90);
        Click("topright/btn_call");
        Until(() => Hero.Place!.Folk.Count > 0, 5);
        ConvoyRules.Rob(Hero);
        var gold = Hero.Count(Currency.Gold);
        Until(() => !Mode.IsConvoying, 60);
        Expect(() => Hero.Count(Currency.Gold) - gold, 14000 * 2);
    }

    public void Who_looks_for_the_fairies_again_on_the_way_walks_on_with_his_own()
    {
        AsVeteran(map: Town);
        SetOutWithFairy();
        Join("Fairy Escort");
        Click("btnGo");
        Arrive(Tollbridge, seconds: 90);
    }

    public void Who_has_arrived_is_no_longer_asked_whether_to_give_up()
    {
        AsVeteran(map: Town);
        SetOutWithFairy();
        Arrive(Tollbridge, seconds: 90);
        Click("btn_giveUp");
        See("BattleView_3700");
        Open(Mode.AutoMove);
        Until(() => !Mode.IsConvoying, 90);
        Gone("BattleView_3700");
        Open(static () => MapMode.LeaveFor(static () => MapMode.Instance.changeScene(Meadow)));
        Arrive(Meadow);
    }

    public void Whoever_has_a_fairy_with_him_is_asked_also_in_town()
    {
        AsVeteran(map: Town);
        SetOutWithFairy();
        Open(UIGuideConst.UI_GUIDE_CLIMB_TOWER);
        Click("btn_start");
        Cancel("BattleView_3200");
        Open(static () => MapMode.Instance.changeScene(Meadow));
        Cancel("BattleView_3200");
        Push(new JobDuelMyVsMsg_102_15 { state = JobDuelMode.CalledIn, name = "Odette", job = 1 });
        Confirm("JobDuelMode_100");
        Cancel("BattleView_3200");
        Open<TaskView>();
        Click("btn_go");
        Cancel("BattleView_3200");
        Click("TaskView/btn_close");
        Open(UIGuideConst.UI_STAR_MAZE_CHALLENGE_MMO);
        Cancel("BattleView_3200");
        Open(static () => ExperienceMode.Instance.OpenExperieItem(UIGuideConst.UI_CONVOY));
        Click("btnGo"); // that is in town
        Sent("4_1");
        Arrive(Town);
        Open(static () => ExperienceMode.Instance.OpenExperieItem(UIGuideConst.UI_SILK_ROAD)); // that is only a window
        Gone("BattleView_3200");
        Open(Mode.AutoMove);
        Gone("BattleView_3200");
        Arrive(Tollbridge, seconds: 90);
        Open(static () => GodnessLightMainCityView.Instance.OpenView());
        Click("GodnessLightMainCityView/btn_go");
        Arrive(Town);
        Expect(() => Mode.IsConvoying);
    }

    public void A_gate_asks_whoever_steps_into_it_with_a_fairy()
    {
        AsVeteran(map: Town);
        SetOutWithFairy();
        Hold(Key.A, 0.5f); // he would be led to the bridges
        var gate = Array.Find(MapParser.Instance.mapDataVo!.transfers, static way => way.tar_Map == Mothwood)!;
        WalkTo(new System.Numerics.Vector3(gate.x, 0, gate.z) + 3 * Camera.Main!.Transform.Right);
        Hold(Key.A, 3);
        Cancel("BattleView_3200");
        Stays(static () => Me.mapId, () => Wait(2));
        Gone("BattleView_3200");
        Open(static () => AutoRoad.moveTo(new RunPathVo(Mothwood)));
        Confirm("BattleView_3200");
        Arrive(Mothwood);
        Expect(static () => !Mode.IsConvoying);
    }

    public void An_idle_hero_stays_with_his_fairy_and_does_not_hunt_as_soon_as_she_is_given_up()
    {
        AsVeteran(map: Town, level: 160);
        SetOutWithFairy();
        Hold(Key.A, 0.5f);
        Wait(310);
        Click("btn_giveUp");
        Confirm("BattleView_3700");
        Stays(static () => Me.mapId, () => Wait(5));
    }

    public void No_task_leads_the_hero_away_from_his_fairy_by_itself()
    {
        AsVeteran(map: Town, level: 52);
        TaskModel.Instance.isAutoTask = true;
        TaskModel.Instance.curTaskType = TaskType.Reward;
        Open(static () => TaskUtil.ChooseTask(TaskModel.Instance.GetTaskVoByType(TaskType.Reward)));
        Until(static () => AutoRoad.rolePaths.Count > 0);
        SetOutWithFairy();
        Arrive(Tollbridge, seconds: 90);
        Open(static () => AutoRoad.moveTo(new RunPathVo(Town)));
        Arrive(Town, seconds: 60);
        Stays(static () => Me.mapId, () => Wait(20));
        Expect(static () => Mode.IsConvoying);
    }

    public void Whoever_is_too_weak_for_a_dungeon_is_asked_only_once_to_leave_his_fairy()
    {
        const uint mothBall = 42999;
        AsVeteran(map: Town);
        BaseDataMgr.instance.GetMapVo(mothBall)!.fight_capacity = int.MaxValue;
        SetOutWithFairy();
        Open(UIGuideConst.UI_GUIDE_TEAMCOPY);
        Click("btn_SingleMatch");
        Confirm("BattleView_3200");
        Confirm("TeamCopyView_100");
        Arrive(mothBall, seconds: 15);
    }

    public void Whoever_leaves_the_bridges_stays_in_town()
    {
        AsVeteran(map: Tollbridge);
        Hero.SendTo(new PracticeServer.Map.Spot(Town, 107, 117)); // the gate to the bridges, in which he left
        Arrive(Town);
        Stays(() => Me.mapId, () => Wait(2));
        Open(Mode.AutoMove);
        Arrive(Tollbridge);
    }

    public void Whoever_is_called_away_leaves_the_escort_behind()
    {
        AsVeteran(map: Town);
        SetOutWithFairy();
        Opened<BattleView>();
        Hero.SendTo(new PracticeServer.Map.Spot(Meadow));
        Arrive(Meadow);
        Wait(2);
        Closed<BattleView>();
        Expect(() => !Mode.IsConvoying && Fairy == null);
    }

    public void Honey_is_wanted_and_the_last_escort_is_given_up()
    {
        AsVeteran(stage: static hero => ConvoyRules.Escorts(hero).Use(2));
        Reads("btn_convoy/value", ":");
        Click("btn_convoy");
        Click("btnGo");
        Click("items/3/btnConvoy");
        Opened<GoodsGuideToGetView>();
        Open(GoodsGuideToGetView.Instance.CloseView);
        Click("items/0/btnConvoy");
        Confirm();
        Click("btn_giveUp");
        Confirm("BattleView_3700");
        Closed<BattleView>();
        Expect(() => ExperienceMode.Instance.Infos.GetValueOrDefault((uint)UIGuideConst.UI_CONVOY)?.count == 1); // it counts for the day all the same
        Open(UIGuideConst.UI_CONVOY);
        Reads("timesLeft", "0");
        Click("items/0/btnConvoy");
        Toast("ConvoyItem_100");
        NotSent("85_4");
        AdvanceUntil(ConvoyRules.Doubling, isOpen: false);
        Expect(() => !Mode.IsDouble);
    }

    public void Scripts_may_draw_another_fairy_or_call_the_best()
    {
        AsVeteran();
        Open(UIGuideConst.UI_CONVOY);
        Gone("btnCall");
        Falls(() => Mode.FreeTimes, () => Open(static () => ConvoyControl.Instance.Refresh(isAutoBuy: false)));
        Toast(Row<ConvoyVo>(Mode.Elf).name);
        Falls(() => Hero.Count(Currency.Diamonds), () => Open(ConvoyControl.Instance.Call));
        Expect(() => Mode.Elf == 4);
        Open(ConvoyView.OnCall);
        Confirm(Row<ConvoyVo>(4).name);
        Expect(() => Mode.IsConvoying && Fairy?.ElfId == 4);
        Push(new ConvoyFairyBeKilledMsg_85_13 { id = 7, name = "Odette" });
        Toast("Odette");
    }

    public void Only_a_high_rank_may_call_the_best()
    {
        AsVeteran(stage: static hero => hero.Vip = 4);
        Open(ConvoyView.OnCall);
        Toast(Word("ConvoyView_400", 5));
        Open(ConvoyControl.Instance.Call);
        Refused(No.Vip);
    }
}

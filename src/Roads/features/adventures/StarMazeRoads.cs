namespace Lanternvale.Roads;

public sealed class StarMazeRoads : AdventuringRoad
{
    private const int Doors = 740;

    private MazeFloor Floor => (MazeFloor)Dungeon;

    public void The_list_leads_to_the_maze_and_a_wrong_door_teaches_the_right_one()
    {
        AsVeteran();
        Click("btn_act_158");
        Reads("item0/lab_name", "Apprentice Vega");
        Station("list");
        Click("item0/lab_map");
        Until(IsOpen<NpcDialogView>, 60);
        Click("btnList/0");
        Arrive(MazeRules.FirstFloor);
        GoThrough(Floor.RightDoor);
        Toast("StarMazeMode_200");
        GoThrough(Floor.RightDoor % 3 + 1);
        Toast("StarMazeMode_100");
        Expect(() => Floor.Floor, 0);
        GoThrough(Floor.RightDoor, shown: 1);
        GoThrough(Floor.RightDoor, shown: 1);
        Rises(() => InBag(StarMazeMode.Stone), () => GoThrough(Floor.RightDoor));
        Toast("You are back in Lanternvale");
        PutRewardAway();
        Arrive(Town);

        Hero.Set(StarMazeControl.StarChart, 0);
        TalkToVega();
        Click("NpcFunctionView_100");
        Toast("StarMazeControl_100");
        Hero.Give(Item(StarMazeControl.StarChart, 2));
        TalkToVega();
        Click("NpcFunctionView_100");
        Expect(() => InBag(StarMazeMode.Stone), 48);
    }

    public void Stones_are_traded_and_a_shut_maze_wants_a_thread()
    {
        AsVeteran();
        Open(UIGuideConst.UI_STAR_MAZE_EXCHANGE);
        Click("btn_refresh");
        Reads("lab_currStone", "11");
        Station("shelf");
        Click("btn_exchange");
        PutRewardAway();
        Click("btn_exchange");
        Refused(No.Goods);
        Reads("lab_currStone", " 1");
        Click("StarExchangeView/btn_close");

        TravelRules.Flights(Hero).Use(TravelRules.FlightsADay);
        Hero.Pay(Item(MapControl.FlyShoe, Hero.Count(MapControl.FlyShoe))); // the shelf may have had some
        Wait(1);
        Click("btn_act_158");
        Click("item1/fly");
        Confirm();
        Arrive(10004);
        Opened<NpcDialogView>(20);
        Expect(() => Away(AppMap.Instance.GetServerNpc("7402")!) > 0.6f); // beside her, not inside
        Station("landed");
        Click("NpcDialogView/btn_close");
        AdvanceUntil(MazeRules.Hours, isOpen: false);
        Expect(() => !StarMazeMode.Instance.ShowTips);
        Open(UIGuideConst.UI_STAR_MAZE_CHALLENGE);
        Opened<GoodsGuideToGetView>();
        NotSent("74_1");
    }

    public void Whoever_comes_out_of_a_dungeon_for_the_maze_speaks_to_its_keeper()
    {
        AsVeteran();
        EnterEmpty(Paddock);
        Open(StarMazeActivityView.Instance.OpenView);
        Click("item0/lab_map");
        Confirm("BattleView_600");
        Arrive(Town);
        Opened<NpcDialogView>(30);
    }

    public void Whoever_flies_out_of_a_dungeon_to_the_keeper_is_not_led_off_before_the_talk()
    {
        AsVeteran(level: 60);
        EnterEmpty(Paddock);
        TaskModel.Instance.isAutoTask = true;
        Open(StarMazeActivityView.Instance.OpenView);
        Click("item0/fly");
        Confirm("BattleView_600");
        Arrive(Town);
        Opened<NpcDialogView>();
    }

    public void Who_does_not_leave_a_dungeon_for_a_flight_may_press_again_at_once()
    {
        AsVeteran();
        EnterEmpty(Paddock);
        Open(StarMazeActivityView.Instance.OpenView);
        for (var i = 0; i < 2; i++)
        {
            Click("item1/fly");
            Cancel("BattleView_600");
        }
    }

    public void Doors_that_refuse_do_not_make_the_next_map_be_told_twice()
    {
        AsVeteran();
        Push(new StarMazeIsPassMsg_74_6 { info = 1 });
        for (var i = 0; i < 3; i++) Open(static () => StarMazeControl.Instance.ReqStarMazeEnterPortal(1));
        Sent("74_2");
        Open(static () => MapMode.Instance.changeScene(Meadow));
        Arrive(Meadow);
        Toast("StarMazeMode_100");
        Expect(() => Trip.Toasts.Count(static toast => toast.Contains("You are back in")), 1);
    }

    private void TalkToVega()
    {
        Until(() => AppMap.Instance.GetServerNpc("7401") != null, 10);
        if (!IsOpen<NpcDialogView>()) Tap(AppMap.Instance.GetServerNpc("7401"));
        Opened<NpcDialogView>();
    }

    private void GoThrough(int door, int shown = 3)
    {
        var floor = Floor;
        Beat(1);
        Expect(() => Enumerable.Range(Doors + 1, 3).Count(static id => AppMap.Instance.GetMapPoint($"{id}") != null), shown);
        if (shown == 3 && floor.Floor == 0) Station("doors");
        if (BattleMode.Instance.IsHalfAutoSystem) Click("btn_daguai");
        var point = MapParser.Instance.mapDataVo!.getTransferVoById(Doors + door)!;
        Open(() => AutoRoad.moveTo(MyBody, new(point.x, 0, point.z), 0, endCallback: null, isTile: false));
        Until(() => Hero.Place is { } place && place != floor && place.Visitors.Count > 0, 20);
    }
}

namespace Lanternvale.Roads;

public sealed class SilkRoadRoads : AdventuringRoad
{
    private static TaskVo? Task => TaskModel.Instance.GetTaskVoById(TaskModel.SilkRoadTaskId);

    public void A_caravan_is_loaded_with_help_and_leaves_and_another_is_helped()
    {
        AsVeteran();
        Join("Silk Road");
        Station("begin");
        Click("btnOK");
        Opened<SilkRoadView>();
        Dead("btnHelp");
        for (var box = 0; box < 6; box++)
        {
            Click($"SilkRoadView/items/{box}");
            Click("btnLoad");
            PutRewardAway();
        }
        Expect(() => Task?.Num == 6);
        Click("SilkRoadView/items/6");
        Click("btnLoad");
        Opened<GoodsGuideToGetView>();
        NotSent("73_2");
        Open(GoodsGuideToGetView.Instance.CloseView);
        Click("btnHelp");
        Toast("SilkRoadControl_200");
        See("items/6/help");
        Station("loading");
        Click("SilkRoadView/items/7");
        Hold("btnHelp", 1.2f);
        Click("SilkRoadHelpView/btnHelp");
        Toast("SilkRoadHelpView_100");
        Click("items/item0");
        Click("friends/item0");
        Station("friends");
        Click("SilkRoadHelpView/btnHelp");
        See("items/7/over");
        Click("btnGo");
        PutRewardAway();
        Expect(() => SilkRoadMode.Instance.IsCD && Task == null);

        Until(() => Cast.Any(CaravanRules.WantsHelp), 15);
        var mate = Cast.First(CaravanRules.WantsHelp);
        Open(ChatView.Instance.OpenView);
        Click("ChatView/btn_zongpai");
        ClickLink("Bring Tomato Soup");
        Opened<SilkRoadView>();
        Push(new SilkRoadsInfoMsg_73_1 { info = CaravanRules.Of(Hero) });
        Gone("items/0/over");
        Falls(() => SilkRoadMode.Instance.helpTimeLeft, () => Click("btnLoad"));
        Expect(() => CaravanRules.Loaded(mate), 7);
        Dead("btnGo");
    }

    public void Each_call_to_a_friend_chooses_its_own_box()
    {
        AsVeteran(stage: static hero =>
        {
            CaravanRules.Of(hero).status = (byte)SilkRoadMode.Status.Ing;
            foreach (var box in CaravanRules.Of(hero).boxes.Skip(3)) box.nowNum = box.num;
        });
        Open(UIGuideConst.UI_SILK_ROAD);
        Hold("btnHelp", 1.2f);
        Click("items/item1");
        Click("friends/item0");
        Click("SilkRoadHelpView/btnHelp");
        Toast("SilkRoadControl_200");
        Hold("btnHelp", 1.2f);
        Click("friends/item0");
        Click("SilkRoadHelpView/btnHelp");
        Toast("SilkRoadHelpView_100");
    }

    public void Late_and_refused_answers_leave_nothing_behind()
    {
        AsVeteran(stage: static hero => CaravanRules.Of(hero).status = (byte)SilkRoadMode.Status.Cd);
        Push(new SilkRoadsForHelpMsg_73_4());
        NotSent("73_1");
        Open(UIGuideConst.UI_SILK_ROAD);
        Dead("btnOK");
        Open(() => WaitingView.Instance.OpenView(true, null));
        Open(SilkRoadControl.Instance.BeginLoad);
        Refused(No.NotNow);
        Closed<WaitingView>();
    }

    private static void Opens(SilkRoadBeginView view) => view.Open(Me.Id);

    private static void Opens(SilkRoadView view)
    {
        SilkRoadControl.Instance.BeginLoad();
        view.Open(Me.Id);
    }

    private static void Opens(SilkRoadHelpView view) => view.Open(SilkRoadMode.Instance.GetInfo(Me.Id)!);
}

namespace Lanternvale.Roads;

public sealed class WingsRoads : TrackRoad
{
    private const uint
        Feather = 500003,
        SmallWonder = 500005,
        BigLunch = 500006,
        Notes = 500114,
        PaperWings = 50101,
        BluebellWings = 50103;

    private static WingNewMode Mode => WingNewMode.Instance;

    public void Wings_come_with_their_level_and_call_for_feathers()
    {
        AsBeginner(level: 15);
        Expect(() => Mode.WingAdvancedIdList is []);
        Hero.SetLevel(20);
        Expect(() => Me.WingId, PaperWings);
        Closed<AdvancetipsView>();
        Expect(() => !Mode.ShowTips);

        Hero.Give(Item(Feather, 30));
        RaiseMenu();
        See("btn_wing/hhhd");
        Expect(() => Mode.ShowQiPao);
        Click("btn_wing");
        See("btn_up/tips");
        Station("first stage");
    }

    public void Those_of_the_wardrobe_stay_on_when_the_own_begin_to_grow()
    {
        AsBeginner(level: 15, stage: static hero => hero.GiveLook(TailorRules.DuskWings + (uint)hero.Job - 1).isEquip = true);
        var worn = Me.WingId;
        Hero.SetLevel(16);
        Until(static () => WingNewMode.Instance.Stage == 1, 5);
        Wait(1);
        Expect(() => Me.WingId == worn && worn != 0);
    }

    public void The_wings_advance_and_the_new_look_is_worn()
    {
        AsVeteran(job: 2);
        ClickInMenu("btn_wing");
        AdvanceOn(Mode);
        Click("btn_upauto");
        Until(IsOpen<AdvancetipsView>, 30);
        TakeStageReward(Mode, "Sparrow Wings");
        Reads("jieshu", "Swooping");

        Click("btn_rightthing");
        Gone("btn_equip");
        Station("ahead");
        Click("btn_leftthing");
        Click("btn_leftthing");
        Click("btn_equip");
        Sent("72_1");
        Expect(() => Me.WingId, BluebellWings);
        Click("btn_equip");
        NotSent("72_1");
        Expect(() => Me.WingId, 0u);
    }

    public void Pills_and_skills_strengthen_the_wings()
    {
        AsVeteran(job: 3, stage: static hero =>
        {
            Place(hero, WingTrack.One, 9);
            hero.Give(Item(SmallWonder), Item(BigLunch), Item(Notes));
        });
        Open(UIGuideConst.UI_GUIDE_WING);
        Station("ninth stage");
        Gone("btn_up/tips");
        TakePills(Mode);
        Click("item3");
        Rises(Power, () => Click("use"));
        Reads("use/label", "SkilltipsView_1300");
    }

    public void The_alert_shows_the_old_and_the_new_wings()
    {
        AsVeteran();
        Open(() => Opens(WingUpAlert.Instance));
        Reads("name/label1", "Paper Wings");
        Reads("name/label2", "Bluebell Wings");
        Reads("lv/label1", "3");
        Reads("lv/label2", "4");
        Station("alert");
        Click("WingUpAlert/mask");
        Closed<WingUpAlert>();
        Opened<WingView>();

        WingMode.Instance.wingInfo = null;
        WingUpAlert.Instance.setViweData(0);
        Open<WingUpAlert>();
        Reads("lv/label2", "0");
    }

    private void Opens(WingUpAlert _)
    {
        Open<WingView>();
        WingMode.Instance.wingInfo = new() { level = 3, growList = [new() { key = PaperWings }] };
        WingUpAlert.Instance.setViweData(3);
        WingMode.Instance.wingInfo = new() { level = 4, growList = [new() { key = BluebellWings }] };
        WingUpAlert.Instance.OpenView();
    }

    private static void Opens(ZizhitipsView view) => view.OpenView([(int)SmallWonder, 15]);
    private static void Opens(GrowuptipsView view) => view.OpenView([(int)BigLunch, 6], (int)SmallWonder);
}

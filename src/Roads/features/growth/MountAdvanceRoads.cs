namespace Lanternvale.Roads;

public sealed class MountAdvanceRoads : TrackRoad
{
    private const uint Oats = 500122, Helping = 500123, Book = 500124;

    private static MountAdvanceMode Mode => MountAdvanceMode.Instance;

    public void The_mount_advances_and_a_stage_is_ridden()
    {
        AsVeteran();
        ClickInMenu("btn_mount");
        See("menu_h/tips");
        AdvanceOn(Mode);
        Click("btn_upauto");
        Until(IsOpen<AdvancetipsView>, 30);
        TakeStageReward(Mode, "stage 4");

        Click("btn_equip");
        Expect(() => Me.MountId == 4 && AppMap.Instance.me!.GoMount != null);
        Reads("btn_equip/label", "MountAdvanceView_1300");
        Click("btn_leftthing");
        Click("btn_equip");
        Expect(() => Me.MountId, 3u);
        Click("btn_close");
        Station("riding");

        Open(UIGuideConst.UI_GUIDE_MOUNT_ADVANCE);
        Click("btn_rightthing");
        Gone("btn_equip");
        Click("btn_leftthing");
        Click("btn_leftthing");
        Click("btn_equip");
        Expect(() => Me.MountId, 0u);
    }

    public void The_mount_lends_its_tips_and_warns_when_its_window_closes()
    {
        AsVeteran(stage: static hero =>
        {
            Place(hero, MountTrack.One, 8);
            hero.Give(Item(Oats), Item(Helping), Item(Book));
        });
        Open(UIGuideConst.UI_GUIDE_MOUNT);
        TakePills(Mode);
        Click("item3");
        Rises(Power, () => Click("use"));
        Click("close");

        Click("btn_up");
        Reads("advance/Label", "23:59");
        Click("btn_rightthing");
        Station("ahead");
        Click("btn_close");
        Opened<AdvancewishvaluetipsView>();
        Click("use");
        Opened<MountAdvanceView>();
    }

    private static void Opens(MountAdvanceView _) => Mode.OpenPanel();
}

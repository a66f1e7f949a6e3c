namespace Lanternvale.Roads;

public sealed class CornerRoads : FightingRoad
{
    private static MainBottomRightView Corner => MainBottomRightView.Instance;

    public void The_menu_takes_the_place_of_the_skills()
    {
        AsVeteran(level: 30);
        See("btn_hide/selected/hhhd");
        Station("resting");
        RaiseMenu();
        Gone("btn_bigjineng");
        See("btn_jineng/hhhd");
        Station("menu");
        ClickInMenu("btn_renwu");
        Opened<RoleView>();
        Click("RoleView/btn_close");

        Tap(Here + Right * 2);
        Expect(() => Corner is { IsHideIcon: true, btnHide.Value: true });
        See("btn_bigjineng");
    }

    public void The_purses_of_the_menu_give_way_to_those_of_a_window()
    {
        AsVeteran();
        ClickInMenu("btn_jineng");
        See("MoneyView/huangjin");
        Gone("money/huangjin");
        Click("SkillView/btn_close");
        See("money/huangjin");

        ClickInMenu("btn_jineng");
        Gone("money/huangjin");
        Open(Corner.reset);
        Click("SkillView/btn_close");
        Wait(1);
        Gone("money/huangjin");
    }

    public void A_locked_button_names_its_level_and_loses_its_padlock_there()
    {
        AsBeginner(level: 5);
        var level = OpenLevelLimitManager.GetOpenLevel(UIGuideConst.UI_GUIDE_EQUIP);
        ClickInMenu("btn_lianbaolu");
        Toast($"{level}");
        See("btn_lianbaolu/weikaiqi");
        Station("locked");
        Hero.SetLevel(level);
        Gone("btn_lianbaolu/weikaiqi");
    }

    public void All_fifteen_fit_and_without_a_main_task_there_are_none()
    {
        AsVeteran();
        Open(() => Corner.UseButtons([.. Enum.GetValues<MenuEntry>().Select(static id => new Anything(id))]));
        RaiseMenu();
        Station("all");
        Click("bottomright/container/btn_xiulian");
        Click("bottomright/container/btn_renwu");

        var wings = Find<Button>("bottomright/container/btn_wing");
        Open(() => Corner.UpdateButtonOpenStatus(wings));
        Gone("bottomright/container/btn_wing"); // until it has flown in

        Open(() => Corner.QuickHideIcons(true));
        Open(TaskModel.Instance.Clear);
        RaiseMenu();
        Gone("bottomright/container/btn_renwu");
    }

    public void The_joystick_walks_the_hero_and_ends_fighting_by_itself()
    {
        AsBeginner(map: Meadow, level: 20, stage: At(OnMeadow(23, 9)));
        Click("btn_daguai");
        Expect(() => BattleMode.Instance.IsHalfAutoSystem);
        if (Trip.Graphics is HeadlessGraphics window) // the corner moves, and the stick stays in it
        {
            window.Width = 960;
            window.Height = 640;
        }
        Wait(0.1f);
        var (start, home) = (Here, Find("Joystick/Button").Transform.Position);
        Drag("Joystick/Button", 130, 0, seconds: 2); // a blow that has begun is finished first
        Expect(() => !BattleMode.Instance.IsHalfAutoSystem);
        Expect(() => Apart(Here, start) > 2);
        Expect(() => Find("Joystick/Button").Transform.Position, home);
    }

    public void Whom_the_leader_calls_lets_go_of_the_stick()
    {
        AsVeteran(map: Hero.Town);
        Hero.World.Clock.After(1, () => Hero.Send(new TeamFollowStateMsg_50_23 { actor = 1, state = 1 }));
        Drag("Joystick/Button", 130, 0, seconds: 2);
        Expect(() => Me.TeamFollowState);
        Expect(() => AppMap.Hero!.Get<MeControler>()!.MoveDirAngle == default);
    }

    public void Who_idles_on_a_treasure_spot_sees_the_spade_in_the_menu_too()
    {
        AsVeteran();
        DiggerModle.Instance.ShowTips = true;
        RaiseMenu();
        Click("btn_bag/WabaoTips");
    }

    private sealed class Anything(MenuEntry id) : MenuButton(id)
    {
        protected override void Open() { }
    }
}

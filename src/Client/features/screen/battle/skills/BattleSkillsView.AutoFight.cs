namespace com.game.module.Battle;

// Doing without the buttons: the hero fights alone, or rests in the field and gains experience.
public sealed partial class BattleSkillsView
{
    private const float StateDelay = 0.01f;

    [Child("container/btn_daguai")] private Button guaJi;
    [Child("container/btn_daguai/txt")] private Label guaJILabel;
    [Child("container/btn_daguai/on")] private SceneObject guaJiLight;
    [Child("container/jineng/btn_onLineHook")] private Button btn_onLineHook;
    [Child("container/jineng/btn_onLineHook/bg")] private SceneObject bg;
    [Child("container/jineng/btn_onLineHook/hl")] private SceneObject hl;
    [Child("container/jineng/btn_onLineHook/hooktips")] private Label lab_onLineHook;

    private bool isAttackResting, _isChangingState;

    private static bool MayHook =>
        Map.IsWildMap && OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_ONLINEHOOK, false) && GameConfig.isFuncOpen(UIGuideConst.UI_ONLINEHOOK);

    private void InitAutoFight()
    {
        guaJi.onClick = ThenHideWelfare(CallHalfEntrust);
        btn_onLineHook.onClick = _ =>
        {
            if (!RoleMode.Instance.GetUp() && AppMap.Hero is { } hero && MayHook) OnLineHook2(hero);
        };
    }

    public bool isGuajiOpened() => HalfAuto.IsOpen;

    /// <summary>Also switches off while the player has only taken over for a moment.</summary>
    public void CallHalfEntrust(SceneObject? go)
    {
        if (!HalfAuto.MaySwitch()) return;
        if (!HalfAuto.IsOn && (Map.IsCityMap || Map.MapId == MapTypeConst.FirstCityMap))
        {
            MessageManager.ShowError(Word("BattleSkillsView_300"));
            return;
        }
        RoleMode.Instance.GetUp();
        var isWanted = !HalfAuto.IsWanted;
        BattleView.Instance.clickedEntrust = isWanted;
        HalfAuto.Switch(isWanted);
        if (HalfAuto.IsOn && !Me.CheckTeamFollowState(false)) StayHere();
        UpdateAutoSystem();
    }

    /// <summary>Whoever was on his way somewhere, as to a boss, or about to set out, fights where he is. Nobody there waits for him any longer.</summary>
    private static void StayHere()
    {
        // Where nobody is left on the whole map he goes on, and fights when he is there.
        if (AppMap.HeroAi is JianShiAiController ai && ai.FindNearestEnemyInMapRange() == null) return;
        AppMap.Hero?.StopWalk(false);
        AutoRoad.ClearRoadPath();
        TaskUtil.StopTask();
        ClickEventHandler.RemoveClicker();
    }

    public void UpdateAutoSystem()
    {
        if (gameObject == null) return;
        guaJILabel.Text = Word(AppMap.HeroAi is { IsShouDong: true } ? "BattleSkillsView_500" : HalfAuto.IsOn ? "BattleSkillsView_100" : "BattleSkillsView_200");
        guaJiLight.SetActive(HalfAuto.IsOn);
    }

    public void BtnOnLineHook()
    {
        var isHooked = Me.isOnlineHook();
        btn_onLineHook.SetActive(MayHook);
        lab_onLineHook.Text = Word(isHooked ? "OnLineHook_200" : "OnLineHook_100");
        bg.SetActive(!isHooked);
        hl.SetActive(isHooked);
    }

    public void OnLineHook2(ActionControler? meControler)
    {
        if (meControler?.ACTControler?.State != ActionState.IDLE)
        {
            MessageManager.Show(Word("OnLineHook_300"));
            return;
        }
        if (Me.MountId != 0)
        {
            MountControl.Instance.MountRide(Me.MountId, 0);
            AppMap.Instance.me?.ChangeMount(0, 0);
        }
        RoleMode.Instance.UpdateOnLineHookState(1);
    }

    /// <summary>Lets the attack button rest while the hero fights alone. It looks again afterwards, in case that has changed meanwhile.</summary>
    public void doChangeSkillState()
    {
        if (_isChangingState || isAttackResting == HalfAuto.IsOn) return;
        _isChangingState = true;
        attack.ShowEnabled(isAttackResting);
        WhileOpen.After(StateDelay, FinishSkillState);
    }

    private void FinishSkillState()
    {
        isAttackResting = !isAttackResting;
        _isChangingState = false;
        if (!isAttackResting) ShowSkillByGuide(attack.Button, true, 0);
        doChangeSkillState();
    }

    private void ForgetSkillState()
    {
        WhileOpen.Stop(FinishSkillState);
        if (isAttackResting || _isChangingState) attack.ShowEnabled(true);
        isAttackResting = false;
        _isChangingState = false;
    }

    /// <summary>The server has said where the enemy is.</summary>
    public void MapUpdate(object sender, int code)
    {
        if (code == MapMode.UPDATE_ENEMY_LOCAL && MapMode.Instance.m_EnemyLocal is { exist: true } enemy) AppMap.HeroAi?.MoveToPosition(enemy.x, enemy.y);
    }
}

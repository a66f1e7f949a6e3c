namespace com.game.module.Battle;

// What a press does. Cool-downs, mana and stuns are left to the hero's skill controller.
public sealed partial class BattleSkillsView
{
    private const string Ripple = "30071";
    private const float SecondsBetweenBlows = 0.12f;

    private bool _isAttack;
    private double _lastAttackCommandTime;

    private static bool IsHeldBack => MapMode.DisableInput || BattleView.Instance.Stop;

    private void InitPresses()
    {
        attack.Button.onPress = shapeAttack.Button.onPress = CallAttack;
        shapeAttack.Button.onClick = static _ => HideWelfare();
        foreach (var (i, skill) in skills.Index()) skill.Button.onClick = ThenHideWelfare(go => CallSkill(go, SkillController.Skill1 + i, i + 1));
        foreach (var (i, skill) in shapeSkills.Index()) skill.Button.onClick = go => CallSkillChange(go, i + 1);
    }

    private static VoidDelegate ThenHideWelfare(VoidDelegate click) => click + (static _ => HideWelfare());

    private static void HideWelfare() => MainTopRightView.Instance.resetWelfare();

    public void CallSkill(SceneObject go, int slot, int useIndex)
    {
        if (IsHeldBack || useIndex is < 1 or > Skills || !At(useIndex).CanUse || Me.IsCharm() || EndsHook() || CheckSafe()) return;
        TakeOver();
        Hero!.SkillController?.RequestUseSkill(slot);
        StatisLog.MeStartSkill(slot);
        CheckGuideSkill(go);
        EffectMgr.Instance.CreateUIEffect(Ripple, At(useIndex).Transform.Position);
    }

    public void CallSkillChange(SceneObject go, int slot)
    {
        if (!IsHeldBack && !Me.IsCharm() && !CheckSafe()) Hero!.SkillController?.RequestUseSkill(slot);
    }

    /// <summary>Held down, the button strikes again and again; a tap strikes once.</summary>
    public void CallAttack(SceneObject go, bool pressed)
    {
        _isAttack = false;
        if (MapMode.DisableInput || !RoleMode.AllowControlSelf || Me.IsCharm() || CheckSafe() || EndsHook()) return;
        _isAttack = pressed;
        CheckGuideSkill(go);
        if (pressed) EffectMgr.Instance.CreateUIEffect(Ripple, attack.Transform.Position);
        else UseDefAtt();
    }

    public void UseDefAtt()
    {
        if (Clock.RealTime - _lastAttackCommandTime <= SecondsBetweenBlows || Me.CurHp == 0) return;
        TakeOver();
        Hero?.AttackController?.AddAttackList(new() { ActionType = ActionVo.ATTACK }, false);
        _lastAttackCommandTime = Clock.RealTime;
        StatisLog.MeStartAttack();
    }

    public void CallTrumpSkill(uint petId)
    {
        if (IsHeldBack || CheckSafe()) return;
        if (AppMap.Instance.me!.GetPetDisplay(petId) is { Vo: BaseRoleVo record } pet && !record.IsCharm())
            pet.Controller?.SkillController?.RequestUseTrumpSkill(false);
    }

    /// <summary>Whether a press must be refused. In a city one may practise on safe ground too.</summary>
    public bool CheckSafe()
    {
        if (Hero is not { } hero) return true;
        if (MapControl.isCityMap || !IsOnSafeGround(hero)) return false;
        MessageManager.ShowError(Word("BattleSkillsView_300"));
        return true;
    }

    /// <summary>As if the finger were lifted from the attack.</summary>
    public void ResetUi()
    {
        if (gameObject != null) attack.Button.OnPress(false);
    }

    private void LetGoWithoutControl() => _isAttack &= RoleMode.AllowControlSelf;

    /// <summary>A resting hero only gets up.</summary>
    private static bool EndsHook()
    {
        if (!Me.isOnlineHook()) return false;
        RoleMode.Instance.UpdateOnLineHookState(0);
        return true;
    }

    private static void TakeOver()
    {
        if (BattleMode.Instance.IsAutoSystem) HalfAuto.Ai?.SetAi(false);
    }
}

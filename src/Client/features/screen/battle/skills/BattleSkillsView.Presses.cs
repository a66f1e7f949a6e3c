namespace com.game.module.Battle;

// What a press does, by pointer or by key. Cool-downs, mana and stuns are left to the hero's skill controller.
public sealed partial class BattleSkillsView
{
    private const string Ripple = "30071";
    private const float SecondsBetweenBlows = 0.12f;

    /// <summary>They press the buttons of the skills; in a borrowed shape, the first two.</summary>
    private static readonly Key[] SkillKeys = [Key.K, Key.U, Key.I, Key.O];

    private readonly PressedTooSoon pressedTooSoon = new();
    private bool _isAttack, isAttackKeyDown;
    private double _lastAttackCommandTime, struckAt;

    /// <summary>The later key counts: whoever walks by the keys while he strikes steps aside, and strikes on when he stands.</summary>
    private bool StepsAside => MeControler.IsPressedMoveButton && MeControler.SteeredAt > struckAt;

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

    private void ReadKeys()
    {
        var (strike, casts) = skillObjChange.ActiveSelf ? (shapeAttack, shapeSkills) : (attack, skills);
        var isFree = MeControler.MayStrike;
        if (isAttackKeyDown ? !isFree || !Input.IsHeld(Key.J) : isFree && Input.IsHeld(Key.J) && strike.IsLive)
        {
            strike.Button.OnPress(isAttackKeyDown = !isAttackKeyDown);
            if (isAttackKeyDown) NoteHands();
        }
        if (!isFree) return;
        for (var i = 0; i < casts.Length; i++)
        {
            if (!Input.WentDown(SkillKeys[i]) || !casts[i].IsLive) continue;
            UIEvents.Tap(casts[i].Object);
            NoteHands();
        }
        if (Input.WentDown(Key.Space)) Cast(SkillController.Roll); // no button has it
    }

    /// <summary>A key has struck where nothing else does. In a city that is only practice.</summary>
    private static void NoteHands() => BattleMode.Instance.FightsByHand |= !MapControl.isCityMap && !HalfAuto.IsWanted;

    public void CallSkill(SceneObject go, int slot, int useIndex)
    {
        if (useIndex is < 1 or > Skills || !At(useIndex).CanUse || !Cast(slot)) return;
        StatisLog.MeStartSkill(slot);
        CheckGuideSkill(go);
        EffectMgr.Instance.CreateUIEffect(Ripple, At(useIndex).Transform.Position);
    }

    /// <summary>A borrowed shape only casts: the hero's own fight goes on by itself.</summary>
    public void CallSkillChange(SceneObject go, int slot)
    {
        if (!IsHeldBack && !Me.IsCharm() && !CheckSafe()) AppMap.Hero!.SkillController?.RequestUseSkill(slot);
    }

    /// <summary>A resting hero only gets up.</summary>
    private bool Cast(int slot)
    {
        if (IsHeldBack || Me.IsCharm() || RoleMode.Instance.GetUp() || CheckSafe()) return false;
        TakeOver();
        if (AppMap.Hero!.SkillController is { } casts && casts.RequestUseSkill(slot) == 0) pressedTooSoon.Keep(casts, slot);
        return true;
    }

    /// <summary>Held down, the button strikes again and again; a tap strikes once.</summary>
    public void CallAttack(SceneObject go, bool pressed)
    {
        _isAttack = false;
        if (MapMode.DisableInput || !RoleMode.AllowControlSelf || Me.IsCharm() || RoleMode.Instance.GetUp() || CheckSafe()) return;
        _isAttack = pressed;
        CheckGuideSkill(go);
        if (pressed)
        {
            struckAt = Clock.RealTime;
            EffectMgr.Instance.CreateUIEffect(Ripple, attack.Transform.Position);
        }
        else if (!StepsAside) UseDefAtt();
    }

    public void UseDefAtt()
    {
        if (Clock.RealTime - _lastAttackCommandTime <= SecondsBetweenBlows || Me.CurHp == 0) return;
        TakeOver();
        AppMap.Hero?.AttackController?.AddAttackList(new() { ActionType = ActionVo.ATTACK }, false);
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
        if (AppMap.Hero is not { } hero) return true;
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

    private static void TakeOver()
    {
        if (BattleMode.Instance.IsAutoSystem) AppMap.HeroAi?.SetAi(false);
    }
}

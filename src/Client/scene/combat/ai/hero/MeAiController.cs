namespace com.world.bases;

/// <summary>
/// Fights for the hero, and gives way to the player's hands. The other parts of the class hold what an idle hero begins by itself, and the
/// mark on the nearest monster.
/// </summary>
public partial class MeAiController : JianShiAiController
{
    private const float HALFAI_MOVE_DELAY = 0.6f, HALFAI_ROLL_DELAY = 1.3f, shoudongtimeall = 5, StrikesBackFor = 3, Sight = 5;

    private float _lastPressedTime = float.NegativeInfinity, _lastRollTime = float.NegativeInfinity;
    private Every readOut = new(1), manaReport = new(2), hurtReport = new(0.5f);
    private uint lastmp;

    /// <summary>0 while he does not strike back.</summary>
    private float strikesBackUntil;

    /// <summary>Who is farther away than monsters see has not bitten him, and is left alone.</summary>
    private bool StrikesBack => Now < strikesBackUntil && !MeControler.MayStrike
        && FindNearestEnemyInMapRange() is { } enemy && Ground.Distance(Transform.Position, enemy.Place) < Sight;

    /// <summary>Who strikes back asks nobody whether a task wants him.</summary>
    protected override TaskMonsterVo? Prey => strikesBackUntil == 0 ? taskMonster : null;

    /// <summary>The player has taken over from half-auto for a while.</summary>
    public bool IsShouDong { get => BattleMode.Instance.Wish == FightWish.GivesWay; set => BattleMode.Instance.Say(FightWish.GivesWay, value); }

    /// <summary>When it last did something.</summary>
    public float shoudongtime { get; set; }

    public override void SetAi(bool value)
    {
        base.SetAi(value);
        BattleMode.Instance.IsAutoSystem = value;
        BattleMode.Instance.FightsByHand &= !value;
    }

    public override void SetHalfAi(bool value)
    {
        if (value && !HalfAuto.IsWanted) lair = 0; // switched on anew
        base.SetHalfAi(value);
        IsShouDong = false;
        BattleMode.Instance.IsHalfAutoSystem = value;
        BattleMode.Instance.FightsByHand &= !value;
    }

    /// <summary>The player's own hands move the hero, or he sends him somewhere: half-auto rests until a while after that. False if it was off.</summary>
    public bool GiveWay()
    {
        StopStrikingBack();
        if (!HalfAuto.IsWanted) return false;
        SetHalfAi2(value: false, updateValue: false);
        IsShouDong = true;
        shoudongtime = Now;
        return true;
    }

    /// <summary>Switches half-auto and leaves the player's taking over alone. Without an update it is a pause: his wish stays, and the prey of a task.</summary>
    public void SetHalfAi2(bool value, bool updateValue)
    {
        var prey = taskMonster;
        SwitchHalfAi(value);
        if (updateValue) BattleMode.Instance.IsHalfAutoSystem = value;
        else
        {
            SetTaskMonster(prey);
            BattleView.Instance.HideHalfAiStatus();
        }
    }

    /// <summary>Nobody steers the hero while his player reads: whoever bites him then is fought until it is over. What he was about waits.</summary>
    internal void StrikeBack()
    {
        if (MeControler.MayStrike || IsAi || BattleMode.Instance.IsHalfAutoSystem || !isHalfAi && !IsAtRest) return;
        SetHalfAi2(value: true, updateValue: false);
        strikesBackUntil = Now + StrikesBackFor;
    }

    private void StopStrikingBack()
    {
        if (strikesBackUntil == 0) return;
        strikesBackUntil = 0;
        if (!BattleMode.Instance.IsHalfAutoSystem) SetHalfAi2(value: false, updateValue: false);
    }

    public void DoRollRecord() => _lastRollTime = Now;

    public override bool CheckCanHalfAi()
    {
        if (MeControler.IsPressedMoveButton || PadJoystick.IsPressed) _lastPressedTime = Now;
        return Now - _lastPressedTime >= HALFAI_MOVE_DELAY && Now - _lastRollTime >= HALFAI_ROLL_DELAY;
    }

    protected override void OnStep()
    {
        if (CollectView.Instance.IsShow || MeController == null) return;
        if (!StrikesBack) StopStrikingBack();
        if (AutoRoad.IsOnErrand || MapMode.InStory || NpcDialogView.Existing is { IsOpened: true }) shoudongtime = Now;
        if (IsShouDong && Now - shoudongtime >= shoudongtimeall) SetHalfAi(true);
        IsIdleAddTime();
        AutomaticProtection();
        CheckAutoTask();
        if (readOut.IsDue()) ShowTargetInfo();
        base.OnStep();
    }

    public override void UpdateOther()
    {
        if (manaReport.IsDue() && MeVo.instance.CurMp != lastmp)
        {
            lastmp = MeVo.instance.CurMp;
            RoleMode.Instance.SyncMpChange();
        }
        if (MapParser.Instance.NeedSyn && hurtReport.IsDue()) SkillMode.Instance.SendMonHurt();
        CheckMeditation();
    }

    /// <summary>For scripts: stops a beginner who runs on behind an open panel. Left alone he runs to his goal and waits there until it closes.</summary>
    public void CheckViewOpen()
    {
        const int LastBeginnerLevel = 59;
        if (MeVo.instance.Level > LastBeginnerLevel || isHalfAi || State != ActionState.RUN) return;
        ViewManager.CheckOpenStateTaskImmediately();
        if (ViewManager.hasOpen) MeController?.StopWalk(true);
    }
}

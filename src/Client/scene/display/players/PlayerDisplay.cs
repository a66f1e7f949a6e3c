using com.game.module.FightAwake;
using com.world.bases.consts;

namespace com.world.bases;

/// <summary>
/// A player as others see it. The other parts of the class hold its health bar, its fight spirit, the effects around it, its companions and
/// all that hangs about its name.
/// </summary>
public partial class PlayerDisplay : ActionDisplay
{
    public PlayerVo? playerVo => Vo as PlayerVo;

    public new BaseRoleVo? GetVo() => Vo as BaseRoleVo;

    public override void AddScript(SceneObject root)
    {
        if (GoesOnIn(touchable: true)) return;
        Equip<PlayerControler, JianShiAiController>(touchable: true);
        Listen(GetVo(), MyDataUpdate);
    }

    /// <summary>Gives a player, of whatever kind, all that moves it.</summary>
    protected T Equip<T, TAi>(bool touchable) where T : PlayerControler, new() where TAi : AiControllerBase, new()
    {
        var controler = Control(GoBase.Add<T>());
        Arm<PlayerAttackController, PlayerBeAttackedController>(controler);
        AddMoves<PlayerMoveController>(controler);
        (controler.DeathController = GoBase.GetOrAdd<PlayerDeathController>()).MeController = controler;
        AddAi<TAi>(controler);
        TakeBody(controler, touchable);
        playerVo?.Controller = controler;
        return controler;
    }

    /// <summary>What moves the player stays when the body is a new one, and goes on as it was.</summary>
    protected bool GoesOnIn(bool touchable)
    {
        if (Controller is not { } known) return false;
        TakeBody(known, touchable);
        known.SkillController?.TakeShape();
        InitNameObj();
        return true;
    }

    private void TakeBody(BaseControler controler, bool touchable)
    {
        TakeBox(touchable);
        HearClips(controler);
    }

    public override void addOthersAfterLoadModel()
    {
        if (playerVo is not { } player) return;
        SetEffectMountStar(player.MountStar);
        SetEffectRefine(player.Refine);
    }

    public override void CreatedModeSucced() => CreateFightSpirit();

    /// <summary>What the record tells of: health, and companions that are others now.</summary>
    public void MyDataUpdate(int code)
    {
        switch (code)
        {
            case BaseRoleVo.DATA_HP_UPDATE: ShowHealthNow(); break;
            case PlayerVo.MSG_Change_Guard: ResetGuardDisplay(); break;
            case PlayerVo.MSG_Visible_GUARD: ShowGuard(); break;
            case PlayerVo.MSG_Change_ELFN: ResetElfNDisplay(); break;
            case PlayerVo.MSG_Change_Dancer: ResetDancerDisplay(); break;
            case PlayerVo.MSG_Change_Spellbook: ResetSpellbookDisplay(); break;
        }
    }

    // ---- another body ------------------------------------------------------------------------------------------------

    /// <summary>How many times the usual health the present shape has. The record may have forgotten it before the shape ends.</summary>
    private uint strength = 1;

    /// <summary>Builds the body anew, into another shape or back. Who is several times stronger has as many times the health.</summary>
    public virtual void ChangeBody(PlayerVo vo, bool changeBody, int triggerType, uint attackRadio)
    {
        var before = Math.Max(vo.ChangeAttackRadio, strength);
        vo.ChangedBody = changeBody;
        vo.ChangedTriggerType = triggerType;
        vo.ChangeAttackRadio = attackRadio;
        Rebuild(vo);
        strength = changeBody ? Math.Max(attackRadio, 1) : 1;
        if (strength >= 2) vo.CurHp *= strength;
        else if (!changeBody && before >= 2) vo.CurHp /= before;
    }

    /// <summary>Builds the whole model anew where the player stands.</summary>
    public void ReLoad()
    {
        if (Vo != null) Rebuild(Vo);
    }

    private void Rebuild(DisplayVo vo)
    {
        if (Controller is { } controler)
        {
            (controler as ActionControler)?.StopWalk(true);
            var place = controler.Transform.Position;
            vo.X = place.X;
            vo.Y = place.Z;
        }
        isCreatedModeSucced = false;
        SetVo(vo, true);
    }

    // ---- life and death -----------------------------------------------------------------------------------------------

    public virtual void Death() => Controller?.DoDeath();

    public void Relive()
    {
        if (Controller == null) return;
        Controller.killer = null;
        Controller.ACTControler?.SetState(ActionState.IDLE);
        ShowInvincibleEffect();
        ShowFootShadow(true);
        MyDataUpdate(BaseRoleVo.DATA_HP_UPDATE);
    }

    /// <summary>The facing by eighths of a turn; 0 for a player who has gone.</summary>
    public int GetRealDir()
    {
        if (!GoBase.Exists) return 0;
        ReadOnlySpan<int> codes = [5, 2, 7, 3, 8, 4, 6, 1, 5];
        return codes[(int)((GoBase.Transform.LocalEuler.Y + 22.5f) / 45)];
    }

    public override void Dispose()
    {
        DropColloect();
        DropMeditation();
        ChangeBodyPet = null;
        DisposePets();
        DisposeGuard();
        DisposeElf();
        DisposeSpellbook();
        DisposeDancer();
        Dispose(GoTitle);
        GoTitle = null;
        DisposeConvoyMode();
        base.Dispose();
    }
}

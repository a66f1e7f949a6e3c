/*
 * Runs two cycles of a pet: swapping its shape onto its master and back, and falling and rising
 * again. One toggle, DoMyChangeBody, does both directions of the swap; for the hero's own pet it
 * ends only when the model has loaded and ChangeBodyCallback lifts the lock. PetDead sets a
 * deadline, DoReliveLogic compares it with the clock whenever it is called, and BeginRelive
 * restores the pet and clears it. Screen, camera and server are involved only for the hero's own
 * pet.
 */
namespace com.world.bases;

// The pet lends its master its shape; the pet falls and rises again.
public partial class TrumpTalentSkillController
{
    private const int ByTalent = 1;
    private const float ZoomTime = 0.2f, Closer = 0.9f;

    private bool _isChangeBody;

    /// <summary>The player's new body is on its way; no other change begins meanwhile.</summary>
    private bool isChangeingBody;

    /// <summary>
    /// Both end times are moments on the clock of Now, while reliveTime is a length in seconds. A
    /// reliveEndTime of 0 means that no rise is due.
    /// </summary>
    private float bodyChangeEndtime, reliveEndTime, reliveTime = 1;

    private bool LendBody()
    {
        if (!MapControl.Instance.CanChangeBody) return false;
        if (!IsMyPet) return DoMyChangeBody();
        // DoMyChangeBody is a toggle, so without this check a second loan would take the body
        // back.
        if (MeVo.instance is { ChangedBody: true, ChangedTriggerType: ByTalent }) return false;
        Zoom(Closer);
        // Starts as the first zoom ends, since both last ZoomTime.
        Timers.After(ZoomTime, static () => Zoom(1));
        CameraEffectManager.TweenShakeCamera(0.4f, 0.5f);
        return DoMyChangeBody();
    }

    private static void Zoom(float share)
    {
        if (MapParser.Instance.MapVo is { } map) MyCamera.Instance?.ZoomCamera(map.zoom * 0.01f * share, ZoomTime);
    }

    /// <summary>Not in the middle of a blow: the player's own fighting is paused until there is a moment for it.</summary>
    private void TakeBodyBack()
    {
        if (MasterDisplay?.Controller is not { ACTControler.State: not (ActionState.IDLE or ActionState.RUN or ActionState.DEATH) } busy) DoMyChangeBody();
        else if (busy.AiController is MeAiController { isHalfAi: true } ai) ai.SetHalfAi2(value: false, updateValue: false);
    }

    /// <summary>Lends the master the pet's shape, or takes it back. False when that cannot be now.</summary>
    public bool DoMyChangeBody()
    {
        if (isChangeingBody || MasterDisplay is not { } master || Master is not { } role) return false;
        if (master.ChangeBodyPet != null && master.ChangeBodyPet != Display) return false;
        _isChangeBody = !_isChangeBody;
        // Only the hero's pet gets a callback to clear this lock; set for another's pet, it would
        // block every later change.
        isChangeingBody = IsMyPet;
        master.ChangeBodyPet = _isChangeBody ? Display : null;
        Action<BaseDisplay>? loaded = IsMyPet ? ChangeBodyCallback : null;
        if (_isChangeBody)
        {
            bodyChangeEndtime = Now + (Talent?.spcArg is [var time, ..] ? time * Thousandths : 0);
            DisplayCreater.SetPetChangeVo(role, Pet!.trumpId);
            role.ModelLoadCallBack = loaded;
        }
        else DisplayCreater.SetMeVoNoChange(role, loaded);
        master.ChangeBody(role, _isChangeBody, _isChangeBody ? ByTalent : -1, 1);
        return true;
    }

    public void ChangeBodyCallback(BaseDisplay player)
    {
        var isChanged = Master?.ChangedBody == true;
        BattleSkillsView.Instance.MeChangeBody(isChanged, bodyChangeEndtime - Now);
        // Must come before the DoMyChangeBody below, which refuses while the lock is set.
        isChangeingBody = false;
        player.NoBeFind = false;
        if (player == AppMap.Instance.me && BattleMode.Instance.IsHalfAutoSystem) player.Controller?.AiController?.SetHalfAi(true);
        if (MeVo.instance.CurHp == 0) Timers.After(0, () => LieDownIfDead(player));
        if (!AwardControl.Instance.bWaitPlayWinAnim) return;
        // A win is shown in the player's own body: the change back loads a model, which calls this
        // method again, now unchanged, and that second pass plays the animation.
        if (isChanged) DoMyChangeBody();
        else Timers.After(0, AwardControl.Instance.PlayWinAnim);
    }

    private static void LieDownIfDead(BaseDisplay player)
    {
        // Asked again because this runs from a timer, and the player may have been revived since.
        if (player.Vo is not PlayerVo { CurHp: 0 }) return;
        player.Controller?.ACTControler?.SetImmediately(ActionState.NAME_DEATH);
        player.ShowFootShadow(false);
    }

    // ---- death ---------------------------------------------------------------------------------------------------------

    /// <summary>The map says whether, and when, a fallen pet rises by itself.</summary>
    public void PetDead()
    {
        // Milliseconds to seconds, 5000 giving 5; a missing map or a negative value gives 0, and
        // the pet stays down.
        reliveTime = Math.Max(BaseDataMgr.instance.GetMapVo(MeVo.instance.mapId)?.pet_revive ?? 0, 0) / 1000f;
        if (reliveTime > 0) reliveEndTime = Now + reliveTime;
        if (IsMyPet) BattleView.Instance.PetView.ShowPetDead((uint)Pet!.Id, (int)MathF.Ceiling(reliveTime));
    }

    public void DoReliveLogic()
    {
        // The deadline runs on while the master is dead, so a pet overdue by then rises at the
        // first call after the master is alive.
        if (reliveEndTime <= 0 || reliveTime <= 0 || Master is not { CurHp: > 0 }) return;
        var left = reliveEndTime - Now;
        if (left <= 0) Relive();
        else if (IsMyPet) BattleView.Instance.PetView.UpdatePetRelive((uint)Pet!.Id, left / reliveTime, (int)MathF.Ceiling(left));
    }

    public void Relive()
    {
        if (IsMyPet) Display?.ShowReliveEffect();
        BeginRelive();
    }

    /// <summary>Rises without a light.</summary>
    public void BeginRelive()
    {
        if (Pet is not { } pet || MeController is not { } controler) return;
        if (IsMyPet)
        {
            TrumpControl.Instance.SendHpChange((uint)pet.Id, pet.Hp);
            BattleView.Instance.PetView.HidePetDead((uint)pet.Id);
        }
        controler.GoDeath?.SetActive(false);
        Display!.GoCloth?.SetActive(true);
        controler.ACTControler?.SetImmediately(ActionState.NAME_IDLE);
        Display.ShowFootShadow(true);
        AddAroundSkillEffect();
        pet.CurHp = pet.Hp;
        // Ends the countdown; otherwise the next DoReliveLogic would raise the pet again.
        reliveEndTime = 0;
    }
}

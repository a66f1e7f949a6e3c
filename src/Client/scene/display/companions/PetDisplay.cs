using com.world.bases.consts;

namespace com.world.bases;

/// <summary>A magic treasure: in the scene it fights beside its master, in a panel it only stands there.</summary>
public partial class PetDisplay : ActionDisplay
{
    private const string Recall = "999";

    /// <summary>All that moves the pet is there.</summary>
    public bool isLoading { get; private set; }

    /// <summary>Who hit the master last, who hit the pet, and whom the master attacks.</summary>
    public ActionDisplay? attackMasterDisplay, attackPetDisplay, masterAttackDisplay;

    public TrumpTalentSkillController? talentSkillController { get; private set; }

    public new BaseRoleVo? GetVo() => Vo as BaseRoleVo;

    public override SkillSynType GetSkillSynType() => SkillSynType.Pet;

    /// <summary>A pet for a panel, which owns it.</summary>
    public static PetDisplay? CreatePet(TrumpVo? vo)
    {
        if (vo == null) return null;
        vo.Type = DisplayType.PET_MODE;
        if (vo.SysAdvance is { } stage) DisplayCreater.DressMonster(vo, stage.trump, stage.trump_res);
        else if (vo.SysTrump is { } row) DisplayCreater.DressMonster(vo, row.model, row.trump_res[Math.Min(vo.resGrade, row.trump_res.Length - 1)]);
        var display = new PetDisplay();
        display.SetVo(vo, true);
        return display;
    }

    public override void AddScript(SceneObject go)
    {
        if (Type == DisplayType.PET_MODE)
        {
            if (go.Get<BaseControler>() == null) Control(go.Add<BaseControler>());
            TakeBox(touchable: false);
            return;
        }
        if (go.Get<ActionControler>() != null) return;
        var controler = Control(go.Add<ActionControler>());
        Arm<PetAttackController, BeAttackedControllerBase>(controler);
        AddMoves<MoveControllerBase>(controler);
        AddAi<PetAiController>(controler);
        talentSkillController = controler.trumpSkillController = go.GetOrAdd<TrumpTalentSkillController>();
        talentSkillController.MeController = controler;
        TakeBox(touchable: false);
        GetVo()?.Controller = controler;
        Listen(GetVo(), MyDataUpdate);
        isLoading = true;
    }

    /// <summary>Ends what the pet has cast, and leaves.</summary>
    public override void Dispose()
    {
        EffectMgr.Instance.Clear(Controller?.SkillController);
        base.Dispose();
    }

    // ---- beside the master -------------------------------------------------------------------------------------------

    public void ReturnToMaster()
    {
        if (GetVo() is not { CurHp: > 0 } || Controller == null) return;
        Controller.ACTControler?.SetImmediately("idel");
        (Controller.AiController as PetAiController)?.ReturnToMaster(false, 0, 0);
        attackPetDisplay = null;
    }

    public void ClearPetTarget()
    {
        masterAttackDisplay = attackMasterDisplay = attackPetDisplay = null;
        (Controller?.AiController as PetAiController)?._currentTarget = null;
    }

    public void ShowReliveEffect()
    {
        if (GoBase.Exists) EffectMgr.Instance.CreateMainFollowEffect(Recall, GoBase);
    }
}

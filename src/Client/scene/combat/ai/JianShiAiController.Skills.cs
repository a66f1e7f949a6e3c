using com.world.bases.consts;

namespace com.world.bases;

// Which skill a player's fighter casts.
public partial class JianShiAiController
{
    /// <summary>In a pet's shape the skills are the second and the third of the list.</summary>
    private const int FirstOfShape = 1, LastOfShape = 2;

    /// <summary>A skill that did not reach. Until it does the actor only closes in.</summary>
    private int? chosenSlot;

    /// <summary>The queue never holds two blows in a row, so one order serves for all.</summary>
    private readonly ActionVo nextBlow = new() { ActionType = ActionVo.ATTACK };

    private static bool ShowsShapeSkills => MainView.Instance.skillView.skillObjChange is { IsDestroyed: false, ActiveSelf: true };

    private bool Cast(ActionDisplay enemy)
    {
        if (Counter(enemy)) return true;
        if (chosenSlot is { } chosen && Skills?.SkillAt(chosen) == 0) chosenSlot = null; // it has gone with a change of shape
        if (chosenSlot is not { } slot) return TryToUseSkill(enemy);
        if (!RequestUseSkill(enemy, slot)) return false;
        chosenSlot = null;
        return true;
    }

    /// <summary>Against the hero's great skill anything will do, the roll first.</summary>
    private bool Counter(ActionDisplay enemy)
    {
        var player = enemy.Vo is TrumpVo { Type: DisplayType.PET } pet ? pet.MasterDisplay : enemy as PlayerDisplay;
        if (player is not MeDisplay { Controller.ACTControler.State: ActionState.SKILL4 } || Skills is not { } skills) return false;
        var last = skills.LearnedSkillList.Count - 1;
        var (from, to) = ShowsShapeSkills ? (LastOfShape, FirstOfShape) : (last, SkillController.Skill1);
        for (var slot = from; slot >= to; slot--)
            if (skills.SkillAt(slot) != 0 && skills.RequestUseSkill(slot) > 0) return true;
        return skills.RequestUseSkill(last) > 0;
    }

    public bool TryToUseSkill(ActionDisplay enemy)
    {
        if (State == ActionState.IDLE) LookAtPoint(Transform, enemy);
        if (Skills is not { } skills || Choose(skills) is not { } slot) return false;
        if (RequestUseSkill(enemy, slot)) return true;
        chosenSlot = slot;
        return false;
    }

    /// <summary>Of the attacks that are ready, the one that costs the most mana. In a pet's shape simply the first.</summary>
    private int? Choose(SkillController skills)
    {
        var inShape = this is MeAiController && ShowsShapeSkills;
        var (from, to) = inShape ? (FirstOfShape, LastOfShape) : (SkillController.Skill1, skills.LearnedSkillList.Count - 1);
        int? best = null;
        var dearest = 0;
        for (var slot = from; slot <= to; slot++)
        {
            if (!skills.IsSkillCanUse(slot) || !IsOpen(slot) || SkillController.RowsOf(skills.SkillAt(slot)) is not var (skill, action)) continue;
            if (inShape) return slot;
            var isAttack = skill.type == 1 && (action.IsBullet || skill.subtype is 0 or 1 or 9 or 11 or 12);
            if (isAttack && skill.need_type == SkillController.CostsMana && skill.need_value > dearest)
            {
                best = slot;
                dearest = skill.need_value;
            }
        }
        return best;
    }

    /// <summary>The hero casts nothing that the tutorial has not yet taught.</summary>
    private bool IsOpen(int slot) => !isMe || BaseRoleVo is { ChangedBody: true, ChangedTargetType: GameConst.CHANGE_TARGET_PET }
        || GuideSkillOpen.Instance.IsSkillOpen(slot - SkillController.Attack4);

    /// <summary>Casts a skill if it reaches.</summary>
    public bool RequestUseSkill(ActionDisplay enemy, int slot)
    {
        if (!IsSkillCover(enemy, slot)) return false;
        Skills!.RequestUseSkill(slot);
        return true;
    }

    public bool IsSkillCover(ActionDisplay enemy, int slot) => Skills is { } skills && Reaches(skills.SkillAt(slot), enemy);

    /// <summary>Orders the next blow of the chain if it reaches.</summary>
    public bool CommonAttack(ActionDisplay enemy)
    {
        if (!IsSkillCover(enemy, SkillController.Attack1)) return false;
        nextBlow.TargetPoint = enemy.Place;
        MeController!.AttackController?.AddAttackList(nextBlow, false);
        return true;
    }
}

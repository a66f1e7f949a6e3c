using com.world.bases.consts;

namespace com.world.bases;

/// <summary>
/// Decides what an actor does by itself. It does so in one of two ways, never both: on auto until it is switched off, or on half-auto, which
/// gives way to the player's own hands.
/// </summary>
public partial class AiControllerBase : Component
{
    private const int Plain = 38, Loud = 48, Upwards = 100;

    /// <summary>The skill that is being considered.</summary>
    protected readonly Damage damage = new();

    [NotStored] public BaseRoleVo? BaseRoleVo;
    [NotStored] public ActionControler? MeController;

    /// <summary>Whom a task wants killed; other monsters are left alone meanwhile.</summary>
    [NotStored] public TaskMonsterVo? taskMonster;

    /// <summary>The actor has cast, and when.</summary>
    public bool HasUseSkill;
    public float HasUseSkillTime;

    public bool IsAi { get; private set; }
    public bool isHalfAi { get; private set; }

    protected static float Now => (float)Clock.Time;

    protected SkillController? Skills => MeController?.SkillController;

    protected int State => MeController?.ACTControler?.State ?? ActionState.IDLE;

    /// <summary>The actor stands or runs, so it can begin something.</summary>
    protected bool IsFree => State is ActionState.IDLE or ActionState.RUN;

    /// <summary>Begins anew, as for another actor of its kind.</summary>
    public virtual void Reset() { }

    public virtual void SetAi(bool value)
    {
        IsAi = value;
        if (value) SetHalfAi(false);
    }

    public virtual void SetHalfAi(bool value) => SwitchHalfAi(value);

    protected void SwitchHalfAi(bool value)
    {
        isHalfAi = value;
        if (value) SetAi(false);
        else taskMonster = null;
    }

    public void SetTaskMonster(TaskMonsterVo? vo) => taskMonster = vo;

    public void UseSkill(uint skillId)
    {
        HasUseSkill = true;
        HasUseSkillTime = Now;
    }

    /// <summary>Whom a charmed actor attacks in the place of its enemies.</summary>
    public ActionDisplay? GetCharmTarget() =>
        BaseRoleVo is { } vo && vo.IsCharm() ? Find(vo.CharmTargetID, vo.CharmTargetType) : null;

    /// <summary>Shows over the actor what a hit has cost, and leaves it the health that remains.</summary>
    public virtual void AddHudView(bool isDodge, bool isCrit, bool isFatal, bool isParry, long cutHp, long curHp, Color color, bool isMe, bool split)
    {
        var (text, type, size) =
            isDodge ? ("miss", HeadInfoItemType.Miss, Plain)
            : isCrit ? ($"{Word("AiControllerBase_200")}-{cutHp}", HeadInfoItemType.Crit, Loud)
            : isFatal ? ($"{Word("AiControllerBase_400")}-{cutHp}", HeadInfoItemType.Fatal, Loud)
            : ($"{(isParry ? Word("AiControllerBase_300") : "-")}{cutHp}", HeadInfoItemType.HP, Plain);
        if (MeController?.Me is ActionDisplay me)
            HeadInfoItemManager.Instance.ShowHeadInfoByTarget(me, type, text, -1, Upwards, 1, 0.9f, size, isMe, split, cutHp, isCrit);
        BaseRoleVo?.CurHp = (ulong)Math.Max(curHp, 0);
    }

    /// <summary>The registry knows everybody by kind and id, save for the hero.</summary>
    protected static ActionDisplay? Find(ulong id, int type) =>
        type == DisplayType.ROLE ? AppMap.Instance.GetPlayer(id) : AppMap.Instance.GetDisplay($"{id}", type) as ActionDisplay;

    /// <summary>Takes a skill in hand for <see cref="Reaches"/>; nothing when there is no such skill.</summary>
    protected SysSkillBaseVo? Consider(uint skillId)
    {
        if (SkillController.RowsOf(skillId) is not var (skill, action)) return null;
        damage.skillVo = skill;
        damage.actionVo = action;
        damage.transform = Transform;
        damage.checkedTime = 0;
        return skill;
    }

    /// <summary>The considered skill would reach the enemy if the actor turned to it.</summary>
    protected bool Reaches(ActionDisplay enemy) => DamageCheck.Instance.IsSkillCovered(damage, Transform, enemy, true);

    protected bool Reaches(uint skillId, ActionDisplay enemy) => Consider(skillId) != null && Reaches(enemy);
}

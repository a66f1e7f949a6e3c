/*
 * Gives passive skills their common ground: the factory picks a class for a kind, and the base
 * action holds the row, the cooldowns and empty hooks for subclasses to override.
 * PassiveSkillController sets controller and skillVO right after creation, and the cooldown and
 * buff members fail without them. From then on it drives the action through Loop and the hooks.
 */
using static com.game.consts.SkillConst;

namespace com.world.bases;

public sealed record PassiveSkillDamageCheckVO(BaseRoleVo aer, BaseRoleVo der, int damageVal);

/// <summary>
/// Makes a new action at each call, because an action carries the row, cooldown and state of one
/// owner.
/// </summary>
public sealed class PassiveSkillFactory
{
    public static PassiveSkillFactory instance { get; } = new();

    /// <summary>Nothing for a kind that is not passive.</summary>
    public PassiveSkillBaseAction? GetSkill(int type) => type switch
    {
        PassiveSkill_Suck or PassiveSkill_reDef or PassiveSkill_hurtRatio or PassiveSkill_Reflect => new PassiveSkillBaseAction(),
        PassiveSkill_AddBuff => new PassiveSkillAddBuffAction(),
        PassiveSkill_HPChangeAddBuff => new PassiveSkillHPChangAddBuff(),
        _ => null,
    };
}

/// <summary>One passive skill at work. As it is, it only keeps its row for those who ask.</summary>
public class PassiveSkillBaseAction
{
    private readonly CDAction cdAction = new();

    public PassiveSkillController controller { get; set; } = null!;

    /// <summary>Unlike that of a cast, the cooldown of a passive skill is given in seconds.</summary>
    public SysSkillBaseVo skillVO
    {
        get;
        set
        {
            field = value;
            cdAction.CDTime = value.cd;
        }
    } = null!;

    /// <summary>
    /// The shared part is started by any action of the same owner, so a skill with a cooldown of 1
    /// still waits out the controller's 3.
    /// </summary>
    public bool IsCD => cdAction.IsCD || controller.IsCommonCD;

    public bool NeedSyn => MapParser.Instance.NeedSyn;

    public void StartCD()
    {
        cdAction.Start();
        controller.StartCommonCD();
    }

    public bool CheckRate(float rate) => MathUtils.Random() < rate;

    public void PrintLog(string text) => Log.Info(text);

    public void Loop()
    {
        // Goes before Update, which may ask IsCD and should see this step's state.
        cdAction.Loop();
        Update();
    }

    public virtual void Update() { }
    public virtual void OnAttackDamageCheck(PassiveSkillDamageCheckVO vo) { }
    public virtual void OnAttackOver(BaseDisplay attacker, BaseDisplay enemy, ulong cutHp, Damage damage, DamageParms parms) { }
    public virtual void OnSkillOver(BaseDisplay attacker) { }
    public virtual void OnBeAttack(BaseDisplay attacker, BaseDisplay enemy) { }
    public virtual void ShowEffect(ulong value) { }
    public virtual void Clear() { }

    /// <summary>
    /// Needs an id and a level in buff_id; a null or shorter list gives nothing, though the
    /// cooldown its callers started keeps running.
    /// </summary>
    protected void GiveBuff(BaseDisplay? receiver, BaseDisplay? giver)
    {
        if (skillVO.buff_id is [var id, var level, ..])
            BuffMode.Instance.AddBuff((uint)id, (uint)level, receiver as ActionDisplay, NeedSyn, giver as ActionDisplay);
    }
}

/*
 * Decides for monsters, pets and players when a queued order may start and how a blow is struck.
 * AttackQueue does the shared work: AddAttackList asks Admits, and OnStep waits for IsReady, takes
 * the first order off the list and calls Attack or Die. Blows end in a request to the
 * SkillController.
 */
using com.world.bases.consts;

namespace com.world.bases;

public partial class MonsterAttackController : AttackQueue
{
    /// <summary>Death does not wait for the end of a flinch.</summary>
    protected override bool IsReady => IsFree || IsDeathNext && State == ActionState.HURT1;

    protected override void Attack(ActionControler me, ActionVo order)
    {
        // The order has already left the queue, so a monster that cannot strike now loses the
        // blow.
        if (!CanStrike) return;
        Transform.Face(order.TargetPoint);
        me.SkillController?.RequestUseSkill(SkillController.Attack1);
    }
}

public partial class PetAttackController : AttackQueue
{
    protected override bool IsReady => IsFree || IsDeathNext;

    /// <summary>
    /// A pushed order empties the queue, so without this check it could wipe out a waiting death.
    /// </summary>
    protected override bool Admits(ActionVo order, bool isPush) => !IsDeathNext && base.Admits(order, isPush);

    protected override void Attack(ActionControler me, ActionVo order)
    {
        // An X of 0 counts as no target and leaves the pet facing as it was.
        if (order.TargetPoint.X != 0) me.Me?.ChangeDire(order.TargetPoint.X < Transform.Position.X ? Directions.Left : Directions.Right);
        me.SkillController?.RequestUseSkill(SkillController.Attack1);
    }

    protected override void Die(ActionControler me)
    {
        me.DoDeath();
        if (me.Me is not PetDisplay pet) return;
        ArenaControl.Instance.OnePetDeath(pet);
        if (MapParser.Instance.IsJueZhanYiJi) AdventureControl.Instance.OnePetDeath(pet);
    }
}

/// <summary>A player's blows follow each other as a chain: an order during one of them is for the next.</summary>
public partial class PlayerAttackController : AttackQueue
{
    /// <summary>A skill that waits goes first.</summary>
    protected override bool IsReady => MeController?.SkillController is not { SkillList.Count: > 0 };

    public bool IsInBattle() => ActionState.IsAttack(State);

    public bool NeedClear() => !AttackList.Exists(static order => order.ActionType == ActionVo.DEATH);

    public void RemoveModelEffect() => MeController?.Me?.EndModelColorEffect();

    /// <summary>
    /// During the first three blows one attack may wait; another is refused until that one is
    /// taken. A pushed order is refused during any attack state. Death never gets here, as
    /// AddAttackList lets it through unasked.
    /// </summary>
    protected override bool Admits(ActionVo order, bool isPush) => isPush ? !IsInBattle()
        : (IsFree || State is >= ActionState.ATTACK1 and <= ActionState.ATTACK3) && AttackList is not [.., { ActionType: ActionVo.ATTACK }];

    protected override void OnStep()
    {
        if (AttackList.Count == 0) return;
        // The last test binds NeedClear to Win alone: there a waiting death keeps the queue from
        // being emptied.
        if (MapMode.StartAutoMove || State == ActionState.DEATH || State == ActionState.Win && NeedClear()) AttackList.Clear();
        base.OnStep();
    }

    protected override void Attack(ActionControler me, ActionVo order)
    {
        if (CanStrike) me.SkillController?.RequestUseSkill(NextBlow(me));
    }

    /// <summary>
    /// The current state picks the blow, so ATTACK1 leads to Attack2. The changed body is tested
    /// first and stays with Attack1. After ATTACK3, a JOB_FASHI player starts over only without a
    /// FightSpirit; with one, Attack4 follows.
    /// </summary>
    private int NextBlow(ActionControler me) => (me.GetMeVo(), State) switch
    {
        (MeVo { ChangedBody: true, ChangedTargetType: not 0 }, _) => SkillController.Attack1,
        (_, ActionState.ATTACK1) => SkillController.Attack2,
        (_, ActionState.ATTACK2) => SkillController.Attack3,
        (not PlayerVo { job: GameConst.JOB_FASHI, FightSpirit: null }, ActionState.ATTACK3) => SkillController.Attack4, // the witch has three
        _ => SkillController.Attack1,
    };
}

namespace com.world.bases;

/// <summary>Takes the orders of an actor: to run, to strike, to die. This one, of those who never fight, ignores them.</summary>
public partial class AttackControllerBase : Component
{
    [NotStored] public ActionControler? MeController;

    /// <summary>The orders that wait, and the one being carried out.</summary>
    public List<ActionVo> AttackList { get; } = [];
    public ActionVo? CurVo { get; protected set; }

    /// <summary>A pushed order takes the place of all others.</summary>
    public virtual void AddAttackList(ActionVo vo, bool isPush) { }

    public void RemoveAttackList() => AttackList.RemoveAll(static order => order.ActionType == ActionVo.ATTACK);
}

/// <summary>Carries out a fighter's orders one after the other. Death goes before all, and the dead take no other order.</summary>
public abstract class AttackQueue : AttackControllerBase
{
    protected int State => MeController?.ACTControler?.State ?? ActionState.IDLE;

    protected bool IsFree => State is ActionState.IDLE or ActionState.RUN;

    protected bool IsDeathNext => AttackList is [{ ActionType: ActionVo.DEATH }, ..];

    protected bool CanStrike => MeController is { bStiff: false } me && me.GetMeVo()?.isNoUseSkill() == false;

    public override void AddAttackList(ActionVo vo, bool isPush)
    {
        var isDeath = vo.ActionType == ActionVo.DEATH;
        if (!isDeath && (MeController?.GetMeVo() is { CurHp: 0 } || !Admits(vo, isPush))) return;
        if (isDeath || isPush) AttackList.Clear();
        if (isPush) CurVo = null;
        AttackList.Add(vo);
    }

    protected virtual bool Admits(ActionVo order, bool isPush) =>
        !(order.ActionType == ActionVo.INJURED && State == ActionState.ROLL) && (isPush || IsFree);

    /// <summary>The next order's time has come.</summary>
    protected abstract bool IsReady { get; }

    protected abstract void Attack(ActionControler me, ActionVo order);

    protected virtual void Die(ActionControler me) => me.DoDeath();

    protected override void OnStep()
    {
        if (AttackList.Count == 0 || MeController is not { } me || !IsReady) return;
        var order = CurVo = AttackList[0];
        AttackList.RemoveAt(0);
        switch (order.ActionType)
        {
            case ActionVo.RUN: me.MoveTo(order.RunDestination.X, order.RunDestination.Y, callback: null, isLookAt: false); break;
            case ActionVo.ATTACK: Attack(me, order); break;
            case ActionVo.DEATH: Die(me); break;
        }
    }

    /// <summary>A body that rests for another actor of its kind takes no orders along.</summary>
    protected override void OnDisable()
    {
        if (MeController is { IsUsing: false }) AttackList.Clear();
    }
}

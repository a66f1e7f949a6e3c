namespace com.world.bases;

/// <summary>Watches an actor's health, every frame.</summary>
public partial class DeathController : Component
{
    [NotStored] public ActionControler? MeController;

    public BaseRoleVo? MeBaseRoleVo => MeController?.GetMeVo();

    public virtual void CheckDeath() { }

    protected override void OnStep() => CheckDeath();
}

/// <summary>A monster dies of the blow that kills it; nothing has to watch for that.</summary>
public partial class MonsterDeathController : DeathController;

/// <summary>A player falls when its health is gone, and gets up when it has some again.</summary>
public partial class PlayerDeathController : DeathController
{
    public override void CheckDeath()
    {
        if (MeBaseRoleVo is not { } vo || MeController is not { ACTControler: { } actions } me) return;
        if (vo.CurHp == 0)
        {
            if (actions is { State: not ActionState.DEATH, TempState: not ActionState.DEATH }) Fall(me);
        }
        else if (actions.State == ActionState.DEATH && !MapMode.InStory)
        {
            actions.SetState(ActionState.IDLE);
            me.Me?.ShowFootShadow(true);
        }
    }

    private static void Fall(ActionControler me)
    {
        var isHero = me.Me is MeDisplay;
        me.DoDeath();
        if (!isHero) return;
        if (CollectMode.Instance.IsCollecting()) CollectMode.Instance.CollectOut(CollectView.Instance.collectId);
        TeamCopyMode.Instance.SendDeath();
    }
}

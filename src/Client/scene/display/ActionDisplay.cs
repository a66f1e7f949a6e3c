namespace com.world.bases;

/// <summary>An actor that moves, fights and can be hit. The other part of the class holds what floats over it.</summary>
public partial class ActionDisplay : BaseDisplay
{
    /// <summary>The one delayed change of what floats over the actor; a later one takes its place.</summary>
    protected Timer? handler;

    /// <summary>Whose changes the actor shows, and by what.</summary>
    private (BaseRoleVo Record, Action<int> Listener)? heard;

    /// <summary>The body's box: its touchable area, and the measure of all that hangs above and below it.</summary>
    public BoxCollider? BoxCollider { get; protected set; }

    /// <summary>The top of the body above the root.</summary>
    internal float Top => BoxCollider is { Object: { } body } box ? (box.Center.Y + box.Size.Y * 0.5f) * body.Transform.LocalScale.Y : 0;

    public virtual SkillSynType GetSkillSynType() => SkillSynType.Player;

    public override void AddScript(SceneObject go)
    {
        if (go.Get<ActionControler>() != null) return;
        var controler = Control(go.Add<ActionControler>());
        Arm<AttackControllerBase, BeAttackedControllerBase>(controler);
    }

    protected override void DropController()
    {
        StopListening();
        base.DropController();
    }

    public override void Dispose()
    {
        StopListening();
        handler?.Cancel();
        base.Dispose();
    }

    // ---- what the kinds of actors are made of -------------------------------------------------------------------------

    /// <summary>Lets the actor cast, attack and be hit.</summary>
    protected void Arm<TAttack, TBeAttacked>(ActionControler controler)
        where TAttack : AttackControllerBase, new() where TBeAttacked : BeAttackedControllerBase, new()
    {
        AddSkills(controler);
        (controler.AttackController = GoBase.GetOrAdd<TAttack>()).MeController = controler;
        (controler.BeAttackedController = GoBase.GetOrAdd<TBeAttacked>()).meController = controler;
        HearClips(controler);
    }

    protected void AddSkills(BaseControler controler)
    {
        var skills = controler.SkillController = GoBase.GetOrAdd<SkillController>();
        skills.MeController = controler as ActionControler;
        skills.Init();
    }

    /// <summary>What happens during the body's clips reaches the actor's skills.</summary>
    protected void HearClips(BaseControler controler)
    {
        if (GoCloth == null) return;
        controler.ActionEventController = GoCloth.GetOrAdd<ActionEventController>();
        controler.ActionEventController.SkillController = controler.SkillController;
    }

    protected T AddAi<T>(ActionControler controler) where T : AiControllerBase, new()
    {
        var ai = GoBase.GetOrAdd<T>();
        controler.AiController = ai;
        ai.MeController = controler;
        return ai;
    }

    protected void AddMoves<T>(ActionControler controler) where T : MoveControllerBase, new() =>
        (controler.MoveController = GoBase.GetOrAdd<T>()).MeController = controler;

    /// <summary>Takes the present body's box. Who is not touchable cannot be tapped either.</summary>
    protected void TakeBox(bool touchable)
    {
        BoxCollider = GoCloth?.Get<BoxCollider>();
        BoxCollider?.Enabled = touchable;
    }

    /// <summary>Shows the record's changes from now on. The last record is no longer heard.</summary>
    protected void Listen(BaseRoleVo? record, Action<int> listener)
    {
        StopListening();
        if (record == null) return;
        record.DataUpdatedHandler.Add(listener);
        heard = (record, listener);
    }

    private void StopListening()
    {
        if (heard is { } last) last.Record.DataUpdatedHandler.Remove(last.Listener);
        heard = null;
    }
}

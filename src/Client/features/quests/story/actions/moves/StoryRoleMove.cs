using System.Numerics;
using com.world.bases.consts;

namespace com.game.module.Story;

/// <summary>Lets any object run straight to a place; for templates and scripts.</summary>
public sealed partial class StoryRoleMove : Component
{
    public Vector3 TargetPos;

    /// <summary>In thousandths of a unit a second.</summary>
    public float MoveSpeed = Global.ROLE_RUN_SPEED;

    private ClipAnimation? animator;
    private bool stopped;

    public void Stop()
    {
        stopped = true;
        Play(ActionState.NAME_IDLE);
    }

    protected override void OnStart()
    {
        animator = Object.GetBelow<ClipAnimation>();
        if (Transform.Position != TargetPos) Transform.LookAt(TargetPos);
        if (MoveSpeed <= 0) MoveSpeed = Global.ROLE_RUN_SPEED;
    }

    protected override void OnStep()
    {
        if (stopped) return;
        Play(Transform.Position.IsNear(TargetPos) ? ActionState.NAME_IDLE : ActionState.NAME_RUN);
        Transform.Position = Transform.Position.Towards(TargetPos, Clock.Delta * MoveSpeed * 0.001f);
    }

    private void Play(string clip)
    {
        if (animator.Exists && !animator.IsPlayingClip(clip)) animator.Play(clip);
    }
}

/// <summary>Hears the blows in the clips of an actor that hurts nobody.</summary>
public sealed partial class StoryRoleEvent : Component
{
    public void checkDamanage() { }
}

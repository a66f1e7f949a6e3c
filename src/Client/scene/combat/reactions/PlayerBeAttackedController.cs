using System.Numerics;
using com.world.bases.consts;

namespace com.world.bases;

/// <summary>A player who is hit flinches and glides back. Where the server follows every step, the hit only shows.</summary>
public partial class PlayerBeAttackedController : BeAttackedControllerBase
{
    /// <summary>How much of the flinch the glide takes.</summary>
    private const float GlideShare = 0.125f;

    private (Vector3 From, Vector3 To, double Began, float Seconds)? glide;

    private bool IsHero => meController?.GetMeVo() == MeVo.instance;

    public override void BeAttacked(ActionVo actionVo)
    {
        if (meController?.Me is not ActionDisplay me) return;
        StopCollect();
        if (IsHero) Turns.NoteBlow();
        actionVo.Target = me.GoBase;
        if (me.Type != DisplayType.FOLLOW) ShowBeAttackedEffect(actionVo);
        if (MapParser.Instance.NeedSyn) return;
        if (IsHero)
        {
            meController.SkillController?.CheckBreak();
            BuffMode.Instance.AwakeAfterBeAttack(me, true);
        }
        if (!CheckHurtStiff(actionVo.SkillId, actionVo.isFollow) || meController.ACTControler is not { } actions) return;
        if (!MapMode.InStory) actions.SetState(ActionState.HURT1);
        if (Transform.Position != actionVo.HurtDestination) MoveTo(actions.getAnimationLength(ActionState.HURT1) * GlideShare, actionVo.HurtDestination);
    }

    public void StopCollect()
    {
        if (!IsHero || !CollectMode.Instance.IsCollecting()) return;
        MessageManager.Show(Word("PlayerBeAttackedController_100"));
        CollectMode.Instance.CollectOut();
    }

    /// <summary>Throws the player to another place within a time, or as far that way as there is open ground.</summary>
    public void MoveTo(float time, Vector3 dest) =>
        glide = (Transform.Position, MapParser.Instance.LandingOf(Transform.Position, dest), Clock.Time, time);

    public void StopMove() => glide = null;

    /// <summary>Where the player will stand.</summary>
    public Vector3 GetMoveEndPosition() => glide?.To ?? Transform.Position;

    /// <summary>The longer the way, the sooner it is done.</summary>
    protected override void OnStep()
    {
        if (glide is not var (from, to, began, seconds)) return;
        var gone = (float)(Clock.Time - began);
        if (gone >= seconds) StopMove();
        var next = gone >= seconds ? to : Vector3.Lerp(from, to, Math.Min(gone * Vector3.Distance(from, to) / seconds, 1));
        Transform.Position = MapParser.Instance.StepTo(Transform.Position, next);
    }
}

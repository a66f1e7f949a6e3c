using System.Numerics;

namespace com.world.bases;

/// <summary>Fights for a player's copy, with plain blows only. The double of a fight spirit also stays near the hero.</summary>
public partial class FollowAIController : JianShiAiController
{
    private const float ChasesWithin = 6.5f;

    private Follower Follower => field ??= new(MeController!);

    /// <summary>The doubles of other players go where the server says.</summary>
    private ActionControler? Master => _mePlayerVo?.followMasterId == MeVo.instance.Id ? AppMap.Hero : null;

    public override void Init() => _canUseSkill = false;

    protected override void OnStep()
    {
        if (_mePlayerVo?.FightSpirit == null) base.OnStep();
        else if (Master is not { } master) UpdateOther();
        else if (IsFree && Follower.IsLeftBehind(Transform, master.Transform)) ReturnToMaster(false, 0, 0);
        else
        {
            base.OnStep();
            if (!updateIsEnd) DoIdleLogic();
        }
    }

    public override void MoveToAttackRange(ActionDisplay enemy)
    {
        if (Ground.Distance(Transform.Position, enemy.Place) < ChasesWithin) base.MoveToAttackRange(enemy);
        else updateIsEnd = false;
    }

    public void DoIdleLogic()
    {
        if (!MapParser.Instance.IsZiFuFight && Master is { } master) Follower.Follow(master);
    }

    /// <summary>Puts the double down beside its master, whatever place is named.</summary>
    public void ReturnToMaster(bool sync, float x, float y)
    {
        if (Master is not { } master) return;
        Follower.Snap(MeController!.Me, master.Transform);
        Follower.Settle(master.Transform);
        MeController.StopWalk(true);
        EffectMgr.Instance.Clear(Skills);
    }

    public void MoveTo(float x, float z) => MeController?.MoveTo(x, z, callback: null, isLookAt: false);

    public Vector3 GetCanGoDest() => Master is { } master ? Follower.SpotBehind(master.Transform) : Vector3.Zero;
}

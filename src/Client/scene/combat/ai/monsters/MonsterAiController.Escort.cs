using System.Numerics;
using com.world.bases.consts;

namespace com.world.bases;

// An NPC whom the hero escorts is a monster that keeps at the hero's heel for as long as the task lasts.
public partial class MonsterAiController
{
    private const float WAIT_INTERVAL = 0.5f;
    private const int Slower = 50;

    private bool _hasFadeOut;

    private Follower Escorted => field ??= new(Body)
    {
        Near = 2, Side = FollowSide.AtHeel,
        Walk = spot =>
        {
            Body.ChangeSpeed(AppMap.Hero!.MoveSpeed - Slower);
            Body.WalkTo(spot);
        },
    };

    public void DoProtectLogic()
    {
        Escorted.Waited += Clock.Delta;
        if (Escorted.Waited < WAIT_INTERVAL || AppMap.Hero is not { } hero || _hasFadeOut) return;
        _hasFadeOut = !TaskUtil.IsProtectTask();
        if (_hasFadeOut) Body.DoFadeOut();
        else if (Follower.IsLeftBehind(Transform, hero.Transform))
        {
            Body.StopWalk(true);
            Follower.Snap(Monster, hero.Transform);
        }
        else Escorted.Follow(hero);
    }

    public Vector3 GetCanGoPoint() => AppMap.Hero is { } hero ? Escorted.SpotBehind(hero.Transform) : Vector3.Zero;
}

/// <summary>Keeps a monster of a story near a player while it has nobody to fight.</summary>
public partial class MonsterFollowPlayerController : Component
{
    private const float WAIT_INTERVAL = 0.6f;

    [NotStored] public MonsterAiController? monsterAi;
    [NotStored] public PlayerVo? playerVo;

    private Follower Follower => field ??= new(monsterAi!.MeController!) { Side = FollowSide.LeftFirst, PassesBarriers = true };

    protected override void OnStep()
    {
        if (monsterAi is not { IsRunAI: false, BaseRoleVo: MonsterVo { CurHp: > 0, MonsterVO.type: not MonsterType.NOAI_MONSTER } }
            || playerVo?.Controller is not { IsDestroyed: false } master || MapMode.InStory) return;
        Follower.Waited += Clock.Delta;
        if (Follower.Waited >= WAIT_INTERVAL) Follower.Follow(master);
    }

    public Vector3 GetCanGoDest() => playerVo?.Controller is { } master ? Follower.SpotBehind(master.Transform) : Vector3.Zero;
}

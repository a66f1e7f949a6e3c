using System.Numerics;

namespace com.world.bases;

/// <summary>Where behind its master a follower likes to stand.</summary>
public enum FollowSide { Any, LeftFirst, RightFirst, AtHeel }

/// <summary>
/// Keeps an actor behind its master: the double, the pet, the monster of a story and the escorted NPC. It stirs only when the master has moved.
/// Close by it merely turns as the master does; farther off it walks to a spot behind the master, by a way around if it must.
/// </summary>
public sealed class Follower(ActionControler me)
{
    /// <summary>Who falls this far behind is put down beside the master.</summary>
    public const float FLY_MAX_DISTANCE = 8;

    private const float SMOOTH_ANGLE_TIME = 5, Quarter = 90, HeelAngle = -18, HeelShare = 0.7f;
    private const int Tries = 20, FirstTries = 5;

    private Vector3 masterSeenAt;
    private double lastTurn;

    /// <summary>Within this distance it stays where it is.</summary>
    public float Near { get; init; } = 2.5f;

    public FollowSide Side { get; init; }

    /// <summary>The barriers of a dungeon do not hold it.</summary>
    public bool PassesBarriers { get; init; }

    /// <summary>Nor does anything else.</summary>
    public bool PassesWalls { get; init; }

    /// <summary>How it sets out for a spot, where that is more than walking there.</summary>
    public Action<Vector3>? Walk { get; init; }

    /// <summary>Seconds since it last did something. Those who pause between two orders count them up.</summary>
    public float Waited { get; set; }

    public static bool IsLeftBehind(Transform follower, Transform master) => Ground.Distance(follower.Position, master.Position) >= FLY_MAX_DISTANCE;

    /// <summary>Puts a companion on the free tile nearest to its master.</summary>
    public static void Snap(BaseDisplay? companion, Transform master)
    {
        if (Ground.FreeNear(master.Position) is { } free) companion?.Pos(free.X, free.Z);
    }

    /// <summary>Nothing is left to do until the master moves again.</summary>
    public void Settle(Transform master)
    {
        masterSeenAt = master.Position;
        Waited = 0;
    }

    public void Follow(BaseControler master)
    {
        var leader = master.Transform;
        if (leader.Position == masterSeenAt) return;
        if (Ground.Distance(me.Transform.Position, leader.Position) < Near ? TurnWith(master) : CatchUp(leader)) Settle(leader);
    }

    /// <summary>A place behind the master that can be reached straight.</summary>
    public Vector3 SpotBehind(Transform master)
    {
        if (Side == FollowSide.AtHeel) return Behind(master, HeelAngle, HeelShare) is var heel && Ground.IsClear(master.Position, heel) ? heel : default;
        for (var i = 0; i < Tries; i++)
        {
            var share = Randomizer.Range(0.6f, 0.8f);
            var side = Side == FollowSide.Any ? Randomizer.Range(-1f, 1f)
                : i < FirstTries == (Side == FollowSide.LeftFirst) ? Randomizer.Range(-1f, 0) : Randomizer.Range(0, 1f);
            var spot = Behind(master, side * Quarter, share);
            if (PassesWalls || Ground.IsClear(me.Transform.Position, spot)) return spot;
        }
        return Vector3.Zero;
    }

    private Vector3 Behind(Transform master, float toTheRight, float share) =>
        master.Position + Ground.Turned(-master.Forward, master.Right, toTheRight) * (Near * share);

    private bool TurnWith(BaseControler master)
    {
        if (Clock.Time - lastTurn <= SMOOTH_ANGLE_TIME || !IsIdle(me) || !IsIdle(master)) return false;
        me.SmoothAngleChangeByAngle((int)master.Transform.Euler.Y);
        lastTurn = Clock.Time;
        return true;

        static bool IsIdle(BaseControler actor) => actor.ACTControler?.State == ActionState.IDLE;
    }

    private bool CatchUp(Transform master)
    {
        if (PassesBarriers) MapParser.Instance.UnLockAllBarrier(true);
        var spot = SpotBehind(master);
        var setsOut = spot != Vector3.Zero || Side != FollowSide.AtHeel && me.WalkAround(master.Position);
        if (PassesBarriers) MapParser.Instance.UnLockAllBarrier(false);

        if (spot == Vector3.Zero) return setsOut;
        if (Walk != null) Walk(spot);
        else me.WalkTo(spot);
        return true;
    }
}

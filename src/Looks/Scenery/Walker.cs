/*
 * Lets an actor rest, walk to a random place nearby and rest again. OnStep drives it all: it walks
 * while _way holds points, and otherwise counts _rest down and asks WalkTo for a new way.
 */
using System.Numerics;
using com.world.bases;
using Lanternvale.Engine;

namespace Lanternvale.Looks.Scenery;

/// <summary>Strolls about by the ways of the path finder.</summary>
internal sealed class Walker : Component
{
    private const float Speed = 2.6f, Reach = 14;
    private readonly Queue<Vector2> _way = [];
    private float _rest;

    public static Walker Enter(string address, Vector3 at)
    {
        var actor = Cast.Enter(address, at, Randomizer.Range(0, 360));
        // Habit plays clips at each step too and would contend with Play.
        actor.Get<Habit>()?.Destroy();
        var walker = actor.Add<Walker>();
        walker._rest = Randomizer.Range(0f, 3f);
        return walker;
    }

    private void WalkTo(Vector3 place)
    {
        var (from, to) = (Transform.Position * TileConstant.TILE_SIZE3D, place * TileConstant.TILE_SIZE3D);
        _way.Clear();
        // When no path is found the way stays empty, and the actor tries another place after its
        // next rest.
        foreach (var tile in AutoRoad.GetAstar().FindPath(new(from.X, from.Z), new(to.X, to.Z), 0, true) ?? [])
            _way.Enqueue((tile + new Vector2(0.5f)) * TileConstant.TILE_SIZE);
    }

    protected override void OnStep()
    {
        var isWalking = _way.TryPeek(out var next);
        Play(isWalking ? "run" : "idel");
        if (isWalking) StepTo(new(next.X, 0, next.Y));
        else if ((_rest -= Clock.Delta) < 0)
        {
            _rest = Randomizer.Range(1f, 5f);
            WalkTo(Transform.Position + new Vector3(Randomizer.Range(-Reach, Reach), 0, Randomizer.Range(-Reach, Reach)));
        }
    }

    private void StepTo(Vector3 next)
    {
        Transform.LookAt(next);
        Transform.Position = Transform.Position.Towards(next, Speed * Clock.Delta);
        // The point leaves the queue only on arrival, since OnStep peeks at it until then.
        if (Transform.Position.IsNear(next)) _way.Dequeue();
    }

    private void Play(string clip)
    {
        // A clip already playing is left alone, as this is called at every step.
        if (Get<ClipAnimation>() is { } animation && !animation.IsPlayingClip(clip)) animation.Play(clip);
    }
}

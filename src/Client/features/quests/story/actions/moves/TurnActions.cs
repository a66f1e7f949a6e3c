/*
 * Turns an actor on the spot towards a goal angle. Run finds the actor, asks the subclass for the
 * goal in Euler degrees and stores both ends of the turn; the turning itself happens in the getter
 * of CanInterrupt, so the pace depends on how often that is read. One subclass takes the heading
 * from the script, the other works it out from where another actor stands.
 */
using System.Numerics;

namespace com.game.module.Story;

/// <summary>An actor turns the short way, by a step each time that it is asked whether it is done.</summary>
public abstract partial class TurnAction : LastingAction
{
    private const float Step = 15, Near = 0.1f;

    private string? id;
    private Transform? tf;
    private Vector3 eulerAngles, curEulerAngles;

    public override bool CanInterrupt
    {
        get
        {
            // Without an actor or a goal tf stays null, so the action counts as done at once, as
            // it does when the actor is destroyed midway.
            if (tf is not { Object.IsDestroyed: false }) return true;
            tf.Euler = curEulerAngles = curEulerAngles.Towards(eulerAngles, Step);
            return Math.Abs(curEulerAngles.Y - eulerAngles.Y) < Near;
        }
    }

    public override void ParseNode(XMLNode node) => id = node.Attribute("id");

    public override void Run()
    {
        if (tf != null || Actor(id)?.Controller?.Transform is not { } body || Goal(body) is not { } goal) return;
        var now = body.Euler;
        tf = body;
        eulerAngles = goal;
        // The start is rewritten so that plain stepping goes the short way: from 350 to a goal of
        // 10 the remainder of 340 is -20, so the turn runs -10, 5, 10.
        curEulerAngles = new(Beside(now.X, goal.X), Beside(now.Y, goal.Y), Beside(now.Z, goal.Z));
    }

    protected abstract Vector3? Goal(Transform body);

    /// <summary>The same angle, within half a turn of the goal.</summary>
    private static float Beside(float angle, float goal) => goal + MathF.IEEERemainder(angle - goal, 360);
}

public partial class DirectionAction : TurnAction
{
    private int dir;

    public override void ParseNode(XMLNode node)
    {
        base.ParseNode(node);
        dir = node.Value<int>("dir");
    }

    protected override Vector3? Goal(Transform body) => new(0, dir - CreateAction.ScreenTurn, 0);
}

public partial class LookAtAction : TurnAction
{
    private string? target;

    public override void ParseNode(XMLNode node)
    {
        base.ParseNode(node);
        target = node.Attribute("target");
    }

    /// <summary>
    /// A target that is missing or on the same spot gives no direction to look along, so the goal
    /// is null and Run leaves the actor as it stands.
    /// </summary>
    protected override Vector3? Goal(Transform body) => Actor(target)?.Controller?.Transform.Position is { } seen && !seen.IsNear(body.Position)
        ? Angles.ToEuler(Angles.LookAlong(seen - body.Position, Vector3.UnitY))
        : null;
}

using System.Collections;
using System.Numerics;

namespace com.world.bases;

// What falls to the ground flies there in an arc and turns over once.
public partial class BaseDisplay
{
    private const float _flyTime = 0.5f, _totalAngle = 180, _startYSpeed = 10;

    /// <summary>It is still in the air.</summary>
    public bool cannotPick { get; set; }

    /// <summary>The player has to pick it up by hand.</summary>
    public bool cannotAutoPick { get; set; }

    public void DropStartFly(Vector3 fromPos, Vector3 toPos)
    {
        cannotPick = true;
        GoBase.Transform.Position = fromPos;
        GoBase.Transform.LookAt(toPos);
        Routines.Start(null, DropFlying(fromPos, toPos, GoBase.Transform.LocalRotation));
    }

    private IEnumerator DropFlying(Vector3 from, Vector3 to, Quaternion upright)
    {
        ShowFootShadow(false);
        var start = Clock.Time;
        while (cannotPick && GoBase.Exists)
        {
            var part = (float)(Clock.Time - start) / _flyTime;
            var over = Quaternion.CreateFromAxisAngle(Vector3.UnitX, _totalAngle * (1 - part) * Angles.ToRadians);
            GoBase.Transform.LocalRotation = upright * over;
            var height = GoBase.Transform.Position.Y + Clock.Delta * _startYSpeed * (1 - 2 * part);
            GoBase.Transform.Position = (from + (to - from) * part) with { Y = height };
            if (part >= 1) cannotPick = false;
            else yield return null;
        }
        if (GoBase.Exists)
        {
            GoBase.Transform.LocalRotation = upright;
            GoBase.Transform.Position = to;
            ShowFootShadow(true);
        }
        yield return null;
        Settle();
    }

    /// <summary>It bounces; what the player picks up by itself then lies ready.</summary>
    private void Settle()
    {
        if (Controller?.ACTControler is not { } actions) return;
        actions.SetImmediately("arder1");
        if (!cannotAutoPick) Timers.After(actions.getAnimationLength(ActionState.ARDER1), () => Controller?.ACTControler?.SetImmediately("run"));
    }
}

using System.Numerics;

namespace com.world.bases;

// A player turns at once, as steps and blows need it. What is seen of it takes some frames to follow, so that the eye can.
public partial class PlayerControler
{
    private const float Follows = 0.5f, Done = 1;

    private float shown, behind;

    protected override void OnLateStep()
    {
        var facing = Transform.Euler.Y;
        if (facing == shown && behind == 0) return;
        behind = Half(behind + Half(shown - facing)) * Follows;
        if (Math.Abs(behind) < Done) behind = 0;
        shown = facing;
        ShowTurn();
    }

    protected override void OnDisable()
    {
        behind = 0;
        ShowTurn();
        base.OnDisable();
    }

    private void ShowTurn()
    {
        var turn = Quaternion.CreateFromAxisAngle(Vector3.UnitY, behind * Angles.ToRadians);
        if (Me?.GoCloth is { IsDestroyed: false } body) body.Transform.LocalRotation = turn;
        if (Me?.GoMount is { IsDestroyed: false } mount) mount.Transform.LocalRotation = turn;
    }
}

using System.Numerics;
using com.world.bases.consts;

namespace com.world.bases;

// Where the actor is and where it looks.
public partial class BaseDisplay
{
    private int _curDir;

    /// <summary>The last direction that the actor was given, one of <see cref="Directions"/>.</summary>
    public int CurDire => Controller == null ? 0 : _curDir;

    /// <summary>Left or right, as the model is mirrored.</summary>
    public int CurFaceDire => Controller == null ? 0 : Controller.Transform.LocalScale.X < 0 ? Directions.Left : Directions.Right;

    public void Pos(float x, float y, float z) => Controller?.Transform.Position = new(x, y, z);

    public void Pos(float x, float y) => Pos(x, 0, y);

    /// <summary>Turns the actor unless it has to keep facing where it does.</summary>
    public virtual void ChangeDire(int dire)
    {
        if (Controller == null || Vo is BaseRoleVo { NeedKeep: true }) return;
        _curDir = dire;
        if (AngleOf(dire) is { } angle) ChangeAngle(angle);
    }

    public virtual void ChangeAngle(float angle)
    {
        // Not about the actor's own up: its rounding errors would grow with every turn, and the body with them.
        if (!StandsFast) Controller!.Transform.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, angle * Angles.ToRadians);
    }

    public void LookAt(Vector3 position)
    {
        if (!StandsFast) Controller!.Transform.LookAt(position);
    }

    /// <summary>On some maps monsters never turn.</summary>
    private bool StandsFast => Vo is MonsterVo && MapParser.Instance is { IsGoldCopy: true } or { IsGuardMap: true };

    /// <summary>Nobody is turned to the top.</summary>
    private static float? AngleOf(int dire) => dire switch
    {
        Directions.Right => 90,
        Directions.Down => 180,
        Directions.Left => -90,
        Directions.TopRight => 45,
        Directions.TopLeft => -45,
        Directions.DownRight => 135,
        Directions.DownLeft => -135,
        _ => null,
    };
}

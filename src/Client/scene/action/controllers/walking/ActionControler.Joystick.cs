using com.game.module.main;
using System.Numerics;
using com.world.path;

namespace com.world.bases;

// Steps in a direction, as joystick and keys ask for them, and what to do when something stands there.
public partial class ActionControler
{
    private const float ReportEvery = 0.25f;
    private const int LookAhead = 5;

    /// <summary>The tiles around one, by eighths of a turn, and which of them lie along a way: straight ahead, and half a right angle to both sides.</summary>
    private static readonly (int X, int Z)[] Around = [(0, 1), (1, 1), (1, 0), (1, -1), (0, -1), (-1, -1), (-1, 0), (-1, 1)];
    private static readonly int[] Aside = [0, 1, -1];

    private double curTime = double.NegativeInfinity;

    /// <summary>Steps in a direction, or around what stands there; called while the stick is held. Someone who only taps a button is not led around.</summary>
    public virtual void MoveByAngle(float angle, bool isButtonPress)
    {
        if (dismissMove) return;
        SkillController?.moveAngle = angle;
        if (isCanMove())
        {
            MainView.Instance.CloseRoleMenu();
            paths.Clear();
            var facing = Transform.Rotation;
            Me?.ChangeAngle(angle);
            if (!checkMove(angle, !isButtonPress)) Transform.Rotation = facing;
        }
        if (!IsMine) return;
        AutoRoad.ClearRoadPath();
        if (!MapParser.Instance.NeedSyn || Clock.Time - curTime <= ReportEvery) return;
        curTime = Clock.Time;
        var ahead = Ahead(1);
        if (MapParser.Instance.isCanMove(ahead.X, ahead.Y)) SendPlace(ahead);
    }

    /// <summary>
    /// Sets out for the next tile ahead, or along what bars it. Where that is no way either, a free place behind it is made for. False for
    /// somebody who does not go on as he looks.
    /// </summary>
    public bool checkMove(float angle, bool arround)
    {
        var ground = AutoRoad.GetAstar();
        var isCaught = !MapParser.Instance.isCanMove(Place.X, Place.Y);
        var next = isCaught && ground.NearestOpen(Place) is { } wayOut ? wayOut : Ahead(1);
        if (isCaught || ground.Reach(Place, next) == next)
        {
            MoveTo(next.X, next.Y, callback: null, isLookAt: false);
            return true;
        }
        if (!arround) return false;
        if (NextTile(angle) is var (x, z)) return checkMoveByTile(x, z);
        if (Behind(Transform.Forward) is { } behind) AutoRoad.TryMoveTo(this, behind);
        return false;
    }

    /// <summary>What bars the way ends before long, and another way leads there.</summary>
    protected bool IsWayAround(float angle)
    {
        var (x, z) = MathF.SinCos(angle * Angles.ToRadians);
        return Behind(new(x, 0, z)) is { } behind
            && AutoRoad.GetAstar().FindPath(Place * TileConstant.TILE_SIZE3D, new Vector2(behind.X, behind.Z) * TileConstant.TILE_SIZE3D, 0, false) is { Count: > 0 };
    }

    /// <summary>The first free place behind what bars the way.</summary>
    private Vector3? Behind(Vector3 way)
    {
        for (var i = 1; i <= LookAhead; i++)
            if (Transform.Position + way * (2 * i * TileConstant.TILE_SIZE) is var behind && MapParser.Instance.isCanMove(behind.X, behind.Z)) return behind;
        return null;
    }

    /// <summary>The tile to step on: the next one on the way, or beside it. Nothing where it leads straight against an edge.</summary>
    protected (int X, int Z)? NextTile(float angle)
    {
        var (x, z) = (TileConstant.ToTile(Place.X), TileConstant.ToTile(Place.Y));
        foreach (var aside in Aside)
            if (Around[(int)MathF.Round(angle / 45) + aside & 7] is var (toX, toZ) && AutoRoad.GetAstar().IsStep(x, z, x + toX, z + toZ)) return (x + toX, z + toZ);
        return null;
    }

    public bool checkMoveByTile(int x, int z)
    {
        if (!MapParser.Instance.isCanMoveByTile(x, z)) return false;
        MoveTo(TileConstant.ToWorld(x), TileConstant.ToWorld(z), callback: null, isLookAt: false);
        return true;
    }

    private Vector2 Ahead(int tiles)
    {
        var forward = Transform.Forward;
        return Place + new Vector2(forward.X, forward.Z) * (tiles * TileConstant.TILE_SIZE);
    }
}

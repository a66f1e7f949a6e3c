using com.game.module.main;
using System.Numerics;
using com.world.path;

namespace com.world.bases;

// Steps in a direction, as joystick and keys ask for them, and what to do when something stands there.
public partial class ActionControler
{
    private const float ReportEvery = 0.25f;
    private const int LookAhead = 5;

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

    /// <summary>Sets out for the next tile ahead. Where that is closed, a free place behind it is made for, or one of the tiles beside.</summary>
    public bool checkMove(float angle, bool arround)
    {
        var map = MapParser.Instance;
        var next = Ahead(1);
        if (map.isCanMove(next.X, next.Y))
        {
            next = PastCorner(next);
            MoveTo(next.X, next.Y, null, false);
            return true;
        }
        if (!arround) return false;
        for (var i = 1; i <= LookAhead; i++)
        {
            var behind = Ahead(2 * i);
            if (!map.isCanMove(behind.X, behind.Y)) continue;
            AutoRoad.moveTo(this, new(behind.X, 0, behind.Y));
            return false;
        }
        var (x, z) = (TileConstant.ToTile(Place.X), TileConstant.ToTile(Place.Y));
        foreach (var (toX, toZ) in Beside(angle))
            if (checkMoveByTile(x + toX, z + toZ)) return true;
        return false;
    }

    /// <summary>The straight way to a free tile may lead through the corner of a closed one: then the step goes along that.</summary>
    private Vector2 PastCorner(Vector2 next)
    {
        if (IsFree(next)) return next;
        Vector2 alongX = new(next.X, Place.Y), alongZ = new(Place.X, next.Y);
        return IsFree(alongX) ? alongX : IsFree(alongZ) ? alongZ : next;

        bool IsFree(Vector2 target)
        {
            var way = target - Place;
            var step = Place + way * Math.Min(UnitsPerSecond * Clock.Delta / way.Length(), 1);
            return MapParser.Instance.isCanMove(step.X, step.Y);
        }
    }

    public bool checkMoveByTile(int x, int z)
    {
        if (!MapParser.Instance.isCanMoveByTile(x, z)) return false;
        MoveTo(x * TileConstant.TILE_SIZE, z * TileConstant.TILE_SIZE, null, false);
        return true;
    }

    private static (int X, int Z)[] Beside(float angle) => angle switch
    {
        > -45 and <= 45 => [(-1, 1), (0, 1), (1, 1)],
        > 45 and <= 135 => [(1, -1), (1, 0), (1, 1)],
        > -225 and <= -135 => [(-1, -1), (0, -1), (1, -1)],
        _ => [(-1, -1), (-1, 0), (-1, 1)],
    };

    private Vector2 Ahead(int tiles)
    {
        var forward = Transform.Forward;
        return Place + new Vector2(forward.X, forward.Z) * (tiles * TileConstant.TILE_SIZE);
    }
}

using System.Numerics;
using com.world.bases.consts;

namespace com.world.bases;

// Where the actor looks, and how well it is seen.
public partial class ActionControler
{
    /// <summary>Degrees a frame.</summary>
    public const float SmoothSpeed = 12;

    private const float
        AroundSpeed = SmoothSpeed / 2,
        WideTurn = 75,
        Faint = 0.3f,
        AlphaMonster = 640009,
        NpcForgets = 3;

    private float _currentSmoothSpeed, _moveAngle, _currentMovedAngle, _nowAngle, _destAngle;
    private bool _useRunAction;
    private Vector2 seenAt;

    /// <summary>The actor is turning.</summary>
    public bool IsSmoothAngle { get; private set; }

    private float Facing
    {
        get => Half(Transform.Euler.Y);
        set => Transform.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, value * Angles.ToRadians);
    }

    /// <summary>Turns to a point. Players do so at once.</summary>
    public void SmoothAngleChange(Vector3 target)
    {
        IsSmoothAngle = false;
        var way = new Vector2(target.X - Transform.Position.X, target.Z - Transform.Position.Z);
        if (way.LengthSquared() < Near * Near) return;
        var angle = MathF.Atan2(way.X, way.Y) / Angles.ToRadians;
        if (way.X <= 0) angle = -Math.Abs(angle); // straight behind counts as left
        if (GetMeVo() is PlayerVo and not ElfVo)
        {
            Facing = angle;
            SkillController?.moveAngle = Transform.Euler.Y;
            return;
        }
        TurnTo(angle, SmoothSpeed);
    }

    /// <summary>Turns to a direction as one does who has time.</summary>
    public void SmoothAngleChangeByAngle(float angle)
    {
        TurnTo(angle, AroundSpeed);
        if (IsSmoothAngle) _useRunAction = Math.Abs(_moveAngle) > WideTurn;
    }

    private void TurnTo(float angle, float step)
    {
        var from = Facing;
        var turn = Half(angle - from);
        IsSmoothAngle = Math.Abs(turn) >= step;
        if (!IsSmoothAngle)
        {
            Facing = angle;
            return;
        }
        _destAngle = angle;
        _nowAngle = from;
        _currentMovedAngle = 0;
        _moveAngle = turn;
        _currentSmoothSpeed = turn > 0 ? step : -step;
    }

    private void TurnOn()
    {
        if (!IsSmoothAngle) return;
        if (_useRunAction && Me?.Type != DisplayType.NPC && ACTControler is { State: not ActionState.RUN } actions) actions.SetState(ActionState.RUN);
        _currentMovedAngle += _currentSmoothSpeed;
        IsSmoothAngle = _moveAngle < 0 ? _currentMovedAngle > _moveAngle : _currentMovedAngle < _moveAngle;
        Facing = IsSmoothAngle ? _nowAngle + _currentMovedAngle : _destAngle;
    }

    /// <summary>The same turn, the short way: within half a circle.</summary>
    protected static float Half(float degrees) => degrees switch { > 180 => degrees - 360, < -180 => degrees + 360, _ => degrees };

    // ---- how it is seen ----------------------------------------------------------------------------------------------

    public override void Render()
    {
        if (Place != seenAt) CheackAlpha();
        if (Me is { Type: DisplayType.NPC, Vo: { } npc } && AppMap.Instance.me is { GoBase: { IsDestroyed: false } hero }
            && Vector3.Distance(hero.Transform.Position, Transform.Position) >= NpcForgets && BaseDataMgr.instance.GetNpcVoById(npc.Id) is { } row)
            SmoothAngleChangeByAngle(row.towards);
    }

    /// <summary>Behind a house the actor is seen faintly, and so is the player where nobody else would see it.</summary>
    public virtual void CheackAlpha()
    {
        if (Me?.Type is not (DisplayType.ROLE or DisplayType.ROLE_MODE or DisplayType.PET or DisplayType.DANCER or DisplayType.ELFN)
            && Me?.Vo?.Id != AlphaMonster) return;
        seenAt = Place;
        var alpha = MapParser.Instance.isHalf_Transparent(seenAt.X, seenAt.Y) || IsMine && GetMeVo()!.isHide() ? Faint : 1;
        if (alpha == CurAlpha) return;
        CurAlpha = alpha;
        ModelEffectManager.ChangeAlpha(Object, alpha);
    }
}

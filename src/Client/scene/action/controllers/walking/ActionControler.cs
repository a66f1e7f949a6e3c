using System.Numerics;
using com.game.module.Convoy;
using com.game.module.Copy;
using com.world.bases.consts;
using com.world.path;

namespace com.world.bases;

/// <summary>Called with the controller when a walk is over.</summary>
public delegate void MoveEndCallback(BaseControler controler);

/// <summary>
/// Moves an actor that walks: straight to a point, or from point to point of a way. The other parts of the class hold its turns, its ways and who
/// hears of them, and the steps that a joystick asks for.
/// </summary>
public partial class ActionControler : BaseControler
{
    private const float Near = 0.01f;

    /// <summary>Nobody walks farther to the side than this; whoever faces straight across its way while it turns still gets on.</summary>
    private static readonly float Sidewards = MathF.Cos(MathF.PI / 4);

    /// <summary>The point walked to now: the world's x and z.</summary>
    public Vector2 Target { get; protected set; }

    /// <summary>Hears of the end of the present walk.</summary>
    public MoveEndCallback? EndCallback { get; set; }

    public bool IsWalking { get; set; }

    /// <summary>Ways and joystick are ignored; scripts may set it.</summary>
    public bool dismissMove { get; set; }

    /// <summary>The actor's record, if it can fight.</summary>
    public BaseRoleVo? GetMeVo() => Me?.GetMeVoByType<BaseRoleVo>();

    public T? GetMeVoByType<T>() where T : DisplayVo => Me?.GetMeVoByType<T>();

    protected Vector2 Place => new(Transform.Position.X, Transform.Position.Z);

    private bool IsMine => GetMeVo() is PlayerVo player && player == MeVo.instance;

    // ---- speed -------------------------------------------------------------------------------------------------------

    /// <summary>Thousandths of a world unit a second.</summary>
    public int MoveSpeed { get; private set; } = Global.ROLE_RUN_SPEED;

    /// <summary>Traps slow the actor down.</summary>
    public float MoveSpeedRadio { get; set; } = 1;

    public float MountMoveSpeed => MapParser.Instance.IsShowMount && !ConvoyMode.Instance.IsConvoying ? Me?.Vo?.MountSpeed ?? 0 : 0;

    public float BuffMoveSpeedRate => Me?.Vo is { } vo && Clock.RealTime < vo.BuffMoveSpeedEndTime ? vo.BuffMoveSpeedRate : 0;

    public virtual void ChangeSpeed(int speed) => MoveSpeed = speed;

    /// <summary>Fits the steps of the body to its speed.</summary>
    public virtual void SetMoveAvartarSpeed(float radio) => ACTControler?.SetActionSpeed(ActionState.NAME_RUN, radio);

    private float UnitsPerSecond => MoveSpeed * 0.001f * (MoveSpeedRadio + MountMoveSpeed + BuffMoveSpeedRate);

    // ---- walking -----------------------------------------------------------------------------------------------------

    /// <summary>Walks straight to a point.</summary>
    public override void MoveTo(float x, float y, MoveEndCallback? callback, bool isLookAt)
    {
        if (MoveSpeed == 0) return;
        EndCallback = callback;
        PathMoveto(x, y, isLookAt);
    }

    /// <summary>Goes on to a point; whoever waits for the end of the walk still does. The player turns by itself unless it is told to.</summary>
    /// <param name="sendMessage">Whole ways are reported, not their points; scripts still say it.</param>
    public void PathMoveto(float x, float y, bool isLookAt, bool sendMessage = false)
    {
        Target = new(x, y);
        if (isLookAt || !IsMine) SmoothAngleChange(new(x, Transform.Position.Y, y));
        ACTControler?.SetState(ActionState.RUN);
        IsWalking = true;
    }

    /// <summary>Stands still. Whoever waits for the end of the walk may be told; it may begin the next one.</summary>
    public virtual void StopWalk(bool callEndBack)
    {
        IsWalking = AutoRun = false;
        if (isMoveOn()) ACTControler?.SetState(ActionState.IDLE);
        if (Me is not MonsterDisplay { MonsterVo.type: MonsterType.RUN_TO_POINT_MONSTER }) paths.Clear();
        var callback = EndCallback;
        EndCallback = null;
        if (callEndBack) callback?.Invoke(this);
        if (IsMine)
        {
            CopyMode.IsRunOpenCopy = false;
            AutoRoad.isRoading = false;
        }
        ReportStop();
    }

    /// <summary>The actor may set out.</summary>
    public bool isCanMove() => GetMeVo()?.IsNoMove() != true
        && (ACTControler?.State is ActionState.IDLE or ActionState.RUN or ActionState.ARDER1 || SkillController is { SkillCanMove: true });

    /// <summary>The actor may go on.</summary>
    public bool isMoveOn()
    {
        if (ACTControler is { IsOnTheRun: true } || SkillController is { SkillCanMove: true }) return true;
        if (AiController is ElfAiController elf) return elf.Move;
        if (AiController is ConvoyAiController convoy) return convoy.Move;
        if (MoveController is { IsFloating: true }) return false;
        return ACTControler?.State == ActionState.SKILL2 && GetMeVo() is PlayerVo { job: GameConst.JOB_JIAN };
    }

    // ---- a frame -----------------------------------------------------------------------------------------------------

    public override void Move()
    {
        TurnOn();
        if (IsWalking && ACTControler != null) MoveForward();
        else if (ACTControler is { State: ActionState.RUN } && !IsSmoothAngle) ACTControler.SetState(ActionState.IDLE);
        RunOn();
    }

    /// <summary>One step, and at the point the next one of the way.</summary>
    public virtual void MoveForward()
    {
        Forward();
        if (IsAtTarget && !MoveFromPath(this)) StopWalk(true);
    }

    protected bool IsAtTarget => Math.Abs(Target.X - Transform.Position.X) < Near && Math.Abs(Target.Y - Transform.Position.Z) < Near;

    /// <summary>One step towards the target; slower while the actor still turns to it.</summary>
    public virtual void Forward()
    {
        if (!isMoveOn())
        {
            IsWalking = false;
            return;
        }
        var way = Target - Place;
        var distance = way.Length();
        if (distance == 0) return;
        if (Straight(way) < Sidewards && !IsSmoothAngle) SmoothAngleChange(new(Target.X, Transform.Position.Y, Target.Y));
        var straight = Math.Abs(Straight(way)) is var seen and > 0.01f ? seen : Sidewards;
        var step = Math.Min(distance, straight * UnitsPerSecond * Clock.Delta);
        var place = StepTo(Place + way / distance * step);
        Transform.Position = new(place.X, 0, place.Y);
    }

    /// <summary>Where a step towards a place ends.</summary>
    protected virtual Vector2 StepTo(Vector2 next) => next;

    /// <summary>How straight the actor looks along a way: 1 right ahead, 0 across, -1 back.</summary>
    private float Straight(Vector2 way)
    {
        var forward = Transform.Forward;
        return Vector2.Dot(way / way.Length(), new(forward.X, forward.Z));
    }

    // ---- from afar ---------------------------------------------------------------------------------------------------

    private const float Arrived = 0.1f, WithinSight = 10, BetweenTries = 1;

    private double _nextTry;

    /// <summary>The actor makes for <see cref="AutoRunEndPosition"/> as soon as it can.</summary>
    public bool AutoRun { get; set; }
    public Vector3 AutoRunEndPosition { get; private set; }

    public Vector3 SetAutoRunEndPosition(float x, float z)
    {
        AutoRun = true;
        _nextTry = 0;
        return AutoRunEndPosition = new(x, 0, z);
    }

    private void RunOn()
    {
        if (IsWalking || !AutoRun || !isCanMove()) return;
        switch (Vector3.DistanceSquared(Transform.Position, AutoRunEndPosition))
        {
            case < Arrived: AutoRun = false; break;
            case <= WithinSight: MoveTo(AutoRunEndPosition.X, AutoRunEndPosition.Z, callback: null, isLookAt: true); break;
            default:
                if (Clock.Time >= _nextTry && !AutoRoad.TryMoveTo(this, AutoRunEndPosition)) _nextTry = Clock.Time + BetweenTries; // what bars the way may open
                break;
        }
    }

    public override void Dispose()
    {
        EndCallback = null;
        base.Dispose();
    }
}

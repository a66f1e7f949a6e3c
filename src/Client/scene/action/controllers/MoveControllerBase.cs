using System.Collections;
using System.Numerics;

namespace com.world.bases;

public delegate void DropCallBack(BaseDisplay? display);

/// <summary>Told how fast an actor slides back when it comes down from a flight.</summary>
public delegate void FloatEndCallback(float back);

/// <summary>Moves an actor against its will: pushes and dashes along the ground, flights through the air. It also ends its stiffness.</summary>
public partial class MoveControllerBase : Component
{
    private const float
        aY = 20,
        floatSpeed = 10,
        floatSpeedAtFloating = 5,
        Highest = 2.5f,
        StrongerBy = 10 / 3f,
        DeathRise = 2,
        DeathBack = 8;
    private const int floatMaxTime = 2, Boss = 3;

    private Routine? _floatingEnum, routine;
    private bool _isFloating, _isDeathFloating;
    private float _speedY, back;
    private int _nowFloatMaxTime;

    public ActionControler? MeController { get; set; }

    /// <summary>Hears of the two calls below; scripts may set it.</summary>
    public DropCallBack? _dropCallBack { get; set; }

    public void EffectCallback() => _dropCallBack?.Invoke(MeController?.Me);

    public void OnMoveEnd() => _dropCallBack?.Invoke(MeController?.Me);

    protected override void OnStart() => MeController ??= Get<ActionControler>();

    protected override void OnStep()
    {
        if (MeController is not { bStiff: true } stiff || Clock.Time <= stiff.StiffEndTime) return;
        stiff.bStiff = false;
        stiff.ACTControler?.speed = 1;
    }

    protected override void OnDisable()
    {
        StopRoutines();
        _floatingEnum = null;
        _isFloating = false;
        _isDeathFloating = false;
    }

    /// <summary>Comes to rest.</summary>
    public void Reset()
    {
        _speedY = 0;
        back = 0;
    }

    // ---- through the air ---------------------------------------------------------------------------------------------

    /// <summary>The actor is in the air. Set, it is knocked up, or once more on its way down.</summary>
    public bool IsFloating
    {
        get => _isFloating;
        set
        {
            if (value) KnockUp();
        }
    }

    private void KnockUp()
    {
        MeController?.ACTControler?.SetFloatImmediately();
        _nowFloatMaxTime = 0;
        if (_isFloating)
        {
            _speedY = floatSpeedAtFloating;
            return;
        }
        _speedY += floatSpeed + (MeController?.Me is MonsterDisplay { MonsterVo.quality: Boss } ? StrongerBy : 0);
        _isFloating = true;
        _floatingEnum = StartFloating(null);
    }

    /// <summary>Flings the actor up and back for the last time.</summary>
    public Routine DeathFloating(FloatEndCallback callback)
    {
        if (_isFloating) StopRoutines();
        _speedY = DeathRise;
        back = DeathBack;
        _nowFloatMaxTime = 0;
        _isFloating = true;
        _isDeathFloating = true;
        return _floatingEnum = StartFloating(callback);
    }

    public Routine StartFloating(FloatEndCallback? callback) => StartRoutine(Float(callback));

    private IEnumerator Float(FloatEndCallback? callback)
    {
        while (MeController?.Me?.GoCloth is { IsDestroyed: false } body)
        {
            var height = Rise(body.Transform.LocalPosition.Y);
            if (back > 0) Transform.LocalPosition -= Transform.Forward * (back * Clock.Delta);
            body.Transform.LocalPosition = body.Transform.LocalPosition with { Y = height };
            yield return null;
            if (height <= 0) break;
        }
        Land(callback);
    }

    /// <summary>The body's next height. At the top it hangs for some frames; then it falls faster than it rose.</summary>
    private float Rise(float height)
    {
        height += _speedY * Clock.Delta;
        if (_speedY > 0) _speedY -= aY * Clock.Delta;
        else if (_nowFloatMaxTime < floatMaxTime)
        {
            _nowFloatMaxTime++;
            height -= _speedY * Clock.Delta;
        }
        else _speedY -= 2 * aY * Clock.Delta;
        if (height <= Highest) return Math.Max(height, 0);
        _speedY = 0;
        return Highest;
    }

    private void Land(FloatEndCallback? callback)
    {
        if (!_isDeathFloating && MeController?.ACTControler is { State: ActionState.FLOAT } actions) actions.SetState(ActionState.IDLE);
        var slides = back;
        _isFloating = false;
        _isDeathFloating = false;
        _floatingEnum = null;
        _speedY = 0;
        back = 0;
        callback?.Invoke(slides);
    }

    // ---- along the ground --------------------------------------------------------------------------------------------

    /// <summary>Pushes the actor so far ahead, or back, until something stands in the way. In no time at all it is there at once.</summary>
    public void Movement(float delay, float time, float movement)
    {
        Routine? started = null;
        started = StartRoutine(Push(delay, time, movement, () =>
        {
            if (routine == started) routine = null;
        }));
        routine = started.IsDone ? null : started;
    }

    public void StopMoveMent()
    {
        routine?.Stop();
        routine = null;
    }

    private IEnumerator Push(float delay, float time, float movement, Action over)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        var target = Transform.Position + Transform.Forward * movement;
        if (time == 0)
            while (Transform.Position != target && Advance(target, TileConstant.TILE_SIZE)) { }
        var speed = time > 0 ? Math.Abs(movement) / time : 0;
        double begin = Clock.Time, last = begin;
        while (time > Clock.Time - begin)
        {
            yield return null;
            if (!Advance(target, speed * (float)(Clock.Time - last))) break;
            last = Clock.Time;
        }
        over();
    }

    /// <summary>Goes some way towards a place, never past it, as far as there is open ground; false when it gets no farther.</summary>
    private bool Advance(Vector3 target, float far)
    {
        var place = Transform.Position;
        Transform.Position = MapParser.Instance.StepTo(place, place.Towards(target, far));
        return far == 0 || Transform.Position != place;
    }
}

/// <summary>The same for players.</summary>
public partial class PlayerMoveController : MoveControllerBase;

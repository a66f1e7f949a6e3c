namespace Lanternvale.Roads;

/// <summary>
/// The hero is about something, and the player gives an order. He gets to where he was last sent, or the player is told why not; he never stands
/// still for good while "Auto" is lit or his task waits; he goes to no other map unless the player or a task that goes on sends him there; and a
/// key always gets him out. The other part of the class has the table.
/// </summary>
internal sealed partial class SentAbout(string state, string order) : Sweep
{
    public const string Folder = "orders";

    private const float LongestWay = 120, Afterwards = 40, LongestPause = 25, Near = 2.5f, Stride = 0.3f;

    /// <summary>A hero stands about for so long before a task leads him on; where the player wants him that counts from his arrival.</summary>
    private const float Rest = 4;

    private (uint Map, Vector3? Place)? _goal;
    private Will _will;
    private uint _map;
    private Vector3 _stoodAt;
    private double _stoodSince, _busyUntil;
    private (uint, bool) _step;
    private bool _isOrdered, _wasBound, _wasLit, _wasOutside, _wasThere = true;

    /// <summary>The journey that he may go on with over several maps.</summary>
    private RunPathVo? _journey;

    /// <summary>What the player wants of the hero when the order is carried out.</summary>
    private enum Will { GoesOn, Stays, Sits }

    private static TaskVo? Task => TaskModel.Instance.CurrentMainTaskVo;

    /// <summary>The hero has something to do, and does it without a click.</summary>
    private bool IsWanted => _will == Will.GoesOn && IsOutside && !ViewManager.IsReading && !Me.TeamFollowState
        && (IsLit || !Me.isOnlineHook() && Task is { IsLeftToPlayer: false } task && BattleMode.Instance.IsLedBy(task.TaskId));

    private static bool IsLit => BattleMode.Instance.IsHalfAutoSystem || AppMap.HeroAi is { IsShouDong: true };

    /// <summary>He makes for another map.</summary>
    private static bool IsBound => AutoRoad.rolePaths.Count > 0 && AppMap.Hero is { IsWalking: true };

    private static bool IsOutside => MapParser.Instance.MapVo?.type is MapTypeConst.CITY_MAP or MapTypeConst.WILD_BOSS_MAP;

    private bool IsThere => _goal is not var (map, place)
        || Me.mapId == map && (place is not { } spot || Vector3.Distance(Here with { Y = 0 }, spot with { Y = 0 }) < Near);

    /// <summary>Each order to each state: "orders/hunting/a-tap".</summary>
    public static IEnumerable<Script> Pairs()
    {
        var table = new SentAbout("", "");
        return from state in table.States from order in table.Orders select Pair(Folder, state.Name, order.Name);
    }

    public static IEnumerable<Script> TellingPairs() =>
        from pair in Telling let names = pair.Split('/') select Pair($"{Sweeps.Folder}/{Folder}", names[0], names[1]);

    private static Script Pair(string folder, string state, string order) => Script.Of($"{folder}/{state}/{order}", () => new SentAbout(state, order));

    public override void Play()
    {
        var begun = States.First(one => one.Name == state);
        foreach (var excuse in Sweeps.Excuses) Allow(excuse);
        AsBeginner(map: begun.Map, level: Level, stage: hero => Stage(hero, begun.Task));
        TaskModel.Instance.isAutoTask = true;
        AppMap.HeroAi!.ResetAutoTaskTime(0);
        KeepWhatIsOpen();
        begun.Begin();

        _wasBound = IsBound;
        Trip.Frame = () =>
        {
            App.Step();
            if (!MapMode.IsChangingScene && AppMap.Hero?.ACTControler is { } body) Look(body.State);
        };
        _map = Me.mapId;
        Give(Orders.First(one => one.Name == order).Give);
        Follow();
        Tidy();
        Wait(Afterwards);
        GetOut();
    }

    /// <summary>What lies before the hero's buttons the player puts away first.</summary>
    private void Give(Action give)
    {
        try { give(); }
        catch (RoadFailure)
        {
            Tidy();
            if (IsOutside) give();
            else _goal = null; // a dungeon has no map
        }
        if (_goal == null && (_will == Will.GoesOn || IsBound)) _journey = AutoRoad.targetPoint;
        _isOrdered = true;
    }

    /// <summary>To where he was sent, unless the player hears at once that he does not go.</summary>
    private void Follow()
    {
        Wait(1);
        if (_goal == null) return;
        var isTold = Trip.Toasts.Exists(static toast => !Words.Holds(toast, "MapMode_500")); // that he has arrived somewhere is no reason
        if ((isTold || Me.TeamFollowState) && !IsThere)
        {
            _goal = null;
            _wasThere = true;
            _journey = AutoRoad.targetPoint; // he goes on as before
            return;
        }
        for (var end = Clock.RealTime + LongestWay; !IsThere && Clock.RealTime < end;) Trip.Step();
        if (!IsThere) Faults.Add($"he was sent to {_goal}, is on map {Me.mapId} at {Here}, and nobody says why");
        _goal = null;
    }

    private void Look(int doing)
    {
        var now = Clock.RealTime;
        var hasMoved = Vector3.Distance(Here, _stoodAt) > Stride;
        if (hasMoved || ActionState.IsAttack(doing) || !IsWanted) _stoodSince = now;
        else if (now - _stoodSince > LongestPause) Faults.Add($"he stands still though {(IsLit ? "\"Auto\" is lit" : "his task waits")}");
        if (hasMoved) _stoodAt = Here;

        var isElsewhere = Me.mapId != _map;
        var step = (Task?.TaskId ?? 0, Task is { IsReady: true });
        if ((IsBound || isElsewhere) && !_wasBound && AutoRoad.targetPoint != _journey)
        {
            _journey = AutoRoad.targetPoint;
            if (_isOrdered && _wasThere && _wasOutside && step == _step && !Me.TeamFollowState) Judge(now - _busyUntil);
        }
        if (IsThere && !_wasThere) _journey = null; // the next one begins there

        if (isElsewhere) _will = Will.GoesOn;
        if (isElsewhere || IsLit || AppMap.Hero!.IsWalking) _busyUntil = now;
        if (isElsewhere && !_wasOutside || ViewManager.IsReading || step != _step) _busyUntil = now - Rest; // then he goes on at once
        _map = Me.mapId;
        _step = step;
        _wasBound = IsBound;
        _wasLit = IsLit;
        _wasOutside = IsOutside;
        _wasThere = IsThere;
    }

    /// <summary>He sets out for another map.</summary>
    private void Judge(double rested)
    {
        if (_wasLit) Faults.Add($"he leaves map {_map} though \"Auto\" is lit");
        else if (_will == Will.Stays || Task is { } task && !BattleMode.Instance.IsLedBy(task.TaskId)) Faults.Add($"he leaves map {_map} though he was to stay");
        else if (rested < Rest) Faults.Add($"he leaves map {_map} after {rested:0.0} s");
    }

    /// <summary>Who follows a leader is told so, and comes to him.</summary>
    private void GetOut()
    {
        if (Me.TeamFollowState)
        {
            for (var end = Clock.RealTime + LongestWay; !IsWithLeader && Clock.RealTime < end;) Trip.Step();
            if (!IsWithLeader) Faults.Add("he follows a leader and does not come to him");
            return;
        }
        Arrive(0);
        Tidy();
        _isOrdered = false; // the end of a talk may send him off in the very tick in which the key holds him back
        foreach (var key in (Key[])[Key.D, Key.A, Key.W, Key.S])
        {
            var from = Here;
            Hold(key, 0.5f);
            if (Vector3.Distance(from, Here) > Stride) return;
        }
        Faults.Add("no key gets him out");
    }
}

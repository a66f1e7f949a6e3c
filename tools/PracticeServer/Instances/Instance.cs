using Lanternvale.PracticeServer.Rules;

namespace Lanternvale.PracticeServer.Map;

/// <summary>How an instance has ended; the numbers are those of the finish message.</summary>
public enum Outcome : ushort { Won, TimeUp, Lost }

/// <summary>
/// A map for one hero or one party, with waves, a time limit, a result and a reward. As it stands it is what the map's row, its drawing
/// and its reward row say. A feature sets properties, or derives from it and overrides the On methods.
/// </summary>
public partial class Instance(World world, uint map) : Place(world, map)
{
    private readonly List<Alarm> _alarms = [];
    private readonly HashSet<Hero> _missed = [];
    private double _began, _idle;
    private double? _pausedAt, _closes;

    /// <summary>The time limit; 0 for none.</summary>
    public int Seconds { get; set; } = FindRow<SysMapVo>(map)?.duration ?? 0;

    /// <summary>Whether it is lost as soon as nobody in it stands any more; otherwise they may revive.</summary>
    public bool EndsAtDeath { get; init; }

    /// <summary>From the moment that the first player stands in it.</summary>
    public bool HasBegun { get; private set; }

    /// <summary>None while it runs.</summary>
    public Outcome? Result { get; private set; }

    /// <summary>Whoever is still here has only to go home.</summary>
    public virtual bool IsDecided => Result != null;

    /// <summary>The seconds played: without pauses, and standing still at the end.</summary>
    public double Elapsed => HasBegun ? (_pausedAt ?? World.Clock.Seconds) - _began - _idle : 0;

    public int SecondsLeft => (int)Math.Max(0, Math.Ceiling(_closes - World.Clock.Seconds ?? Seconds - Elapsed));

    /// <summary>Whoever left the game in the middle, and had not fallen, need not pay for the way back in.</summary>
    public bool Misses(Hero hero) => _missed.Contains(hero);

    public override void Enter(Hero hero)
    {
        if (Visitors.Contains(hero)) return;
        _missed.Remove(hero);
        var isFirst = !HasBegun;
        if (isFirst)
        {
            HasBegun = true;
            _began = World.Clock.Seconds;
        }
        TellMight(hero);
        base.Enter(hero);
        if (Seconds > 0) hero.Send(new DungeonInfoMsg_8_8 { expire = (uint)SecondsLeft });
        OnEntered(hero);
        if (isFirst) OnBegun();
        if (!WaitsToBeAsked && WaveNumber == 0) CallWave();
        if (_mayGoOn) hero.Send(WayOn);
    }

    /// <summary>Who leaves takes the prize along. When the last has gone, it is over.</summary>
    public override void Leave(Hero hero)
    {
        hero.Collect();
        if (hero is { HasLeft: true, IsFallen: false }) _missed.Add(hero);
        base.Leave(hero);
        OnLeft(hero);
        var others = World.Online.Where(other => other != hero && (other.Place == this || other.Destination == this)).ToList();
        if (others.Count > 0)
        {
            var mayComeBack = hero.HasLeft || World.IsEnding;
            if (EndsAtDeath && !mayComeBack && others.TrueForAll(static other => other.IsFallen)) Lose();
            return;
        }
        Stop(Result ?? Outcome.Lost);
        foreach (var alarm in _alarms) alarm.Cancel();
        foreach (var guest in Folk.ToArray()) Dismiss(guest.Hero);
    }

    /// <summary>Later, unless everybody has left by then.</summary>
    public Alarm After(double seconds, Action ring) => Own(World.Clock.After(seconds, ring));

    /// <summary>Again and again, while it runs.</summary>
    public Alarm Every(double seconds, Action ring) => Own(World.Clock.Every(seconds, () => { if (_pausedAt == null) ring(); }));

    /// <summary>Only a player who fights alone, on the client's own authority, can stop the time.</summary>
    public void Pause()
    {
        if (HasBegun && Row is { need_synchronization: false } && Visitors.Count <= 1) _pausedAt ??= World.Clock.Seconds;
    }

    public void Resume()
    {
        if (Result == null && _pausedAt is { } since)
        {
            _idle += World.Clock.Seconds - since;
            _pausedAt = null;
        }
    }

    public void Win() => End(Outcome.Won);

    public void Lose() => End(Outcome.Lost);

    /// <summary>Only the first result counts.</summary>
    public void End(Outcome outcome)
    {
        if (Result != null) return;
        Stop(outcome);
        foreach (var hero in Visitors)
        {
            if (outcome == Outcome.Won) Honour(hero);
            else OnLost(hero);
        }
    }

    /// <summary>A player has fallen.</summary>
    public virtual void OnDeath(Hero hero)
    {
        if (EndsAtDeath && Visitors.All(static visitor => visitor.IsFallen)) Lose();
    }

    /// <summary>The client has judged the fight itself; 0 is a win. Believed only where a feature says so.</summary>
    public virtual void OnReported(Hero hero, int result) { }

    /// <summary>A player stands in it, at the beginning of each phase: the time to send the feature's own display.</summary>
    protected virtual void OnEntered(Hero hero) { }

    protected virtual void OnBegun() { }

    protected virtual void OnLeft(Hero hero) { }

    /// <summary>A loss, unless holding out was the task.</summary>
    protected virtual void OnTimeUp() => End(Row?.through_con == HoldOut ? Outcome.Won : Outcome.TimeUp);

    protected virtual void OnLost(Hero hero) => hero.Send(new MapFinishMsg_4_15 { code = (ushort)Result! });

    /// <summary>It is over: the player may look round for a while, and is then sent back.</summary>
    protected void Linger(Hero hero, int seconds)
    {
        _closes = World.Clock.Seconds + seconds;
        hero.Send(new DungeonInfoMsg_8_8 { expire = (uint)seconds });
        After(seconds, () => { if (hero.Place == this) hero.SendBack(); });
    }

    protected override void Live(double now)
    {
        if (_pausedAt != null) return;
        if (Seconds > 0 && Elapsed >= Seconds) OnTimeUp();
        else base.Live(now);
    }

    private void Stop(Outcome outcome)
    {
        Result = outcome;
        _pausedAt = _pausedAt ?? World.Clock.Seconds;
    }

    private Alarm Own(Alarm alarm)
    {
        _alarms.Add(alarm);
        return alarm;
    }
}

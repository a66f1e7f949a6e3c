using System.Text.Json;
using System.Text.Json.Serialization;

namespace Lanternvale.PracticeServer;

/// <summary>
/// One game world: its time, its heroes, its maps and what its features share. Everything in it happens in <see cref="Step()"/>, on
/// whichever single thread calls that, so rules need no locks.
/// </summary>
public sealed partial class World : IDisposable
{
    /// <summary>A Monday morning.</summary>
    private static readonly DateTimeOffset UsualStart = new(2027, 3, 1, 10, 0, 0, TimeSpan.Zero);

    /// <summary>Seconds. Whatever is farther behind began with a clock that has been put right since: that waits for the next start, or would end a first week at once.</summary>
    private const int LongestSleep = 3 * WorldClock.Day;

    private const string NotSaved = "The disk takes nothing more: what you do now may be lost. Make room on it.",
        NotAllowed = "The game may not write to its own folder: what you do now may be lost.",
        SavedAgain = "All is saved again.";

    private const string PutAside = "The heroes saved here could not be read. Their file is kept in the game's data folder, with \"damaged\" in its name.";

    private readonly SaveFile? _file;
    private readonly State _state;
    private readonly Notes _notes = new();

    /// <summary>Those who have been told that nothing is saved, and when.</summary>
    private readonly Dictionary<Hero, double> _warned = [];
    private bool _isDiskStuck, _hasLostHeroes;

    /// <summary>Seconds by which the device's clock was put right or slept too long, and the world did not follow.</summary>
    private double _leftOut;

    /// <param name="forVeterans">New heroes are rich and far along, and timed events come round within minutes.</param>
    /// <param name="file">Where it is kept from run to run; without one it is forgotten.</param>
    /// <param name="start">The time now, in the zone by which days and events begin.</param>
    public World(bool forVeterans = false, string? file = null, DateTimeOffset? start = null, int seed = 1)
    {
        IsForVeterans = forVeterans;
        Chance = new(seed);
        _file = file == null ? null : new(file);
        var begins = start ?? UsualStart;
        var now = (uint)begins.ToUnixTimeSeconds();
        _state = _file?.Read<State>(NoteLoss) ?? new() { Founded = now };
        Clock = new(now + _state.Lead, (int)Math.Clamp(Math.Round(begins.Offset.TotalHours), -12, 12), Guard); // the protocol names no others
        if (_state.Day == 0) _state.Day = Clock.Today;
        Places = new(this);
        Cast = new(this, _state.Cast);
        foreach (var hero in Players)
        {
            hero.World = this;
            if (KeptUntil != 0) continue;
            hero.LeftAt = hero.LastSeen; // an earlier game has saved them, which saw only the ends of visits
            hero.LastSeen = Math.Max(hero.LastSeen, hero.LastLogin);
        }
        Homes = ListHomes();
        if (KeptUntil == 0 || KeptUntil > Clock.Now + 1) // the world was saved before this was kept, or by a clock that was ahead
            KeptUntil = Players.Select(hero => Math.Min(hero.LastSeen, Clock.Now)).DefaultIfEmpty(Clock.Now).Max();
        Guard(() => Raise(new Started()));
        KeptUntil = Clock.Now + 1;
        WatchTheDate();
        if (_file != null) Clock.Every(1, () => Save());
    }

    public bool IsForVeterans { get; }
    public WorldClock Clock { get; }

    /// <summary>All chance comes from here, so that a run can be repeated.</summary>
    public Random Chance { get; }

    public Places Places { get; }
    public Cast Cast { get; }

    /// <summary>None without a web server.</summary>
    public Http.PictureStore? Pictures { get; internal set; }
    public Http.VoiceStore? Voices { get; internal set; }

    /// <summary>Where the orders of the shop come in.</summary>
    public Http.Till Till { get; } = new();

    /// <summary>The address of the web services, if there are any.</summary>
    public string? Web { get; internal set; }

    /// <summary>When the world was made.</summary>
    public uint Founded => Math.Min(_state.Founded, Clock.Now);

    /// <summary>Whatever timed events came to before then, a game has seen.</summary>
    public uint KeptUntil
    {
        get => _state.KeptUntil;
        set => _state.KeptUntil = value;
    }

    /// <summary>What clients and rules did wrong; empty when they behave.</summary>
    public Queue<string> Complaints { get; } = [];

    internal List<GameServer> Servers { get; } = [];

    /// <summary>Nobody leaves of his own accord any more.</summary>
    internal bool IsEnding { get; private set; }

    /// <summary>What a feature keeps for all heroes together. It is saved.</summary>
    public T Record<T>() where T : class, new() => _state.Records.Get<T>(this);

    /// <summary>The same for what lasts only while the server runs.</summary>
    public T Note<T>() where T : class, new() => _notes.Get<T>();

    /// <summary>Tells the rules <c>On(World, what)</c>, and returns what they have filled in.</summary>
    public T Raise<T>(T what) where T : notnull
    {
        RuleBook.Apply(this, what);
        return what;
    }

    /// <summary>Sends to everybody who is signed in.</summary>
    public void Tell(object message)
    {
        foreach (var hero in Online) hero.Send(message);
    }

    /// <summary>From now on the world steps after each frame of the client in this process, until it is disposed of.</summary>
    public void FollowFrames() => Engine.App.Stepped += Step;

    /// <summary>As long as one frame of the client.</summary>
    public void Step() => Step(1.0 / Engine.Clock.FramesPerSecond);

    /// <summary>Answers all that has come in, lets time pass, and tells each client what has changed.</summary>
    public void Step(double seconds)
    {
        foreach (var server in Servers) server.Serve();
        Clock.Run(seconds);
        foreach (var hero in Online) Guard(hero.Update);
    }

    /// <summary>Jumps ahead; all that falls due on the way happens, and the clients learn the new time.</summary>
    public void Advance(TimeSpan time)
    {
        _state.Lead += time.TotalSeconds;
        Jump(time.TotalSeconds);
    }

    /// <summary>What the device slept through passes at once. Where somebody's time would be up with it, as in a dungeon, it waits until he is out.</summary>
    public void KeepUpWith(DateTimeOffset device)
    {
        var missed = device.ToUnixTimeSeconds() + _state.Lead - Clock.Seconds - _leftOut;
        if (Math.Abs(missed) >= LongestSleep) _leftOut += missed;
        else if (missed > WorldClock.Minute && !Online.Any(IsBusy)) Jump(missed);
    }

    private static bool IsBusy(Hero hero) => hero.Place is Instance || hero.Destination is Instance || hero.Raise(new Slept()).MustWait;

    private void Jump(double seconds)
    {
        Clock.Run(seconds);
        Tell(new LoginHeartMsg_1_0 { serverTime = Clock.Now });
    }

    public void Dispose()
    {
        IsEnding = true;
        Engine.App.Stepped -= Step;
        foreach (var server in Servers.ToArray()) server.Close();
        foreach (var hero in Online) hero.Leave();
        Save();
    }

    /// <summary>Whoever plays is told each minute that the disk takes nothing more, and when it does again.</summary>
    /// <returns>All is on the disk.</returns>
    public bool Save()
    {
        try { _file?.Write(_state); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            if (!_isDiskStuck) // another program may hold the file for a moment: players hear of it when the next saving fails too
            {
                Complaints.Enqueue($"nothing can be saved, and what is played meanwhile may be lost: {error.Message}");
                _isDiskStuck = true;
                return false;
            }
            foreach (var hero in Online.Where(hero => hero.Place != null && Clock.Seconds - _warned.GetValueOrDefault(hero) >= WorldClock.Minute))
            {
                _warned[hero] = Clock.Seconds;
                hero.Send(new ChatCustomErrorMsg_10_40 { text = error is UnauthorizedAccessException ? NotAllowed : NotSaved });
            }
            return false;
        }
        foreach (var hero in _warned.Keys) hero.Send(new ChatCustomErrorMsg_10_40 { text = SavedAgain });
        _warned.Clear();
        _isDiskStuck = false;
        return true;
    }

    /// <summary>The first new hero is told why there is no other, once he has looked around.</summary>
    private void TellOfLoss(Hero hero)
    {
        if (_hasLostHeroes) Clock.After(WorldClock.Minute / 2, () => hero.Send(new ChatSysAnounceMsg_10_6 { content = PutAside }));
        _hasLostHeroes = false;
    }

    private void NoteLoss(string complaint)
    {
        _hasLostHeroes = true;
        Complaints.Enqueue(complaint);
    }

    /// <summary>A faulty rule is complained of, and the world goes on.</summary>
    internal void Guard(Action rule)
    {
        try { rule(); }
        catch (Exception error) { Complaints.Enqueue($"a rule failed: {error}"); }
    }

    private void WatchTheDate()
    {
        Clock.After(Clock.Midnight + WorldClock.Day - Clock.Seconds, WatchTheDate);
        var last = _state.Day;
        _state.Day = Clock.Today;
        if (Clock.Today > last) _state.Founded = Founded; // the device's clock may have been ahead when it was made
        Guard(() => TurnDays(last, what => Raise(what)));
        foreach (var hero in Online) Guard(hero.CatchUp);
    }

    internal void TurnDays(int last, Action<object> raise)
    {
        if (WorldClock.WeekOf(Clock.Today) > WorldClock.WeekOf(last)) raise(new NewWeek());
        if (Clock.Today > last) raise(new NewDay(Clock.Today - last));
    }

    /// <summary>All that is saved, in one piece: what passes between two heroes is never in both hands or in none.</summary>
    private sealed class State : IJsonOnDeserialized
    {
        public uint Founded, KeptUntil;
        public int Day;

        /// <summary>How far the clock has been advanced, in seconds.</summary>
        public double Lead;

        public ulong LastHeroId = 10_000;
        public uint LastId;
        public Dictionary<string, List<Hero>> Accounts = [];
        public List<Hero> Cast = [];
        public Records Records = new();

        /// <summary>A file can be well formed and have nothing in the place of a hero.</summary>
        void IJsonOnDeserialized.OnDeserialized()
        {
            if (Accounts == null || Accounts.Values.Append(Cast).Any(static heroes => heroes == null || heroes.Contains(null!)))
                throw new JsonException("a hero is missing from the list");
        }
    }
}

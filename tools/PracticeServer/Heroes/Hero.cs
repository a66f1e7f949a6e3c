using System.Text.Json.Serialization;

namespace Lanternvale.PracticeServer;

/// <summary>A player's character, or one of the cast. Rules simply change it; the client is told what has changed before the next message.</summary>
public sealed partial class Hero
{
    [JsonInclude] private Records _records = new();
    private readonly Notes _notes = new();

    public ulong Id { get; init; }
    public string Name { get; set; } = "";
    public byte Job { get; init; }
    public byte Sex { get; init; }
    public uint Server { get; init; }
    public uint Registered { get; set; }
    public uint LastLogin { get; set; }

    /// <summary>The last minute in which the player was here.</summary>
    public uint LastSeen { get; set; }

    /// <summary>When the visit before this one ended; with the player away, the last one that was heard to end.</summary>
    public uint LeftAt { get; internal set; }

    public byte Vip
    {
        get;
        set
        {
            field = value;
            _isStirred = true;
        }
    }

    public List<uint> Skills { get; init; } = [];

    [JsonIgnore] public World World { get; internal set; } = null!;

    /// <summary>None while the player is away or the link is lost, and none for the cast.</summary>
    [JsonIgnore] public Session? Session { get; private set; }

    public WorldClock Clock => World.Clock;
    public Random Chance => World.Chance;
    public bool IsInvented => Cast.Has(Id);
    public bool IsOnline => IsInvented ? !Note<Cast.Presence>().IsAway : World.Online.Contains(this);

    /// <summary>Whoever has just signed out or lost the link stays for a while, but would never hear a question.</summary>
    public bool CanAnswer => IsInvented ? IsOnline : Session != null;

    /// <summary>What a feature keeps of this hero: a class with public fields. It is saved.</summary>
    public T Record<T>() where T : class, new()
    {
        _isStirred = true;
        return _records.Get<T>(World);
    }

    /// <summary>The same for what is forgotten when the player leaves.</summary>
    public T Note<T>() where T : class, new() => _notes.Get<T>();

    /// <summary>Tells the rules <c>On(Hero, what)</c>, and returns what they have filled in.</summary>
    public T Raise<T>(T what) where T : notnull
    {
        RuleBook.Apply(this, what);
        return what;
    }

    /// <summary>Does what the hero's client would ask for, and returns the reply; a refusal is thrown. This is how the cast acts.</summary>
    public object? Ask(object request)
    {
        _requestsUnderWay++;
        try { return RuleBook.Apply(this, request); }
        finally
        {
            _requestsUnderWay--;
            _isStirred = true;
        }
    }

    /// <summary>The same for a move that may have come too late: tells whether it went through.</summary>
    public bool Try(object request)
    {
        try { Ask(request); }
        catch (Refusal) { return false; }
        return true;
    }

    /// <summary>The entry of a table's list by calling; a list that is too short gives its last.</summary>
    public T ForJob<T>(IReadOnlyList<T> byJob) => byJob[Math.Min(Job, byJob.Count) - 1];

    /// <summary>Refuses while the level keeps a feature closed.</summary>
    public void NeedGate(int gate) => Need(Level >= (FindRow<SysGuideLimitVo>(gate)?.lvl ?? 0), No.Level);

    public override string ToString() => Name;
}

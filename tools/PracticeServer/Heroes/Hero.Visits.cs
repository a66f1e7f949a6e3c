using System.Text.Json.Serialization;

namespace Lanternvale.PracticeServer;

// Coming and going, and keeping the client up to date in between.
public sealed partial class Hero
{
    /// <summary>How long a hero waits for its player, in seconds.</summary>
    private const double Patience = 60;

    /// <summary>Within so many seconds another server takes over, and those who were here come back.</summary>
    private const double TakingOver = 180;

    private const byte Replaced = 1;

    [JsonInclude] private int _day;

    /// <summary>The last visit had an end of its own.</summary>
    private bool _hasLeft;

    /// <summary>Nothing is broken off if the game ends now. It is saved, since a game may end all at once.</summary>
    [JsonInclude, JsonPropertyName(nameof(_hasLeft))]
    private bool HasFinished { get => _hasLeft || Place is Instance { IsDecided: true }; set => _hasLeft = value; }

    /// <summary>The player is gone, or just going.</summary>
    [JsonIgnore] public bool HasLeft => _hasLeft;

    /// <summary>Something may have changed since the client was last told.</summary>
    private bool _isStirred;

    /// <summary>While a request is answered anything may change at any time, also through what a rule holds already.</summary>
    private int _requestsUnderWay;

    private Told? _told;

    internal Known Known => field ??= new(this);

    /// <summary>The server ended in the middle of the last visit, and the player has come back at once.</summary>
    [JsonIgnore] public bool WasCutOff { get; internal set; }

    private readonly List<Alarm> _ofVisit = [], _ofLink = [];
    private bool _isOfLink;
    private Alarm? _farewell;

    /// <summary>Sends a message, after all that has changed. To somebody who is not here it does nothing.</summary>
    public void Send(object message)
    {
        Push();
        Session?.Send(message);
    }

    /// <summary>Tells the client now what has changed. Any message and the end of the step do that anyway.</summary>
    public void Push()
    {
        if (_told is not { } told || !_isStirred && _requestsUnderWay == 0) return;
        _told = null; // a rule that sends while it adds attributes must not start this again
        try { told.Update(); }
        finally
        {
            _told = Session == null ? null : told;
            _isStirred = false;
        }
    }

    /// <summary>The same, and how all else stands.</summary>
    internal void Update()
    {
        Push();
        if (Session != null) Known.Update();
    }

    /// <summary>The player takes the hero up. Another game that has it is told so and let go; the visit goes on here, as after a lost link.</summary>
    public void Enter(Session session)
    {
        session.Hero?.Leave();
        Session?.Send(new LoginRejectMsg_1_4 { code = Replaced });
        Session?.Drop();
        _farewell?.Cancel();
        CatchUp();
        var isNew = !World.Online.Contains(this);
        if (isNew)
        {
            WasCutOff = !_hasLeft && (LeftAt < LastLogin || Clock.Now < LeftAt + TakingOver);
            _hasLeft = false;
            LeftAt = Math.Min(LastSeen, Clock.Now); // the device's clock may have been ahead then
        }
        Session = session;
        session.Hero = this;
        LastSeen = LastLogin = Clock.Now;
        _told = new(this, session);
        UntoldExp.Clear(); // the role sheet has it
        if (!isNew) return;
        World.Online = [.. World.Online, this];
        Every(WorldClock.Minute, () => LastSeen = Clock.Now); // who switches off the computer with the game open is not heard to leave
        World.Guard(() => Raise(new Came()));
    }

    /// <summary>The client has the role sheet. What rules start now ends with the link, since they start it again at the return.</summary>
    internal void Begin()
    {
        CatchUp();
        _isOfLink = true;
        try { Raise(new Entered()); }
        finally { _isOfLink = false; }
    }

    /// <summary>A lost link is no departure: the hero stays for a while, with all that it has under way.</summary>
    internal void LoseLink()
    {
        End(_ofLink);
        Session!.Hero = null;
        Session = null;
        _told = null;
        if (Destination is { OutlastsLink: false }) Destination = null;
        if (Place is { OutlastsLink: false } place)
        {
            if (place is Instance { IsDecided: true }) StandBack(); // or the next start would call it broken off
            World.Guard(() => place.Leave(this));
        }
        _farewell = Clock.After(Patience, Leave);
    }

    internal void Leave()
    {
        _farewell?.Cancel();
        _hasLeft = !World.IsEnding || HasFinished;
        World.Guard(() => Place?.Leave(this));
        World.Guard(() => Raise(new Left()));
        End(_ofLink);
        End(_ofVisit);
        _notes.Clear();
        Session?.Hero = null;
        Session = null;
        _told = null;
        Destination = null;
        LastSeen = LeftAt = Clock.Now;
        World.Online = [.. World.Online.Where(other => other != this)];
    }

    /// <summary>Begins the days and weeks that have come since the hero last looked. Who has lost the link would not hear of them: they wait for the return.</summary>
    internal void CatchUp()
    {
        if (_day == Clock.Today || Place is { KeepsTheDay: true } || Session == null && World.Online.Contains(this)) return;
        var last = _day;
        _day = Clock.Today;
        if (last != 0) World.TurnDays(last, what => Raise(what));
    }

    /// <summary>Whether goods or money have changed that the client has not heard of.</summary>
    internal bool HasUntoldTrade => _told?.IsBehindInTrade() ?? false;

    /// <summary>Later, unless the player has left by then.</summary>
    public Alarm After(double seconds, Action ring) => Own(Clock.After(seconds, Stirring(ring)));

    /// <summary>Again and again, until the player leaves.</summary>
    public Alarm Every(double seconds, Action ring) => Own(Clock.Every(seconds, Stirring(ring)));

    private Alarm Own(Alarm alarm)
    {
        var alarms = _isOfLink ? _ofLink : _ofVisit;
        alarms.RemoveAll(static other => other.IsOver);
        alarms.Add(alarm);
        return alarm;
    }

    /// <summary>What an alarm of the link sets is the link's too.</summary>
    private Action Stirring(Action ring)
    {
        var isOfLink = _isOfLink;
        return () =>
        {
            _isOfLink = isOfLink;
            try { ring(); }
            finally
            {
                _isOfLink = false;
                _isStirred = true;
            }
        };
    }

    private static void End(List<Alarm> alarms)
    {
        alarms.ForEach(static alarm => alarm.Cancel());
        alarms.Clear();
    }
}

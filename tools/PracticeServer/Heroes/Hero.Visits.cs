using System.Text.Json.Serialization;

namespace Lanternvale.PracticeServer;

// Coming and going, and keeping the client up to date in between.
public sealed partial class Hero
{
    [JsonInclude] private int _day;

    /// <summary>Something may have changed since the client was last told.</summary>
    private bool _isStirred;

    /// <summary>While a request is answered anything may change at any time, also through what a rule holds already.</summary>
    private int _requestsUnderWay;

    private Told? _told;

    internal Known Known => field ??= new(this);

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
        finally { (_told, _isStirred) = (Session == null ? null : told, false); }
    }

    /// <summary>The same, and how all else stands.</summary>
    internal void Update()
    {
        Push();
        if (Session != null) Known.Update();
    }

    /// <summary>The player takes the hero up; whoever had it is thrown out.</summary>
    public void Enter(Session session)
    {
        Session?.Drop();
        session.Hero?.Leave();
        CatchUp();
        (Session, session.Hero, LastLogin) = (session, this, Clock.Now);
        World.Online = [.. World.Online, this];
        _told = new(this, session);
    }

    internal void Leave()
    {
        World.Guard(() => Place?.Leave(this));
        World.Guard(() => Raise(new Left()));
        foreach (var alarm in Note<List<Alarm>>()) alarm.Cancel();
        _notes.Clear();
        Session!.Hero = null;
        (Session, _told, Destination, LastSeen) = (null, null, null, Clock.Now);
        World.Online = [.. World.Online.Where(other => other != this)];
    }

    /// <summary>Begins the days and weeks that have come since the hero last looked.</summary>
    internal void CatchUp()
    {
        var last = _day;
        _day = Clock.Today;
        if (last != 0) World.TurnDays(last, what => Raise(what));
    }

    /// <summary>Whether goods or money have changed that the client has not heard of.</summary>
    internal bool HasUntoldTrade => _told?.IsBehindInTrade() ?? false;
}

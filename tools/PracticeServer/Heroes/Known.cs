namespace Lanternvale.PracticeServer;

/// <summary>What a hero's client has been told of each <see cref="State"/>. A client keeps that when it loses the link, and so does this.</summary>
internal sealed class Known(Hero hero)
{
    /// <summary>So often they are compared, in seconds.</summary>
    private const double Glance = 0.25;

    private readonly Dictionary<State, byte[]> _told = [];
    private double _looksAgain;

    public void Begin(State state)
    {
        if (state.IsToldAtEntering) Tell(state);
        else if (!_told.ContainsKey(state)) Take(state);
    }

    /// <summary>Some message has gone out.</summary>
    public void Hear(object message)
    {
        if (State.In(message) is { } state) Take(state);
    }

    /// <summary>Tells what has changed for whatever reason: a deed, midnight, somebody else.</summary>
    public void Update()
    {
        if (hero.Clock.Seconds < _looksAgain) return;
        _looksAgain = hero.Clock.Seconds + Glance;
        TellNews(static _ => true);
    }

    /// <summary>
    /// Answers the client. What it does not ask for goes before the reply, as goods do. What it does ask for, replies of the same feature change
    /// by themselves.
    /// </summary>
    public object? Answer(object request)
    {
        var own = RuleBook.Answerers(hero, request).ToArray();
        TellNews(state => own.Contains(state.Rules));
        if (hero.Ask(request) is not { } reply) return null;
        TellNews(static state => state.IsPushed);
        foreach (var state in _told.Keys.Where(state => own.Contains(state.Rules) && state.IsInModuleOf(reply)).ToArray()) Take(state);
        return reply;
    }

    private void TellNews(Predicate<State> which)
    {
        foreach (var (state, told) in _told.ToArray())
            if (which(state) && !Print(state).SequenceEqual(told)) Tell(state);
    }

    private void Tell(State state)
    {
        if (state.Of(hero) is { } message) hero.Send(message); // and hears it
        else Take(state);
    }

    private void Take(State state) => _told[state] = Print(state);

    private byte[] Print(State state)
    {
        hero.Clock.ShowsEnds = true;
        try { return state.Of(hero) is { } message ? Told.Bytes(message) : []; }
        finally { hero.Clock.ShowsEnds = false; }
    }
}

namespace com.game.Public.core;

/// <summary>What a panel was filled from, or an answer worked out. Once one of those has spoken again, it is out of date.</summary>
/// <param name="first">Counts until there is a reading.</param>
internal sealed class Reading(ISpeaker? first = null)
{
    /// <summary>The one that goes on just now.</summary>
    private static Reading? current;

    private readonly List<ISpeaker> read = first == null ? [] : [first];
    private bool isOfTheMinute;

    /// <summary>By the end of the reading. While it goes on, nothing is news.</summary>
    private int? timesHeard = 0;

    public bool IsOutdated => timesHeard != null && timesHeard != TimesSpoken();

    /// <summary>Whatever is being filled or worked out depends on this mode or record.</summary>
    public static void Note(ISpeaker speaker)
    {
        if (current?.read.Contains(speaker) == false) current.read.Add(speaker);
    }

    /// <summary>It depends on the time: that moves on with every minute.</summary>
    public static void NoteTime() => current?.isOfTheMinute = true;

    public void Run(Action reader)
    {
        var outer = current;
        current = this;
        read.Clear();
        isOfTheMinute = false;
        timesHeard = null;
        try { reader(); }
        finally
        {
            timesHeard = TimesSpoken();
            current = outer;
        }
    }

    /// <summary>Whoever uses what has come of it depends on the same.</summary>
    public void PassOn()
    {
        foreach (var speaker in read) Note(speaker);
        if (isOfTheMinute) NoteTime();
    }

    public override string ToString() => string.Join(", ", read.Select(static speaker => speaker.GetType().Name));

    private int TimesSpoken()
    {
        var times = isOfTheMinute ? ServerTime.Instance.Minute : 0;
        foreach (var speaker in read) times += speaker.TimesSpoken;
        return times;
    }
}

using System.Text.Json.Serialization;

namespace Lanternvale.PracticeServer;

/// <summary>A count that begins anew with each day and each week. The last week is the one in which it was looked at last.</summary>
public sealed class Tally
{
    public long Ever, ThisWeek, LastWeek, Today;
    public int Day;

    internal Tally On(int day)
    {
        if (WorldClock.WeekOf(day) != WorldClock.WeekOf(Day))
        {
            LastWeek = ThisWeek;
            ThisWeek = 0;
        }
        if (day != Day)
        {
            Today = 0;
            Day = day;
        }
        return this;
    }

    internal void Add(long times)
    {
        Ever += times;
        ThisWeek += times;
        Today += times;
    }
}

/// <summary>So many times a day, a week, or ever.</summary>
public readonly struct Allowance(Tally tally, long used, long limit, Refusal refusal)
{
    /// <summary>As it was when the hero was asked for the allowance.</summary>
    public int Used => (int)used;

    public int Left => (int)Math.Clamp(limit - used, 0, int.MaxValue);

    /// <summary>Refuses when too few are left. It pays the cost, if any, and counts only when that was there.</summary>
    public void Use(int times = 1, Action? pay = null)
    {
        Need(times > 0 && times <= Left, refusal);
        pay?.Invoke();
        tally.Add(times);
    }
}

// Deeds and allowances.
public sealed partial class Hero
{
    [JsonInclude] private Dictionary<string, Tally> _tallies = [];

    /// <summary>Counts a deed and tells the rules that listen to it.</summary>
    public void Did(Deed deed)
    {
        TallyOf(deed.GetType().Name).Add(deed.Times);
        Raise(deed);
    }

    /// <summary>How often the hero has done a deed: today, this week, ever.</summary>
    public Tally Done<T>() where T : Deed => TallyOf(typeof(T).Name);

    /// <summary>By the name of a deed's class, or of an allowance.</summary>
    public Tally TallyOf(string name) => (_tallies.GetValueOrDefault(name) ?? (_tallies[name] = new())).On(Clock.Today);

    /// <param name="name">Begins with the feature's own: "mall.101".</param>
    public Allowance Daily(string name, long limit = int.MaxValue) => new(TallyOf(name), TallyOf(name).Today, limit, No.TimesLeft);

    public Allowance Weekly(string name, long limit = int.MaxValue) => new(TallyOf(name), TallyOf(name).ThisWeek, limit, No.TimesLeft);

    /// <summary>For what is claimed a single time, or a few, in a hero's life.</summary>
    public Allowance Once(string name, long limit = 1) => new(TallyOf(name), TallyOf(name).Ever, limit, No.AlreadyYours);
}

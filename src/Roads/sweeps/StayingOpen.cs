namespace Lanternvale.Roads;

/// <summary>What may happen while a panel is open.</summary>
internal enum Event { Midnight, LostLink, NewLevel, NothingLeft }

/// <summary>
/// Each of some panels stays open while something happens. Then it must read like one that is opened anew, apart from what changes by
/// itself; and what moves in a new one, such as a countdown, must move in it too.
/// </summary>
/// <param name="turnsPage">The player has turned to the last of its tabs, and stays there.</param>
internal sealed class StayingOpen(Door[] doors, Event what, bool turnsPage = false) : Sweep
{
    public const string Folder = "open";

    private const int Glances = 4, MostTold = 8, BeforeMidnight = 10;
    private const float LongestShow = 12;

    private string? _tab;

    public override void Play()
    {
        Begin(isVeteran: true);
        foreach (var door in doors)
        {
            Faults.During = $"{what} with {door.Name}";
            Try(door);
            door.Close(Trip);
            Tidy();
            AwaitRest();
        }
    }

    private void Try(Door door)
    {
        var clock = Server.World.Clock; // no minute passes between one reading and the next
        Advance(TimeSpan.FromSeconds(what == Event.Midnight ? clock.Until(clock.Midnight + WorldClock.Day - BeforeMidnight) : WorldClock.Minute - clock.Now % WorldClock.Minute));
        AwaitRest();
        Tidy();
        if (!IsOpenAnew(door) || turnsPage && door.Tabs is [] || !IsOpenAnew(door)) return; // what is new to the player has been seen the first time

        Trip.ForgetOutcome();
        Happen();
        AwaitRest();
        Wait(2);
        Tidy(but: door.Panel);
        Station("after");
        if (Read(door) is not { } kept) return; // it ended with what it was about
        if (!IsOpenAnew(door) || Read(door) is not { } anew || !IsOpenAnew(door) || Read(door) is not { } again) return; // its time is over
        Station("anew");
        var stale = kept.StaleBeside(anew, again);
        for (var end = Clock.RealTime + LongestShow; stale.Count > 0 && Clock.RealTime < end; stale = kept.StaleBeside(again, anew)) // cards may still turn over
            if (Read(door) is { } later) again = later; else return;
        if (stale.Count > 0) Faults.Add($"{door.Name} does not read like one opened anew ({stale.Count}):\n      {string.Join("\n      ", stale.Take(MostTold))}", isOfDeed: true);
    }

    private bool IsOpenAnew(Door door)
    {
        door.Close(Trip);
        door.Open(Trip);
        AwaitRest();
        if (turnsPage) Turn(door);
        Wait(1);
        return door.Root != null;
    }

    private void Turn(Door door)
    {
        if ((door.Tabs.Find(tab => tab.Name == _tab) ?? door.Tabs.LastOrDefault()) is not { } last) return;
        _tab = last.Name;
        if (Hand.Aim(last, forDragging: false, out var spot) == null) Trip.Hand.Click(spot);
    }

    private Reading? Read(Door door) => door.Root is { } root ? Reading.Of(root, Glances, () => Wait(0.6f)) : null;

    private void Happen()
    {
        switch (what)
        {
            case Event.Midnight:
                Until(() => Server.World.Clock.Seconds % WorldClock.Day is > 5 and < WorldClock.Hour, 20);
                break;
            case Event.LostLink:
                Hero.Session!.Drop();
                Until(static () => !AppNet.main.connected, Soon);
                Until(static () => AppNet.main.connected, 20);
                Wait(2);
                Arrive(0);
                break;
            case Event.NewLevel:
                Hero.SetLevel(Hero.Level + 1);
                break;
            case Event.NothingLeft:
                for (var purse = Currency.Diamonds; Currency.Is(purse); purse++) Hero.Set(purse, 0);
                foreach (var goods in Hero.Goods.InBag.ToList()) Hero.Goods.Remove(goods);
                break;
        }
    }
}

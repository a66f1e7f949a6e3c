namespace Lanternvale.Roads;

/// <summary>What may happen while a panel is open.</summary>
internal enum Event { Midnight, LostLink, NewLevel, NothingLeft }

/// <summary>
/// A panel stays open while something happens. Then it must read like one that is opened anew, apart from what changes by itself; and
/// what moves in a new one, such as a countdown, must move in it too.
/// </summary>
internal sealed class StayingOpen(Door door, Event what) : Sweep
{
    public const string Folder = "open";

    private const int Glances = 4, MostTold = 8;
    private const float LongestShow = 12;

    public override void Play()
    {
        Begin(isVeteran: true);
        if (what == Event.Midnight) Advance(TimeSpan.FromSeconds(Server.World.Clock.Until(Server.World.Clock.Midnight + WorldClock.Day - 10)));
        AwaitRest();
        Tidy();
        Faults.During = "opening";
        if (!IsOpenAnew() || !IsOpenAnew()) return; // what is new to the player has been seen the first time
        KeepWhatIsOpen();

        Faults.During = $"{what}";
        Trip.ForgetOutcome();
        Happen();
        AwaitRest();
        Wait(2);
        Tidy(but: door.Panel);
        Station("after");
        if (Read() is not { } kept) return; // it ended with what it was about
        Faults.During = "opening again";
        if (!IsOpenAnew() || Read() is not { } anew || !IsOpenAnew() || Read() is not { } again) return; // its time is over
        Station("anew");
        var stale = kept.StaleBeside(anew, again);
        for (var end = Clock.RealTime + LongestShow; stale.Count > 0 && Clock.RealTime < end; stale = kept.StaleBeside(again, anew)) // cards may still turn over
            if (Read() is { } later) again = later; else return;
        Faults.During = "";
        if (stale.Count > 0) Faults.Add($"after {what} {door.Name} does not read like one opened anew ({stale.Count}):\n      {string.Join("\n      ", stale.Take(MostTold))}");
    }

    private bool IsOpenAnew()
    {
        door.Close(Trip);
        door.Open(Trip);
        AwaitRest();
        Wait(1);
        return door.Root != null;
    }

    private Reading? Read() => door.Root is { } root ? Reading.Of(root, Glances, () => Wait(0.6f)) : null;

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

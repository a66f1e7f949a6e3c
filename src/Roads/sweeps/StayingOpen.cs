namespace Lanternvale.Roads;

/// <summary>What may happen while a panel is open.</summary>
internal enum Event { Midnight, LostLink, NewLevel, NothingLeft, LostAnswer, LostQuestion }

/// <summary>What the player has done before: looked at it, turned to the last of its tabs, or pressed all that there is.</summary>
internal enum Before { Looking, Turning, Pressing }

/// <summary>
/// Each of some panels stays open while something happens. Then it must read like one that is opened anew, apart from what changes by
/// itself; and what moves in a new one, such as a countdown, must move in it too. After midnight the same holds beside a new sign-in.
/// </summary>
internal sealed partial class StayingOpen(Door[] doors, Event what, Before before = Before.Looking) : Sweep
{
    public const string Folder = "open";

    private const int MostTold = 8, BeforeMidnight = 10;

    /// <summary>They last for more than two seconds: so long a clock may stand that has just been put back by one.</summary>
    private const int Glances = 5;

    /// <summary>Most gates lie between these levels.</summary>
    private const int LowLevel = 17, HighLevel = 75;
    private const float LongestShow = 12;

    /// <summary>A reward that nobody takes comes by itself by then.</summary>
    private const float LateReward = 16;

    private string? _tab;

    /// <summary>The tabs on which the player stood when it happened. A panel that is opened anew may choose others.</summary>
    private HashSet<string> _place = [];

    public override void Play()
    {
        Begin(isVeteran: true);
        foreach (var door in doors)
        {
            Faults.During = During(door);
            if (what == Event.NewLevel) Hero.SetLevel(LowLevel);
            _place = [];
            if (before == Before.Pressing) UseUp(door);
            Faults.During = During(door);
            while (Try(door) && what is Event.LostAnswer or Event.LostQuestion) { }
            door.Close(Trip);
            Tidy();
            AwaitRest();
        }
    }

    private string During(Door door) => (before == Before.Pressing ? "after every press, " : "") + $"{what} with {door.Name}";

    /// <returns>Whether it has happened.</returns>
    private bool Try(Door door)
    {
        var clock = Server.World.Clock; // no minute passes between one reading and the next
        Advance(TimeSpan.FromSeconds(what == Event.Midnight
            ? clock.Until(clock.Midnight + WorldClock.Day - BeforeMidnight)
            : WorldClock.Minute - clock.Now % WorldClock.Minute));
        AwaitRest();
        Tidy();
        if (!IsOpenAnew(door) || before == Before.Turning && door.Tabs is [] || !IsOpenAnew(door)) return false; // what is new to the player has been seen the first time

        _place = TabsOn(door);
        Trip.ForgetOutcome();
        if (!Happen(door)) return false;
        AwaitRest();
        Wait(2);
        Tidy(but: door.Panel);
        Station("after");
        if (what == Event.LostQuestion && door.IsOpen && door.Root == null) Faults.Add($"{door.Name} stays hidden", isOfDeed: true);
        if (Read(door) is not { } kept) return true; // it ended with what it was about
        Compare(door, kept);
        if (what != Event.Midnight || before == Before.Pressing) return true; // a sign-in also forgets what has been ticked, chosen and seen
        Faults.During = $"Midnight and a new sign-in with {door.Name}"; // a mode that has missed the new day has told both the same
        Compare(door, kept, signsIn: true);
        return true;
    }

    private void Compare(Door door, Reading kept, bool signsIn = false)
    {
        if (ReadAnew(door, signsIn) is not { } anew || ReadAnew(door, signsIn) is not { } again) return; // its time is over
        Station("anew");
        var stale = kept.StaleBeside(anew, again);
        for (var end = Clock.RealTime + LongestShow; stale.Count > 0 && Clock.RealTime < end; stale = kept.StaleBeside(again, anew)) // cards may still turn over
            if (Read(door) is { } later) again = later; else return;
        stale.RemoveAll(Faults.IsAllowed);
        if (stale.Count > 0)
            Faults.Add($"{door.Name} does not read like one opened anew ({stale.Count}):\n      {string.Join("\n      ", stale.Take(MostTold))}", isOfDeed: true);
    }

    private void UseUp(Door door)
    {
        new PressEverything(door, isVeteran: true) { Trip = Trip }.PressAll();
        door.Close(Trip);
        Tidy();
        Wait(LateReward);
        AwaitRest();
    }

    private bool IsOpenAnew(Door door)
    {
        door.Close(Trip);
        door.Open(Trip);
        AwaitRest();
        if (before == Before.Turning) Turn(door);
        for (var tries = _place.Count; tries > 0 && door.Tabs.Find(tab => !tab.Get<Toggle>()!.Value && _place.Contains(Screen.PathOf(tab))) is { } tab; tries--)
        {
            if (what == Event.LostQuestion) Wait(0.6f); // some rest after an opening
            Press(tab);
        }
        Wait(1);
        return door.Root != null;
    }

    private Reading? ReadAnew(Door door, bool signsIn)
    {
        if (signsIn)
        {
            SignInAgain();
            KeepWhatIsOpen();
        }
        return IsOpenAnew(door) ? Read(door) : null;
    }

    private static HashSet<string> TabsOn(Door door) => [.. door.Tabs.Where(static tab => tab.Get<Toggle>()!.Value).Select(Screen.PathOf)];

    private void Turn(Door door)
    {
        if ((door.Tabs.Find(tab => tab.Name == _tab) ?? door.Tabs.LastOrDefault()) is not { } last) return;
        _tab = last.Name;
        Press(last);
    }

    private void Press(SceneObject tab)
    {
        if (Hand.Aim(tab, forDragging: false, out var spot) == null) Trip.Hand.Click(spot);
    }

    private Reading? Read(Door door) => door.Root is { } root ? Reading.Of(root, Glances, () => Wait(0.6f)) : null;

    private bool Happen(Door door)
    {
        switch (what)
        {
            case Event.Midnight:
                Until(() => Server.World.Clock.Seconds % WorldClock.Day is > 5 and < WorldClock.Hour, 20);
                break;
            case Event.LostLink:
                Hero.Session!.Drop();
                Until(static () => !AppNet.main.connected, Soon);
                AwaitLink();
                break;
            case Event.NewLevel:
                Hero.SetLevel(HighLevel);
                break;
            case Event.NothingLeft:
                for (var purse = Currency.Diamonds; Currency.Is(purse); purse++) Hero.Set(purse, 0);
                foreach (var goods in Hero.Goods.InBag.ToList()) Hero.Goods.Remove(goods);
                break;
            case Event.LostAnswer:
                if (!LoseAnswer(door)) return false;
                AwaitLink();
                break;
            case Event.LostQuestion:
                if (!LoseQuestion(door)) return false;
                AwaitLink();
                break;
        }
        return true;
    }

    private void AwaitLink()
    {
        Until(() => AppNet.main.connected && Server.Sessions.Any(static session => session.Hero != null), 20);
        Wait(2);
        Arrive(0);
    }
}

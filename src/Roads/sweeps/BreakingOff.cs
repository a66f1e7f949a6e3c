namespace Lanternvale.Roads;

/// <summary>What may take the player away from anything.</summary>
internal enum End { CalledAway, LostLink, Midnight, SignOut }

/// <summary>
/// A road ends at one of its stations, since the hero is taken away from it. Of what he was about nothing is left on the screen then: no window,
/// question or text that somebody who signs in there does not see. Windows that were opened in the open world are the player's own, and what
/// goes on after a lost link or midnight is looked at no further.
/// </summary>
internal sealed class BreakingOff(Script road, End how, int station) : Sweep
{
    public const string Folder = "ends";
    public const int Stations = 4;

    private const uint Town = 10000, Meadow = 10001;

    public override void Play()
    {
        var left = station;
        Trip.Album.Reached = () => { if (--left == 0) throw new Enough(); };
        try
        {
            road.Play(Trip);
            return; // it has fewer stations
        }
        catch (Enough) { Trip.Album.Reached = null; }
        if (AppMap.Instance?.me?.Controller == null) return;

        Trip.Faults.Found.Clear(); // what the road has provoked
        var map = MapParser.Instance.MapId;
        var isOut = MapParser.Instance.MapVo is { type: MapTypeConst.CITY_MAP or MapTypeConst.WILD_BOSS_MAP };
        var before = Seen();
        Happen();
        if (how != End.SignOut && MapParser.Instance.MapId == map) return;
        var kept = Seen();
        kept.IntersectWith(before);
        Station(how.ToString());
        SignInAgain();
        kept.ExceptWith(Seen());
        if (isOut)
            kept.RemoveWhere(static thing => !thing.StartsWith(nameof(MainView), StringComparison.Ordinal) && !thing.StartsWith("hudview", StringComparison.Ordinal));
        if (kept.Count > 0) Fail($"{how} leaves behind:\n      {string.Join("\n      ", kept.Order())}");
    }

    private void Happen()
    {
        var clock = Server.World.Clock;
        switch (how)
        {
            case End.CalledAway:
                var map = MapParser.Instance.MapId == Meadow ? Town : Meadow;
                Hero.SendTo(new PracticeServer.Map.Spot(map));
                Arrive(map, seconds: 40);
                break;
            case End.LostLink:
                Hero.Session!.Drop();
                Until(static () => !AppNet.main.connected, Soon);
                Until(static () => AppNet.main.connected, 20);
                Wait(2);
                break;
            case End.Midnight:
                Advance(TimeSpan.FromSeconds(clock.Until(clock.Midnight + WorldClock.Day)));
                break;
            case End.SignOut:
                SignInAgain();
                break;
        }
        Arrive(0, seconds: 40);
        Wait(Soon);
    }

    /// <summary>The open panels, the question, and all texts but the talk, the requests of others, and the team, which lasts on any map.</summary>
    private static HashSet<string> Seen() =>
    [
        .. ViewManager.openViewList.Where(static view => view.gameObject?.ActiveInWorld == true).Select(static view => view.GetType().Name),
        .. Questions.Current is { } question ? [$"the question \"{Words.Plain(question.Text)}\""] : (string[])[],
        .. from label in Screen.Panels.SelectMany(static panel => panel.GetAllBelow<Label>())
           where label.Text != "" && Screen.IsShown(label)
           let path = Screen.PathOf(label.Object)
           where !path.Contains("MainView/bottom", StringComparison.Ordinal) && !path.Contains(nameof(ChatLaBaView), StringComparison.Ordinal)
               && !path.Contains("task/panel/team", StringComparison.Ordinal) && !IsPassing(path)
           select $"{path}: {Words.Plain(label.Text)}",
    ];

    /// <summary>The names of those who walk by, mana that comes back, and a streak of kills that runs out.</summary>
    private static bool IsPassing(string path) =>
        path.StartsWith("hudview", StringComparison.Ordinal) && !path.EndsWith("/score", StringComparison.Ordinal)
        || path.EndsWith("juese/mp/value", StringComparison.Ordinal) || path.Contains("/seqKill/", StringComparison.Ordinal);

    private sealed class Enough : Exception;
}

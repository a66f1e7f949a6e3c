namespace Lanternvale.PracticeServer.Rules;

/// <summary>A hero on one track. Stage 0 is a track that has not begun.</summary>
public sealed class Progress
{
    public byte Stage, Star;
    public uint Talent, Grow, Wish, Tries, WishEnds;
    public List<PKeyValue> Skills = [];

    /// <summary>When it was first offered, on a track that has to be claimed.</summary>
    public uint Offered;

    /// <summary>The stage that others see; 0 for none.</summary>
    public byte Look;

    /// <summary>What the hero calls the looks of stages, on a track that lets them be named.</summary>
    public Dictionary<byte, string> Names = [];

    /// <summary>The stages whose reward has been paid.</summary>
    public List<byte> Claimed = [];
}

public sealed class Tracks
{
    public Dictionary<string, Progress> ByName = [];

    public Progress On(string track) => ByName.TryGetValue(track, out var progress) ? progress : ByName[track] = new();
}

/// <summary>One attempt on a track.</summary>
public sealed record Advanced(Track Track) : Deed;

public sealed record StageReached(Track Track, int Stage) : Deed;

/// <summary>What happens to all tracks alike.</summary>
public static class TrackRules
{
    public static void On(Hero hero, NewHero _) => Each(track => track.Offer(hero));

    /// <summary>Whoever left before a stage's reward was claimed finds it on coming back.</summary>
    public static void On(Hero hero, Came _) => Each(track => track.PayUnclaimed(hero));

    public static void On(Hero hero, LevelGained _) => Each(track => track.Offer(hero));

    public static void On(Hero hero, Entered _) => Each(track => track.WatchWish(hero));

    public static void On(Hero hero, NewVeteran _) => Each(track => track.OutfitVeteran(hero));

    public static void On(Hero hero, NewInvented _) => Each(track => track.OutfitInvented(hero));

    public static void On(Hero hero, Attributes sum) => Each(track => track.AddTo(sum, hero));

    public static void On(Hero hero, RankValue asked)
    {
        if (asked.Type != 0 && Array.Find(Track.All, track => track.Ranking == asked.Type) is { } ranked) asked.Value = ranked.Of(hero).Stage;
    }

    public static void On(World _, Shelves shelves) => Each(track => track.Stock(shelves));

    private static void Each(Action<Track> act) => Array.ForEach(Track.All, act);
}

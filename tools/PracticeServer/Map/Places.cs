namespace Lanternvale.PracticeServer.Map;

/// <summary>The maps that all share; each is made when somebody first goes there.</summary>
public sealed class Places(World world)
{
    private readonly Dictionary<uint, Place> _places = [];

    public Place this[uint map] => _places.GetValueOrDefault(map) ?? (_places[map] = Fresh(map));

    /// <summary>A map with its people and monsters that is not the shared one.</summary>
    public Place Fresh(uint map) => Settled(new(world, map));

    private static Place Settled(Place place)
    {
        if (place.Data == null) return place;
        foreach (var one in Invented.For(place)) place.Folk.Add(one); // each keeps clear of those before
        place.Beasts.AddRange(Beast.For(place));
        return place;
    }
}

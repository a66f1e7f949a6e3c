using System.Text.Json.Serialization;

namespace Lanternvale.PracticeServer;

// Where the hero is, and where the server sends it.
public sealed partial class Hero
{
    public const uint Town = 10000;

    public uint Map { get; set; } = Town;
    public ushort X { get; set; }
    public ushort Y { get; set; }

    /// <summary>None between two maps.</summary>
    [JsonIgnore] public Place? Place { get; internal set; }

    /// <summary>Where the hero left the open world; none while it is in it.</summary>
    [JsonInclude] public Spot? WayBack { get; internal set; }

    /// <summary>The place that the client has been told to go to, or allowed to.</summary>
    internal Place? Destination { get; set; }

    /// <summary>Sends the player to a place, past all gates and fees but the lock-up's. One of the cast is there at once.</summary>
    public void SendTo(Place place, ushort x = 0, ushort y = 0)
    {
        if (Rules.PrisonRules.Holds(this)) return;
        if (IsInvented) place.Welcome(this, x, y);
        else Destination = place;
        Send(new MapEnterReqMsg_4_17 { mapid = place.Map, x = x, y = y });
    }

    public void SendTo(Spot spot) => SendTo(World.Places[spot.Map], spot.X, spot.Y);

    /// <summary>Out of an instance or an event, to where the hero came from.</summary>
    public void SendBack()
    {
        if (IsInvented) Place?.Dismiss(this);
        else SendTo(WayBack ?? new(Town));
    }

    /// <summary>The same while no client shows the hero anywhere.</summary>
    internal void StandBack()
    {
        if (WayBack is not { } back) return;
        Map = back.Map;
        X = back.X;
        Y = back.Y;
        WayBack = null;
    }
}

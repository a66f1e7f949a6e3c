using System.Numerics;

namespace Lanternvale.PracticeServer.Map;

// Those of the cast who are called here, as team mates, rivals or wedding guests.
public partial class Place
{
    internal void Welcome(Hero guest, ushort x, ushort y)
    {
        guest.Place?.Part(guest);
        if ((x, y) == (0, 0)) (x, y) = Arrival();
        Folk.Add(new(this, Near(new(x, y), 3) ?? new Vector2(x, y), guest));
        Tell(new MapRoleEnterMsg_4_4 { roles = [guest.Portrait()] });
    }

    /// <summary>Who lives on a map goes back there.</summary>
    internal void Dismiss(Hero guest)
    {
        Part(guest);
        if (Cast.PersonaOf(guest)?.Home is { } home and > 0 && World.Places[home] is var place && guest.Place == null) place.Welcome(guest, 0, 0);
    }

    private void Part(Hero guest)
    {
        guest.Place = null;
        if (Folk.RemoveAll(one => one.Hero == guest) > 0) Tell(new MapRoleLeaveMsg_4_5 { roles = [guest.Id] });
    }
}

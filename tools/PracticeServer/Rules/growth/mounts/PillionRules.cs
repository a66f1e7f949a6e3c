namespace Lanternvale.PracticeServer.Rules;

/// <summary>A mount for two carries an invented partner too, wherever the hero rides. A real one goes about by himself.</summary>
public static class PillionRules
{
    private sealed class Seat { public Hero? Taken; }

    public static void On(Hero hero, PMapRole portrait) => portrait.loveInfo = Behind(hero);

    /// <summary>The player's own client is given no portrait of the hero.</summary>
    public static void On(Hero hero, Arrived _)
    {
        hero.Note<Seat>().Taken = Passenger(hero);
        hero.Send(new MapLoveUpdateMsg_4_40 { id = hero.Id, loveInfo = Behind(hero) });
    }

    public static void On(Hero hero, Parted _) => hero.SeatPartner();

    /// <summary>After getting on or off. Who lives on this map then goes on on foot.</summary>
    public static void SeatPartner(this Hero hero)
    {
        var (seat, passenger) = (hero.Note<Seat>(), Passenger(hero));
        if (seat.Taken == passenger) return;
        hero.Place?.Tell(new MapLoveUpdateMsg_4_40 { id = hero.Id, loveInfo = Behind(hero) });
        if (seat.Taken is { } former && former.Place == hero.Place) hero.Place?.Tell(new MapRoleEnterMsg_4_4 { roles = [former.Portrait()] });
        seat.Taken = passenger;
    }

    private static Hero? Passenger(Hero hero) =>
        hero.Partner() is { IsInvented: true, IsOnline: true } partner && FindRow<SysMount>(hero.Sheet().mountId) is { isDouble: true } ? partner : null;

    private static List<PMapLove> Behind(Hero hero)
    {
        if (Passenger(hero) is not { } partner) return [];
        var looks = partner.Sheet();
        return
        [
            new()
            {
                id = partner.Id, name = partner.Name, vip = partner.Vip, job = partner.Job, titleList = looks.titleList, weapon = looks.weapon, fashion = looks.fashion,
                wing = looks.wing, guard = looks.guard, guildName = looks.guildName, guildPosition = looks.guildPosition, medal = looks.medal,
                nameBeautify = looks.nameBeautify,
            },
        ];
    }
}

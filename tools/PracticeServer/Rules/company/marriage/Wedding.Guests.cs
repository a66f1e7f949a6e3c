namespace Lanternvale.PracticeServer.Rules;

// Invitations and blessings. A blessing also asks for an invitation, which a couple of the cast always gives.
public sealed partial class Wedding
{
    public const byte FreeChairs = 3, MostChairs = 10;
    public static readonly Refusal NoChair = new(6111), Invited = new(6112), NoRoomForChairs = new(6113), Blessed = new(6114);
    private readonly Dictionary<Hero, Guest> _guests = [];

    public List<PMarryPray> Blessings { get; } = [];

    public byte ChairsOf(Hero host) => (byte)(FreeChairs + booking.Chairs.GetValueOrDefault(host.Id));

    public byte InvitedBy(Hero host) => (byte)_guests.Values.Count(guest => guest.Host == host);

    public bool Admits(Hero hero) => IsOf(hero) || _guests.ContainsKey(hero);

    public void HireChair(Hero host)
    {
        Need(ChairsOf(host) < MostChairs, NoRoomForChairs);
        host.Pay(Diamonds(Row<SysPriceVo>(PriceConst.WeddingChair).diam[0]));
        booking.Chairs[host.Id] = booking.Chairs.GetValueOrDefault(host.Id) + 1;
    }

    public void Invite(Hero host, Hero other)
    {
        Need(!Admits(other), Invited);
        Need(host.IsInvented || InvitedBy(host) < ChairsOf(host), NoChair);
        _guests[other] = new(host);
        other.Send(new MarryInviteTipsMsg_61_38
        {
            roomId = booking.RoomId, aId = a.Id, aJob = a.Job, aLvl = a.Level, aName = a.Name, bId = b.Id, bJob = b.Job, bLvl = b.Level, bName = b.Name,
        });
        Tell(other);
        TellOf(other);
        Summon(other);
    }

    public MarryPrayInfoMsg_61_9 BlessingsFor(Hero hero) => new() { isPray = Blessings.Exists(one => one.roleId == hero.Id), list = Blessings };

    public void Bless(Hero hero, byte kind)
    {
        var blessing = new PMarryPray { roleId = hero.Id, job = hero.Job, level = hero.Level, name = hero.Name, type = kind, time = world.Clock.Now, isOnline = true };
        Blessings.Insert(0, blessing);
        foreach (var one in Couple) one.Send(new MarryNewApplyMsg_61_19 { newList = [blessing] });
        Fill(2000u * kind);
        if (a.IsInvented) After(ProposalRules.Thinks, () => a.Try(new Request_61_15 { roleId = hero.Id }));
    }

    public MarryGuestListMsg_61_17 GuestsFor(Hero host) => new()
    {
        inviteNum = InvitedBy(host), enterNum = CameFor(host), loveInviteNum = InvitedBy(OtherOf(host)), loveEnterNum = CameFor(OtherOf(host)),
        list = [.. _guests.Select(static guest =>
            new PMarryGuest { roleId = guest.Key.Id, job = guest.Key.Job, level = guest.Key.Level, name = guest.Key.Name, isEnter = guest.Value.HasCome })],
    };

    private byte CameFor(Hero host) => (byte)_guests.Values.Count(guest => guest.Host == host && guest.HasCome);

    private void TellOf(Hero guest)
    {
        foreach (var (host, all) in Couple.Select(host => (host, GuestsFor(host))))
            host.Send(new MarryUpdateGuestMsg_61_20
            {
                inviteNum = all.inviteNum, enterNum = all.enterNum, loveInviteNum = all.loveInviteNum, loveEnterNum = all.loveEnterNum,
                updateList = all.list.FindAll(one => one.roleId == guest.Id),
            });
    }

    private sealed record Guest(Hero Host)
    {
        public bool HasCome;
    }
}

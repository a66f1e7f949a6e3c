using com.game.module.RedPackets;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>One red packet, free or paid. It is saved with the world.</summary>
public sealed class Packet
{
    public const int Lifetime = 24 * 60 * 60;
    private const int Kept = 200, PerPage = 8, CastPause = 3;

    public uint Id, Money, Time, Guild, Recharge;
    public ulong Sender;
    public RedPacketType Type;
    public string Words = "";
    public bool HasKey;

    /// <summary>Empty until it has been sent.</summary>
    public List<uint> Shares = [];

    public List<PRecvPacketRole> Grabs = [];

    /// <summary>Who has said its key.</summary>
    public List<ulong> Unlocked = [];

    private sealed class Pile
    {
        public List<Packet> All = [];
    }

    /// <summary>A player's part in the packets that have been thrown away.</summary>
    public sealed class Past
    {
        public uint Money, Sent, Diamonds, Received, Luckiest;
    }

    /// <summary>The newest first. A packet that has not been sent yet is never thrown away.</summary>
    public static List<Packet> In(World world) => world.Record<Pile>().All;

    public static Packet? Find(Hero hero, uint id) => In(hero.World).Find(packet => packet.Id == id && packet.IsFor(hero));

    public static Packet Of(Hero hero, uint id) => Find(hero, id) ?? throw No.SuchThing;

    public static Packet Make(Hero sender, RedPacketType type, uint money, uint guild = 0)
    {
        var all = In(sender.World);
        var packet = new Packet { Id = (uint)sender.World.NewId(), Sender = sender.Id, Type = type, Money = money, Guild = guild, Time = sender.Clock.Now };
        all.Insert(0, packet);
        if (all.Count > Kept && all.Where(static old => old.Shares.Count > 0).MinBy(static old => old.Time) is { } oldest) oldest.ThrowAway(sender.World);
        return packet;
    }

    /// <summary>Shares of at least one, which sum up exactly.</summary>
    public static List<uint> Split(uint total, int count, Random chance)
    {
        var shares = new List<uint>();
        for (var left = count; left > 0; total -= shares[^1], left--) shares.Add(left == 1 ? total : 1 + (uint)chance.Next((int)(total - left) * 2 / left + 1));
        return shares;
    }

    public bool IsPaid() => RedPacketKinds.IsPaid((byte)Type);

    public bool IsFor(Hero hero) =>
        Shares.Count > 0 && (hero.Id == Sender || (!HasKey || Unlocked.Contains(hero.Id)) && (Guild == 0 || Guild == hero.Sheet().guildId));

    public RedPacketStatus StateFor(Hero hero) =>
        Grabs.Exists(grab => grab.roleId == hero.Id) ? RedPacketStatus.HadGet
        : Grabs.Count == Shares.Count ? RedPacketStatus.NoLeft
        : hero.Clock.Now > Time + Lifetime ? RedPacketStatus.DateOut : RedPacketStatus.CanGet;

    public bool IsOpenTo(Hero hero) => StateFor(hero) == RedPacketStatus.CanGet && IsFor(hero);

    public ulong Luckiest() => Grabs.Count == Shares.Count ? Grabs.MaxBy(static grab => grab.diam)?.roleId ?? 0 : 0;

    /// <summary>Hands it out. The cast grabs now and then, and always leaves the last share to a player.</summary>
    public void Send(World world, int shares, string words)
    {
        Shares = Split(Money, shares, world.Chance);
        Words = words;
        Time = world.Clock.Now;
        foreach (var (index, other) in Takers(world).Take(shares - 1).Index())
            world.Clock.After(CastPause * (index + 1), () =>
            {
                if (Grabs.Count < Shares.Count - 1 && StateFor(other) == RedPacketStatus.CanGet) Grab(other);
            });
        foreach (var hero in world.Online.Where(IsOpenTo)) Announce(hero);
    }

    public IEnumerable<Hero> Takers(World world) =>
        world.Everybody.Where(other => other.IsInvented && other.Id != Sender && (Guild == 0 || Guild == other.Sheet().guildId));

    public void Announce(Hero hero)
    {
        if (IsPaid()) hero.Send(new PayRedPacketNewMsg_113_4 { list = [new() { key = Id, val = Time + Lifetime }] });
        else hero.Send(RedPacketRules.ToGrab(hero));
    }

    /// <summary>A share comes as bound diamonds.</summary>
    public uint Grab(Hero hero)
    {
        var share = Shares[Grabs.Count];
        Grabs.Add(new() { roleId = hero.Id, job = hero.Job, name = hero.Name, diam = share, time = hero.Clock.Now });
        hero.Give(BoundDiamonds(share));
        if (hero.Id != Sender) hero.World.Find(Sender)?.Send(new RedPacketNotifyGrabedMsg_54_10 { roleId = hero.Id, job = hero.Job, name = hero.Name, diam = share });
        if (Grabs.Count == Shares.Count)
            hero.World.Tell(IsPaid() ? new PayRedPacketDeleteNewMsg_113_9 { packetId = Id } : new RedPacketDeleteNewMsg_54_11 { packetId = Id });
        return share;
    }

    /// <returns>The share; 0 for who comes too late.</returns>
    public uint TryGrab(Hero hero) => StateFor(hero) switch
    {
        RedPacketStatus.CanGet => Grab(hero),
        RedPacketStatus.NoLeft => 0,
        RedPacketStatus.HadGet => throw RedPacketRules.HadShare,
        _ => throw No.Over,
    };

    public PRecvRedPacket As(Hero hero)
    {
        var sender = hero.World.Find(Sender)!;
        return new()
        {
            packetId = Id, type = (byte)Type, roleId = Sender, job = sender.Job, name = sender.Name, recvState = (byte)StateFor(hero), time = Time, money = Money,
            diam = Grabs.Find(grab => grab.roleId == hero.Id)?.diam ?? 0, packetNum = (ushort)Shares.Count, blessWords = Words,
        };
    }

    public RedPacketShowRoleLuckMsg_54_6 Luck(byte page)
    {
        var (grabs, pages) = Grabs.Page(page, PerPage);
        return new() { packetId = Id, page = page, totalPage = pages, bestId = Luckiest(), recvNum = (byte)Grabs.Count, totalNum = (byte)Shares.Count, list = grabs };
    }

    /// <summary>The sums of those who had a part in it go on counting it.</summary>
    private void ThrowAway(World world)
    {
        In(world).Remove(this);
        if (world.Find(Sender) is { IsInvented: false } sender)
        {
            sender.Record<Past>().Money += Money;
            sender.Record<Past>().Sent++;
        }
        foreach (var grab in Grabs)
        {
            if (world.Find(grab.roleId) is not { IsInvented: false } taker) continue;
            taker.Record<Past>().Diamonds += grab.diam;
            taker.Record<Past>().Received++;
            if (Luckiest() == taker.Id) taker.Record<Past>().Luckiest++;
        }
    }
}

using com.game.module.Ranks;
using com.game.module.RedPackets;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Packets that players fill themselves. The cast joins in once a player has looked at the packets.</summary>
public static class RedPacketRules
{
    public const int Quota = 2000, CastEvery = 300;
    private const int PerPage = 8;
    private const string GivenAway = "packets";

    public static readonly Refusal OverQuota = new(5401), HadShare = new(5402), Malformed = new(5403), NothingToGrab = new(5404);

    private static readonly string[] Blessings = ["Found my ladder!", "For the night shift.", "The moths send their regards.", "", "Buy yourself a hat."];

    private sealed class Interest
    {
        public bool IsShown;
    }

    /// <summary>Some paid packets may have been emptied while the link was lost.</summary>
    public static void On(Hero hero, Entered _) => TellPaid(hero);

    /// <summary>Some are for a guild.</summary>
    public static void On(Hero hero, Deed deed)
    {
        if (deed is JoinedGuild or LeftGuild) TellPaid(hero);
    }

    /// <summary>The free packets that still have something for the hero.</summary>
    [State(IsToldAtEntering = true)]
    public static RedPacketNewMsg_54_3 ToGrab(Hero hero) => new()
    {
        idList = [.. Packet.In(hero.World).Where(packet => !packet.IsPaid() && packet.IsOpenTo(hero)).Select(static packet => packet.Id)],
    };

    public static void On(Hero hero, RankValue asked)
    {
        if (asked.Type == RankMode.REDPACKET && !hero.IsInvented) asked.Value = hero.TallyOf(GivenAway).ThisWeek;
    }

    public static void On(Hero hero, Request_54_1 _)
    {
        if (!hero.Note<Interest>().IsShown) BringInTheCast(hero);
    }

    [State]
    public static RedPacketInfoMsg_54_1 Account(Hero hero)
    {
        var (sent, past) = (Sent(hero).ToList(), hero.Record<Packet.Past>());
        var grabs = Packet.In(hero.World).SelectMany(static packet => packet.Grabs).Where(grab => grab.roleId == hero.Id).ToList();
        return new RedPacketInfoMsg_54_1
        {
            sendMoney = past.Money + (uint)sent.Sum(static packet => packet.Money), sendPacket = past.Sent + (uint)sent.Count,
            receiveDiam = past.Diamonds + (uint)grabs.Sum(static grab => grab.diam), receivePacket = past.Received + (uint)grabs.Count,
            bestLuck = (ushort)(past.Luckiest + Packet.In(hero.World).Count(packet => packet.Luckiest() == hero.Id)),
        };
    }

    public static object On(Hero hero, Request_54_2 request)
    {
        var type = (RedPacketType)request.type;
        var guild = request.type == (byte)RedPacketType.Guild ? hero.Sheet().guildId : 0;
        Need(type is RedPacketType.World || guild != 0, ChatRules.NoMember);
        Need(request.packetNum is >= 5 and <= 50 && request.money >= request.packetNum, Malformed);
        Need(request.money <= Allowance(hero).Left, OverQuota);
        Allowance(hero).Use((int)request.money, pay: () => hero.Pay(Diamonds(request.money)));
        var packet = Packet.Make(hero, type, request.money, guild);
        packet.HasKey = request.isPassward == 1;
        packet.Send(hero.World, request.packetNum, request.blessWords);
        return new RedPacketPresentPacketMsg_54_2 { packetId = packet.Id, isPassward = request.isPassward };
    }

    /// <summary>Who says a key is shown its packet.</summary>
    public static void On(Hero hero, Request_10_1 request)
    {
        if (Packet.In(hero.World)
            .Find(packet => packet.HasKey && packet.Words == request.content && packet.StateFor(hero) == RedPacketStatus.CanGet) is not { } found) return;
        found.Unlocked.Add(hero.Id);
        if (found.IsFor(hero)) hero.Send(new RedPacketPacketInfoMsg_54_4 { packet = found.As(hero) });
    }

    public static object On(Hero hero, Request_54_4 request) => new RedPacketPacketInfoMsg_54_4 { packet = Packet.Of(hero, request.packetId).As(hero) };

    public static object On(Hero hero, Request_54_5 request) =>
        new RedPacketBlessWordsMsg_54_5 { packetId = request.packetId, blessWords = Packet.Of(hero, request.packetId).Words };

    public static object On(Hero hero, Request_54_6 request) => Packet.Of(hero, request.packetId).Luck(request.page);

    public static object On(Hero hero, Request_54_7 request)
    {
        var (page, pages) = Sent(hero).Page(request.page, PerPage);
        return new RedPacketSendInfoMsg_54_7
        {
            page = request.page, totalPage = pages,
            list = page.ConvertAll(static packet => new PSendRedPacket
            {
                packetId = packet.Id, type = (byte)packet.Type, money = packet.Money,
                packetNum = (ushort)packet.Shares.Count, recvNum = (ushort)packet.Grabs.Count, time = packet.Time,
            }),
        };
    }

    public static object On(Hero hero, Request_54_8 request)
    {
        var (page, pages) = Packet.In(hero.World).Where(packet => packet.IsFor(hero)).Page(request.page, PerPage);
        return new RedPacketRecvInfoMsg_54_8 { page = request.page, totalPage = pages, list = page.ConvertAll(packet => packet.As(hero)) };
    }

    public static object On(Hero hero, Request_54_9 request)
    {
        var share = Packet.Of(hero, request.packetId).TryGrab(hero);
        hero.Send(Account(hero));
        return new RedPacketGrabMsg_54_9 { code = share == 0 ? RedPacketKinds.NoShareLeft : (ushort)0, packetId = request.packetId, receiveDiam = share };
    }

    public static object On(Hero hero, Request_54_12 _)
    {
        var open = Packet.In(hero.World).FindAll(packet => packet.IsOpenTo(hero));
        Need(open.Count > 0, NothingToGrab);
        return new RedPacketGrabOnekeyMsg_54_12 { list = open.ConvertAll(packet => new PKeyValue { key = packet.Id, val = packet.Grab(hero) }) };
    }

    private static void TellPaid(Hero hero)
    {
        foreach (var packet in Packet.In(hero.World).Where(packet => packet.IsPaid() && packet.Shares.Count > 0 && hero.Clock.Now <= packet.Time + Packet.Lifetime))
            if (packet.IsOpenTo(hero)) packet.Announce(hero);
            else hero.Send(new PayRedPacketDeleteNewMsg_113_9 { packetId = packet.Id });
    }

    private static Allowance Allowance(Hero hero) => hero.Daily(GivenAway, Quota);

    private static IEnumerable<Packet> Sent(Hero hero) => Packet.In(hero.World).Where(packet => packet.Sender == hero.Id && packet.Shares.Count > 0);

    [State(IsToldAtEntering = true)]
    public static RedPacketMoneyMsg_54_0 ToGive(Hero hero) => new() { packetMoney = (uint)Allowance(hero).Left };

    /// <summary>A world without packets gets a past: old ones that are empty, and two that are fresh.</summary>
    private static void BringInTheCast(Hero hero)
    {
        hero.Note<Interest>().IsShown = true;
        hero.Every(CastEvery, () => SendFromCast(hero));
        if (Packet.In(hero.World).Exists(static packet => packet.Type == RedPacketType.World)) return;
        foreach (var (index, other) in hero.World.Cast.Near(hero, 8).Index())
        {
            var old = Packet.Make(other, RedPacketType.World, 200);
            old.Shares = Packet.Split(old.Money, 10, hero.Chance);
            old.Words = Blessings[index % Blessings.Length];
            old.Time -= (uint)(8 - index) * 20000;
            old.Grabs = [.. old.Takers(hero.World)
                .Zip(old.Shares, (taker, share) => new PRecvPacketRole { roleId = taker.Id, job = taker.Job, name = taker.Name, diam = share, time = old.Time + share })];
        }
        SendFromCast(hero);
        SendFromCast(hero);
    }

    private static void SendFromCast(Hero hero) =>
        Packet.Make(hero.Chance.Pick(hero.World.Cast.Near(hero, 8).ToList()), RedPacketType.World, 100).Send(hero.World, 6, hero.Chance.Pick(Blessings));
}

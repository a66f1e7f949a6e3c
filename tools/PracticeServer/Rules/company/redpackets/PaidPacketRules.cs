using com.game.module.RedPackets;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>A payment earns a packet for the guild, which its owner sends at will. The largest also sends one to the world.</summary>
public static class PaidPacketRules
{
    private const int PacketsAPage = 6, LinesAPage = 6, WorldShares = 10;

    public static void On(Hero hero, ToppedUp payment)
    {
        if (Rows<SysGuildRedPacketVo>().LastOrDefault(row => row.recharge_limit <= payment.Diamonds) is not { } reached) return;
        if (hero.Sheet().guildId is > 0 and var guild) Earn(hero, guild, payment.Diamonds, reached.red_limit);
        if (reached == Rows<SysGuildRedPacketVo>().Last()) Packet.Make(hero, RedPacketType.WorldChongzhi, reached.red_limit).Send(hero.World, WorldShares, "");
    }

    /// <summary>What has not been sent yet goes along with its owner.</summary>
    public static void On(Hero hero, Deed deed)
    {
        if (deed is not (JoinedGuild or LeftGuild)) return;
        foreach (var packet in Packet.In(hero.World).Where(packet => packet.Type == RedPacketType.GuildChongzhi && packet.Sender == hero.Id && packet.Shares.Count == 0))
            packet.Guild = hero.Sheet().guildId;
    }

    public static object On(Hero hero, Request_113_1 request)
    {
        var (page, pages) = OfGuild(hero).Page(request.page, LinesAPage);
        return new PayRedPacketGuildNoticeMsg_113_1
        {
            page = request.page, totalPage = pages,
            notice = page.ConvertAll(packet => new PGuildRedPacketNotice
            {
                roleId = packet.Sender, name = hero.World.Find(packet.Sender)!.Name, type = 1, recharge = packet.Recharge, money = packet.Money, time = packet.Time,
            }),
        };
    }

    /// <summary>The oldest first: the client turns to the last page.</summary>
    public static object On(Hero hero, Request_113_2 request)
    {
        var (page, pages) = Enumerable.Reverse(OfGuild(hero)).Page(request.page, PacketsAPage);
        return new PayRedPacketGuildInfoMsg_113_2
        {
            page = request.page, totalPage = pages,
            info = [.. from packet in page let owner = hero.World.Find(packet.Sender)! select new PGuildRedPacket
            {
                packetId = packet.Id, roleId = owner.Id, name = owner.Name, job = owner.Job, type = 1, recharge = packet.Recharge, money = packet.Money,
                state = (byte)Math.Sign(packet.Shares.Count),
            }],
        };
    }

    public static object On(Hero hero, Request_113_3 request)
    {
        var packet = OfGuild(hero).Find(packet => packet.Id == request.packetId && packet.Sender == hero.Id && packet.Shares.Count == 0) ?? throw No.SuchThing;
        Need(request.packetNum > 0 && request.packetNum <= packet.Money, RedPacketRules.Malformed);
        packet.Send(hero.World, request.packetNum, request.blessWords);
        return new PayRedPacketSendMsg_113_3 { packetId = packet.Id };
    }

    /// <summary>The client forgets a packet that is gone, so a refusal names it.</summary>
    public static object On(Hero hero, Request_113_5 request) => Packet.Find(hero, request.packetId) is { } packet
        ? new PayRedPacketPacketDetailMsg_113_5 { packet = packet.As(hero) }
        : new PayRedPacketPacketDetailMsg_113_5 { code = No.SuchThing.Code, packet = new() { packetId = request.packetId } };

    public static object On(Hero hero, Request_113_6 request)
    {
        var luck = Packet.Of(hero, request.packetId).Luck(request.page);
        return new PayRedPacketShowRoleLuckMsg_113_6
        {
            packetId = luck.packetId, page = luck.page, totalPage = luck.totalPage,
            bestId = luck.bestId, recvNum = luck.recvNum, totalNum = luck.totalNum, list = luck.list,
        };
    }

    public static object On(Hero hero, Request_113_7 request)
    {
        var type = request.channel == 0 ? RedPacketType.WorldChongzhi : RedPacketType.GuildChongzhi;
        var (page, pages) = Packet.In(hero.World)
            .Where(packet => packet.Type == type && packet.Sender == hero.Id && packet.Shares.Count > 0).Page(request.page, LinesAPage);
        return new PayRedPacketSendInfoMsg_113_7
        {
            channel = request.channel, page = request.page, totalPage = pages,
            list = page.ConvertAll(static packet => new PSendPayRedPacket
            {
                packetId = packet.Id, money = packet.Money, packetNum = (ushort)packet.Shares.Count, recvNum = (ushort)packet.Grabs.Count, time = packet.Time,
            }),
        };
    }

    public static object On(Hero hero, Request_113_8 request)
    {
        var share = Packet.Of(hero, request.packetId).TryGrab(hero);
        return new PayRedPacketGrabMsg_113_8 { code = share == 0 ? RedPacketKinds.NoShareLeft : (ushort)0, packetId = request.packetId, receiveDiam = share };
    }

    /// <summary>The cast of a guild have earned a few before anybody looks.</summary>
    private static List<Packet> OfGuild(Hero hero)
    {
        if (hero.Sheet().guildId is not (> 0 and var guild)) return [];
        var all = Packet.In(hero.World);
        var mates = hero.World.Everybody.Where(other => other.IsInvented && other.Sheet().guildId == guild).ToList();
        if (!all.Exists(packet => packet.Guild == guild && mates.Exists(mate => mate.Id == packet.Sender)))
            foreach (var (mate, row) in from mate in mates.Take(2) from row in Rows<SysGuildRedPacketVo>().Take(4) select (mate, row))
            {
                var old = Earn(mate, guild, row.recharge_limit, row.red_limit);
                old.Time -= 2 * Packet.Lifetime;
                if (row.id % 2 == 0) old.Shares = Packet.Split(old.Money, 5, hero.Chance);
            }
        return [.. all.Where(packet => packet.Type == RedPacketType.GuildChongzhi && packet.Guild == guild).OrderByDescending(static packet => packet.Time)];
    }

    private static Packet Earn(Hero hero, uint guild, uint recharge, uint money)
    {
        var packet = Packet.Make(hero, RedPacketType.GuildChongzhi, money, guild);
        packet.Recharge = recharge;
        return packet;
    }
}

/*
 * Sends the requests of module 113 and turns the answers into numbered updates. Two answers are
 * kept here, the player's paid packets to the world and the luck list; the others are passed on
 * inside the update and not stored. Kept pages go through Take, and listeners hear of them only if
 * it accepts the page. Views therefore read the world list from this mode, but take the guild's
 * pages from the message.
 */
namespace com.game.module.RedPackets;

/// <summary>Packets that come with a payment, and are handed out to the guild. Most of what the server tells goes straight to the panels.</summary>
public sealed class GuildRedPacketMode : BaseMode<GuildRedPacketMode>
{
    /// <summary>
    /// The values travel as a byte: WORLD is 0 and GUILD is 1.
    /// </summary>
    public enum RedPacketChannel { WORLD, GUILD }

    /// <summary>All but the last come with their message.</summary>
    public const byte
        UPDATE_GUILD_RED_PACKET_NOTICE = 1,
        UPDATE_GUILD_RED_PACKET = 2,
        UPDATE_GUILD_RED_PACKET_STATE = 3,
        UPDATE_GUILD_NEW_RED_PACKET = 4,
        UPDATE_GUILD_RED_PACKET_INFO = 5,
        UPDATE_GUILD_RED_PACKET_LUCK_LIST = 6,
        UPDATE_GUILD_RED_PACKET_MYSEND_INFO = 7,
        UPDATE_WORLD = 8;

    /// <summary>Those of the player's that went to the world.</summary>
    public PagedList<PSendPayRedPacket> RedPacketSystemList { get; } = new();

    /// <summary>
    /// Builds a new list of new records at every read, so changing the result leaves
    /// RedPacketSystemList as it was. The type is fixed to WorldChongzhi, by which the record rows
    /// know a paid packet; paging stays with the original list.
    /// </summary>
    public List<PSendRedPacket> RedPacketSystemsendlist => RedPacketSystemList.list.ConvertAll(static paid => new PSendRedPacket
    {
        packetId = paid.packetId, type = (byte)RedPacketType.WorldChongzhi, money = paid.money, packetNum = paid.packetNum, recvNum = paid.recvNum, time = paid.time,
    });

    /// <summary>
    /// One list for whichever packet was taken in last, so a reader has to compare its packetId
    /// with the packet on show.
    /// </summary>
    public LuckList EveryOneLuckyData { get; } = new();

    /// <summary>
    /// The page is cut to one byte, so it has to lie between 0 and 255.
    /// </summary>
    public void SendGetRedPacketNotice(int page) => SendOnce(Module_113.write_113_1((byte)page));

    public void SendGetRedPacket(int page) => SendOnce(Module_113.write_113_2((byte)page));

    public void SendRedPacketSend(uint packetId, byte packetNum, string blessWords) => SendOnce(Module_113.write_113_3(packetId, packetNum, blessWords));

    public void SendRedPacketInfo(uint packetId) => Send(Module_113.write_113_5(packetId));

    public void SendRedPacketLuckList(uint packetId, byte page) => Send(Module_113.write_113_6(packetId, page));

    /// <summary>
    /// The answers for both channels come back as the same message, and
    /// UpdateGuildRedPacketMySendInfo parts them by channel.
    /// </summary>
    public void SendRedPacketMySendInfo(RedPacketChannel channel, byte page) => Send(Module_113.write_113_7((byte)channel, page));

    public void SendRedPacketGrab(uint packetId) => Send(Module_113.write_113_8(packetId));

    public void UpdateGuildRedPacketNotice(PayRedPacketGuildNoticeMsg_113_1 msg) => DataUpdateWithParam(UPDATE_GUILD_RED_PACKET_NOTICE, msg);

    public void UpdateGuildRedPacket(PayRedPacketGuildInfoMsg_113_2 msg) => DataUpdateWithParam(UPDATE_GUILD_RED_PACKET, msg);

    public void UpdateGuildRedPacketState(PayRedPacketSendMsg_113_3 msg) => DataUpdateWithParam(UPDATE_GUILD_RED_PACKET_STATE, msg);

    public void UpdateGuildNewRedPacketState(PayRedPacketNewMsg_113_4 msg) => DataUpdateWithParam(UPDATE_GUILD_NEW_RED_PACKET, msg);

    public void UpdateGuildRedPacketInfo(PayRedPacketPacketDetailMsg_113_5 msg) => DataUpdateWithParam(UPDATE_GUILD_RED_PACKET_INFO, msg);

    public void UpdateGuildRedPacketLuckList(PayRedPacketShowRoleLuckMsg_113_6 msg)
    {
        // The list is filled before the update goes out, since RedPacketRobView reads it from here
        // and not from the message. A page that Take turns down causes no update.
        if (EveryOneLuckyData.Take(msg.packetId, msg.page, msg.totalPage, msg.bestId, msg.recvNum, msg.totalNum, msg.list))
            DataUpdateWithParam(UPDATE_GUILD_RED_PACKET_LUCK_LIST, msg);
    }

    public void UpdateGuildRedPacketMySendInfo(PayRedPacketSendInfoMsg_113_7 msg)
    {
        // Guild pages are passed on unkept, for the view to collect. Any other channel is treated
        // as world: its page is stored, and UPDATE_WORLD goes out without a message.
        if (msg.channel == (byte)RedPacketChannel.GUILD) DataUpdateWithParam(UPDATE_GUILD_RED_PACKET_MYSEND_INFO, msg);
        else if (RedPacketSystemList.Take(msg.page, msg.totalPage, msg.list)) DataUpdate(UPDATE_WORLD);
    }
}

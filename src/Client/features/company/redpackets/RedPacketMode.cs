namespace com.game.module.RedPackets;

/// <summary>Packets of diamonds that are shared out among whoever grabs first: the player's account, lists, and the packet that is open.</summary>
public sealed partial class RedPacketMode : BaseMode<RedPacketMode>
{
    /// <summary>The quota, the account, the marks, a packet's details, its words, its luck list, what was sent, what was received.</summary>
    public const int
        UPDATE_CODE_0 = 0,
        UPDATE_CODE_1 = 1,
        UPDATE_CODE_3 = 3,
        UPDATE_CODE_4 = 4,
        UPDATE_CODE_5 = 5,
        UPDATE_CODE_6 = 6,
        UPDATE_CODE_7 = 7,
        UPDATE_CODE_8 = 8;

    /// <summary>How many diamonds the player may still put into packets.</summary>
    public uint RedPacketMoney { get; private set; }

    public RedPacketInfoMsg_54_1 MyRedPacketInfo { get; private set; } = new();
    public PagedList<PSendRedPacket> SendMsg { get; } = new();
    public PagedList<PRecvRedPacket> RecvMsg { get; } = new();
    public LuckList EveryOneLuckyData { get; } = new();
    public Dictionary<uint, string> BlessWordsDic { get; } = [];
    public PRecvRedPacket recvRedPacket { get; private set; } = new();
    public PRecvRedPacket recvPayRedPacket { get; private set; } = new();

    public void UpdateRedPacketMoney(uint num)
    {
        RedPacketMoney = num;
        DataUpdate(UPDATE_CODE_0);
    }

    public void UpdateMyRedPacketInfo(RedPacketInfoMsg_54_1 data)
    {
        MyRedPacketInfo = data;
        DataUpdate(UPDATE_CODE_1);
    }

    public void UpdateRedPacketDetails(RedPacketPacketInfoMsg_54_4 data) => TakeDetails(recvRedPacket = data.packet, RemoveRedPacketTipsData);

    public void UpdateRedPacketDetails(PayRedPacketPacketDetailMsg_113_5 data)
    {
        TakeDetails(recvPayRedPacket = data.packet, RemovePayRedPacketTipsData);
        RedPacketRobView.Instance.OpenView(data.packet);
    }

    public void UpdateBlessWords(RedPacketBlessWordsMsg_54_5 data)
    {
        updateBlessWordsDic(data.packetId, data.blessWords);
        DataUpdate(UPDATE_CODE_5);
    }

    public void updateBlessWordsDic(uint key, string value) => BlessWordsDic[key] = value;

    public void UpdateEveryOneLucky(RedPacketShowRoleLuckMsg_54_6 msg)
    {
        if (EveryOneLuckyData.Take(msg.packetId, msg.page, msg.totalPage, msg.bestId, msg.recvNum, msg.totalNum, msg.list)) DataUpdate(UPDATE_CODE_6);
    }

    public void UpdateSendRedPacketList(RedPacketSendInfoMsg_54_7 msg)
    {
        if (SendMsg.Take(msg.page, msg.totalPage, msg.list)) DataUpdate(UPDATE_CODE_7);
    }

    public void UpdateRecvRedPacketList(RedPacketRecvInfoMsg_54_8 msg)
    {
        if (RecvMsg.Take(msg.page, msg.totalPage, msg.list)) DataUpdate(UPDATE_CODE_8);
    }

    public PRecvRedPacket? GetRecvDataById(uint id) => RecvMsg.list.Find(packet => packet.packetId == id);

    public PSendRedPacket? GetSendDataById(uint id) => SendMsg.list.Find(packet => packet.packetId == id);

    public string GetTypeDesc(RedPacketType type) => type switch
    {
        RedPacketType.World => Word("RedPacketMode_100"),
        RedPacketType.Guild => Word("RedPacketMode_200"),
        RedPacketType.WorldChongzhi => Word("RedPacketMode_300"),
        RedPacketType.GuildChongzhi => Word("RedPacketMode_400"),
        _ => "",
    };

    /// <summary>Writes the end of a grab into every record of that packet, which is also the one that the grab panel shows.</summary>
    /// <param name="money">0 when the player got nothing.</param>
    public void RobOver(uint id, uint money, bool isPayRedPacket)
    {
        if (isPayRedPacket) RemovePayRedPacketTipsData(id);
        else RemoveRedPacketTipsData(id);
        var opened = isPayRedPacket ? recvPayRedPacket : recvRedPacket;
        if (opened.packetId == id)
        {
            Settle(opened, money);
            if (isPayRedPacket) RedPacketRobView.Instance.OpenView(opened);
        }
        if ((GetRecvDataById(id) ?? ListIfOwn(id)) is { } received)
        {
            Settle(received, money);
            DataUpdate(UPDATE_CODE_8);
        }
        if (GetSendDataById(id) is not { } sent) return;
        sent.recvNum = (ushort)Math.Min(sent.recvNum + 1, sent.packetNum);
        DataUpdate(UPDATE_CODE_7);
    }

    /// <summary>A share of one's own packet counts as received.</summary>
    private PRecvRedPacket? ListIfOwn(uint id)
    {
        if (recvRedPacket.packetId != id || recvRedPacket.roleId != MeVo.instance.Id) return null;
        RecvMsg.list.Add(recvRedPacket);
        return recvRedPacket;
    }

    private static void Settle(PRecvRedPacket packet, uint money)
    {
        packet.recvState = (byte)(money > 0 ? RedPacketStatus.HadGet : RedPacketStatus.NoLeft);
        if (money > 0) packet.diam = money;
    }

    private void TakeDetails(PRecvRedPacket packet, Action<uint> unmark)
    {
        if (packet.recvState != (byte)RedPacketStatus.CanGet) unmark(packet.packetId);
        updateBlessWordsDic(packet.packetId, packet.blessWords);
        DataUpdate(UPDATE_CODE_4);
    }
}

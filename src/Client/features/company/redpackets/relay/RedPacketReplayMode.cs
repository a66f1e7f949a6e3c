namespace com.game.module.RedPackets;

/// <summary>A round in which every share was grabbed: its number, who sent, how much, who grabbed it, and the best of them.</summary>
public sealed class RelayRound(ushort round, string sender, uint total, List<PChainPlayer> grabbers, ulong bestId)
    : Tuple_Old<ushort, string, uint, List<PChainPlayer>, ulong>(round, sender, total, grabbers, bestId)
{
    public ushort Round => item1;
    public string Sender => item2;
    public uint Total => item3;
    public List<PChainPlayer> Grabbers => item4;
    public ulong BestId => item5;
}

/// <summary>The relay: in a room, one player after another sends a packet of ingots, and all grab. The server keeps the turns.</summary>
public sealed class RedPacketReplayMode : BaseMode<RedPacketReplayMode>
{
    public const int PercentBack = 95;

    /// <summary>Codes 3 to 7 come with a tuple of what their operation was given.</summary>
    public const byte
        UPDATE_ROOMS = 1,
        UPDATE_ROOM_PLAYERS = 2,
        UPDATE_PLAYER_STATE = 3,
        UPDATE_GIVING_RED_PACKET = 4,
        UPDATE_WAITING_INFO = 5,
        UPDATE_RED_PACKET_INFO = 6,
        UPDATE_ROUND_RESULT_INFO = 7,
        UPDATE_RECORD = 8,
        UPDATE_INGOT = 9,
        UPDATE_EXCHANGE_SUCCESS = 10,
        UPDATE_ROB_SUCCESS = 11,
        UPDATE_INGOT_LACK = 12,
        UPDATE_INGOT_EXCHANGE_LEFT = 13;

    /// <summary>What it takes to join, and to send a packet.</summary>
    public const byte INGOT_LIMIT_MIN = 100;

    public List<PChainRoom> ListRoom { get; set; } = [];

    /// <summary>The first of them leads the room.</summary>
    public List<PChainPlayer> ListRoomPlayer { get; set; } = [];

    /// <summary>How many diamonds may still be turned into ingots today.</summary>
    public uint IngotExchangeLeft { get; set; }

    public ushort RoomId { get; set; }
    public uint Ingot { get; set; }
    public List<RelayRound> ListRecord { get; } = [];

    private ulong roomLeaderId => ListRoomPlayer is [var leader, ..] ? leader.id : 0;

    public bool IsInRoom() => roomLeaderId != 0;

    public bool IsRoomLeader() => IsRoomLeader(MeVo.instance.Id);

    public bool IsRoomLeader(ulong roleId) => roleId == roomLeaderId;

    public void UpdateRooms(List<PChainRoom> list)
    {
        ListRoom = list;
        DataUpdate(UPDATE_ROOMS);
    }

    public void UpdateRoomPlayers(ushort roomId, List<PChainPlayer> list)
    {
        RoomId = roomId;
        ListRoomPlayer = list;
        DataUpdate(UPDATE_ROOM_PLAYERS);
    }

    public void UpdatePlayerState(ulong roleId, byte state) => DataUpdateWithParam(UPDATE_PLAYER_STATE, new Tuple_Old<ulong, byte>(roleId, state));

    public void GivingRedPacket(ushort round, byte num, uint ingot)
    {
        ForgetLastGame(round);
        DataUpdateWithParam(UPDATE_GIVING_RED_PACKET, new Tuple_Old<ushort, byte, uint>(round, num, ingot));
    }

    public void UpdateWaitingInfo(ushort round, ulong roleId, string name, uint ingot)
    {
        ForgetLastGame(round);
        DataUpdateWithParam(UPDATE_WAITING_INFO, new Tuple_Old<ushort, ulong, string, uint>(round, roleId, name, ingot));
    }

    public void UpdateRedPacketInfo(ulong roleId, string name, byte job, string words) =>
        DataUpdateWithParam(UPDATE_RED_PACKET_INFO, new Tuple_Old<ulong, string, byte, string>(roleId, name, job, words));

    /// <summary>Who has grabbed sees how it stands; the round is recorded once the packet is empty.</summary>
    public void UpdateRoundResult(ChainRoundResultMsg_91_13 msg)
    {
        if (msg.list.Exists(static player => player.id == MeVo.instance.Id))
            DataUpdateWithParam(UPDATE_ROUND_RESULT_INFO, new Tuple_Old<uint, byte, List<PChainPlayer>>(msg.totalAmount, msg.num, msg.list));
        if (msg.list.Count != msg.num) return;
        ListRecord.Add(new(msg.round, msg.sendName, msg.totalAmount, msg.list, msg.bestId));
        DataUpdate(UPDATE_RECORD);
    }

    public void UpdateEndInfo(ChainStaticMsg_91_14 msg) => RedPacketReplayEndView.Instance.OpenView(
        Word("RedPacketReplayMode_100", msg.round, msg.bestLuck, msg.sendTimes, msg.lostSilver, msg.gotSilver, (long)msg.gotSilver - msg.lostSilver));

    public void UpdateIngot(uint ingot)
    {
        Ingot = ingot;
        DataUpdate(UPDATE_INGOT);
    }

    public void UpdateIngotExchangeLeft(uint ingot)
    {
        IngotExchangeLeft = ingot;
        DataUpdate(UPDATE_INGOT_EXCHANGE_LEFT);
    }

    public void UpdateExchangeSuccess() => DataUpdate(UPDATE_EXCHANGE_SUCCESS);

    public void RobSuccess() => DataUpdate(UPDATE_ROB_SUCCESS);

    public void IngotLack() => DataUpdate(UPDATE_INGOT_LACK);

    public void QuitSuccess() => ListRoomPlayer = [];

    /// <summary>Who sends first is told to send, and all others to wait.</summary>
    private void ForgetLastGame(ushort round)
    {
        if (round == 1) ListRecord.Clear();
    }
}

/*
 * Declares the woods messages and the static writers that build the outgoing streams. A writer and
 * a message that share a number form one exchange, for example write_26_15 and
 * WoodsRobPlayerMsg_26_15. Messages 26_8, 26_9, 26_10, 26_19, 26_22, 26_23 and 26_25 have no
 * writer among the methods below. Whole player entries come in 26_0 and 26_9, while 26_8 and 26_10
 * name a player by id alone.
 */
namespace Proto;

// Module 26: woods

public partial class WoodsPanalInfoMsg_26_0 : BaseProto { public List<PWoodsPlayer> players; }
public partial class WoodsRemainRobTiemsMsg_26_1 : BaseProto { public byte times; }
public partial class WoodsRemainAssistTimesMsg_26_2 : BaseProto { public byte times; }
public partial class WoodsRemainAdvenTimesMsg_26_3 : BaseProto { public byte times; }
public partial class WoodsRobCdMsg_26_4 : BaseProto { public ushort time; }
public partial class WoodsClearRobCdMsg_26_5 : BaseProto { public ushort code; }
public partial class WoodsGradeInfoMsg_26_6 : BaseProto { public byte grade, refreshTimes; }
public partial class WoodsAssistInfoMsg_26_7 : BaseProto { public ulong assistId; public string assistName; }
public partial class WoodsClearPlayersMsg_26_8 : BaseProto { public ulong playerId; }
public partial class WoodsInsertPlayerMsg_26_9 : BaseProto { public List<PWoodsPlayer> playerList; }
public partial class WoodsUpdateRobTimesMsg_26_10 : BaseProto { public ulong playerId; public byte robTimes; }
public partial class WoodsInviteAssistMsg_26_11 : BaseProto { public ushort code; }
public partial class WoodsReplyInviteMsg_26_12 : BaseProto { public byte code; }
public partial class WoodsRandGradeMsg_26_13 : BaseProto { public ushort code; public byte grade, refreshTimes, type; }
public partial class WoodsStartAdvenMsg_26_14 : BaseProto { public ushort code; }

public partial class WoodsRobPlayerMsg_26_15 : BaseProto
{
    public ushort code;
    public ulong id;
    public string name;
    public ushort lvl;
    public byte job;
    /// <summary>
    /// PWoodsPlayer has neither attributes nor skills, so a kept player entry cannot stand in for
    /// this message.
    /// </summary>
    public List<PBaseAttr> attr;
    public List<uint> skills;
}

public partial class WoodsFinishRightNowMsg_26_16 : BaseProto { public ushort code; }
public partial class WoodsFriendsInfoMsg_26_18 : BaseProto { public List<PWoodsFriendInfo> friendList; }
public partial class WoodsFriendRemainInfoMsg_26_19 : BaseProto { public PWoodsFriendInfo remainInfo; }
public partial class WoodsRobResultMsg_26_20 : BaseProto { public uint repu, gold; }
public partial class WoodsFinishAdvenMsg_26_21 : BaseProto { public uint repu, gold; }
public partial class WoodsPushReplyInviteMsg_26_22 : BaseProto { public byte result; }
public partial class WoodsPushInviteMsg_26_23 : BaseProto { public ulong id; public string name; public byte grade; }
public partial class WoodsPageStatusMsg_26_24 : BaseProto;
public partial class WoodsReplyAnswerMsg_26_25 : BaseProto { public ushort code; public string name; }
public partial class WoodsRobRewardPreviewMsg_26_26 : BaseProto { public ushort code; public ulong id; public uint repu, gold; }

public static partial class Module_26
{
    public static partial ProtoStream write_26_0();
    public static partial ProtoStream write_26_1();
    public static partial ProtoStream write_26_2();
    public static partial ProtoStream write_26_3();
    public static partial ProtoStream write_26_4();
    public static partial ProtoStream write_26_5();
    public static partial ProtoStream write_26_6();
    public static partial ProtoStream write_26_7();
    /// <summary>
    /// friendId is as wide as PWoodsFriendInfo.id; passing it through a uint on the way would lose
    /// the high half.
    /// </summary>
    public static partial ProtoStream write_26_11(ulong friendId);
    /// <summary>
    /// The byte comes before the ulong. Swapped variables do not compile, as a ulong has no
    /// implicit conversion to byte, but swapped small constants do: both (1, 5) and (5, 1) are
    /// accepted.
    /// </summary>
    public static partial ProtoStream write_26_12(byte result, ulong id);
    public static partial ProtoStream write_26_13(byte type);
    public static partial ProtoStream write_26_14();
    public static partial ProtoStream write_26_15(ulong id);
    /// <summary>
    /// The message of this number has only a code; repu and gold are fields of
    /// WoodsFinishAdvenMsg_26_21.
    /// </summary>
    public static partial ProtoStream write_26_16();
    public static partial ProtoStream write_26_18();
    /// <summary>
    /// Takes its arguments in the same order as write_26_12. WoodsRobResultMsg_26_20 has no code
    /// field, just repu and gold.
    /// </summary>
    public static partial ProtoStream write_26_20(byte result, ulong derid);
    public static partial ProtoStream write_26_21();
    /// <summary>
    /// WoodsPageStatusMsg_26_24 has no fields, so a handler learns nothing from it except that it
    /// came.
    /// </summary>
    public static partial ProtoStream write_26_24(byte status);
    /// <summary>
    /// The message has an id of its own, which lets a handler tell which player the repu and gold
    /// belong to.
    /// </summary>
    public static partial ProtoStream write_26_26(ulong id);
}

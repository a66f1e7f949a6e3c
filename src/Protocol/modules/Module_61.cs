/*
 * Carries marriage traffic from the proposal through room booking, guests and the ceremony to the
 * cruise. The Msg classes hold incoming fields, and the write methods return a ProtoStream tied to
 * a message by its number. Numbers such as 61_4, 61_12 and 61_29 have no writer in Module_61, so
 * their handlers cannot count on a matching call having come first. 61_13, 61_16 and 61_30 have
 * two classes each; the notes beside them name the one that is read, and a change to the incoming
 * layout belongs there.
 */
namespace Proto;

// Module 61: marriage

public partial class MarryProposeMsg_61_1 : BaseProto { public ushort code; public ulong roleId; }
public partial class MarryDivorceMsg_61_2 : BaseProto { public ushort code; }
public partial class MarryAnwserRequestMsg_61_3 : BaseProto { public ushort code; public ulong roleId; }
public partial class MarryPushRequestMsg_61_4 : BaseProto { public byte type; public ulong roleId; public string name; }
public partial class MarryPushAnwserMsg_61_5 : BaseProto { public byte type; public bool isAgree, isActor; public PMapRole role; }
public partial class MarryRoomInfoMsg_61_6 : BaseProto { public List<PMarryRoom> list; }
public partial class MarryOrderRoomMsg_61_7 : BaseProto { public ushort code, roomId; }
public partial class MarryMyBookRoomMsg_61_8 : BaseProto { public ushort roomId; public uint countdown; public byte isOrder; }
public partial class MarryPrayInfoMsg_61_9 : BaseProto { public bool isPray; public List<PMarryPray> list; }
public partial class MarryPrayMsg_61_10 : BaseProto { public ushort code; public byte type; public List<PGoodsSimple> list; }

public partial class MarryShowLogAndCurrentWeddingsMsg_61_11 : BaseProto
{
    public List<PMarryLog> logList;
    public List<PCurrentWedding> currentList;
}

public partial class MarryUpdateLoveInfoMsg_61_12 : BaseProto
{
    /// <summary>
    /// Says whose state follows. 61_21 carries loveState, loveId and loveName without a roleId, so
    /// a handler cannot learn the owner from that message.
    /// </summary>
    public ulong roleId;
    public byte loveState;
    public ulong loveId;
    public string loveName;
    public uint loveTime;
    public ushort loveFaithLvl;
}

public partial class MarryInviteLimitInfoMsg_61_13 : BaseProto { public byte inviteNum, inviteLimit; }
// 61_13 is read as MarryInviteLimitInfoMsg_61_13.
public partial class MarryInviteInfoMsg_61_13 { public byte inviteNum, inviteLimit; }
public partial class MarryIncInviteLimitMsg_61_14 : BaseProto { public ushort code; public byte inviteLimit; }
public partial class MarryInvitePlayerMsg_61_15 : BaseProto { public ushort code; public ulong roleId; }
public partial class MarryCancelOrderMsg_61_16 : BaseProto { public ushort code; }
// 61_16 is read as MarryCancelOrderMsg_61_16.
public partial class MarryInviteListMsg_61_16 { public List<ulong> list; }

public partial class MarryGuestListMsg_61_17 : BaseProto
{
    /// <summary>
    /// 61_20 repeats these four counts under the same names, so its values can overwrite the ones
    /// held from here.
    /// </summary>
    public byte inviteNum, enterNum, loveInviteNum, loveEnterNum;
    public List<PMarryGuest> list;
}

public partial class MarryApplyListMsg_61_18 : BaseProto { public List<PMarryPray> list; }
public partial class MarryNewApplyMsg_61_19 : BaseProto { public List<PMarryPray> newList; }

public partial class MarryUpdateGuestMsg_61_20 : BaseProto
{
    public byte inviteNum, enterNum, loveInviteNum, loveEnterNum;
    /// <summary>
    /// Entries have the record type of the 61_17 list and can be matched to it by roleId.
    /// </summary>
    public List<PMarryGuest> updateList;
}

public partial class MarryOnlineStatusMsg_61_21 : BaseProto
{
    public byte loveState;
    public ulong loveId;
    public string loveName;
    public byte status;
}

public partial class MarryWeddingStateMsg_61_29 : BaseProto
{
    public byte state;
    public ushort roomId;
    /// <summary>
    /// The a and b fields describe the two partners side by side, so a reader has to compare both
    /// ids with a role's id to learn which side that role is on.
    /// </summary>
    public ulong aId;
    public byte aJob;
    public ushort aLvl;
    public string aName, aCustomIcon;
    public ulong bId;
    public byte bJob;
    public ushort bLvl;
    public string bName, bCustomIcon;
    /// <summary>
    /// A countdown, as in 61_8, whereas PMarryRoom.time is minutes after midnight, so the two
    /// cannot be compared.
    /// </summary>
    public uint countdown;
    public bool haveInvited;
    public uint marrySeq;
    public byte orderType;
}

public partial class MarryPushRitualReadyMsg_61_30 : BaseProto { public ulong loveId; public string loveName; }

// 61_30 is read as MarryPushRitualReadyMsg_61_30.
public partial class MarryWeddingStartMsg_61_30
{
    /// <summary>
    /// Shares no field with MarryPushRitualReadyMsg_61_30, the class that is read, which has only
    /// loveId and loveName.
    /// </summary>
    public ushort roomId;
    public ulong aId;
    public string aName;
    public ulong bId;
    public string bName;
}

public partial class MarryStartWeddingRitualMsg_61_31 : BaseProto { public ushort code; }
public partial class MarryUseFireworksMsg_61_32 : BaseProto { public ushort code; public byte type, count; public ushort price; }
public partial class MarryFireworksEffectMsg_61_33 : BaseProto { public byte type; public ushort x, y; }
public partial class MarryWeddingStartNotifyMsg_61_34 : BaseProto;
public partial class MarryCandyPriceInfoMsg_61_35 : BaseProto { public byte totalTimes, useTimes; public uint price; }
public partial class MarrySprinkleCandyMsg_61_36 : BaseProto { public ushort code; }
public partial class MarryFireworksInfoMsg_61_37 : BaseProto { public List<PFireworksInfo> list; }

public partial class MarryInviteTipsMsg_61_38 : BaseProto
{
    /// <summary>
    /// Has the couple's ids, jobs, levels and names as in 61_29, but no custom icons, state or
    /// countdown, so a view that shows those needs 61_29 as well.
    /// </summary>
    public ushort roomId;
    public ulong aId;
    public byte aJob;
    public ushort aLvl;
    public string aName;
    public ulong bId;
    public byte bJob;
    public ushort bLvl;
    public string bName;
}

public partial class MarryAddGoldMsg_61_39 : BaseProto { public uint gold; }
public partial class MarryCruiseStateMsg_61_40 : BaseProto { public byte state; public ushort remainTime; }
public partial class MarryInviteCruiseMsg_61_41 : BaseProto { public ushort code; }
public partial class MarryRecvCruiseMsg_61_42 : BaseProto { public ushort code; }
public partial class MarryAnswerCruiseMsg_61_43 : BaseProto { public ushort code; }
public partial class MarryCruiseCandyRemainMsg_61_44 : BaseProto { public byte remainTimes; }
public partial class MarryThrowCruiseCandyMsg_61_45 : BaseProto { public ushort code; }
public partial class MarryThrowBallMsg_61_46 : BaseProto { public ushort code; }
public partial class MarryAnswerCruiseResultMsg_61_47 : BaseProto { public bool isAgree; }
public partial class MarryCruiseInfoMsg_61_48 : BaseProto { public List<PMapRole> roles; public byte pos; }
public partial class MarryThrowBallEffectMsg_61_49 : BaseProto;
public partial class MarryHotUpdateMsg_61_50 : BaseProto { public uint hot; }

public static partial class Module_61
{
    public static partial ProtoStream write_61_1(ulong roleId);
    /// <summary>
    /// The 61_2 message holds only code, so a caller that words the outcome by type or isForce must
    /// remember them.
    /// </summary>
    public static partial ProtoStream write_61_2(byte type, bool isForce);
    /// <summary>
    /// Takes the same type and roleId pair that 61_4 brings with a request, plus the decision. The
    /// 61_3 message repeats roleId but neither type nor isAgree.
    /// </summary>
    public static partial ProtoStream write_61_3(byte type, ulong roleId, bool isAgree);
    public static partial ProtoStream write_61_6();
    /// <summary>
    /// roomId has the type of PMarryRoom.roomId from the 61_6 list. The 61_7 message repeats it but
    /// leaves out type.
    /// </summary>
    public static partial ProtoStream write_61_7(ushort roomId, byte type);
    public static partial ProtoStream write_61_9();
    /// <summary>
    /// The 61_10 message repeats type and adds a goods list, so its result can be tied to the kind
    /// of pray asked for.
    /// </summary>
    public static partial ProtoStream write_61_10(byte type);
    public static partial ProtoStream write_61_11();
    /// <summary>
    /// Goes with MarryInviteLimitInfoMsg_61_13. Its twin has the same two bytes in the same order,
    /// but a field added to the twin alone would not reach the class that is read.
    /// </summary>
    public static partial ProtoStream write_61_13();
    /// <summary>
    /// The 61_14 message brings inviteLimit without inviteNum, so the count held from 61_13 stays
    /// in use.
    /// </summary>
    public static partial ProtoStream write_61_14();
    public static partial ProtoStream write_61_15(ulong roleId);
    /// <summary>
    /// Goes with MarryCancelOrderMsg_61_16, so a code comes back and not the id list of the other
    /// 61_16 class.
    /// </summary>
    public static partial ProtoStream write_61_16();
    public static partial ProtoStream write_61_17();
    public static partial ProtoStream write_61_18();
    public static partial ProtoStream write_61_31();
    /// <summary>
    /// The 61_32 message repeats type and adds count and price. That price is ushort, as in
    /// PFireworksInfo, while the candy price in 61_35 is uint.
    /// </summary>
    public static partial ProtoStream write_61_32(byte type);
    /// <summary>
    /// The candy counts come in 61_35, where totalTimes stands before useTimes, the reverse of
    /// PFireworksInfo. Both are bytes, so mixing them up would still compile.
    /// </summary>
    public static partial ProtoStream write_61_36();
    public static partial ProtoStream write_61_41();
    /// <summary>
    /// The 61_43 message returns only code; the isAgree value itself is carried by 61_47.
    /// </summary>
    public static partial ProtoStream write_61_43(bool isAgree);
    public static partial ProtoStream write_61_45();
    /// <summary>
    /// The 61_46 message holds only code, and 61_49 has no fields at all, so neither num nor words
    /// comes back in them.
    /// </summary>
    public static partial ProtoStream write_61_46(ushort num, string words);
}

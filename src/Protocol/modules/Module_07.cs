/*
 * Holds the fields of the messages about friends, black list and enemies and declares the
 * functions that write the requests. An application goes out by role id (7_2) or by name (7_10);
 * one that comes in arrives as 7_3 and is answered with write_7_4. Lists come whole in messages
 * such as 7_1, and smaller ones then change a single entry found by its roleId.
 */
namespace Proto;

// Module 7: friends, black list and enemies

public partial class RelationInfoMsg_7_1 : BaseProto { public List<PRelationInfo> friends, blacks; }
public partial class RelationAcceptMsg_7_2 : BaseProto { public ushort code; }
public partial class RelationPushAcceptMsg_7_3 : BaseProto { public PRelationApply applyInfo; }
public partial class RelationAnswerAcceptMsg_7_4 : BaseProto { public ushort code; public ulong roleId; public bool isOnline; }
public partial class RelationPushAnswerMsg_7_5 : BaseProto { public byte answer; public PRelationInfo role; }
public partial class RelationDeleteMsg_7_6 : BaseProto { public ushort code; public ulong roleId; }
public partial class RelationMoveMsg_7_7 : BaseProto { public ushort code; public ulong roleId; }
public partial class RelationPushDelMsg_7_8 : BaseProto { public ulong roleId; }
public partial class RelationPushOnlineMsg_7_9 : BaseProto { public ulong roleId; public byte isOnline; }
public partial class RelationAcceptNameMsg_7_10 : BaseProto { public ushort code; }
public partial class RelationDeleteBlackMsg_7_11 : BaseProto { public ushort code; public ulong roleId; }
public partial class RelationFriendsLvlMsg_7_12 : BaseProto { public ulong roleId; public ushort lvl; }
public partial class RelationIsFriendsMaxMsg_7_13 : BaseProto { public ushort code; public ulong roleId; }
public partial class RelationUpdateIntimateMsg_7_14 : BaseProto { public ulong roleId; public uint intimate; }
public partial class RelationBatchDelMsg_7_16 : BaseProto { public ushort code; }
public partial class RelationFriendsCountMsg_7_17 : BaseProto { public ushort nowCount, maxCount; }
public partial class RelationNearMsg_7_18 : BaseProto { public List<PRelationNear> near; }
public partial class RelationSearchFriendMsg_7_19 : BaseProto { public ushort code; public List<PRelationNear> list; }
public partial class RelationApplyListMsg_7_20 : BaseProto { public List<PRelationApply> list; }
public partial class RelationUpdateFriendMsg_7_21 : BaseProto { public PRelationInfo friend; }
public partial class RelationEnemyInfoMsg_7_22 : BaseProto { public bool isUpdate; public List<PRelationEnemy> list; }
public partial class RelationDeleteEnemyMsg_7_23 : BaseProto { public ushort code; public ulong roleId; }
public partial class RelationUpdateHateMsg_7_24 { public ulong roleId; public uint hate; }

public static partial class Module_7
{
    public static partial ProtoStream write_7_1();
    public static partial ProtoStream write_7_2(ulong roleId);
    /// <summary>
    /// answer is a byte and has no field in the reply, so the caller must remember which answer it
    /// gave.
    /// </summary>
    public static partial ProtoStream write_7_4(ulong roleId, byte answer);
    public static partial ProtoStream write_7_6(ulong roleId);
    public static partial ProtoStream write_7_7(ulong roleId);
    /// <summary>
    /// The reply has only a code, so a name is never turned into a role id here.
    /// </summary>
    public static partial ProtoStream write_7_10(string name);
    public static partial ProtoStream write_7_11(ulong roleId);
    public static partial ProtoStream write_7_13(ulong roleId);
    /// <summary>
    /// The reply does not repeat the ids, unlike that of write_7_6, so keep the list until the code
    /// arrives.
    /// </summary>
    public static partial ProtoStream write_7_16(List<ulong> ids);
    public static partial ProtoStream write_7_18();
    /// <summary>
    /// Results are PRelationNear records, the same as for write_7_18, so both lists can share
    /// display code.
    /// </summary>
    public static partial ProtoStream write_7_19(string name);
    /// <summary>
    /// Brings the same PRelationApply records that 7_3 pushes singly, so match by roleId to avoid
    /// showing one twice.
    /// </summary>
    public static partial ProtoStream write_7_20();
    /// <summary>
    /// The reply has an isUpdate flag beside its list; check it before replacing the enemies
    /// already held.
    /// </summary>
    public static partial ProtoStream write_7_22();
    public static partial ProtoStream write_7_23(ulong roleId);
}

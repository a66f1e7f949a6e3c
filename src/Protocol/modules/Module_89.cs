/*
 * Declares the invitation code messages; just numbers 89_3 and 89_4 have writers.
 */
namespace Proto;

// Module 89: invitation codes

public partial class InviteCodeInfoMsg_89_1 : BaseProto
{
    public string myCode;
    public ulong friendId;
    public string friendName;
    public List<PGoodsSimple> reward;
}

public partial class InviteCodeTargetMsg_89_2 : BaseProto { public List<PInviteCodeTarget> list; }
public partial class InviteCodeGetRewardMsg_89_3 : BaseProto { public ushort code; public uint targetId; }
public partial class InviteCodeAckFriendMsg_89_4 : BaseProto { public ushort code; }

public static partial class Module_89
{
    /// <summary>
    /// The targetId is also in message 89_3 and in PInviteCodeTarget, so a result can be matched to
    /// its list entry.
    /// </summary>
    public static partial ProtoStream write_89_3(uint targetId);
    public static partial ProtoStream write_89_4(string inviteCode);
}

/*
 * Records of other players for the relation messages, one type for each list: friends and black
 * list, applications, nearby or searched players, and enemies. They share many fields but no
 * common relation type, so code for one does not accept another.
 */
namespace PCustomDataType;

// Module 7: what its messages carry

public partial class PRelationInfo : BaseProto
{
    public ulong roleId;
    public string name;
    public byte job;
    public ushort lvl;
    public byte sex;
    public uint mapid, lastLogoutTime;
    /// <summary>
    /// A byte here, but a bool in RelationAnswerAcceptMsg_7_4, so the two need converting.
    /// </summary>
    public byte isOnline, vip;
    public uint intimate;
    public ulong fightpoint;
    public string customIcon;
    public ushort photoFrame;
    public byte isMuse;
}

public partial class PRelationApply : BaseProto
{
    public ulong roleId;
    public string name;
    public byte job;
    public ushort lvl;
    public byte sex;
    public ulong fightpoint;
    public byte vip;
    public string guildName, customIcon;
    public ushort photoFrame;
}

public partial class PRelationNear : BaseProto
{
    /// <summary>
    /// Holds the same fields as PRelationApply, yet turning one into the other means copying field
    /// by field.
    /// </summary>
    public ulong roleId;
    public string name;
    public byte job;
    public ushort lvl;
    public byte sex;
    public ulong fightpoint;
    public byte vip;
    public string guildName, customIcon;
    public ushort photoFrame;
}

public partial class PRelationEnemy : BaseProto
{
    public ulong roleId;
    public string name;
    public byte job;
    public ushort lvl;
    public string guildName;
    public uint hate, killTime;
    public byte isOnline;
    public ulong fightpoint;
    public string customIcon;
    public ushort photoFrame;
}

/*
 * Supplies the records of the community zone. PZoneMoment is the full post, with its likes,
 * comments, forwards and any quoted post nested inside. The quoted post is a
 * PZoneMomentForwardInfo, which has no counts or nested posts, so quoting goes one level deep.
 */
namespace PCustomDataType;

// Module 76: what its messages carry

public partial class PZoneMoment : BaseProto
{
    public uint id;
    public byte type;
    /// <summary>The author; 0 for an official post.</summary>
    public ulong roleId;
    /// <summary>
    /// An official post has roleId 0, so these author details must not be used to look up a role.
    /// </summary>
    public string name;
    public byte sex, job;
    public ushort servId;
    public string customIcon;
    public uint birthday;
    public string content;
    /// <summary>
    /// The totals travel apart from the lists below, and 76_34 and 76_35 page through comments and
    /// likes, so a list's Count should not be shown as the total.
    /// </summary>
    public uint time, likeNum, forwardNum, commentNum;
    public List<string> pictures;
    public List<PZoneMomentRole> like;
    public List<PZoneMomentComment> comments;
    public List<PZoneMomentForward> forwards;
    /// <summary>Empty, or the post quoted.</summary>
    public List<PZoneMomentForwardInfo> forwardMoment;
}

public partial class PZoneMomentComment : BaseProto
{
    /// <summary>
    /// In roleName the first entry is the author; a second exists only for a reply, so test Count
    /// before reading it.
    /// </summary>
    public uint id;
    public string content;
    public uint time;
    /// <summary>The author, then the role replied to, if any.</summary>
    public List<PZoneMomentRole> roleName;
}

public partial class PZoneMomentRole : BaseProto { public ulong id; public string name; public ushort servId; }

public partial class PZoneMomentForward : BaseProto
{
    public uint id;
    public ulong roleId;
    public string name;
    public ushort servId;
    public string content;
}

public partial class PZoneMomentForwardInfo : BaseProto
{
    /// <summary>
    /// Its fields are also in PZoneMoment, so a view of the quoted post can reuse the same drawing
    /// code, less the counts.
    /// </summary>
    public uint id;
    public ulong roleId;
    public string name;
    public byte sex, job;
    public ushort servId;
    public string customIcon;
    public uint birthday;
    public string content;
    public uint time;
    public List<string> pictures;
}

public partial class PZoneMessage : BaseProto
{
    public uint id;
    public ulong roleId;
    public string name;
    public byte job, sex;
    public uint birthday, time;
    public string customIcon, message, replyName;
}

public partial class PZoneMomentFollow : BaseProto
{
    public ulong roleId;
    public string name;
    public byte job;
    public ushort servId;
    public string customIcon;
    public byte isFollowMe;
}

public partial class PZoneLog : BaseProto { public byte type; public uint time; public ulong roleId; public string name; }

public partial class PZoneShake : BaseProto
{
    public ulong roleId;
    public string name;
    public byte job;
    public ushort lvl;
    public byte vip;
    public ulong fightPoint;
}

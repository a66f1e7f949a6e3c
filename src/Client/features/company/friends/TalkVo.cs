namespace com.game.module.Friends;

/// <summary>Somebody to talk to, wherever the player knows them from.</summary>
public sealed class TalkVo
{
    /// <summary>The values of <see cref="dataType"/>.</summary>
    public const byte Friend = 1, Applicant = 2, Stranger = 3;

    public ulong roleId, fightpoint;
    public string name = "", customIcon = "";
    public byte job, vip, muse, dataType;
    public ushort lvl, photoFrame;
    public bool isOnline = true;
    public uint intimate;

    public TalkVo(PRelationInfo friend) : this(friend.roleId, friend.name, friend.job, friend.lvl, friend.vip, friend.customIcon, friend.photoFrame)
    {
        dataType = Friend;
        isOnline = friend.isOnline != 0;
        intimate = friend.intimate;
        fightpoint = friend.fightpoint;
        muse = friend.isMuse;
    }

    public TalkVo(PRelationApply ask) : this(ask.roleId, ask.name, ask.job, ask.lvl, ask.vip, ask.customIcon, ask.photoFrame)
    {
        dataType = Applicant;
        intimate = 0;
        fightpoint = ask.fightpoint;
    }

    public TalkVo(PStranger other) : this(other.roleId, other.name, other.job, other.lvl, other.vip, other.customIcon, other.photoFrame)
    {
        dataType = Stranger;
        isOnline = other.isOnline;
        intimate = 0;
        fightpoint = other.fightPoint;
        muse = other.isMuse;
    }

    public TalkVo(PRelationNear near) : this(near.roleId, near.name, near.job, near.lvl, near.vip, near.customIcon, near.photoFrame) =>
        fightpoint = near.fightpoint;

    public TalkVo(ChatVo line) : this(line.senderId, line.senderName, line.senderJob, line.senderLvl, line.senderVip, line.senderCustomIcon, line.photoFrame) =>
        muse = line.musetype;

    public TalkVo(ChatBasicInfoReqMsg_10_10 role) : this(role.roleId, role.roleName, role.roleJob, role.roleLvl, role.roleVip, role.customIcon, role.photoFrame)
    {
        isOnline = role.isOnline;
        fightpoint = role.fightPoint;
        muse = role.isMuse;
    }

    /// <summary>What the source does not tell is looked up among the friends and their requests.</summary>
    private TalkVo(ulong roleId, string name, byte job, ushort lvl, byte vip, string customIcon, ushort photoFrame)
    {
        this.roleId = roleId;
        this.name = name;
        this.job = job;
        this.lvl = lvl;
        this.vip = vip;
        this.customIcon = customIcon;
        this.photoFrame = photoFrame;
        if (FriendMode.Instance.findFriend(roleId) is { } friend)
        {
            dataType = Friend;
            intimate = friend.intimate;
            fightpoint = friend.fightpoint;
        }
        else dataType = FriendMode.Instance.findApplyList(roleId) != null ? Applicant : Stranger;
    }
}

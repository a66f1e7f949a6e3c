namespace com.game.module.Chat;

// The recent contacts, friends or not, and the order in which partners are listed.
public sealed partial class PrivateChatMode
{
    private const int
        Lover = 11,
        Open = 10,
        Unread = 4,
        Known = 3,
        Here = 2,
        Gone = 0;

    /// <summary>The latest first.</summary>
    public readonly List<PStranger> StrangerList = [];

    /// <summary>
    /// The server is about to tell anew who they are and who of them is there; but it does not know whom the player was only about to write to.
    /// The talks stay, or what is unread would count as read.
    /// </summary>
    [At(RoleEntered.Contacts)]
    private void ForgetContacts() =>
        StrangerList.RemoveAll(contact => contact.roleId != PrivChatOpenViewRoleId && contact.roleId != FriendView.Existing?.curTalkVo?.roleId);

    public PStranger? findStranger(ulong roleId) => StrangerList.Find(contact => contact.roleId == roleId);

    public void RemoveStranger(ulong roleId) => StrangerList.RemoveAll(contact => contact.roleId == roleId);

    public void AddStranger(TalkVo partner)
    {
        if (findStranger(partner.roleId) == null) AddStrangerSort(partner);
    }

    public void AddStranger(ChatVo line)
    {
        if (findStranger(line.senderId) == null) StrangerList.Add(Contact(new(line)));
        StrangerList.Sort(StrangerSortFunc);
    }

    public void AddStrangerSort(TalkVo partner) => PutFirst(Contact(partner));

    public void UpdateStanger(List<PStranger> list)
    {
        foreach (var fresh in list)
        {
            if (findStranger(fresh.roleId) is not { } known) StrangerList.Add(fresh);
            else
            {
                known.isOnline = fresh.isOnline;
                known.lvl = fresh.lvl;
                known.vip = fresh.vip;
                known.fightPoint = fresh.fightPoint;
                known.customIcon = fresh.customIcon;
                known.photoFrame = fresh.photoFrame;
            }
        }
        DataUpdate(UPDATA_STANGER);
    }

    public int StrangerSortFunc(PStranger a, PStranger b) => sortFunc(a.roleId, b.roleId, a.isOnline, b.isOnline, a.fightPoint, b.fightPoint);
    public int FriendSortFunc(PRelationInfo a, PRelationInfo b) => sortFunc(a.roleId, b.roleId, a.isOnline != 0, b.isOnline != 0, a.fightpoint, b.fightpoint);

    public int sortFunc(ulong roleIdA, ulong roleIdB, bool isOnlineA, bool isOnlineB, ulong fightPointA, ulong fightPointB) =>
        (getWeight(roleIdA, isOnlineA), getWeight(roleIdB, isOnlineB)) switch
        {
            (Unread, Unread) => RecordsWith(roleIdB)[^1].time.CompareTo(RecordsWith(roleIdA)[^1].time),
            (Gone, Gone) => fightPointB.CompareTo(fightPointA),
            var (a, b) => b - a,
        };

    public int getWeight(ulong roleId, bool isOnline) =>
        roleId == PrivChatOpenViewRoleId ? Open
        : roleId == MeVo.instance.loveId ? Lover
        : findPrivChat(roleId)?.contentList switch
        {
            [.., { isRead: false }] => Unread,
            _ when !isOnline => Gone,
            [_, ..] => Known,
            _ => Here,
        };

    private static PStranger Contact(TalkVo partner) => new()
    {
        roleId = partner.roleId, name = partner.name, job = partner.job, lvl = partner.lvl, isOnline = partner.isOnline, vip = partner.vip,
        fightPoint = partner.fightpoint, customIcon = partner.customIcon, photoFrame = partner.photoFrame,
    };

    private void PutFirst(PStranger contact)
    {
        RemoveStranger(contact.roleId);
        StrangerList.Insert(0, contact);
    }
}

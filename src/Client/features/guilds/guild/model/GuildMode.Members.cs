namespace com.game.module.Guild;

// Members, applicants and the log. Lists grow page by page; to start one over, drop it.
public sealed partial class GuildMode
{
    private readonly Dictionary<uint, GuildMemberListMsg_31_7> guildMembersDic = [];

    /// <summary>Members by what they are wanted for: a gift box, a dungeon, a wedding.</summary>
    private readonly Dictionary<byte, GuildBoxRoleMsg_31_53> GuildMembers = [];

    public GuildLogMsg_31_15? LogData { get; set; }

    /// <summary>Those who have applied; none until the server has told.</summary>
    public List<PGuildApplyMember>? VerifyList { get; set; }

    /// <summary>Whose post has changed last, and to which; 0 is out of the guild.</summary>
    public ulong ManagerRoleId { get; private set; }
    public byte ManagerPos { get; private set; }

    /// <summary>When the applications may be refreshed, and cleared, again.</summary>
    public double LastApplyRefreshTime { get; set; }
    public double LastApplyClearTime { get; set; }

    public GuildMemberListMsg_31_7? OwnMembers => GetGuildMembersList(Me.guildId);

    public GuildMemberListMsg_31_7? GetGuildMembersList(uint guildId) => guildMembersDic.GetValueOrDefault(guildId);

    public GuildBoxRoleMsg_31_53? GetGuildMembers(byte kind) => GuildMembers.GetValueOrDefault(kind);

    public PGuildMember? GetMember(List<PGuildMember> list, ulong id) => list.Find(member => member.id == id);

    /// <summary>Those who are here first; then by post, but ordinary members last; then by level.</summary>
    public int SortGuildMember(PGuildMember a, PGuildMember b)
    {
        return Key(a).CompareTo(Key(b));

        static (bool, bool, byte, int) Key(PGuildMember m) => (m.lastLogoutTime != 0, m.position == (byte)GuildPosition.NormalMember, m.position, -m.lvl);
    }

    public void CheckMemberInfos()
    {
        if (Me.guildId != 0 && OwnMembers == null) GetGuildMembersInfo(Me.guildId, false);
    }

    public void ClearMemberList(byte kind)
    {
        GuildMembers.Remove(kind);
        if (kind == GuildConst.GUILD_MEMBER_TYPE_GIFT) GrantRoles.Clear();
    }

    public void SetGuildMembersList(GuildMemberListMsg_31_7 m)
    {
        var held = GetGuildMembersList(m.guildId);
        if (!Follows(m.page, held?.page)) return;
        held?.list.AddRange(m.list);
        held?.page = m.page;
        Take(held ?? m);
    }

    private void Take(GuildMemberListMsg_31_7 list)
    {
        var members = (guildMembersDic[list.guildId] = list).list;
        if (list.guildId == Me.guildId && GetMember(members, Me.Id) is { } me && members.Remove(me)) members.Insert(0, me);
        DataUpdate(UPDATE_GUILD_MEMBERS);
    }

    /// <summary>Reads the own guild's list anew, as far as it has been read. It stands meanwhile, so whoever reads in it keeps the place.</summary>
    public void RenewMembers() => RenewMembers([], 1);

    private void RenewMembers(List<PGuildMember> before, byte page) => Lifetimes.Player.Ask<GuildMemberListMsg_31_7>(Module_31.write_31_7(Me.guildId, page), leaf =>
    {
        if (OwnMembers is not { } own || leaf.guildId != Me.guildId) return;
        List<PGuildMember> members = [.. before, .. leaf.list];
        if (page < Math.Min(own.page, leaf.sum)) RenewMembers(members, (byte)(page + 1));
        else Take(new() { guildId = leaf.guildId, page = page, sum = leaf.sum, list = [.. members.DistinctBy(static member => member.id)] });
    });

    public void UpdateBoxRoleList(GuildBoxRoleMsg_31_53 m)
    {
        var held = GetGuildMembers(m.type);
        if (!Follows(m.page, held?.page)) return;
        m.list.InsertRange(0, held?.list ?? []);
        GuildMembers[m.type] = m;
        DataUpdate(UPDATE_GUILD_MEMBERS2);
    }

    public void SetLogList(GuildLogMsg_31_15 m)
    {
        if (!Follows(m.page, LogData?.page)) return;
        m.list.InsertRange(0, LogData?.list ?? []);
        LogData = m;
        DataUpdate(UPDATE_LOG_LIST);
    }

    public void UpdateMemberManager(ulong roleId, byte pos)
    {
        ManagerRoleId = roleId;
        ManagerPos = pos;
        if (OwnMembers?.list is { } members)
        {
            if (pos == (byte)GuildPosition.President) GetMember(members, Me.Id)?.position = (byte)GuildPosition.VicePresident;
            if (pos == 0) members.RemoveAll(member => member.id == roleId);
            else GetMember(members, roleId)?.position = pos;
        }
        GetGuildBaseInfo(Me.guildId);
        DataUpdate(UPDATE_MEMBER_MANAGER);
    }

    public void SetVerifyList(List<PGuildApplyMember> list)
    {
        VerifyList = list;
        DataUpdate(UPDATE_VERIFY_LIST);
    }

    public void UpdateClearVerifyList()
    {
        VerifyList?.Clear();
        NewApply(false);
        DataUpdate(UPDATE_VERIFY_LIST);
    }

    public void VerifyFinish(ulong roleId, bool accepted)
    {
        if (VerifyList?.Find(applicant => applicant.id == roleId) is { } settled) VerifyList.Remove(settled);
        if (VerifyList is []) NewApply(false);
        if (accepted)
        {
            GetGuildMembersInfo(Me.guildId, true);
            GetGuildBaseInfo(Me.guildId);
        }
        DataUpdate(UPDATE_VERIFY_LIST);
    }

    /// <summary>A later page that was on its way when the list was dropped must not become its beginning.</summary>
    private static bool Follows(byte page, byte? held) => held == null ? page <= 1 : page == held + 1;
}

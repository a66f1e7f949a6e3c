namespace com.game.module.Welfare;

public sealed record InviteFriend(string userid, string name);

// Invitations by code, and those to friends of a social network, which the host sends. An invited friend stays pending until the server has heard of it.
public sealed partial class ActivityMode
{
    /// <summary>The host writes the first file and reads the second.</summary>
    public const string InvitableFile = "fb_invitable_friend_list.txt", ChosenFile = "fb_to_invite_friend_list.txt";

    /// <summary>Unlike all other states, that of an invitation's reward is 0 once it is claimed.</summary>
    public const byte InviteClaimed = 0;

    private const string Pending = "facebook_invite_user_list_", Invited = "facebook_has_invite_user_list_", Separator = "#@$";
    private const int FriendsOnPage = 10;

    public ushort InviteNum;

    /// <summary>In the order of their gift rows.</summary>
    public List<PFbInviteGoods> FbInviteRewards = [];
    public List<InviteFriend> InvitableFbfriends = [];
    public int FbInviteCurPage = 1;

    public InviteCodeInfoMsg_89_1? ICode { get; private set; }
    public List<PInviteCodeTarget> CodeTargets { get; private set; } = [];

    public int FbInviteTotalPage => (InvitableFbfriends.Count + FriendsOnPage - 1) / FriendsOnPage;
    public List<InviteFriend> GetInviteFriends => [.. InvitableFbfriends.Take(FbInviteCurPage * FriendsOnPage)];

    public void UpdateInvitationCode(InviteCodeInfoMsg_89_1 msg)
    {
        ICode = msg;
        DataUpdate(UPDATE_INVITATIONCODE);
    }

    public void UpdateInviteCodeTarget(List<PInviteCodeTarget> list)
    {
        CodeTargets = list;
        DataUpdate(UPDATE_CODETARGETS);
    }

    public void UpdateInviteCodeGetReward(uint targetId)
    {
        if (CodeTargets.Find(target => target.targetId == targetId) is not { } claimed) return;
        claimed.state = ActivityConstant.Claimed;
        DataUpdate(UPDATE_CODETARGETS);
    }

    public void UpdateFbInviteInfo(GiftFbInviteGoodsInfoMsg_29_49 msg)
    {
        InviteNum = msg.hasInviteCount;
        FbInviteRewards = msg.inviteGoodsList;
        DataUpdate(UPDATE_FACEBOOK_INVITE);
    }

    public void UpdateGetFbInviteReward(ushort id)
    {
        FbInviteRewards.Find(reward => reward.id == id)?.state = InviteClaimed;
        DataUpdate(UPDATE_FACEBOOK_INVITE_AWARD);
    }

    /// <summary>Takes the host's list, without those who were invited this month.</summary>
    public void FacebookInviteFriends()
    {
        var path = $"{Files.PersistentFolder}/{InvitableFile}";
        if (!Files.Exists(path) || Json.TryParse(Files.ReadText(path)) is not { IsList: true } list) return;
        var friends = list.Select(static one => new InviteFriend(one["id"]?.Text ?? "", one["name"]?.Text ?? ""));
        InvitableFbfriends = [.. friends.ExceptBy(Kept(Invited), static friend => friend.userid)];
    }

    /// <summary>The host has sent invitations to these.</summary>
    public void AddInviteUsers(string ids)
    {
        foreach (var list in (string[])[Pending, Invited]) Keep(list, Kept(list).Union(Split(ids)));
        InvitableFbfriends = [];
        SendInviteUsers(Kept(Pending));
    }

    public void RemoveInviteUsers(List<string> list) => Keep(Pending, Kept(Pending).Except(list));

    public void ClearInviteUsers() => Keep(Pending, []);

    [At(RoleEntered.Invitations)]
    public void CheckAndSendInviteUsers()
    {
        if (Kept(Pending) is { Count: > 0 } pending) SendInviteUsers(pending);
    }

    private static List<string> Split(string ids) => [.. ids.Split(Separator, StringSplitOptions.RemoveEmptyEntries)];

    private static List<string> Kept(string list) => Split(LocalVarManager.GetString(OfMonth(list)));

    private static void Keep(string list, IEnumerable<string> ids) => LocalVarManager.SetString(OfMonth(list), string.Join(Separator, ids));

    private static string OfMonth(string list) => list + TimeUtil.GetServerDateTime().Month;
}

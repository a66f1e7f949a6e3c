namespace com.game.module.Friends;

public enum FriendViewType { MyFriend, FriendRecommend, FriendApply }

/// <summary>Friends, those who would be, those who are unwelcome, and enemies. Limits are the server's.</summary>
public sealed partial class FriendMode : BaseMode<FriendMode>
{
    public const int
        FRIEND = 1,
        BLACKLIST = 2,
        NEARBY = 3,
        ASKLIST = 4,
        FRIENDNUM = 5,
        SEARCHRESULT = 6,
        UPDATE_REVENGE_INFO = 7,
        DELETE_REVENGE_INFO = 8,
        UPDATE_ISONLINE = 9,
        FRIEND_2 = 10,
        FRIEND_INTIMATE = 11,
        FRIEND_LIST_INIT = 12;

    private const byte Online = 1;

    public bool IsFriendListInit;

    /// <summary>Set while listeners hear of a friendship's end.</summary>
    public bool DeleteFriendFlag;

    /// <summary>In whichever order was applied last: the friend window sorts it too.</summary>
    public List<PRelationInfo> friendsList { get; private set; } = [];

    public List<PRelationInfo> blacksList { get; private set; } = [];
    public ushort friendNum { get; private set; }
    public ushort maxNum { get; private set; }

    public PRelationInfo? findFriend(ulong roleId) => friendsList.Find(friend => friend.roleId == roleId);

    /// <summary>Those who are here first, then the closest.</summary>
    public static int friendSortFunc(PRelationInfo a, PRelationInfo b) => (b.isOnline, b.intimate).CompareTo((a.isOnline, a.intimate));

    public void SetFriendInfoList(List<PRelationInfo> friends, List<PRelationInfo> blacks)
    {
        friendsList = friends;
        blacksList = blacks;
        IsFriendListInit = true;
        if (findFriend(MeVo.instance.loveId)?.isOnline == Online) MeVo.instance.loveOnline = true;
        friendsList.Sort(friendSortFunc);
        DataUpdate(FRIEND_LIST_INIT);
        DataUpdate(FRIEND);
        DataUpdate(BLACKLIST);
    }

    /// <summary>For scripts: there is nothing to bring up to date here.</summary>
    public void Updaterencent() { }

    public void SetFriendNumInfo(ushort friendNum, ushort maxNum)
    {
        this.friendNum = friendNum;
        this.maxNum = maxNum;
        DataUpdate(FRIENDNUM);
    }

    public void AddFriend(PRelationInfo info)
    {
        if (Replace(friendsList, info, static friend => friend.roleId)) return;
        friendsList.Add(info);
        friendsList.Sort(friendSortFunc);
        DataUpdate(FRIEND);
    }

    public void ChangeFriend(PRelationInfo info) => Replace(friendsList, info, static friend => friend.roleId);

    public void DeleteFriend(ulong roleId)
    {
        DeleteFriendFlag = true;
        Remove(friendsList, findFriend(roleId), FRIEND);
        DeleteFriendFlag = false;
    }

    public void SetFriendOlineInfo(ulong roleId, byte online)
    {
        var friend = findFriend(roleId);
        if (friend == null && findBlack(roleId) is { } unwelcome)
        {
            unwelcome.isOnline = online;
            DataUpdate(BLACKLIST);
            return;
        }
        PrivateChatMode.Instance.findStranger(roleId)?.isOnline = online != 0;
        friend?.isOnline = online;
        if (friend != null) friendsList.Sort(friendSortFunc);
        DataUpdate(friend != null ? FRIEND_2 : UPDATE_ISONLINE);
    }

    public void SetFriendLvl(ulong roleId, ushort lvl)
    {
        if (findFriend(roleId) is not { } friend) return;
        friend.lvl = lvl;
        DataUpdate(FRIEND_2);
    }

    public void SetFriendIntimate(ulong roleId, uint itm)
    {
        if (findFriend(roleId) is not { } friend) return;
        friend.intimate = itm;
        DataUpdate(FRIEND_2);
        if (roleId == MeVo.instance.loveId) DataUpdate(FRIEND_INTIMATE);
    }

    /// <summary>The role leaves every list; the last that knew it describes it.</summary>
    public void MoveToBlackList(ulong roleId)
    {
        if (findFriend(roleId) is { } friend)
        {
            AddBlackList(friend);
            Remove(friendsList, friend, FRIEND);
        }
        if (findNearByList(roleId) is { } near)
        {
            AddBlackList(new() { roleId = roleId, sex = near.sex, name = near.name, job = near.job, lvl = near.lvl, photoFrame = near.photoFrame, isOnline = Online });
            Remove(nearByList, near, NEARBY);
        }
        if (findApplyList(roleId) is { } ask)
        {
            AddBlackList(new() { roleId = roleId, sex = ask.sex, name = ask.name, job = ask.job, lvl = ask.lvl, vip = ask.vip, isOnline = Online });
            Remove(askList, ask, ASKLIST);
        }
    }

    public void AddBlackList(PRelationInfo info)
    {
        if (Replace(blacksList, info, static black => black.roleId)) return;
        blacksList.Add(info);
        DataUpdate(BLACKLIST);
    }

    public void DeleteBlackList(ulong roleId) => Remove(blacksList, findBlack(roleId), BLACKLIST);

    private PRelationInfo? findBlack(ulong roleId) => blacksList.Find(black => black.roleId == roleId);

    /// <summary>Puts a record in the place of the same role's, if the list has one.</summary>
    private static bool Replace<T>(List<T> list, T record, Func<T, ulong> idOf)
    {
        var index = list.FindIndex(other => idOf(other) == idOf(record));
        if (index >= 0) list[index] = record;
        return index >= 0;
    }

    private void Remove<T>(List<T> list, T? record, int code) where T : class
    {
        if (record != null && list.Remove(record)) DataUpdate(code);
    }
}

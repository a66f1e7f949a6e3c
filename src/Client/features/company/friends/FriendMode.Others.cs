namespace com.game.module.Friends;

// Requests, suggestions, what a search has found, and enemies.
public sealed partial class FriendMode
{
    /// <summary>The latest kill first.</summary>
    public List<PRelationEnemy> revengeList = [];

    public List<PRelationApply> askList { get; private set; } = [];
    public List<PRelationNear> nearByList { get; private set; } = [];
    public List<PRelationNear> searchResultList { get; private set; } = [];
    public override bool ShowTips => askList.Count > 0;

    public PRelationApply? findApplyList(ulong roleId) => askList.Find(ask => ask.roleId == roleId);
    public PRelationNear? findNearByList(ulong roleId) => nearByList.Find(near => near.roleId == roleId);
    public PRelationNear? findSearchResult(ulong roleId) => searchResultList.Find(found => found.roleId == roleId);

    public static int SortRevengeFun(PRelationEnemy a, PRelationEnemy b) => b.killTime.CompareTo(a.killTime);

    /// <summary>Tells whether the request is a new one.</summary>
    public bool AddFriendAskMsg(PRelationApply ask)
    {
        if (Replace(askList, ask, static one => one.roleId)) return false;
        askList.Add(ask);
        DataUpdate(ASKLIST);
        return true;
    }

    public void AcceptFriend(RelationAnswerAcceptMsg_7_4 reply, bool accept)
    {
        if (accept && findApplyList(reply.roleId) is { } ask)
            AddFriend(new()
            {
                roleId = ask.roleId, sex = ask.sex, name = ask.name, job = ask.job, lvl = ask.lvl, vip = ask.vip, fightpoint = ask.fightpoint,
                isOnline = (byte)(reply.isOnline ? Online : 0),
            });
        if (accept) MessageManager.Show(Word("FriendMode_100"));
        DeleteFriendAskInfo(reply.roleId);
    }

    public void DeleteFriendAskInfo(ulong roleId) => Remove(askList, findApplyList(roleId), ASKLIST);

    public void UpdateFriendAskList(List<PRelationApply> list)
    {
        askList = list;
        DataUpdate(ASKLIST);
    }

    public void SetNearbyPlayerInfo(List<PRelationNear> list)
    {
        nearByList = list;
        DataUpdate(NEARBY);
    }

    public void SetSearchResultInfo(List<PRelationNear> list)
    {
        searchResultList = list;
        DataUpdate(SEARCHRESULT);
    }

    public void UpdateRevengeList(List<PRelationEnemy> list)
    {
        (revengeList = list).Sort(SortRevengeFun);
        DataUpdate(UPDATE_REVENGE_INFO);
    }

    public void DeleteRevengeItem(ulong roleId) => Remove(revengeList, revengeList.Find(enemy => enemy.roleId == roleId), UPDATE_REVENGE_INFO);
}

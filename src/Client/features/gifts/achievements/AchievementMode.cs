/*
 * Keeps the achievement groups, the points and the title level as the server reports them, and
 * tells listeners which of them changed. AchievementControl calls the Update and OnGetReward
 * methods; the views read CanClaim, IsClaimed, GroupOf and NextTitle and listen for the UPDATE
 * constants. In a group, doList holds the ids that can be claimed and doneList those that were.
 * Until the first UpdateInfo, Info is null and nothing counts as claimable or claimed.
 */
namespace com.game.module.Achievements;

/// <summary>What the player has achieved, in groups that share one count, and the points that claiming has brought.</summary>
public sealed partial class AchievementMode : BaseMode<AchievementMode>
{
    public const int UPDATE_ACHIEVE = 1, UPDATE_POINT = 2, UPDATE_LVL = 3, UPDATE_PROGRESS = 4;

    public AchieveAchieveMsg_37_1? Info { get; private set; }
    public uint MyPoint { get; private set; }

    /// <summary>Something can be claimed.</summary>
    public bool isViewTips => Info?.list.Exists(static group => group.doList.Count > 0) == true;

    /// <summary>The points reach the next title.</summary>
    public bool isTitleTips => MyPoint >= NextTitle?.achievement;

    /// <summary>
    /// Drives both the dot, through HasNews, and AchievementNotice.
    /// </summary>
    public override bool ShowTips => isViewTips || isTitleTips;

    public int AchieveLvlMax => BaseDataMgr.instance.GetDataListByType<SysAchievementTitleVo>().Count;

    /// <summary>None at the last level.</summary>
    public static SysAchievementTitleVo? NextTitle => BaseDataMgr.instance.Find<SysAchievementTitleVo>(MeVo.instance.AchieveLvl + 1u);

    public PAchieve? GroupOf(int type, int subtype) => Info?.list.Find(group => group.type == type && group.subtype == subtype);

    public bool CanClaim(SysAchievementVo row) => GroupOf(row.type, row.subtype)?.doList.Contains((uint)row.id) == true;

    public bool IsClaimed(SysAchievementVo row) => GroupOf(row.type, row.subtype)?.doneList.Contains((uint)row.id) == true;

    public void UpdateInfo(AchieveAchieveMsg_37_1 msg)
    {
        Info = msg;
        DataUpdate(UPDATE_PROGRESS);
    }

    /// <summary>
    /// Only the count and the claimable ids are replaced; doneList grows through OnGetRewardAll. A
    /// group that is not in Info is skipped, but listeners are still told.
    /// </summary>
    public void UpdateAchieve(AchieveUpdateMsg_37_3 msg)
    {
        if (GroupOf(msg.type, msg.subtype) is { } group)
        {
            group.n = msg.n;
            group.doList = msg.doList;
        }
        DataUpdate(UPDATE_PROGRESS);
    }

    public void OnGetReward(uint id) => OnGetRewardAll([(ushort)id]);

    /// <summary>
    /// Moves each id from claimable to claimed, so the views are right without asking for the list
    /// again. Ids without a row or a group are skipped, an id already in doneList is not added
    /// twice, and listeners are told once for the whole batch.
    /// </summary>
    public void OnGetRewardAll(List<ushort> list)
    {
        foreach (var id in list)
        {
            if (BaseDataMgr.instance.Find<SysAchievementVo>(id) is not { } row || GroupOf(row.type, row.subtype) is not { } group) continue;
            group.doList.Remove(id);
            if (!group.doneList.Contains(id)) group.doneList.Add(id);
        }
        DataUpdate(UPDATE_ACHIEVE);
    }

    public void UpdatePoint(uint point)
    {
        MyPoint = point;
        UpdatePoint();
    }

    /// <summary>
    /// Wakes the listeners without changing the points; a granted title upgrade uses it.
    /// </summary>
    public void UpdatePoint() => DataUpdate(UPDATE_POINT);

    public void UpdateLvl(byte lvl)
    {
        // The level is kept on the player, where NextTitle reads it, so it must be set before the
        // listeners run.
        MeVo.instance.AchieveLvl = lvl;
        MeVo.instance.UpdateTitleInfo();
        DataUpdate(UPDATE_LVL);
    }

    [At(MainDot.Achievements)]
    private bool HasNews() => ShowTips;
}

/// <summary>
/// Offers a button while something can be claimed or a title can be reached, and opens the
/// achievement view from it.
/// </summary>
internal sealed class AchievementNotice() : NoticeButton(Notice.achieveTips)
{
    protected override bool IsWanted => AchievementMode.Instance.ShowTips;

    protected override void Open() => AchievementView.Instance.OpenView();
}

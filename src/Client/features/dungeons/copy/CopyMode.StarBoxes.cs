namespace com.game.module.Copy;

// Which star boxes have been claimed, and the hint of the dungeon button.
public sealed partial class CopyMode
{
    public const int UPDATE_ALLSTARS_REWARD = 1;

    /// <summary>The node whose box was claimed last.</summary>
    public uint RewardGroupid { get; set; }

    public List<PAllstarInfo> AllStarAwardInfo { get; private set; } = [];

    public bool IsshowTips { get; private set; }

    public void ApplyAllStartsInfo() => Send(Module_8.write_8_28());

    /// <param name="type">The box, from 1.</param>
    public void ApplyGetAllstarsReward(uint groupid, byte type) => SendOnce(Module_8.write_8_26(groupid, type));

    public PAllstarInfo? getAllStarInfo(uint grounpId) => AllStarAwardInfo.Find(group => group.groupid == grounpId);

    public void UpdateAllStartsInfo(DungeonAllstarsInfoMsg_8_28 msg)
    {
        AllStarAwardInfo = msg.info;
        TellOfBoxes();
    }

    public void UpdateGetAllstarsReward(DungeonGetAllstarsRewardMsg_8_26 msg)
    {
        if (getAllStarInfo(msg.groupid) is not { } group) AllStarAwardInfo.Add(new() { groupid = msg.groupid, info = [msg.type] });
        else if (!group.info.Contains(msg.type)) group.info.Add(msg.type);
        RewardGroupid = msg.groupid;
        if (CopyPointMode.Instance.getStarRewradInfo(msg.groupid, msg.type - 1) is { } box) CommonNewItemsAlertView.Instance.Show(CopyPointMode.GoodsOf(box));
        TellOfBoxes();
    }

    public void UpdateCopyTypeTips() => IsshowTips = Moments.RunFirstMatch<DungeonsWaiting>();

    [At(DungeonsWaiting.StarBoxes)]
    private static bool HasStarBox() => Enum.GetValues<CopyType>().Any(CopyPointMode.Instance.HasBoxToClaim);

    private void TellOfBoxes()
    {
        DataUpdate(UPDATE_ALLSTARS_REWARD);
        UpdateCopyTypeTips();
    }
}

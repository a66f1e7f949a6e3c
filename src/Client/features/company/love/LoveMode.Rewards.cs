namespace com.game.module.Love;

// The ladder of rewards for closeness.
public sealed partial class LoveMode
{
    public enum GetStatus { geted, canGet, cannotGet }

    /// <summary>What a rung gives.</summary>
    public const byte RewardItem = 1, RewardMount = 2, RewardCall = 3, RewardWedding = 4;

    /// <summary>The rungs that were claimed.</summary>
    public List<byte> intimateRewardlist = [];

    /// <summary>Worked out when asked, so that it follows the list of friends, which may come later.</summary>
    public bool ShowRewardTips
    {
        get
        {
            if (Me.loveId == 0) return false;
            var intimate = Lover?.intimate ?? 0;
            foreach (var rung in Rungs)
                if (IsDue(rung, intimate)) return true;
            return false;
        }
    }

    public List<SysLoveRewardVo> Rungs => field ??= BaseDataMgr.instance.GetDataListByType<SysLoveRewardVo>();

    public GetStatus getRewardGetStatus(SysLoveRewardVo row, uint intimate) =>
        intimateRewardlist.Contains((byte)row.id) ? GetStatus.geted : intimate < row.intimate ? GetStatus.cannotGet : GetStatus.canGet;

    /// <summary>It waits to be claimed. The wedding's rung is climbed by marrying.</summary>
    public bool IsDue(SysLoveRewardVo row, uint intimate) => row.type != RewardWedding && getRewardGetStatus(row, intimate) == GetStatus.canGet;

    /// <summary>A rung's item and count: the same for everybody, or one pair for each calling.</summary>
    public static uint[] GoodsOf(SysLoveRewardVo rung) => Prizes.OfJob(rung.reward) ?? [0, 0];

    public bool CanUseCallLover() => !Me.IsSingleDog && Rungs.Exists(rung => rung.type == RewardCall && intimateRewardlist.Contains((byte)rung.id));

    public void UpdateIntimateReward(List<byte> list)
    {
        intimateRewardlist = list;
        DataUpdate(UPDATE_INTIMATE_REWARD);
    }

    public void IntimateRewardSucced(byte id)
    {
        if (!intimateRewardlist.Contains(id)) intimateRewardlist.Add(id);
        DataUpdate(UPDATE_INTIMATE_REWARD_SUCCED);
        DataUpdateWithParam(UPDATE_INTIMATE_REWARD_SUCCED, id);
    }

    [At(MainDot.Love)]
    private bool HasNews() => ShowRewardTips || isLoveCopyTips;

    [At(MainDot.LoveGift)]
    private static bool HasCrystalToFeed() => GoodsMode.Instance.HavLoveGoods100800 && Lover != null;
}

namespace com.game.module.TimedChallenge;

/// <summary>A ladder of keepers that stands for a while.</summary>
public sealed partial class LimitTimeChallengeMode : BaseMode<LimitTimeChallengeMode>
{
    public const int UPDATE_CODE_1 = 1, LastHour = 3600;
    public const string FirstActiveKey = "LimitTimeFirstActive";
    private const uint SecondsAfterSigningIn = 15;

    public DungeonUnlimitChallengeMsg_8_64 DungeonUnlimitChallengeMsg { get; private set; } = new();
    public bool isactivity { get; set; }

    /// <summary>When it ends, by the server's clock.</summary>
    public int time { get; private set; }

    /// <summary>The reminder of the last hour is still to come, after so many seconds.</summary>
    public bool isShowTips { get; set; } = true;
    public uint delayTime { get; set; }

    public bool IsFirstInToScene { get; private set; } = true;

    /// <summary>The hero has never seen it: the panel is to open by itself.</summary>
    public bool IsFirstActive { get; set; }

    public bool ShowLimitTimeChallenge =>
        OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_LIMITTIMECHALLENGE, false) && isactivity && DungeonUnlimitChallengeMsg.id != 0;

    public void UpdateDungeonUnlimitChallengeMsg(DungeonUnlimitChallengeMsg_8_64 msg)
    {
        DungeonUnlimitChallengeMsg = msg;
        isactivity = msg.group != 0;
        time = (int)msg.time + ServerTime.Instance.Timestamp;
        delayTime = IsFirstInToScene && msg.time is > 0 and < LastHour ? SecondsAfterSigningIn : 0;
        if (ShowLimitTimeChallenge && !FirstShow.WasShown(FirstActiveKey))
        {
            IsFirstActive = true;
            FirstShow.Remember(FirstActiveKey);
        }
        IsFirstInToScene = false;
        DataUpdate(UPDATE_CODE_1);
    }

    public static List<SysUnlimitedChallenge> Tiers => BaseDataMgr.instance.GetDataListByType<SysUnlimitedChallenge>();

    /// <summary>One for all, or one for each calling.</summary>
    public static PGoodsSimple RewardOf(SysUnlimitedChallenge tier) => Rewards.ForJob(Rewards.Of(tier.reward));
}

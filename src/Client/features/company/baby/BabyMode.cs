namespace com.game.module.Baby;

/// <summary>The record of a couple's baby. No panel shows it, and nothing lights its dot: that is left to scripts.</summary>
public sealed partial class BabyMode : BaseMode<BabyMode>
{
    public const uint BABY_ID = 203;

    /// <summary>Each comes with what has changed.</summary>
    public const byte UPDATE_BABY_INFO = 1, UPDATE_BABY_LEVEL = 2, UPDATE_BABY_REWARD = 3, UPDATE_BABY_FEEDTIMES = 4;

    public bool ShowLvRewardTips;

    public LoveBabyInfoMsg_77_6? BabyInfo { get; private set; }

    public override bool ShowTips => ShowLvRewardTips;

    /// <summary>For scripts: the lovers' home has been entered.</summary>
    [At(EnterLoveHome.BabyAtHome)]
    public void OnEnterLoveHome() { }

    /// <summary>For scripts: the record has changed.</summary>
    public void checkLvRewardTips() { }

    public void UpdataBabyInfo(LoveBabyInfoMsg_77_6 msg)
    {
        BabyInfo = msg;
        checkLvRewardTips();
        DataUpdateWithParam(UPDATE_BABY_INFO, msg);
    }

    public void UpdataBabyLevel(LoveUpdateBabyLevelMsg_77_7 msg)
    {
        if (BabyInfo == null) return;
        BabyInfo.level = msg.level;
        BabyInfo.exp = msg.exp;
        checkLvRewardTips();
        DataUpdateWithParam(UPDATE_BABY_LEVEL, msg);
    }

    public void OnFeedOK(byte type)
    {
        if (BabyInfo != null) DataUpdateWithParam(UPDATE_BABY_FEEDTIMES, ++BabyInfo.feedTimes);
    }

    public void UpdataReward(byte level)
    {
        if (BabyInfo?.awardLevels is not { } claimed) return;
        if (!claimed.Contains(level)) claimed.Add(level);
        checkLvRewardTips();
        DataUpdateWithParam(UPDATE_BABY_REWARD, claimed);
    }
}

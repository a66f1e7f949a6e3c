namespace com.game.module.Activities;

// What the server says of liveness, the god stone, missed rewards and the bosses' hours.
public sealed partial class ExperienceMode
{
    public const int TopStoneLevel = 50;

    /// <summary>As the server last told of it, with what liveness has brought since.</summary>
    public LivenessGodStoneMsg_53_4? Stone { get; private set; }

    /// <summary>The stone's points before today's liveness; it may wrap, and wraps back in the sum.</summary>
    public uint StoneActivity { get; private set; }
    public uint StoneNeed { get; private set; }
    public bool IsShowStoneTips { get; private set; }

    /// <summary>The offers to find back missed rewards, the prices of taking all by kind of money, and what that brought last.</summary>
    public List<PRewardFind>? list { get; private set; } = [];
    public List<PKeyValue> costInfo { get; private set; } = [];
    public List<PGoodsSimple> reward { get; private set; } = [];
    public bool isshowFindBackTips => list is [_, ..];

    public string? NextOpenTime_Weapon_BOSS { get; private set; }
    public string? NextOpenTime_Fashion_BOSS { get; private set; }
    public string? NextOpenTime_Random_BOSS { get; private set; }

    public void LivenessInfo(LivenessInfoMsg_53_1 msg)
    {
        CurLivenessValue = msg.value;
        ExperienceControl.Instance.GetGodStoneInfo();
        Infos = [];
        RewardInfo = [];
        foreach (var progress in msg.info) Infos[progress.id] = progress;
        foreach (var chest in msg.rewardInfo) RewardInfo[chest] = 1;
        DataUpdate(UPDATE_LIVENESS);
        if (hasHuoyueTask) TaskNavigator.Instance.SetAllTask(false);
        checkQiPqoTips();
    }

    public void UpdateLivenessInfo(LivenessInfoUpdateMsg_53_2 msg)
    {
        CurLivenessValue = msg.value;
        var points = unchecked(StoneActivity + msg.value);
        Stone?.value = points;
        IsShowStoneTips = points >= StoneNeed;
        Infos[msg.info.id] = msg.info;
        DataUpdate(UPDATE_LIVENESS);
        TaskNavigator.Instance.SetAllTask(false);
        checkQiPqoTips();
    }

    public void RewardCallback(ushort id)
    {
        GetRewardId = id;
        RewardInfo[id] = 1;
        CommonNewItemsAlertView.Instance.addAllGoods(BaseDataMgr.instance.Find<SysLivenessVo>(id)?.reward ?? []);
        CommonNewItemsAlertView.Instance.addComplete();
        DataUpdate(UPDATE_REWARD);
    }

    public void UpdateStoneInfo(LivenessGodStoneMsg_53_4 msg)
    {
        Stone = msg;
        StoneActivity = unchecked(msg.value - CurLivenessValue);
        var next = msg.id < TopStoneLevel ? BaseDataMgr.instance.Find<SysGodStoneVo>(msg.id + 1u) : null;
        StoneNeed = next?.liveness ?? uint.MaxValue;
        IsShowStoneTips = next != null && msg.value >= StoneNeed;
        DataUpdateWithParam(UPDATE_GODSTONE, msg);
    }

    public void UpdateDailyRewardMsgs()
    {
        ExperienceControl.Instance.GetInfo();
        TaskDailyActivityVo = null;
        DataUpdate(UPDATE_DAILYREWARD);
    }

    public void UpdateError() => DataUpdate(UPDATE_ERROR);

    public void UpdateMoney(uint value)
    {
        MeVo.instance.livenessCoin = value;
        DataUpdate(UPDATE_MONEY);
    }

    public void RewardFindAllInfoMsgsMode(List<PRewardFind> list)
    {
        this.list = list;
        DataUpdate(UPDATE_RewardFindAllInfoMsgs);
    }

    public void RewardFindOneInfoMsgsMode(RewardFindSingleFindMsg_118_2 msg)
    {
        if (list?.Find(offer => offer.id == msg.id) is { } taken) list.Remove(taken);
        CommonNewItemsAlertView.Instance.Show(msg.reward);
        DataUpdate(UPDATE_RewardFindOneInfoMsgs);
    }

    public void RewardFindOneKeyAllPriceInfoMsgsMode(List<PKeyValue> costInfo)
    {
        this.costInfo = costInfo;
        DataUpdate(UPDATE_RewardFindOneKeyAllPriceInfoMsgs);
    }

    public void RewardFindOneKeyAllInfoMsgs(List<PGoodsSimple> reward)
    {
        this.reward = reward;
        list = null;
        CommonNewItemsAlertView.Instance.Show(reward);
        DataUpdate(UPDATE_RewardFindOneKeyAllInfoMsgs);
    }

    public void SummonBossNextTime(List<PSummonNextTime> list)
    {
        const byte weapon = 1, fashion = 2;
        foreach (var boss in list)
        {
            if (boss.bossType == weapon) NextOpenTime_Weapon_BOSS = Word("ExperienceMode_300", boss.hour, boss.min);
            else if (boss.bossType == fashion) NextOpenTime_Fashion_BOSS = Word("ExperienceMode_400", boss.hour, boss.min);
        }
    }

    /// <summary>The first of them that is still to come today, or else tomorrow's first. Their hours are eight ahead of the server's count.</summary>
    public void BossRandomNextTime(List<PRandomBoss> list)
    {
        const int hour = 3600, ahead = 8 * hour, day = 24 * hour;
        if (list is not [var first, ..]) return;
        var minutes = (ServerTime.Instance.Timestamp + ahead) % day / 60;
        NextOpenTime_Random_BOSS = list.Find(boss => minutes < boss.bornHour * 60 + boss.bornMin) is { } next
            ? Word("ExperienceMode_500", next.bornHour, next.bornMin)
            : Word("ExperienceMode_600", first.bornHour, first.bornMin);
    }
}

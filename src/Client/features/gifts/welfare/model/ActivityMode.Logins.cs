namespace com.game.module.Welfare;

// Gifts for the first seven days of signing in, and for so many days in all.
public sealed partial class ActivityMode
{
    public const byte Week = 7, NoOpenDay = 10;

    /// <summary>How many of the seven days have been reached, and which are claimed.</summary>
    public byte Day;
    public List<byte>? Status;
    public bool LoginTips;

    public uint LoginDay;

    /// <summary>The number of days that the next reward asks for; 0 when all are claimed.</summary>
    public uint LoginRewardId;

    public List<SysLoginGiftVo> datas => field ??= BaseDataMgr.instance.GetDataListByType<SysLoginGiftVo>();

    public bool ShowSevenDay =>
        Status is not { Count: >= Week } && MeVo.instance.Level >= OpenLevelLimitManager.GetOpenLevel(UIGuideConst.UI_GUILD_SEVENDAY);

    /// <param name="day">From 1.</param>
    public bool IsDayClaimed(int day) => Status?.Contains((byte)day) == true;

    /// <summary>The first day that can be claimed, from 0; or <see cref="NoOpenDay"/>.</summary>
    public byte GetOpenDay() => (byte)Enumerable.Range(0, Math.Min(Day, Week)).FirstOrDefault(index => !IsDayClaimed(index + 1), NoOpenDay);

    public bool CanGetLoginReward() => BaseDataMgr.instance.Find<SysLoginGiftVo>(LoginRewardId) is { } row && LoginDay >= row.id;

    public void UpdateDayInfo(GiftLoginGiftStatusMsg_29_0 msg)
    {
        Day = msg.day;
        Status = msg.status;
        LoginTips = msg.status.Count < msg.day;
        DataUpdate(UPDATE_AWARD_INFO);
    }

    public void UpdateAward(GiftGetLoginGiftMsg_29_1 msg)
    {
        Status?.Add(msg.day);
        MessageManager.Show(Word("ActivityMode_200"));
        DataUpdate(UPDATE_GET_AWARD);
    }

    public void UpdateLoginDay(uint sum) => LoginDay = sum;

    public void UpdateLoginRewardId(uint lastRewardId)
    {
        var ids = datas.Select(static row => row.id);
        LoginRewardId = (lastRewardId == 0 ? ids : ids.SkipWhile(id => id != lastRewardId).Skip(1)).FirstOrDefault();
        DataUpdate(UPDATE_LOGIN_REWARD_ID);
    }
}

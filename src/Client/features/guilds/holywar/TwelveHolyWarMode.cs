namespace com.game.module.HolyWar;

/// <summary>The climb through twelve houses, which earns draws on a board of cards.</summary>
public sealed partial class TwelveHolyWarMode : BaseMode<TwelveHolyWarMode>
{
    /// <summary>The time and the player's record have come.</summary>
    public const int UPDATE_CODE_1 = 1, UPDATE_CODE_2 = 2;

    /// <summary>With a page of the ranking, the board, a list of draws, and the report of a house.</summary>
    public const int UPDATE_CODE_3 = 3, UPDATE_CODE_4 = 4, UPDATE_CODE_5 = 5, UPDATE_CODE_6 = 6;

    /// <summary>When the war ends, on the server's clock.</summary>
    public int ActivityTime { get; private set; }

    public HolyWarInfoMsg_129_2 HolyWarInfoMsg { get; private set; } = new();

    public bool ShowActivity =>
        ServerTime.Instance.Timestamp < ActivityTime
        && OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_TWElVE_HOLY_WAR, false) && GameConfig.isFuncOpen(UIGuideConst.UI_TWElVE_HOLY_WAR);

    public override bool ShowTips => HolyWarInfoMsg.drawCount != 0;

    public void UpdateHolyWarStateMsg(ushort time)
    {
        ActivityTime = ServerTime.Instance.Timestamp + time;
        DataUpdate(UPDATE_CODE_1);
    }

    public void UpdateHolyWarInfoMsg(HolyWarInfoMsg_129_2 msg)
    {
        HolyWarInfoMsg = msg;
        DataUpdate(UPDATE_CODE_2);
    }

    public void UpdateHolyWarRankMsg(HolyWarRankMsg_129_3 msg) => DataUpdateWithParam(UPDATE_CODE_3, msg);

    public void UpdateHolyWarDrawInfoMsg(HolyWarDrawInfoMsg_129_4 msg) => DataUpdateWithParam(UPDATE_CODE_4, msg);

    public void UpdateHolyWarDrawInfoMsg(HolyWarDrawMsg_129_5 msg)
    {
        HolyWarInfoMsg.drawCount = msg.drawCount;
        DataUpdateWithParam(UPDATE_CODE_5, msg.list);
    }

    public void UpdateHolyWarSceneInfoMsg(HolyWarSceneInfoMsg_129_6 msg) => DataUpdateWithParam(UPDATE_CODE_6, msg);

    [At(MainDot.HolyWar)]
    private bool HasDraws() => ShowTips;
}

internal sealed class HolyWarButton() : FeatureButton(BarButton.btn_twelveHolyWar)
{
    private static TwelveHolyWarMode Mode => TwelveHolyWarMode.Instance;

    protected override bool IsWanted => Mode.ShowActivity;

    protected internal override void Tick() => CountDown(Deadline.At(Mode.ActivityTime), TimeUtil.GetTimeMmss, blankAfter: true);
}

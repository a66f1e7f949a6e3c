using System.Collections;
using System.Globalization;
using static com.game.consts.MapTypeConst;

namespace com.game.module.Battle;

// The time that a map allows: beside the exit in minutes and seconds, or where it is tight in hundredths at the top.
public sealed partial class BattleView
{
    private const uint NoLimit = 999999;
    private const float Hundredth = 0.01f;

    [Child("countDownTime/labCountDown")] private Label lab_countTime;

    private int _leftSecond;
    private double fubentime;

    public BattleTimeBarView timeBarView { get; private set; } = null!;

    private static int SecondsLeft => MapMode.EndTimestamp - ServerTime.Instance.Timestamp;

    private static bool HasClockOfItsOwn =>
        Map.IsTwelveHolyWar || Map.IsCrossBoss || Map.IsCrystal || Map.isStarWar || Map.isLevelingPlace || Map.MapId is SIEGE_BATTLE or SIEGE_KING;

    private static bool CountsHundredths => Map.isClimbTower || Map.isLimitTimeChallenge;

    public int GetDugeonTime() => (int)MapMode.expire;

    public int GetLeftTime() => _leftSecond;

    public void UpdateLeftTimeHandler(object sender, int code)
    {
        if (code == MapMode.EVENT_CODE_STOP_LEFTTIME) StopLeftTime();
        else if (code == MapMode.EVENT_CODE_UPDATE_LEFTTIME) UpdateLeftTime();
    }

    /// <summary>Chooses how this map shows its time.</summary>
    public void UpdateLeftTime()
    {
        if (HasClockOfItsOwn) timeBarView.SetActive(false);
        else if (Map.MapVo?.type == SPECIAL_MAP || Map.IsCrossTeamDuel) timeBarView.setEnble(false);
        else if (Map.isLoveCopy) timeBarView.SetActive(true); // its panel starts the clock
        else ShowMapTime();
    }

    private void ShowMapTime()
    {
        if (Map.IsZiFuSelf || Map.IsConvoyMap) timeBarView.setEnble(false);
        timeBarView.SetActive(MapMode.expire != NoLimit);
        if (MapMode.expire != NoLimit) SetLeftTimeValue();
        if (CountsHundredths || Map.IsCampWarMap || Map.MapVo is { type: WILD_BOSS_MAP, subtype: RAND_EVEL or BOSS_HOME }) timeBarView.SetActive(false);
        CountSeconds();
        if (!CountsHundredths) return;
        fubentime = Clock.Time + SecondsLeft;
        WhileOpen.Every(Hundredth, UpdateCountDownTime);
    }

    public void StartLeftTime()
    {
        StopLeftTime();
        CountSeconds();
    }

    public void StopLeftTime()
    {
        WhileOpen.Stop(UpdateBattleViewLeftTime);
        WhileOpen.Stop(UpdateCountDownTime);
    }

    /// <summary>A time that is over is shown once more.</summary>
    private void CountSeconds() => WhileOpen.Every(1, UpdateBattleViewLeftTime, count: Math.Max(SecondsLeft, 1));

    public void UpdateBattleViewLeftTime() => SetLeftTimeValue();

    public void SetLeftTimeValue()
    {
        _leftSecond = SecondsLeft;
        timeBarView.update(_leftSecond);
        if (_leftSecond < 0) return; // this map's time is not known yet
        foreach (var node in Nodes)
            if (node is IShowsTimeLeft panel && node.IsOpened) panel.UpdateTime(_leftSecond);
    }

    public void UpdateCountDownTime()
    {
        var left = fubentime - Clock.Time;
        var figures = left.ToString("F2", CultureInfo.InvariantCulture).Replace('.', ':');
        lab_countTime.Text = left > BattleTimeBarView.LastSeconds ? ColorConst.Color2Text(figures) : ColorConst.Red2Text(figures);
        lab_countTime.Object.SetActive(left > 0);
        if (left <= 0) WhileOpen.Stop(UpdateCountDownTime);
    }

    public IEnumerator TimerFunc(float delay, Action callback)
    {
        yield return Wait.Seconds(delay);
        callback();
    }
}

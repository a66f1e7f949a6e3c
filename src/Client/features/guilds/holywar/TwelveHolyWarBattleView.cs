/*
 * Shows the state of the house the player is fighting in. Opening looks up the table row for the
 * current map to get its rewards, and from then on each report pushed through TwelveHolyWarMode
 * refreshes the score, the number passed and the clock. A report with full score also starts a
 * short second countdown, which EndCountdown clears when it runs out or when the panel is opened
 * anew.
 */
namespace com.game.module.HolyWar;

/// <summary>In one of the twelve houses: its name and rewards, the time, and how near the player is to the next.</summary>
[InBattle(BattleNode.HolyWar), InTemplate(BattleView.Template, "BattleView/Twelve")]
public sealed partial class TwelveHolyWarBattleView : FoldingPanel<TwelveHolyWarBattleView>
{
    private const int FullScore = 100, SecondsToGoOn = 5, SecondsDown = 5;

    [Child("container/time")] private Label lab_time;
    [Child("container/layer")] private Label lab_layer;
    [Child("container/wish")] private Label lab_wish;
    [Child("container/num")] private Label lab_num;
    [Child("container/cardsnum/Grid")] private RewardStrip grid;
    [Child("daojishi")] private Label lab_daojishi;

    protected override bool IsItsMap => MapParser.Instance.IsTwelveHolyWar;
    protected override (string Card, string Arrow) Fold => ("container", "btnLeft");

    private static List<SysHolyWarVo> HolyWarVoList => BaseDataMgr.instance.GetDataListByType<SysHolyWarVo>();

    public void Revive() => ReviveLine.GetUpIn(SecondsDown);

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen<HolyWarSceneInfoMsg_129_6>(TwelveHolyWarMode.Instance, TwelveHolyWarMode.UPDATE_CODE_6, HearReport);
        WhileOpen.Stop(lab_daojishi);
        EndCountdown();
        // The listener is already set at this point, so on a map without a row the reports still
        // show and only the name and rewards stay as they were.
        if (HolyWarVoList.Find(static row => row.map == MapParser.Instance.MapId) is not { } house) return;
        lab_layer.Text = MapParser.Instance.MapVo?.name ?? "";
        grid.Show(house.reward);
    }

    protected override void HandleBeforeCloseView() => lab_time.Text = "";

    private void HearReport(HolyWarSceneInfoMsg_129_6 report)
    {
        lab_wish.Text = $"{report.score}";
        lab_num.Text = $"{report.passNum}";
        WhileOpen.CountDown(lab_time, Deadline.In(report.time, ClockKind.Game), TimeUtil.GetTimeMmss);
        // Anything but exactly 100 leaves the second countdown alone.
        if (report.score != FullScore) return;
        // The last row of the table counts as the last house, so the order of the rows decides
        // which of the two texts appears.
        var words = HolyWarVoList.LastOrDefault()?.map == MapParser.Instance.MapId ? "TwelveHolyWarBattleView_200" : "TwelveHolyWarBattleView_100";
        lab_daojishi.Object.SetActive(true);
        WhileOpen.CountDown(lab_daojishi, Deadline.In(SecondsToGoOn, ClockKind.Game), left => Word(words, left), over: EndCountdown);
    }

    private void EndCountdown()
    {
        lab_daojishi.Text = "";
        lab_daojishi.Object.SetActive(false);
    }
}

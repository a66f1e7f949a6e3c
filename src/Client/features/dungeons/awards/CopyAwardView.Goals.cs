namespace com.game.module.Copy;

// What the stars were given for, and in a team who dealt how much.
public sealed partial class CopyAwardView
{
    [Child("win/bottom/labels1")] private SceneObject labels1;
    [Child("win/bottom/labels1/time")] private Label goal;
    [Child("win/bottom/labels1/label")] private Label goalGives;
    [Child("win/bottom/labels2")] private SceneObject labels2;
    [Child("teamCopyRate")] private SceneObject teamRates;
    [Child("teamCopyRate/teamCopyTxt")] private SceneObject rateCaption;
    [Child("teamCopyRate/rows")] private RowList rates;

    private SysMapVo? AwardMap => BaseDataMgr.instance.Find<SysMapVo>(awards.copyId);

    private bool IsTeamDungeon => AwardMap is { type: MapTypeConst.CROSS, subtype: MapTypeConst.CROSS_TEAMCOPY };

    private void ShowGoal()
    {
        var isExploration = ExplorationMode.Instance.isExplorationCopy(awards.copyId);
        labels1.SetActive(!isExploration && !Map.IsGoldCopy);
        labels2.SetActive(isExploration);
        if (isExploration)
        {
            labels2.Get<Label>("label")!.Text = Word("CopyAwardView_200", $"[09C600]{awards.grade}[-]");
            StarRow.Show(labels2, awards.grade, lit: "");
            return;
        }
        const string three = "[09C600]3[-]";
        var inTime = Word("CopyAwardView_300", $"[18c30f]{TimeUtil.GetTimeMmss(StringUtils.GetStringToInt(AwardMap?.evaluation).FirstOrDefault())}[-]");
        (goal.Text, goalGives.Text) =
            DailyDungeonMode.Instance.IsExpDungeon() ? (Word("CopyAwardView_1200"), Word("CopyAwardView_1300", three))
            : Map.IsGoldCopy ? (Word("CopyAwardView_1400"), Word("CopyAwardView_1500", three))
            : SurviveDungeonMode.Instance.IsInDungeon() ? (Word("CopyAwardView_1700"), Word("CopyAwardView_400", three))
            : IsTeamDungeon ? (inTime, Word("CopyAwardView_1800"))
            : CopyMode.isCopyMap(AwardMap) ? (inTime, Word("CopyAwardView_2900"))
            : (inTime, Word("CopyAwardView_400", "[18c30f]3[-]"));
    }

    private void showTeamCopyRateView()
    {
        const int places = 3;
        teamRates.SetActive(IsTeamDungeon && TeamCopyMode.Instance.teamCopyRateList.Count > 0);
        if (!teamRates.ActiveSelf) return;
        rates.Show(TeamCopyMode.Instance.teamCopyRateList.Take(places), static (row, member) =>
        {
            row.Text("pinji", TeamCopyTipsView.getRateColor(member.grade));
            row.Text("name", Verbatim(member.name));
            row.Text("shuchu", Word("CopyAwardView_900") + member.damage);
            row.Show("zan", member.name != MeVo.instance.Name);
            row.OnClick("zan", () =>
            {
                TeamCopyMode.Instance.Request49_15(member.id);
                row.Show("zan", false);
            });
        });
    }
}

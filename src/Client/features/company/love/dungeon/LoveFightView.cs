namespace com.game.module.Love;

/// <summary>Wave and score inside the dungeon for two. Between waves the couple rests, and the fallen get up by themselves.</summary>
[InBattle(BattleNode.LoveFight), InTemplate(BattleView.Template, "BattleView/LoveFight")]
public sealed partial class LoveFightView : BattlePanel<LoveFightView>, IFollowsMenu
{
    private const int RestSeconds = 5, ReviveSeconds = 5;

    [Child("container/wave/label")] private Label lab_wave;
    [Child("container/score/label")] private Label lab_score;
    [Child("container/waveMax/label")] private Label lab_waveMax;
    [Child("container/downTime")] private Label lab_downTime;
    [Child("container/background")] private Sprite spr_back;

    protected override bool IsItsMap => MapParser.Instance.isLoveCopy;
    protected override TopArea TopArea => TopArea.Replaced;

    private static AiControllerBase? Ai => AppMap.Instance.me?.Controller?.AiController;

    public void SetActive(bool active) => Slide(active);

    public void Revive() => ReviveLine.GetUpIn(ReviveSeconds);

    public override void RegisterUpdateHandler() => WhileOpen.Listen(LoveMode.Instance, (_, code, param) =>
    {
        if (code == LoveMode.UPDATE_COPY_FIGHT && param is LoveLoveDungeonScoreMsg_77_36 standing) ShowScore(standing);
    });

    protected override void HandleAfterOpenView()
    {
        lab_downTime.Object.SetActive(false);
        MainTopRightView.Instance.SetShowExit(true);
        WhileOpen.After(0.5f, () =>
        {
            BattleView.Instance.SetActive(true);
            spr_back.Alpha = 1;
        });
    }

    /// <summary>At home he does not fight on by himself.</summary>
    protected override void HandleBeforeCloseView() => Ai?.SetAi(false);

    private void ShowScore(LoveLoveDungeonScoreMsg_77_36 standing)
    {
        lab_wave.Text = $"{standing.wave}";
        lab_score.Text = $"{standing.score}";
        lab_waveMax.Text = $"{standing.waveMax}";
        lab_downTime.Object.SetActive(standing.time != 0);
        if (standing.time == 0)
        {
            BattleView.Instance.StartLeftTime();
            return;
        }
        Ai?.SetAi(false);
        BattleView.Instance.StopLeftTime();
        WhileOpen.CountDown(lab_downTime, Deadline.In(RestSeconds, ClockKind.Game), static seconds => $"{seconds}", over: EndRest);
    }

    private void EndRest()
    {
        lab_downTime.Object.SetActive(false);
        Ai?.SetAi(true);
        BattleView.Instance.StartLeftTime();
    }
}

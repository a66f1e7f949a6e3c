namespace com.game.module.Love;

// The three small windows over the page: the waiting room, the ranking, and what each score brings.
public sealed partial class LoveCopyView
{
    [Child] private SceneObject wait, rank, preview;
    [Child("rank/scrollView/grid")] private RowList rankGrid;
    [Child("preview/scrollView/grid")] private RowList previewGrid;
    [Child("wait/myHead")] private SceneObject waitingMe;
    [Child("wait/loveHead")] private SceneObject waitingLover;
    [Child("wait/myName")] private Label waitingMyName;
    [Child("wait/loveName")] private Label waitingLoverName;
    [Child("wait/downTime/downTime")] private Label waitingTime;
    [Child("wait/isOnline")] private SceneObject isAway;
    [Child("wait/btn_go")] private Button btnAlone;
    [Child("wait/btn_call")] private Button btnCall;

    protected override void HandleBeforeCloseView()
    {
        wait.SetActive(false);
        rank.SetActive(false);
    }

    private void InitWindows()
    {
        foreach (var window in (SceneObject[])[wait, rank, preview])
        {
            window.Get<Button>("btn_close")!.onClick = _ => window.SetActive(false);
            window.SetActive(false);
        }
        btn_rank.onClick = _ => ShowRanking();
        btn_pre.onClick = _ => ShowPreview();
        btnAlone.onClick = static _ => Enter();
        btnCall.onClick = static _ => MapMode.LeaveFor(LoveControl.Instance.CallLove);
    }

    private void ShowWaitingRoom()
    {
        wait.SetActive(true);
        btnCall.isEnabled = Me.loveOnline;
        isAway.SetActive(!Me.loveOnline);
        waitingTime.Text = Word("LoveCopyView_400");
        waitingMyName.Text = Verbatim(Me.Name);
        waitingLoverName.Text = Verbatim(LoveMode.Lover?.name);
        ShowHeads(waitingMe, waitingLover, LoveMode.Lover);
        foreach (var part in waitingLover.GetAllBelow<Widget>(includeInactive: true)) part.Grey = !Me.loveOnline;
    }

    private void ShowRanking()
    {
        rank.SetActive(true);
        rankGrid.Show(BaseDataMgr.instance.GetDataListByType<SysLoveFightRankVo>(), (row, prize) =>
        {
            var couple = rankList.ElementAtOrDefault(row.Index);
            row.Text("rank", row.Index + 1);
            row.Text("nameDown", Verbatim(couple?.nameA));
            row.Text("nameUp", Verbatim(couple?.nameB));
            row.Text("total", $"{couple?.score}");
            row.Get<RewardStrip>("items").Show(prize.reward);
        });
    }

    private void ShowPreview()
    {
        preview.SetActive(true);
        previewGrid.Show(rewardList, static (row, prize) =>
        {
            row.Text("total", prize.point);
            row.Get<RewardStrip>("items").Show(prize.reward);
        });
    }
}

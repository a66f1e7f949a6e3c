namespace com.game.module.Team;

/// <summary>Those who ask to join the player's team.</summary>
public sealed partial class TeamAppliedListView : WindowView<TeamAppliedListView>
{
    [Child] private Button btn_clear;
    [Child] private Toggle auto;
    [Child("teamlist/grid")] private RowList applicants;

    public override string url => "UI/team/TeamAppliedListView.assetbundle";

    private static TeamControl Control => TeamControl.Instance;

    protected override void Init()
    {
        btn_clear.onClick = static _ => Control.ClearApplyList();
        auto.onClick = _ => Control.SetAutoJoin(auto.Value);
    }

    protected override void HandleAfterOpenView()
    {
        auto.Value = TeamMode.Instance.MyTeamInfo?.autoJoin == true;
        applicants.ScrollToStartIfNew();
    }

    protected override void AskServer() => Control.GetApplyList();

    protected override void HandleBeforeCloseView()
    {
        if (TeamInfoView.Existing is { IsOpened: true } info) info.UpdateAuto();
    }

    protected override void Fill() => applicants.Show(TeamMode.Instance.ApplyList, static (row, player) =>
    {
        row.Player(player.name, player.job, TeamRows.Level(player.lvl, "TeamAppliedListView_100"));
        row.OnClick("btn_agree", () => Control.AnswerApply(player.id, true));
        row.OnClick("btn_refuse", () => Control.AnswerApply(player.id, false));
    });
}

namespace com.game.module.Team;

/// <summary>An invitation waits, or somebody asks to join.</summary>
internal sealed class TeamNotice() : NoticeButton(Notice.teamTips)
{
    protected override bool IsWanted => TeamMode.Instance.ShowIvite;

    protected override void Open()
    {
        if (TeamMode.Instance.InviteList.Count > 0) TeamBeInviteView.Instance.OpenView();
        else TeamAppliedListView.Instance.OpenView();
    }
}

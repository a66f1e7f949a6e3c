namespace com.game.module.Team;

/// <summary>The invitations that wait for the player's answer.</summary>
public sealed partial class TeamBeInviteView : WindowView<TeamBeInviteView>
{
    [Child] private Button btn_clear;
    [Child("teamlist/grid")] private RowList invitations;

    public override string url => "UI/team/TeamBeInviteView.assetbundle";

    protected override void Init() => btn_clear.onClick = _ => Forget(static _ => true);

    /// <summary>The last answer closes it, and so does a team: it ends all other invitations.</summary>
    protected override void Fill()
    {
        if (TeamMode.Instance.InviteList.Count == 0)
        {
            CloseView();
            return;
        }
        invitations.Show(TeamMode.Instance.InviteList, (row, invitation) =>
        {
            row.Player(invitation.name, invitation.job, $"Lv.{invitation.lvl}");
            row.Text("target", invitation.mapId == 0 ? Word("TeamInfoView_100") : TeamMode.MapOf(invitation.mapId)?.name);
            row.OnClick("btn_agree", () => Answer(invitation, agree: true));
            row.OnClick("btn_refuse", () => Answer(invitation, agree: false));
        });
    }

    private void Answer(TeamInviteMsg_50_4 invitation, bool agree)
    {
        if (agree) TeamControl.Instance.AgreeInvite(invitation.teamId, invitation.mapId);
        else TeamControl.Instance.TeamRejectInvite(invitation.teamId, invitation.roleId);
        Forget(other => other.teamId == invitation.teamId);
    }

    private void Forget(Predicate<TeamInviteMsg_50_4> which)
    {
        TeamMode.Instance.InviteList.RemoveAll(which);
        Fill();
    }
}

namespace com.game.module.Team;

/// <summary>What one can do with a team mate. It lies in the template of <see cref="TeamInfoView"/>.</summary>
[InTemplate("UI/team/TeamInfoView.assetbundle", "social")]
public sealed class TeamMemberSocialView : BaseView<TeamMemberSocialView>
{
    private ulong roleId;

    public void OpenView(ulong roleId)
    {
        this.roleId = roleId;
        if (gameObject != null) OpenView();
    }

    protected override void HandleAfterOpenView() => PlayerActions.Bind(gameObject!, roleId, CloseView);
}

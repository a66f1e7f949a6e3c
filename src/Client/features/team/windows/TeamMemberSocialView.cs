namespace com.game.module.Team;

/// <summary>What one can do with a team mate. It lies in the template of <see cref="TeamInfoView"/>.</summary>
[InTemplate("UI/team/TeamInfoView.assetbundle", "social")]
public sealed partial class TeamMemberSocialView : BaseView<TeamMemberSocialView>
{
    [Child] private Button btn_close;

    private ulong roleId;

    public void OpenView(ulong roleId)
    {
        this.roleId = roleId;
        if (gameObject != null) OpenView();
    }

    protected override void Init() => btn_close.onClick = _ => CloseView();

    protected override void HandleAfterOpenView() => PlayerActions.Bind(gameObject!, roleId, "", CloseView);
}

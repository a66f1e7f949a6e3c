/*
 * Hosts the property page and the paper doll of another player in one window. OpenView with an id
 * opens no window for that player but sends a request; UpdatePlayerInfo then opens the window, or
 * refreshes the page if it is already open. Closing takes both panels down and drops the loaded
 * attributes.
 */
namespace com.game.module.Role;

/// <summary>Another player's sheet: the character window with nothing but its first page. It opens when the server has answered.</summary>
public sealed partial class OtherInfoView : WindowView<OtherInfoView>
{
    private const float Shift = -15;

    [Child("left")] private SceneObject tabs;
    [Child("bg/title_bg/title")] private Label title;
    [Child("Property")] private SceneObject property;

    public override string url => RoleView.Template;

    public void OpenView(ulong playerId)
    {
        if (playerId == MeVo.instance.Id) RoleView.Instance.OpenProView();
        else RoleControl.Instance.RequestOtherInfo(playerId);
    }

    /// <summary>
    /// Existing may be null, so a call while there is no doll does nothing.
    /// </summary>
    public void UpdateEquipInfo() => OtherEquipList.Existing?.updatePanel();

    public void UpdatePlayerInfo()
    {
        if (IsOpened) OtherPropertyView.Existing?.updatePanel();
        else OpenView();
    }

    protected override void Init()
    {
        tabs.SetActive(false);
        title.Text = Word("OtherInfoView.Title");
        // The page gets its host here, before HandleAfterOpenView opens it.
        OtherPropertyView.Instance.HostIn(property);
        transform!.LocalPosition = transform.LocalPosition with { X = Shift };
    }

    protected override void HandleAfterOpenView()
    {
        OtherPropertyView.Instance.OpenView();
        OtherEquipList.Instance.OpenView(property);
        // Paired with the call in HandleBeforeCloseView that shows the model again; change both
        // together.
        TeamCopyMatchView.Existing?.ShowModel(false, 0);
    }

    protected override void HandleBeforeCloseView()
    {
        OtherEquipList.Existing?.CloseView();
        OtherPropertyView.Existing?.CloseView();
        TeamCopyMatchView.Existing?.ShowModel(true, 2);
        if (TeamCopyMatchView.Existing is { IsOpened: true } && ChatView.Existing is { IsOpened: true } chat) chat.CloseView();
        RoleMode.Instance.otherAttr = null;
    }
}

/*
 * Opens a menu at the pointer and ties its buttons to one player through PlayerActions. OpenView
 * stores id and name before it opens the panel, because HandleAfterOpenView reads them to fill the
 * name and bind the buttons.
 */
namespace com.game.module.Role;

/// <summary>A small menu beside a player's name in a list.</summary>
public sealed partial class PlayerMenuView : BaseView<PlayerMenuView>
{
    [Child("diban")] private Sprite bg;
    [Child("name")] private Label labName;

    private ulong playerId;
    private string playerName = "";

    public override string url => "UI/Role/PlayerMenuView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override ViewType viewType => ViewType.CityView;
    public override bool isDestroy => true;
    public override bool IsAdaptive => true;

    public void OpenView(ulong playerId, string name)
    {
        // The player's own name opens no menu.
        if (playerId == MeVo.instance.Id) return;
        this.playerId = playerId;
        playerName = name;
        // The pointer is a screen position, while the panel is placed in the world space of the UI
        // camera, so it is converted first.
        var pointer = ViewTree.uiCamera.ScreenToWorld(new(App.Input.Pointer, 0));
        SetClickWorldPos(pointer.X, pointer.Y);
        OpenView();
    }

    protected override float GetPanelWidth() => bg.Width;

    protected override float GetPanelHeight() => bg.Height;

    protected override void HandleAfterOpenView()
    {
        labName.Text = Label.Verbatim(playerName);
        PlayerActions.Bind(gameObject!, playerId, CloseView);
    }
}

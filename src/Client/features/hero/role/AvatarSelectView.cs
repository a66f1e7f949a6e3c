namespace com.game.module.Role;

/// <summary>Asks where a picture is to come from: for the player's own portrait, or for whoever has opened it with a callback.</summary>
public sealed partial class AvatarSelectView : WindowView<AvatarSelectView>
{
    [Child] private Grid grid;
    [Child("grid/btn_photo")] private Button btn_photo;
    [Child("grid/btn_camera")] private Button btn_camera;
    [Child("grid/btn_delete")] private Button btn_delete;

    private Main.PhotoCallBackDelegate? pcbCallback;
    private string? fileName;

    public override string url => "UI/Love/AvatarSelectPanel.assetbundle";

    /// <param name="pcbCallback">Is told the path of the picture.</param>
    /// <param name="fileName">The name under which it is kept.</param>
    public void OpenView(Main.PhotoCallBackDelegate? pcbCallback, string? fileName)
    {
        this.pcbCallback = pcbCallback;
        this.fileName = fileName;
        OpenView();
    }

    protected override void Init()
    {
        Offer(btn_photo, () => Pick("TakePhoto"));
        Offer(btn_camera, () => Pick("takeCamera"));
        Offer(btn_delete, RoleMode.Instance.DeleteMyAvatar);
        btn_camera.SetActive(false);
        btn_delete.SetActive(pcbCallback == null);
        grid.Reposition();
    }

    private void Pick(string source) => AppNet.main.OpenCamera(pcbCallback, string.IsNullOrEmpty(fileName) ? $"{MeVo.instance.Id}" : fileName, source);

    private void Offer(Button button, Action choice) => button.onClick = _ =>
    {
        choice();
        CloseView();
    };
}

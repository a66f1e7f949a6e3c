namespace com.game.module.Community;

/// <summary>One picture, large. It opens when the picture is there, which may have to be fetched first.</summary>
public sealed partial class CommunityShowTextureView : WindowView<CommunityShowTextureView>
{
    private const int Largest = 500;

    [Child] private UIWidgetContainer mask;
    [Child("texture")] private Picture picture;

    private const float PictureSeconds = 60;

    private Texture? texture;
    private string file = "";

    public override string url => "UI/Community/CommunityShowTextureView.assetbundle";

    public void OpenView(string path)
    {
        WaitingView.Instance.Hold(this, patience: PictureSeconds);
        LoadFilePath(path, () => AliyunHelper.Instance.AsyncGetObject(path, _ => LoadFilePath(path, GiveUp), 0, 0, failed: GiveUp));
    }

    protected override void Init() => mask.onClick = _ => CloseView();

    protected override void HandleAfterOpenView()
    {
        WaitingView.Instance.Release(this);
        if (texture == null)
        {
            CloseView();
            return;
        }
        var side = Math.Max(texture.Width, texture.Height);
        var shown = Math.Min(side, Largest);
        picture.Texture = texture;
        picture.Width = texture.Width * shown / side;
        picture.Height = texture.Height * shown / side;
    }

    protected override void HandleBeforeCloseView()
    {
        if (texture != null) SharedPictures.Release(file);
        picture.Texture = texture = null;
    }

    private static void GiveUp()
    {
        WaitingView.Instance.Release(Instance);
        MessageManager.ShowError(Word("CommunityShowTextureView.Lost"));
    }

    /// <param name="unreadable">The file is missing or damaged.</param>
    private static void LoadFilePath(string path, Action unreadable) => Routines.Start(null, SharedPictures.Take("file://" + path, loaded =>
    {
        if (loaded == null)
        {
            unreadable();
            return;
        }
        Instance.texture = loaded;
        Instance.file = "file://" + path;
        Instance.OpenView();
    }));
}

namespace com.game.module.Community;

/// <summary>A place for one picture of the moment that is being written.</summary>
public sealed class SendImgItem
{
    private readonly Picture uiTexture;
    private readonly UIWidgetContainer wcClose;
    private readonly Lifetime page;
    private bool holdsTexture;

    public SendImgItem(SceneObject obj, Lifetime page)
    {
        uiTexture = obj.Get<Picture>("img")!;
        wcClose = obj.Get<UIWidgetContainer>("close")!;
        this.page = page;
        obj.Get<UIWidgetContainer>("add")!.onClick = _ => OnAdd();
        wcClose.onClick = _ => OnClose();
        OnClose();
    }

    /// <summary>Where the picture lies on this machine; none while the place is empty.</summary>
    public string? textureUrl { get; private set; }

    public string fileName { get; private set; } = "";

    public void OnAdd()
    {
        OnClose();
        if (RoleMode.CheckMayUpload()) AvatarSelectView.Instance.OpenView(SelectImgCallBack, fileName = CommunityDynamicsView.GuidTo16String());
    }

    public void OnClose()
    {
        if (holdsTexture) SharedPictures.Release("file://" + textureUrl);
        textureUrl = null;
        uiTexture.Texture = null;
        holdsTexture = false;
        uiTexture.Object.SetActive(false);
        wcClose.SetActive(false);
    }

    public void SelectImgCallBack(string url)
    {
        if (uiTexture.IsDestroyed) return; // the page was closed while the player chose
        textureUrl = url;
        wcClose.SetActive(true);
        page.Run(SharedPictures.Take("file://" + url, texture =>
        {
            if (texture == null) return;
            if (textureUrl != url) SharedPictures.Release("file://" + url);
            else
            {
                uiTexture.Texture = texture;
                holdsTexture = true;
            }
            uiTexture.Object.SetActive(holdsTexture);
        }));
    }
}

/*
 * Shows a copy of a loaded sign-in screen under the view tree and passes button presses on as
 * platform words. openView builds the copy and sets up its buttons, SetClickDelegate supplies the
 * receiver, and closeView destroys the copy.
 */
namespace com.game.account;

/// <summary>The picture with the platform's sign-in buttons, before any panel of the game is there.</summary>
public sealed class SDKLoginView
{
    public const string url = "UI/Login/SDKLoginView.assetbundle";

    private SceneObject? obj;
    private Action<string>? clickDelegate;

    public static SDKLoginView Instance { get; } = new();

    public static string SDKLoginBg =>
        $"EffectResource/TARNIS/UI/30015/{(ClientUpdate.login_bg == "" ? "30015" : ClientUpdate.login_bg)}.assetbundle";

    public bool IsOpen() => obj.Exists && obj.ActiveInWorld;

    public void openView(SceneObject view, EngineObject? bgTexture)
    {
        // Removes an earlier copy first; otherwise opening twice would leave the old one on screen
        // with nothing referring to it.
        closeView();
        obj = SceneObject.Copy(view, ViewTree.go);
        if (obj.Get<Picture>("bg/bg") is { } background)
        {
            background.Texture = bgTexture as Texture;
            background.MakePixelPerfect();
        }
        if (obj.Get<Picture>("logo") is { } logo) logo.Texture = BuiltIn.Picture(Path.ChangeExtension(UrlUtils.GetLogoUrl(), null));
        // The delegate is read at the press, not here, so SetClickDelegate may be called after
        // openView; until then a press does nothing.
        SetUp("btn_qq", GameConst.IsYingYongBao, () => clickDelegate?.Invoke("qq"));
        SetUp("btn_wx", GameConst.IsYingYongBao, () => clickDelegate?.Invoke("wx"));
        SetUp("btn_login", true, () => clickDelegate?.Invoke("other"));
        SetUp("btn_quit", false, App.Quit);
        SetUp("btn_age", GameConst.isOneStore, null);
        obj.SetLayer(Layers.TopUI);
        AppStart.Setlog("a4", 1, "", GameConst.LOAD_STEP_URL, true);
    }

    /// <summary>Who signs in when a button is pressed, told the platform that it names.</summary>
    public void SetClickDelegate(Action<string> handler) => clickDelegate = handler;

    public void closeView()
    {
        obj?.Destroy();
        obj = null;
    }

    private void SetUp(string name, bool isShown, Action? click)
    {
        // A screen without this button is accepted and the setup skipped, but obj must already be
        // set.
        if (obj!.Get<Button>(name) is not { } button) return;
        button.Object.SetActive(isShown);
        button.onClick = _ => click?.Invoke();
    }
}

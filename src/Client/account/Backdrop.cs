namespace com.game.account;

/// <summary>An effect that fills the screen behind a panel, such as the valley behind the sign-in.</summary>
public sealed class Backdrop
{
    private const int BehindPanels = 5;

    private SceneObject? shown;
    private bool isWanted;

    public void Show(string effectId)
    {
        isWanted = true;
        AssetManager.Instance.LoadAsset<SceneObject>(UrlUtils.GetUIEffectUrl(effectId), effect =>
        {
            shown?.Destroy();
            shown = null;
            if (effect == null || !isWanted) return;
            shown = SceneObject.Copy(effect);
            shown.SetLayer(Layers.LowUI);
            Watch(shown);
        });
    }

    public void Hide()
    {
        isWanted = false;
        shown?.Destroy();
        shown = null;
    }

    /// <summary>Such effects are made for a view of two units from bottom to top.</summary>
    private static void Watch(SceneObject effect)
    {
        var camera = new SceneObject("backdrop camera", effect).Add<Camera>();
        camera.Size = 1;
        camera.Depth = BehindPanels;
        camera.Mask = Layers.Mask(Layers.LowUI);
        camera.Clear = ClearKind.ColorAndDepth;
        camera.Transform.Position = new(0, 0, -10);
    }
}

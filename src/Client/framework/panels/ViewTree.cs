namespace com.game.Public.core;

/// <summary>The three roots under which panels hang, and the cameras that draw them.</summary>
public static class ViewTree
{
    /// <summary>The normal root; the other two hang below it.</summary>
    public static SceneObject go = null!;
    public static SceneObject battle = null!;
    public static SceneObject city = null!;
    public static Camera uiCamera = null!;

    /// <summary>Draws the models that panels show.</summary>
    public static Camera modelCamera = null!;

    /// <summary>Builds the roots of the interface below the main object.</summary>
    public static void Build(SceneObject driver)
    {
        driver.SurvivesSceneChange = true;
        var root = UIRoot.Create("uiroot(Clone)").Object;
        root.SetParent(driver);
        go = Below(root, "viewtree", Layers.UI);
        battle = Below(go, "battle", Layers.UI);
        city = Below(go, "city", Layers.UI);
        uiCamera = Camera.ForLayer(Layers.UI)!;
        modelCamera = Below(root, "mode camera", Layers.Mode).Add<Camera>();
        modelCamera.Transform.Position = uiCamera.Transform.Position;
        modelCamera.Depth = uiCamera.Depth + 1;
        modelCamera.Mask = Layers.Mask(Layers.Mode);
        modelCamera.Far = uiCamera.Far;
        Below(Below(go, "hudview", Layers.UI), "mountpoint", Layers.UI);
        Viewport.go = Below(root, "viewport", Layers.Viewport);
    }

    /// <summary>The logo is seen until the first screen stands.</summary>
    public static void ShowLogo()
    {
        var logo = Below(go, "Logo", Layers.UI);
        logo.Add<Panel>();
        var picture = logo.Add<Picture>();
        picture.Texture = BuiltIn.Picture("UI/Login/logo/pelbra_logo_a");
        picture.MakePixelPerfect();
    }

    /// <summary>For who cannot get beyond the logo: its letters need no bundle.</summary>
    public static void TellBelowLogo(string text)
    {
        if (go.Find("Logo") is not { } logo) return;
        var label = Below(logo, "info", Layers.UI).Add<Label>();
        label.Overflow = Overflow.Free;
        label.Text = text;
        label.Transform.LocalPosition = new(0, -120, 0);
    }

    private static SceneObject Below(SceneObject parent, string name, int layer) => new(name, parent) { Layer = layer };

    public static SceneObject RootOf(ViewType type) => type switch
    {
        ViewType.BattleView => battle,
        ViewType.CityView => city,
        _ => go,
    };

    public static bool IsRoot(SceneObject? parent) => parent != null && (parent == go || parent == battle || parent == city);

    /// <summary>Front bands are drawn by cameras of their own.</summary>
    public static void PutOnLayer(SceneObject root, ViewLayer layer)
    {
        if (layer is ViewLayer.HighLayer or ViewLayer.TopLayer) root.SetLayer(Layers.Viewport);
        if (layer is ViewLayer.TopUILabyer) root.SetLayer(Layers.TopUI);
    }
}

/// <summary>The root of toasts and floating tips, in front of the panels.</summary>
public static class Viewport
{
    public static SceneObject go = null!;
}

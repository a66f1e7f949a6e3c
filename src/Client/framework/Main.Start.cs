namespace com.game;

// The main initialisation: the roots of the interface and the main object's place.
public sealed partial class Main
{
    /// <summary>The name under which the host and scripts find the main object.</summary>
    public const string DriverName = "driver";

    /// <summary>Makes the main object with the interface's roots below it.</summary>
    public static Main Create()
    {
        var driver = new SceneObject(DriverName) { SurvivesSceneChange = true };
        AppNet.main = driver.Add<Main>();
        BuildRoots(driver);
        GameConfig.initMoneyMode();
        AppNet.main.isMainInit = true;
        return AppNet.main;
    }

    private static void BuildRoots(SceneObject driver)
    {
        var root = UIRoot.Create("uiroot(Clone)").Object;
        root.SetParent(driver);
        ViewTree.go = Below(root, "viewtree", Layers.UI);
        ViewTree.battle = Below(ViewTree.go, "battle", Layers.UI);
        ViewTree.city = Below(ViewTree.go, "city", Layers.UI);
        ViewTree.uiCamera = Camera.ForLayer(Layers.UI)!;
        Below(Below(ViewTree.go, "hudview", Layers.UI), "mountpoint", Layers.UI);
        Viewport.go = Below(root, "viewport", Layers.Viewport);
    }

    private static SceneObject Below(SceneObject parent, string name, int layer) => new(name, parent) { Layer = layer };
}

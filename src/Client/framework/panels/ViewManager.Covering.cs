namespace com.game.Public.core;

// A full-screen panel hides what it covers, the name plates and the scene's camera.
public static partial class ViewManager
{
    private const string HudPath = "driver/uiroot(Clone)/viewtree/hudview";

    /// <summary>The root of name plates and health bars.</summary>
    public static SceneObject? Hudview => field.Exists ? field : field = World.Find(HudPath);

    /// <summary>The open panel whose root an object is.</summary>
    public static IView? OpenViewOf(SceneObject root) => openViewList.Find(view => view.gameObject == root);

    /// <summary>Switches the camera that follows the player.</summary>
    public static void EnableMainCamera(bool enable)
    {
        if (MyCamera.Instance.Exists) MyCamera.Instance.Get<Camera>()?.Enabled = enable;
    }

    public static void HidePrevFullUI(IView topObj)
    {
        for (var i = openViewList.Count - 1; i >= 0; i--)
        {
            var view = openViewList[i];
            if (view.gameObject == null) Log.Error($"HidePrevFullUI ERROR:{topObj.url}  {view.GetType().Name}");
            else if (view.gameObject.Parent == null) Log.Error($"HidePrevFullUI ERROR2:{topObj.url}  {view.url}");
            else if (view != topObj && HangsOnRoot(view) && !Is(view, ViewTraits.StaysWhenCovered)) view.gameObject.SetActive(false);
        }
        Hudview?.SetLayer(Layers.Default);
    }

    /// <summary>The main screen, when it is open, is seen again whatever has covered it.</summary>
    public static void ShowMainScreen() => openViewList.Find(static view => Is(view, ViewTraits.KeepsItsPlace))?.gameObject?.SetActive(true);

    public static void ShowPrevFullUI()
    {
        for (var i = openViewList.Count - 1; i >= 0; i--)
        {
            var view = openViewList[i];
            if (view.gameObject is not { } root)
            {
                openViewList.RemoveAt(i);
                continue;
            }
            if (HangsOnRoot(view) && !Is(view, ViewTraits.NotShownAgain) && !MapControl.HidesForBattle(root)) root.SetActive(true);
            if (view.IsFullUI && root.Parent is { ActiveSelf: true }) return; // the next full-screen panel below covers the rest
        }
        Hudview?.SetLayer(Layers.UI);
        EnableMainCamera(true);
        CheckOpenStateTask();
    }
}

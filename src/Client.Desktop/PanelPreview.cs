/*
 * Shows one panel's template alone: it checks that the bundle exists and holds a SceneObject,
 * loads the interface art, sets up a backdrop and copies the template under a new UI root.
 */
using Lanternvale.Engine;
using Lanternvale.Engine.UI;
using Lanternvale.Looks;

namespace Lanternvale.Desktop;

/// <summary>Shows one panel's template by itself, without the game around it.</summary>
internal static class PanelPreview
{
    /// <summary>Opens "Bag/BagView" from UI/Bag/BagView.assetbundle.</summary>
    public static void Show(string name)
    {
        var file = Path.Combine(App.Platform.PackagedFolder, "UI", name + ".assetbundle");
        if (!File.Exists(file)) throw new ArgumentException($"there is no panel '{name}': {file} is missing");
        if (Bundle.Open(file).Main is not SceneObject template) throw new ArgumentException($"{file} holds no panel");
        InterfaceArt.Load();
        // With a mask of 0 this camera takes in no layer and only clears the screen to its colour.
        var backdrop = new SceneObject("backdrop").Add<Camera>();
        (backdrop.Mask, backdrop.Clear, backdrop.ClearColor) = (0, ClearKind.ColorAndDepth, Color.Bytes(52, 60, 72));
        SceneObject.Copy(template, UIRoot.Create().Object);
    }
}

/*
 * Opens interface panels from their bundles and loads the shared atlases and fonts once for all of
 * them. Open does the whole job for a panel that stands alone, while Template and Load also serve
 * callers that have their own interface root.
 */
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Looks;

/// <summary>Panels without the game, and the atlases and fonts that it always has at hand for them.</summary>
public static class InterfaceArt
{
    private static readonly string[] Addresses =
    [
        "UI/Common/common", "UI/Icon/CommonIcon/CommonIcon", "UI/Icon/CommonIcon/CommonIcon1", "UI/Icon/SkillIcon/SkillIcon",
        "UI/Icon/MonsterHeadIcon/MonsterHeadAtlas", "UI/Icon/TitleIcon/TitleIcon", "UI/Icon/ChatIcon/ChatAtlas",
        "UI/Icon/WardrobeIcon/Wardrobe", "UI/Experience/ExperienceAtlas", "UI/Font/SimHei", "UI/Font/W8", "UI/Font/SzFont/SzFont",
    ];

    /// <summary>
    /// Holds what was opened and also marks that loading is done.
    /// </summary>
    private static readonly List<EngineObject> Loaded = [];

    /// <summary>Opens a panel on an interface of its own, with a plain colour behind: "Bag/BagView" comes from UI/Bag/BagView.assetbundle.</summary>
    public static SceneObject Open(string panel)
    {
        // Comes first so that a wrong name throws before a camera or a root is made.
        var template = Template(panel);
        Load();
        var backdrop = new SceneObject("backdrop").Add<Camera>();
        // With an empty mask the camera draws no objects and only fills the window with its
        // colour.
        backdrop.Mask = 0;
        backdrop.Clear = ClearKind.ColorAndDepth;
        backdrop.ClearColor = Color.Bytes(52, 60, 72);
        return SceneObject.Copy(template, UIRoot.Create().Object);
    }

    public static SceneObject Template(string panel)
    {
        var file = Path.Combine(App.Platform.PackagedFolder, "UI", panel + ".assetbundle");
        if (!File.Exists(file)) throw new ArgumentException($"there is no panel '{panel}': {file} is missing");
        return Bundle.Open(file).Main as SceneObject ?? throw new ArgumentException($"{file} holds no panel");
    }

    public static void Load()
    {
        // Later calls return here; if no file at all was found, the next call tries again.
        if (Loaded.Count > 0) return;
        foreach (var address in Addresses)
        {
            var file = Path.Combine(App.Platform.PackagedFolder, address + ".assetbundle");
            // A missing atlas is only logged and the others still load, whereas a missing panel
            // throws.
            if (File.Exists(file)) Loaded.Add(Bundle.Open(file).Main!);
            else Log.Error($"{file} is missing: what it draws stays away");
        }
    }
}

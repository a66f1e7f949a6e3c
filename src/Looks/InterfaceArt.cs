using Lanternvale.Engine;

namespace Lanternvale.Looks;

/// <summary>The atlases that the game always has at hand, for panels and looks that are shown without it.</summary>
public static class InterfaceArt
{
    private static readonly string[] Addresses =
    [
        "UI/Common/common", "UI/Icon/CommonIcon/CommonIcon", "UI/Icon/CommonIcon/CommonIcon1", "UI/Icon/SkillIcon/SkillIcon",
        "UI/Icon/MonsterHeadIcon/MonsterHeadAtlas", "UI/Icon/TitleIcon/TitleIcon", "UI/Icon/ChatIcon/ChatAtlas",
        "UI/Icon/WardrobeIcon/Wardrobe", "UI/Experience/ExperienceAtlas",
    ];

    private static readonly List<EngineObject> Loaded = [];

    public static void Load()
    {
        if (Loaded.Count > 0) return;
        var files = Addresses.Select(address => Path.Combine(App.Platform.PackagedFolder, address + ".assetbundle"));
        Loaded.AddRange(files.Where(File.Exists).Select(file => Bundle.Open(file).Main!));
    }
}

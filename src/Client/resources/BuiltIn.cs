namespace com.game.manager;

/// <summary>Templates and texts that are part of the program itself: no update ever replaces them.</summary>
public static class BuiltIn
{
    public static SceneObject? Template(string? path) => Load(path) as SceneObject;

    public static TextAsset? Text(string? path) => Load(path) as TextAsset;

    public static Texture? Picture(string? path) => Load(path) as Texture;

    private static EngineObject? Load(string? path)
    {
        var file = Path.Combine(Files.PackagedFolder, $"{path}.assetbundle");
        return !string.IsNullOrEmpty(path) && Files.Exists(file) ? Bundle.Open(file).Main : null;
    }
}

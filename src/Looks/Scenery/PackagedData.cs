using com.game.manager;
using Lanternvale.Engine;

namespace Lanternvale.Looks.Scenery;

/// <summary>The texts and tables that came with the program, without the update that the game begins with.</summary>
internal static class PackagedData
{
    public static void Load()
    {
        LanguageManager.SetUp(Open(LanguageManager.URL).Text);
        foreach (var (file, read) in AssetManager.DataSets) read(Open(file).Bytes);
    }

    private static TextAsset Open(string file) => (TextAsset)Bundle.Open(Path.Combine(App.Platform.PackagedFolder, file)).Main!;
}

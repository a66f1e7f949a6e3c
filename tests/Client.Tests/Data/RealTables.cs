using com.game.manager;
using Lanternvale.Engine;

namespace Lanternvale.Tests.Data;

/// <summary>The design data of the project's own content.</summary>
internal static class RealTables
{
    public static void Load()
    {
        foreach (var (file, read) in AssetManager.DataSets)
            read(((TextAsset)Bundle.Open(Path.Combine(ContentBuilder.Content.Folder, file)).Main!).Bytes);
    }
}

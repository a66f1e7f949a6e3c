using com.world.bases;
using com.game.manager;
using Lanternvale.Engine;

namespace Lanternvale.PracticeServer;

/// <summary>The packed maps and tables of the game, read once. Before the content has been built there are none, and nobody meets anybody.</summary>
public static class GameContent
{
    /// <summary>Where the packed content lies: beside the program, or in the project that it was built from.</summary>
    public static string? Folder => FindIn(new(AppContext.BaseDirectory));

    private static readonly Lazy<Dictionary<uint, MapDataVo>> MapData = new(ReadMaps);
    private static readonly Lazy<Dictionary<string, OrderedDictionary<uint, object>>> Tables = new(() => Read("DesignData") is { } bytes ? SysDataRead.Read(bytes) : []);

    public static T? Row<T>(uint id) where T : class => Tables.Value.GetValueOrDefault(typeof(T).Name)?.GetValueOrDefault(id) as T;

    public static IEnumerable<T> Rows<T>() where T : class => Tables.Value.GetValueOrDefault(typeof(T).Name)?.Values.Cast<T>() ?? [];

    /// <summary>The ground of one phase of a map; the first is 1.</summary>
    public static MapDataVo? Map(uint id, int phase = 1) =>
        Row<SysMapVo>(id)?.resource.Split(']').ElementAtOrDefault(phase - 1) is { } entry && Numbers(entry) is [var data, ..]
            ? MapData.Value.GetValueOrDefault(data) : null;

    private static Dictionary<uint, MapDataVo> ReadMaps()
    {
        if (Read("MapData") is not { } bytes) return [];
        var read = MapRead.Read(bytes);
        var maps = (Dictionary<uint, MapDataVo>)read["map"];
        var grids = (Dictionary<uint, byte[,]>)read["tile"];
        foreach (var map in maps.Values) map.tiles = grids[map.imageLinkId];
        return maps;
    }

    private static byte[]? Read(string set) => (Asset($"Design/{set}") as TextAsset)?.Bytes;

    /// <summary>The main asset of a bundle, by its address without the ending.</summary>
    internal static EngineObject? Asset(string address) =>
        Folder is { } folder && Path.Combine(folder, address + ".assetbundle") is var file && File.Exists(file) ? Bundle.Open(file).Main : null;

    private static string? FindIn(DirectoryInfo? place)
    {
        if (place == null) return null;
        foreach (var folder in (ReadOnlySpan<string>)["content", "build/content"])
            if (File.Exists(Path.Combine(place.FullName, folder, ".made"))) return Path.Combine(place.FullName, folder);
        return FindIn(place.Parent);
    }
}

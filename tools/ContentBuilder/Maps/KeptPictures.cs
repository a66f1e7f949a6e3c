namespace Lanternvale.ContentBuilder.Maps;

/// <summary>
/// Painting a map takes a while, and most changes of the builder's code do not concern it: what was painted is kept until its map or
/// what paints it has changed.
/// </summary>
internal static class KeptPictures
{
    private static readonly string Folder = Path.Combine(Content.Project, "build", "painted");

    private static readonly string Painter = Code.Of("tools/ContentBuilder/Maps", "src/Engine/Assets");

    public static byte[] Get(string address, string key, Func<byte[]> make)
    {
        var name = address.Replace('/', '_');
        var kept = Path.Combine(Folder, $"{name}-{key}-{Painter}");
        if (File.Exists(kept)) return File.ReadAllBytes(kept);
        var painted = make();
        Directory.CreateDirectory(Folder);
        foreach (var old in Directory.GetFiles(Folder, $"{name}-*")) File.Delete(old);
        Builder.Write(kept, painted);
        return painted;
    }
}

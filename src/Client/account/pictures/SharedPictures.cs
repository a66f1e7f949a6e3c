using System.Collections;

namespace com.game.account;

/// <summary>Textures of pictures on this machine, each loaded once for all widgets that show it.</summary>
internal static class SharedPictures
{
    private static readonly Dictionary<string, (Texture Texture, int Users)> Loaded = [];
    private static readonly HashSet<string> Loading = [];

    public static int Count => Loaded.Count;

    /// <summary>Loads the file, or waits for somebody who is loading it; then the taker has its texture, or nothing.</summary>
    public static IEnumerator Take(string file, Action<Texture?> taker)
    {
        while (Loading.Contains(file)) yield return null;
        if (!Loaded.ContainsKey(file))
        {
            Loading.Add(file);
            var call = HttpCall.Get(file);
            yield return call;
            Loading.Remove(file);
            if (call.Picture is not { } texture)
            {
                taker(null);
                yield break;
            }
            Loaded[file] = (texture, 0);
        }
        var (picture, users) = Loaded[file];
        Loaded[file] = (picture, users + 1);
        taker(picture);
    }

    public static void Release(string file)
    {
        if (!Loaded.TryGetValue(file, out var known)) return;
        if (known.Users > 1) Loaded[file] = (known.Texture, known.Users - 1);
        else
        {
            Loaded.Remove(file);
            known.Texture.Unload();
        }
    }
}

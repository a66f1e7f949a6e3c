using System.Collections;

namespace com.game.account;

/// <summary>Textures of pictures on this machine, each loaded once for all widgets that show it.</summary>
internal static class SharedPictures
{
    /// <summary>For so many frames a taker waits for another's load, which may never end; then it loads the file itself.</summary>
    private const int Patience = 300;

    /// <summary>In pixels, across or down: no place shows more of a picture.</summary>
    private const int Largest = 2048;

    private static readonly Dictionary<string, (Texture Texture, int Users)> Loaded = [];
    private static readonly HashSet<string> Loading = [];

    /// <summary>Loads the file, or waits for somebody who is loading it; then the taker has its texture, or nothing.</summary>
    /// <param name="key">What it is shared and released by, where the file's name does not tell what is in it.</param>
    /// <param name="size">A small file may hold a picture that takes a hundred megabytes: so many pixels across or down are kept of it.</param>
    public static IEnumerator Take(string file, Action<Texture?> taker, string? key = null, int size = Largest)
    {
        key ??= file;
        for (var frames = 0; frames < Patience && Loading.Contains(key); frames++) yield return null;
        if (!Loaded.ContainsKey(key))
        {
            Loading.Add(key);
            var call = HttpCall.Get(file);
            yield return call;
            Loading.Remove(key);
            if (call.Picture is not { } texture)
            {
                taker(null);
                yield break;
            }
            Loaded.TryAdd(key, (PictureFile.Shrink(texture, size), 0));
        }
        var (picture, users) = Loaded[key];
        Loaded[key] = (picture, users + 1);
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

/*
 * Keeps decoded pixels by name, file length and content hash, so the same file is decoded once
 * while it stays known. With AreKept off it decodes directly; otherwise lookup, decoding and
 * storing run under one lock.
 */
namespace Lanternvale.Engine;

/// <summary>For a process that starts the game again and again: unpacking the same pictures anew would be most of its work.</summary>
internal static class UnpackedPictures
{
    private const long MostBytes = 400 << 20;

    private static readonly Dictionary<(string Name, int Length, int Hash), (int Width, int Height, byte[] Pixels)> Known = [];
    private static long _bytes;

    public static bool AreKept { get; set; }

    public static Texture Of(string name, ReadOnlySpan<byte> file)
    {
        if (!AreKept) return PictureFile.Decode(name, file);
        var hash = new HashCode();
        hash.AddBytes(file);
        var key = (name, file.Length, hash.ToHashCode());
        lock (Known)
        {
            if (Known.TryGetValue(key, out var known)) return new(name, known.Width, known.Height, known.Pixels);
            // Tested before the new picture is counted, so the total may pass the limit by one
            // picture; the next unknown one then empties everything.
            if (_bytes > MostBytes)
            {
                Known.Clear();
                _bytes = 0;
            }
            var picture = PictureFile.Decode(name, file);
            Known[key] = (picture.Width, picture.Height, picture.Pixels);
            _bytes += picture.Pixels.Length;
            return picture;
        }
    }
}

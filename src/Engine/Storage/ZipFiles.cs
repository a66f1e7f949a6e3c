using System.IO.Compression;
using System.Text;

namespace Lanternvale.Engine;

/// <summary>Unpacks archives into the persistent folder. Safe to use from workers.</summary>
public static class ZipFiles
{
    /// <summary>No sound archive of game data grows more than this; small ones may hold a little that does.</summary>
    private const long MostGrowth = 50, AlwaysAllowed = 1 << 20;

    /// <summary>
    /// Puts every entry below a folder, replacing files that are there, and reports the entries done out of all after each one.
    /// An archive with an entry that would land outside the folder, or that would fill the disk, is refused as a whole.
    /// </summary>
    public static void Extract(string archive, string folder, Action<int, int>? progress = null)
    {
        using var stream = Files.OpenRead(archive);
        using var zip = new ZipArchive(stream, ZipArchiveMode.Read, leaveOpen: false, Encoding.UTF8);
        var root = Files.WritableFolder(folder);
        foreach (var entry in zip.Entries)
            if (!Target(entry).StartsWith(root, StringComparison.Ordinal))
                throw new InvalidDataException($"the archive {archive} is refused: its entry '{entry.FullName}' leads outside the folder");
        if (zip.Entries.Sum(static entry => (decimal)entry.Length) is var size && size > AlwaysAllowed + MostGrowth * stream.Length)
            throw new InvalidDataException($"the archive {archive} is refused: its {stream.Length} bytes would become {size}");

        for (var done = 0; done < zip.Entries.Count; done++)
        {
            Unpack(zip.Entries[done]);
            progress?.Invoke(done + 1, zip.Entries.Count);
        }

        string Target(ZipArchiveEntry entry) => Path.GetFullPath(entry.FullName.Replace('\\', '/'), root);

        void Unpack(ZipArchiveEntry entry)
        {
            var target = Target(entry);
            if (entry.FullName.EndsWith('/')) Directory.CreateDirectory(target);
            else entry.ExtractToFile(Files.Writable(target), overwrite: true);
        }
    }
}

using System.Text;

namespace Lanternvale.Engine;

/// <summary>
/// The only way to files for the game: everything below the persistent folder may be read and written, the packaged folder
/// only read. Paths may be relative to the persistent folder, absolute, or "file://" addresses; one that leads outside is refused.
/// Safe to use from workers.
/// </summary>
public static class Files
{
    private const string AddressStart = "file://";

    public static string PersistentFolder => App.Platform.PersistentFolder;
    public static string PackagedFolder => App.Platform.PackagedFolder;

    public static bool Exists(string path) => File.Exists(Readable(path));

    public static long Length(string path) => new FileInfo(Readable(path)) is { Exists: true } file ? file.Length : 0;

    public static byte[] ReadBytes(string path) => File.ReadAllBytes(Readable(path));

    public static string ReadText(string path) => File.ReadAllText(Readable(path));

    /// <summary>The files under a folder, by their paths below it with "/" between the parts, in order of name.</summary>
    public static string[] List(string folder)
    {
        var root = Readable(folder);
        if (!Directory.Exists(root)) return [];
        var found = Directory.GetFiles(root, "*", SearchOption.AllDirectories);
        Array.Sort(found, StringComparer.Ordinal);
        return Array.ConvertAll(found, file => Path.GetRelativePath(root, file).Replace('\\', '/'));
    }

    /// <summary>Writes the whole file, with its folders. Until that is done the old content stays.</summary>
    public static void Write(string path, ReadOnlySpan<byte> bytes) => Replace(Writable(path), bytes);

    /// <summary>The same for a full path, which may lie outside the game's folders.</summary>
    internal static void Replace(string file, ReadOnlySpan<byte> bytes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        var fresh = $"{file}.{Environment.ProcessId}.{Environment.CurrentManagedThreadId}.new"; // two games may write at once
        try
        {
            using (var stream = File.Create(fresh))
            {
                stream.Write(bytes);
                stream.Flush(flushToDisk: true);
            }
            File.Move(fresh, file, overwrite: true);
        }
        finally { File.Delete(fresh); } // what found no room would only take up more
    }

    public static void Write(string path, string text) => Write(path, Encoding.UTF8.GetBytes(text));

    public static void Append(string path, ReadOnlySpan<byte> bytes)
    {
        using var stream = OpenAppend(path);
        stream.Write(bytes);
    }

    public static void Append(string path, string text) => Append(path, Encoding.UTF8.GetBytes(text));

    /// <summary>A stream that writes on at the file's end.</summary>
    public static Stream OpenAppend(string path)
    {
        var stream = new FileStream(Writable(path), FileMode.OpenOrCreate, FileAccess.Write, FileShare.Read);
        stream.Seek(0, SeekOrigin.End);
        return stream;
    }

    public static Stream OpenRead(string path) => File.OpenRead(Readable(path));

    public static void Delete(string path) => File.Delete(Resolve(path, PersistentFolder));

    /// <summary>Removes a folder with all that it holds, if there is one; the game's own stays.</summary>
    public static void DeleteFolder(string path)
    {
        var folder = new DirectoryInfo(Path.TrimEndingDirectorySeparator(Resolve(path, PersistentFolder)));
        if (folder.Exists && IsInside(folder.Parent!.FullName, PersistentFolder)) folder.Delete(recursive: folder.LinkTarget == null);
    }

    /// <summary>Removes all that a folder holds, and keeps the folder itself.</summary>
    public static void Wipe(string folder)
    {
        var root = new DirectoryInfo(Resolve(folder, PersistentFolder));
        if (!root.Exists) return;
        foreach (var below in root.GetDirectories()) below.Delete(recursive: below.LinkTarget == null);
        foreach (var file in root.GetFiles()) file.Delete();
    }

    /// <summary>The full path of a file to write; its folder is made when it is missing.</summary>
    internal static string Writable(string path)
    {
        var file = Resolve(path, PersistentFolder);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        return file;
    }

    /// <summary>The full path of a folder, made when it is missing, with a separator at its end.</summary>
    internal static string WritableFolder(string path)
    {
        var folder = Resolve(path, PersistentFolder);
        Directory.CreateDirectory(folder);
        return Path.TrimEndingDirectorySeparator(folder) + Path.DirectorySeparatorChar;
    }

    internal static string Readable(string path) => Resolve(path, PersistentFolder, PackagedFolder);

    private static string Resolve(string path, params ReadOnlySpan<string> roots)
    {
        if (path.StartsWith(AddressStart, StringComparison.Ordinal)) path = path[AddressStart.Length..];
        if (path.Contains('\0')) throw new UnauthorizedAccessException($"'{path.Replace('\0', '?')}' is no name of a file");
        var full = Path.GetFullPath(path, Path.GetFullPath(roots[0]));
        foreach (var root in roots)
            if (IsInside(full, root)) return full;
        throw new UnauthorizedAccessException($"'{path}' lies outside the folders that the game may use here: {string.Join(", ", roots.ToArray())}");
    }

    private static bool IsInside(string path, string folder)
    {
        var root = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder));
        return path.StartsWith(root, StringComparison.Ordinal) && (path.Length == root.Length || path[root.Length] == Path.DirectorySeparatorChar);
    }
}

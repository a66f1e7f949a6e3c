using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;

namespace Lanternvale.ContentBuilder;

/// <summary>The content folder that people edit. Files are named by their path below it, with forward slashes.</summary>
public sealed class Sources(string root)
{
    private readonly ConcurrentDictionary<string, byte[]> _hashes = new(StringComparer.Ordinal);
    private readonly ConcurrentDictionary<Type, object> _read = [];

    public string Root { get; } = Path.GetFullPath(root);

    /// <summary>The files below a folder that fit a pattern such as "*.xml", in order of their names.</summary>
    public IReadOnlyList<string> Files(string folder, string pattern)
    {
        var full = Path.Combine(Root, folder);
        if (!Directory.Exists(full)) return [];
        return [.. Directory.EnumerateFiles(full, pattern, SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(Root, file).Replace('\\', '/')).Order(StringComparer.Ordinal)];
    }

    public string FullPath(string file) => Path.Combine(Root, file);

    public string ReadText(string file) => File.ReadAllText(FullPath(file));

    /// <summary>What several kinds of content need is read once a build.</summary>
    public T Once<T>(Func<Sources, T> read) where T : class => (T)_read.GetOrAdd(typeof(T), _ => read(this));

    /// <summary>Changes whenever one of the files does, or one of the further texts.</summary>
    public string Hash(IEnumerable<string> files, params ReadOnlySpan<string> further)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.MD5);
        foreach (var file in files)
        {
            hash.AppendData(Encoding.UTF8.GetBytes(file));
            hash.AppendData(_hashes.GetOrAdd(file, name => MD5.HashData(File.ReadAllBytes(FullPath(name)))));
        }
        foreach (var text in further) hash.AppendData(Encoding.UTF8.GetBytes(text));
        return Convert.ToHexStringLower(hash.GetHashAndReset());
    }
}

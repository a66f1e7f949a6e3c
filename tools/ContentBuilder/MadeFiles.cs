using System.Collections.Concurrent;
using System.Text;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder;

/// <summary>Remembers from what each output file was made, its key and the code that made it, and a digest of what is in it.</summary>
internal sealed class MadeFiles
{
    private readonly ConcurrentDictionary<string, string> _keys = new(StringComparer.Ordinal);
    private readonly string _file;

    private MadeFiles(string file) => _file = file;

    public static MadeFiles Read(string file)
    {
        var made = new MadeFiles(file);
        if (!File.Exists(file)) return made;
        foreach (var line in File.ReadLines(file))
            if (line.Split('\t') is [var path, var key]) made._keys[path] = key;
        return made;
    }

    /// <summary>The file is there, and as it was made.</summary>
    public bool Has(Product product, string file) =>
        File.Exists(file) && _keys.GetValueOrDefault(product.Path) == KeyOf(product, File.ReadAllBytes(file));

    public void Add(Product product, byte[] bytes) => _keys[product.Path] = KeyOf(product, bytes);

    /// <summary>
    /// What is about to be made anew counts as not made, should the building end in the middle. The first time nothing is written:
    /// whoever finds a list takes the content for packed.
    /// </summary>
    public void Renew(List<Product> products)
    {
        if (_keys.IsEmpty || products.Count == 0) return;
        foreach (var product in products) _keys[product.Path] = "";
        Write();
    }

    /// <summary>Takes out, and names, the files that are no longer asked for.</summary>
    public List<string> Without(IEnumerable<Product> products)
    {
        var old = _keys.Keys.Except(products.Select(product => product.Path)).ToList();
        foreach (var path in old) _keys.TryRemove(path, out _);
        return old;
    }

    public void Write()
    {
        var lines = _keys.OrderBy(pair => pair.Key, StringComparer.Ordinal).Select(pair => $"{pair.Key}\t{pair.Value}\n");
        Builder.Write(_file, Encoding.UTF8.GetBytes(string.Concat(lines)));
    }

    public static string KeyOf(Product product) => $"{product.Key}-{Code.OfAll}";

    private static string KeyOf(Product product, byte[] bytes) => $"{KeyOf(product)}-{Digest.Md5(bytes)}";
}

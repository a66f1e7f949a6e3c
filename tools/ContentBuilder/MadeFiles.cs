using System.Collections.Concurrent;

namespace Lanternvale.ContentBuilder;

/// <summary>Remembers from what each output file was made: its key and the code that made it.</summary>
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

    public bool Has(Product product) => _keys.GetValueOrDefault(product.Path) == KeyOf(product);

    public void Add(Product product) => _keys[product.Path] = KeyOf(product);

    /// <summary>Takes out, and names, the files that are no longer asked for.</summary>
    public List<string> Without(IEnumerable<Product> products)
    {
        var old = _keys.Keys.Except(products.Select(product => product.Path)).ToList();
        foreach (var path in old) _keys.TryRemove(path, out _);
        return old;
    }

    public void Write() => File.WriteAllLines(_file, _keys.OrderBy(pair => pair.Key, StringComparer.Ordinal).Select(pair => $"{pair.Key}\t{pair.Value}"));

    public static string KeyOf(Product product) => $"{product.Key}-{Code.OfAll}";
}

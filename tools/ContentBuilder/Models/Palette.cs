using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Models;

/// <summary>
/// The named colours of a model, each running from a first colour to a second one. On the model's texture every name has a
/// column, so another texture is another look of the same body.
/// </summary>
public sealed class Palette
{
    private const int ColumnWidth = 4, Rows = 2;
    private readonly List<string> _names = [];
    private readonly Dictionary<string, (Color From, Color To)> _colors = new(StringComparer.Ordinal);

    public bool Has(string name) => _colors.ContainsKey(name);

    public IEnumerable<string> Names => _names;

    public void Set(string name, Color from, Color to)
    {
        if (!_colors.ContainsKey(name)) _names.Add(name);
        _colors[name] = (from, to);
    }

    public Palette Copy()
    {
        var copy = new Palette();
        foreach (var name in _names) copy.Set(name, _colors[name].From, _colors[name].To);
        return copy;
    }

    public System.Numerics.Vector2 UvOf(string name, float shade) =>
        new((_names.IndexOf(name) + 0.5f) / _names.Count, (0.5f + Math.Clamp(shade, 0, 1)) / Rows);

    public Texture Paint(string textureName)
    {
        var width = Math.Max(1, _names.Count) * ColumnWidth;
        var pixels = new byte[width * Rows * 4];
        for (var x = 0; x < _names.Count * ColumnWidth; x++)
        {
            var (from, to) = _colors[_names[x / ColumnWidth]];
            BitConverter.TryWriteBytes(pixels.AsSpan(x * 4), from.Pack());
            BitConverter.TryWriteBytes(pixels.AsSpan((width + x) * 4), to.Pack());
        }
        return new(textureName, width, Rows, pixels);
    }
}

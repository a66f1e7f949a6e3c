using Lanternvale.ContentBuilder.Models.Clips;

namespace Lanternvale.ContentBuilder.Models;

/// <summary>Finds and reads the model texts by name, wherever below the folder they lie, each once.</summary>
public sealed class ModelLibrary(string folder)
{
    private readonly Dictionary<string, string> _files = Directory.EnumerateFiles(folder, "*.*", SearchOption.AllDirectories)
        .Order(StringComparer.Ordinal).ToDictionary(path => Path.GetFileName(path), StringComparer.Ordinal);
    private readonly Dictionary<string, ModelScript> _models = new(StringComparer.Ordinal);
    private readonly HashSet<string> _open = new(StringComparer.Ordinal);

    public IEnumerable<string> ModelNames => _files.Keys.Where(file => file.EndsWith(".model", StringComparison.Ordinal)).Select(file => Path.GetFileNameWithoutExtension(file));

    public ModelScript Model(string name, Line? asked = null)
    {
        if (_models.TryGetValue(name, out var known)) return known;
        var lines = Lines(name + ".model", asked);
        if (!_open.Add(name)) throw asked!.Error($"'{name}' is based on itself");
        _models[name] = known = new ModelReader(this).Read(name, lines);
        _open.Remove(name);
        return known;
    }

    public Rig Rig(string name, Line asked) => RigFile.Read([.. Lines(name + ".rig", asked).Select(line => line.Restart())]);

    public void ReadClips(ClipFile into, string name, Line asked) => into.Read(Lines(name + ".clips", asked));

    private List<Line> Lines(string file, Line? asked)
    {
        if (!_files.TryGetValue(file, out var path))
            throw asked?.Error($"there is no {file} below {Path.GetFileName(folder)}") ?? new ContentError(folder, 0, $"there is no {file}");
        return Line.ReadFile(path, Path.GetRelativePath(Path.GetDirectoryName(Path.GetFullPath(folder))!, path));
    }
}

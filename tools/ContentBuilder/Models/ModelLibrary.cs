/*
 * Indexes the files below models by file name and reads them on demand. Models are kept once read,
 * so callers share one ModelScript and must not change it; a model based on another works on the
 * copy that Derive makes. Reading goes back and forth: ModelReader asks this library for the base
 * model, the rig and the effect files, and Effect builds the models that an effect names.
 */
using Lanternvale.ContentBuilder.Effects;
using Lanternvale.ContentBuilder.Models.Clips;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Models;

/// <summary>Finds and reads the model texts by name, wherever below content/models they lie, each once.</summary>
public sealed class ModelLibrary
{
    private readonly Sources _sources;
    private readonly Dictionary<string, string> _files = new(StringComparer.Ordinal);
    private readonly Dictionary<string, ModelScript> _models = new(StringComparer.Ordinal);
    private readonly HashSet<string> _open = new(StringComparer.Ordinal);

    public ModelLibrary(Sources sources)
    {
        _sources = sources;
        // The key is the file name with its ending, so hero.rig and hero.model may both exist, but
        // two hero.rig in different folders may not.
        foreach (var file in sources.Files("models", "*.*"))
            if (!_files.TryAdd(Path.GetFileName(file), file)) throw new ContentException(file, 1, $"{_files[Path.GetFileName(file)]} has the same name");
    }

    public IEnumerable<string> ModelNames =>
        _files.Keys.Where(file => file.EndsWith(".model", StringComparison.Ordinal)).Select(file => Path.GetFileNameWithoutExtension(file));

    /// <summary>The skeletons and clips, which many models share.</summary>
    public IEnumerable<string> RigFiles => _files.Values.Where(file => !file.EndsWith(".model", StringComparison.Ordinal));

    public ModelScript Model(string name, Line? asked = null)
    {
        // The lock guards the open names as well. A base model is read through this method on the
        // same thread, which may enter the lock again.
        lock (_models) return Read(name, asked);
    }

    private ModelScript Read(string name, Line? asked)
    {
        if (_models.TryGetValue(name, out var known)) return known;
        var lines = Lines(name + ".model", asked);
        // If a is based on b and b on a, reading b asks for a while it is still open, and the
        // error points to the line in b.
        if (!_open.Add(name)) throw asked!.Error($"'{name}' is based on itself");
        known = new ModelReader(this).Read(name, lines);
        // Derive copies this list, so a derived model also names the files of its bases, and its
        // key in ModelsKind changes with them.
        known.Files.Add(_files[name + ".model"]);
        _open.Remove(name);
        return _models[name] = known;
    }

    /// <summary>
    /// Read afresh for each call, since a bone line of a model changes the places in its rig
    /// directly.
    /// </summary>
    public Rig Rig(string name, Line asked) => RigFile.Read(Lines(name + ".rig", asked));

    public void ReadClips(ClipFile into, string name, Line asked) => into.Read(Lines(name + ".clips", asked));

    /// <summary>The file of an effect that a model or another text names.</summary>
    public string EffectFile(string name, Line asked)
    {
        var file = $"effects/{name}.effect";
        return File.Exists(_sources.FullPath(file)) ? file : throw asked.Error($"there is no content/{file}");
    }

    public SceneObject Effect(string file) => new EffectReader((name, line) => new ModelBuilder(this).Build(Model(name, line)))
        .Read(Path.GetFileNameWithoutExtension(file), Line.Read(_sources.ReadText(file), file));

    private List<Line> Lines(string file, Line? asked)
    {
        if (_files.TryGetValue(file, out var path)) return Line.Read(_sources.ReadText(path), path);
        var text = $"there is no {file} below content/models";
        throw asked?.Error(text) ?? new ContentException(file, 0, text);
    }
}

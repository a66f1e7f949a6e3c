using System.Text.Json;
using System.Text.Json.Serialization;

namespace Lanternvale.Engine;

/// <summary>
/// Values that outlive the program, by exact key: whole numbers, fractions and texts. They are written by <see cref="Save"/>, at the
/// latest some seconds after a change and at the end of the program; what was once saved survives a crash while saving. Of two programs
/// side by side each goes by what it knows, and writes only what it has changed itself.
/// </summary>
public sealed class SettingsStore(string file)
{
    private const double SecondsUntilSaved = 5;

    private readonly string path = Path.GetFullPath(file, Path.GetFullPath(Files.PersistentFolder));

    private Values? _values;
    private readonly HashSet<string> _changed = [];
    private double _changedAt = double.PositiveInfinity;

    private Values Known => _values ??= Load() ?? new();

    public int GetInt(string key, int otherwise = 0) => Known.Numbers.GetValueOrDefault(key, otherwise);

    public float GetFloat(string key, float otherwise = 0) => Known.Fractions.GetValueOrDefault(key, otherwise);

    public string GetText(string key, string otherwise = "") => Known.Texts.GetValueOrDefault(key, otherwise);

    public void SetInt(string key, int value) => Set(Known.Numbers, key, value);

    public void SetFloat(string key, float value) => Set(Known.Fractions, key, value);

    public void SetText(string key, string value) => Set(Known.Texts, key, value);

    public bool Has(string key) => Known.Numbers.ContainsKey(key) || Known.Fractions.ContainsKey(key) || Known.Texts.ContainsKey(key);

    public void Delete(string key)
    {
        if (Known.Numbers.Remove(key) | Known.Fractions.Remove(key) | Known.Texts.Remove(key)) MarkChanged(key);
    }

    /// <summary>Deletes the texts whose keys begin so.</summary>
    public void DeleteTexts(string beginning)
    {
        foreach (var key in Known.Texts.Keys.Where(key => key.StartsWith(beginning, StringComparison.Ordinal)).ToArray()) Delete(key);
    }

    public void Save()
    {
        if (double.IsPositiveInfinity(_changedAt)) return;
        _changedAt = double.PositiveInfinity;
        try
        {
            Files.Replace(path, JsonSerializer.SerializeToUtf8Bytes(Load() is { } saved ? WithChanges(saved) : Known, SettingsFormat.Default.Values));
            _changed.Clear();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"settings could not be saved to {path}: {error.Message}");
            _changedAt = Clock.RealTime; // the disk may have room again in a while
        }
    }

    internal void SaveWhenDue()
    {
        if (Clock.RealTime - _changedAt > SecondsUntilSaved) Save();
    }

    private void Set<T>(Dictionary<string, T> values, string key, T value)
    {
        if (values.TryGetValue(key, out var old) && EqualityComparer<T>.Default.Equals(old, value)) return;
        if (Has(key)) Delete(key); // it may have held another kind
        values[key] = value;
        MarkChanged(key);
    }

    private void MarkChanged(string key)
    {
        _changed.Add(key);
        _changedAt = Math.Min(_changedAt, Clock.RealTime);
    }

    private Values WithChanges(Values saved)
    {
        foreach (var key in _changed)
        {
            Take(key, Known.Numbers, saved.Numbers);
            Take(key, Known.Fractions, saved.Fractions);
            Take(key, Known.Texts, saved.Texts);
        }
        return saved;
    }

    private static void Take<T>(string key, Dictionary<string, T> from, Dictionary<string, T> to)
    {
        if (from.TryGetValue(key, out var value)) to[key] = value; else to.Remove(key);
    }

    private Values? Load()
    {
        if (!File.Exists(path)) return null;
        try { return JsonSerializer.Deserialize(new MemoryStream(File.ReadAllBytes(path)), SettingsFormat.Default.Values); } // a stream may begin with a mark
        catch (Exception error) when (error is JsonException or UnauthorizedAccessException)
        {
            var aside = DamagedFile.PutAside(path);
            Log.Error($"the settings file {path} cannot be read ({error.Message}); it was kept as {aside}, and counts no more");
            return null;
        }
    }

    internal sealed class Values
    {
        // A file may lack any of them.
        public Dictionary<string, int> Numbers { get; set => field = value ?? []; } = [];
        public Dictionary<string, float> Fractions { get; set => field = value ?? []; } = [];
        public Dictionary<string, string> Texts { get; set => field = value ?? []; } = [];
    }
}

[JsonSourceGenerationOptions(WriteIndented = true, NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals)]
[JsonSerializable(typeof(SettingsStore.Values))]
internal sealed partial class SettingsFormat : JsonSerializerContext;

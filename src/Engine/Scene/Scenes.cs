namespace Lanternvale.Engine;

/// <summary>An entry into a scene on its way; routines can wait for it.</summary>
public sealed class SceneEntry(string name) : IWaitable
{
    public string Name { get; } = name;
    public float Progress { get; internal set; }
    public bool IsDone => Progress >= 1;
}

/// <summary>
/// Changes the scene: what is not marked to survive goes, the new scene's objects come. Scenes are known by name;
/// a bundle makes its scenes known when it is opened.
/// </summary>
public static class Scenes
{
    private static readonly Dictionary<string, Action> Builders = new(StringComparer.Ordinal);
    private static SceneEntry? _entering;

    /// <summary>The scene entered last, "" at the start.</summary>
    public static string Current { get; private set; } = "";

    /// <summary>Makes a scene known; building it puts its objects into the world.</summary>
    public static void Add(string name, Action build) => Builders[name] = build;

    public static void Add(string name, SceneObject template) => Add(name, () => SceneObject.Copy(template, keepPose: true).Name = template.Name);

    public static void Remove(string name) => Builders.Remove(name);

    /// <summary>Begins to enter a scene; it stands some frames later. An entry under way gives way to a newer one.</summary>
    public static SceneEntry Enter(string name) => _entering = new(name);

    /// <summary>The same for a scene that comes as a template, such as out of a bundle.</summary>
    public static SceneEntry Enter(string name, SceneObject template)
    {
        Add(name, template);
        return Enter(name);
    }

    internal static void Step()
    {
        if (_entering is not { } entry) return;
        if (entry.Progress == 0) // a frame to show that something is being loaded
        {
            entry.Progress = 0.5f;
            return;
        }
        _entering = null;
        Build(entry);
    }

    private static void Build(SceneEntry entry)
    {
        World.Clear();
        Current = entry.Name;
        try
        {
            if (Builders.TryGetValue(entry.Name, out var build)) build();
            else Log.Error($"there is no scene '{entry.Name}'; the world stays empty");
        }
        catch (Exception error) { Log.Exception(error, $"entering the scene {entry.Name}"); }
        entry.Progress = 1;
    }

    internal static void Reset()
    {
        Builders.Clear();
        _entering = null;
        Current = "";
    }
}

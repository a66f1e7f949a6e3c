namespace Lanternvale.Engine;

/// <summary>The one tree of everything that lives, and its frame.</summary>
public static class World
{
    internal static readonly List<SceneObject> RootList = [];

    public static IReadOnlyList<SceneObject> Roots => RootList;

    /// <summary>The object at an absolute path such as "driver/uiroot(Clone)/viewtree", or the first active one of a plain name.</summary>
    public static SceneObject? Find(string path)
    {
        var slash = path.IndexOf('/');
        var first = slash < 0 ? path : path[..slash];
        foreach (var root in RootList)
            if (root.Name == first && root.Find(slash < 0 ? "" : path[(slash + 1)..]) is { } found) return found;
        return slash < 0 ? FindAnywhere(RootList, at => at.Name == path) : null;
    }

    /// <summary>The first active object with a tag.</summary>
    public static SceneObject? FindTagged(string tag) => FindAnywhere(RootList, at => at.Tag == tag);

    /// <summary>Destroys what belongs to the old scene; what is marked to survive stays.</summary>
    public static void Clear()
    {
        foreach (var root in RootList.ToArray())
            if (!root.SurvivesSceneChange) root.Destroy();
    }

    /// <summary>One frame of game logic: components, routines and timers, then tweens, then poses, then late steps.</summary>
    public static void Step()
    {
        MainThread.RunPosted();
        Scenes.Step();
        Timers.Step();
        Lifecycle.Step();
        Routines.Step();
        Tweens.Step();
        Lifecycle.StepTweens();
        Stepping?.Invoke();
        Lifecycle.LateStep();
    }

    /// <summary>Runs between the steps and the late steps of every frame: animation poses hang here.</summary>
    public static event Action? Stepping;

    /// <summary>Forgets everything, as at the start of the program.</summary>
    internal static void Reset()
    {
        while (RootList.Count > 0) RootList[^1].Destroy(); // also what is made while others end
        Lifecycle.Reset();
        Routines.Reset();
        Timers.Reset();
        Tweens.Reset();
        Scenes.Reset();
        TemplatePool.Reset();
        MainThread.Reset();
    }

    internal static void AddRoot(SceneObject root) => RootList.Add(root);

    internal static void RemoveRoot(SceneObject root) => RootList.Remove(root);

    private static SceneObject? FindAnywhere(List<SceneObject> objects, Predicate<SceneObject> match)
    {
        foreach (var at in objects)
        {
            if (!at.ActiveInWorld) continue;
            if (match(at)) return at;
            if (FindAnywhere(at.ChildList, match) is { } below) return below;
        }
        return null;
    }
}

using System.Collections;

namespace com.game.Public.core;

/// <summary>A routine that can be paused, stopped and chained with animations.</summary>
public sealed class CoroutineTask : IPlay
{
    private readonly RoutineTask task;

    public CoroutineTask(IEnumerator routine, bool autoStart)
    {
        task = new(routine);
        task.Finished += TaskFinished;
        if (autoStart) Start();
    }

    /// <summary>Told at the end: whether the routine was stopped before its own end.</summary>
    public event Action<bool>? Finished;

    public CallbackList OnEnd { get; } = new();
    public bool Running => task.Running;
    public bool Paused => task.Paused;

    public void Start() => task.Start();
    public void Begin() => Start();
    public void Stop() => task.Stop();
    public void Pause() => task.Pause();
    public void Unpause() => task.Unpause();

    private void TaskFinished(bool manual)
    {
        Finished?.Invoke(manual);
        OnEnd.Run();
    }
}

/// <summary>Hosts the routines that are started by the name of their method: add such methods in a part of this class.</summary>
public sealed partial class CoroutineBehaviour : Component;

/// <summary>The routines of the features, so that they can be paused and stopped together.</summary>
public static class CoroutineManager
{
    private static readonly List<CoroutineTask> taskList = [];
    private static CoroutineBehaviour? behaviour;

    public static CoroutineTask StartCoroutine(IEnumerator routine, bool autoStart = true)
    {
        var task = new CoroutineTask(routine, autoStart: false);
        taskList.Add(task);
        task.OnEnd.Add(() => taskList.Remove(task));
        if (autoStart) task.Start();
        return task;
    }

    public static Routine StartCoroutine(string methodName, object? value = null)
    {
        if (!behaviour.Exists) behaviour = new SceneObject(nameof(CoroutineManager)) { SurvivesSceneChange = true }.Add<CoroutineBehaviour>();
        return Routines.Start(behaviour, methodName, value);
    }

    public static void StopCoroutine(string methodName)
    {
        if (behaviour.Exists) Routines.Stop(behaviour, methodName);
    }

    public static void StopCoroutine(CoroutineTask t)
    {
        t.Stop();
        taskList.Remove(t);
    }

    public static void PauseCoroutine(CoroutineTask t) => t.Pause();

    public static void ResumeCoroutine(CoroutineTask t) => t.Unpause();

    public static void PauseAllCoroutine()
    {
        foreach (var task in taskList.ToArray()) task.Pause();
    }

    public static void ResumeAllCoroutine()
    {
        foreach (var task in taskList.ToArray()) task.Unpause();
    }

    public static void StopAllCoroutine()
    {
        foreach (var task in taskList.ToArray()) task.Stop();
        taskList.Clear();
    }
}

using System.Reflection;

namespace com.game.module.Tasks;

public enum HandIn { Sent, Confirmed }

/// <summary>On a static method without arguments: it runs when this task is handed in.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class TaskStepAttribute(uint taskId, HandIn when = HandIn.Confirmed) : Attribute
{
    public (uint TaskId, HandIn When) Occasion => (taskId, when);
}

/// <summary>Knows what features do at single tasks of the line. They say so in their own folders.</summary>
public static class TaskSteps
{
    private const BindingFlags OwnMethods = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>One platform counts the players who come this far.</summary>
    private const uint EndOfTheLessons = 100084;

    private static readonly ILookup<(uint, HandIn), Action> Known = (
        from type in typeof(TaskSteps).Assembly.GetTypes()
        from method in type.GetMethods(OwnMethods)
        from step in method.GetCustomAttributes<TaskStepAttribute>()
        select (step.Occasion, Call: method.CreateDelegate<Action>())).ToLookup(static step => step.Occasion, static step => step.Call);

    public static void Run(uint taskId, HandIn when)
    {
        foreach (var step in Known[(taskId, when)]) step();
    }

    [TaskStep(EndOfTheLessons, HandIn.Sent)]
    private static void TellPlatform()
    {
        if (GameConst.IsKr) Main.MySDKManager.extFunc("Guide", "");
    }
}

using System.Reflection;

namespace com.game.module.Tasks;

public enum HandIn { Sent, Confirmed }

/// <summary>On a static method without arguments: it runs when this task is handed in.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class TaskStepAttribute(uint taskId, HandIn when = HandIn.Confirmed) : DeclarationAttribute
{
    public (uint TaskId, HandIn When) Occasion => (taskId, when);
}

/// <summary>Knows what features do at single tasks of the line. They say so in their own folders.</summary>
public static class TaskSteps
{
    /// <summary>One platform counts the players who come this far.</summary>
    private const uint EndOfTheLessons = 100084;

    private static readonly ILookup<(uint, HandIn), Action> Known = Declared.With<TaskStepAttribute>()
        .ToLookup(static found => found.Mark.Occasion, static found => ((MethodInfo)found.Member).CreateDelegate<Action>());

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

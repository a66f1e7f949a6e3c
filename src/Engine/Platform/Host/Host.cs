using System.Reflection;

namespace Lanternvale.Engine;

/// <summary>
/// The phone's host as the game knows it: static methods called by class and method name, and answers that come back later by
/// object and method name with one text. On the desktop, objects registered here stand in for the host's classes.
/// </summary>
public static class Host
{
    private static readonly Dictionary<string, object> Classes = new(StringComparer.Ordinal);
    private static readonly HashSet<string> Missed = [];

    /// <summary>Lets the public methods of an object answer for a class of the host; a later one takes its place.</summary>
    public static void Register(string className, object standIn) => Classes[className] = standIn;

    /// <summary>Calls a method of the host. What it throws comes through; a call that nobody answers gives nothing and is logged once.</summary>
    public static object? Call(string className, string method, params object?[] arguments)
    {
        var standIn = Classes.GetValueOrDefault(className);
        if (standIn?.GetType().GetMethods().FirstOrDefault(m => m.Name == method && m.GetParameters().Length == arguments.Length) is { } found)
            return found.Invoke(standIn, BindingFlags.DoNotWrapExceptions, null, arguments, null);
        if (Missed.Add($"{className}.{method}/{arguments.Length}"))
            Log.Warning($"nothing stands in for the host's {className}.{method} with {arguments.Length} arguments");
        return null;
    }

    /// <summary>As above, for a method with a result; the type's default when nobody answers.</summary>
    public static T? Call<T>(string className, string method, params object?[] arguments) =>
        Call(className, method, arguments) is { } result ? (T)result : default;

    /// <summary>The host's way back: in the next frame, the object's components get the text by the method of that name.</summary>
    public static void Answer(string objectName, string method, string text) => MainThread.Post(() =>
    {
        if (World.Find(objectName) is { } receiver) receiver.Send(method, text, receiverRequired: true);
        else Log.Warning($"the host's answer {method} finds no object '{objectName}'");
    });
}

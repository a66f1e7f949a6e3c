using System.Reflection;

namespace Lanternvale.PracticeServer;

/// <summary>Marks a rule that builds on what the other rules have done with the same thing.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class LateAttribute : Attribute;

/// <summary>
/// Finds the rules: every public static method <c>On(who, what)</c> of this program. Who is a hero, a session or the world; what is a
/// request, something that has happened, or a sheet to fill in.
/// </summary>
internal static class RuleBook
{
    private sealed record Rule(Type Who, Type What, MethodInvoker Method);

    private static readonly Rule[] All =
    [
        .. from type in typeof(RuleBook).Assembly.GetTypes()
           from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public)
           where method.Name == "On"
           orderby method.IsDefined(typeof(LateAttribute)), method.ReturnType != typeof(void), type.FullName
           select Read(method),
    ];

    // Worlds on several threads share the book.
    private static readonly System.Collections.Concurrent.ConcurrentDictionary<(Type, Type), Rule[]> Found = [];

    public static bool Knows(object who, object what) => For(who, what).Length > 0;

    /// <summary>Runs the rules that return nothing, then the others until one has a reply.</summary>
    public static object? Apply(object who, object what)
    {
        object? reply = null;
        foreach (var rule in For(who, what))
            if ((reply = rule.Method.Invoke(null, who, what)) != null) break;
        return reply;
    }

    private static Rule[] For(object who, object what) => Found.GetOrAdd((who.GetType(), what.GetType()),
        static key => Array.FindAll(All, rule => rule.Who == key.Item1 && rule.What.IsAssignableFrom(key.Item2)));

    private static Rule Read(MethodInfo method) =>
        method.GetParameters() is [{ ParameterType: var who }, var what] && (who == typeof(Hero) || who == typeof(Session) || who == typeof(World))
            ? new(who, what.ParameterType, MethodInvoker.Create(method))
            : throw new InvalidOperationException($"{method.DeclaringType}: a rule is On(Hero, what), On(Session, what) or On(World, what)");
}

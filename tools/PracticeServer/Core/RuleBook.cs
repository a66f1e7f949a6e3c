using System.Reflection;

namespace Lanternvale.PracticeServer;

/// <summary>Marks a rule that builds on what the other rules have done with the same thing.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class LateAttribute : Attribute;

/// <summary>Marks a rule for what a client does over and over by itself. It is answered slowly then, so that the player has time to press "Stop".</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class PacedAttribute : Attribute;

/// <summary>
/// Finds the rules: every public static method <c>On(who, what)</c> of this program. Who is a hero, a session or the world; what is a
/// request, something that has happened, or a sheet to fill in. Each <see cref="State"/> adds the rules that tell it.
/// </summary>
internal static class RuleBook
{
    private sealed record Rule(Type Owner, Type Who, Type What, Func<object, object, object?> Run, bool Replies, bool IsLate = false, bool IsPaced = false);

    private static readonly Rule[] All =
    [
        .. from rule in Written().Concat(State.All.SelectMany(Telling))
           orderby rule.IsLate, rule.Replies, rule.Owner.FullName
           select rule,
    ];

    // Worlds on several threads share the book.
    private static readonly System.Collections.Concurrent.ConcurrentDictionary<(Type, Type), Rule[]> Found = [];

    public static bool Knows(object who, object what) => For(who, what).Length > 0;

    public static bool IsPaced(object who, object what) => Array.Exists(For(who, what), static rule => rule.IsPaced);

    /// <summary>The classes that may reply.</summary>
    public static IEnumerable<Type> Answerers(object who, object what) => For(who, what).Where(static rule => rule.Replies).Select(static rule => rule.Owner);

    /// <summary>Runs the rules that return nothing, then the others until one has a reply.</summary>
    public static object? Apply(object who, object what)
    {
        object? reply = null;
        foreach (var rule in For(who, what))
            if ((reply = rule.Run(who, what)) != null) break;
        return reply;
    }

    private static Rule[] For(object who, object what) => Found.GetOrAdd((who.GetType(), what.GetType()),
        static key => Array.FindAll(All, rule => rule.Who == key.Item1 && rule.What.IsAssignableFrom(key.Item2)));

    private static IEnumerable<Rule> Written() =>
        from type in typeof(RuleBook).Assembly.GetTypes()
        from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public)
        where method.Name == "On"
        select Read(method);

    private static Rule Read(MethodInfo method)
    {
        if (method.GetParameters() is not [{ ParameterType: var who }, { ParameterType: var what }]
            || who != typeof(Hero) && who != typeof(Session) && who != typeof(World))
            throw new InvalidOperationException($"{method.DeclaringType}: a rule is On(Hero, what), On(Session, what) or On(World, what)");
        var invoker = MethodInvoker.Create(method);
        return new(method.DeclaringType!, who, what, (one, thing) => invoker.Invoke(null, one, thing),
            method.ReturnType != typeof(void), method.IsDefined(typeof(LateAttribute)),
            method.IsDefined(typeof(PacedAttribute)));
    }

    private static IEnumerable<Rule> Telling(State state)
    {
        if (state.Request is { } request) yield return new(state.Rules, typeof(Hero), request, (hero, _) => state.Of((Hero)hero), Replies: true);
        if (!state.IsPushed) yield break;
        yield return new(state.Rules, typeof(Hero), typeof(Entered), (hero, _) =>
        {
            ((Hero)hero).Known.Begin(state);
            return null;
        }, Replies: false);
    }
}

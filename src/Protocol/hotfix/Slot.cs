namespace com.game.module.Hotfix;

/// <summary>
/// A replacement that is in force. The build gives every method of the game a class-wide place for one, and the method looks there
/// first: see tools/Weaver. Only the script bridge fills or empties such a place.
/// </summary>
[NoSlots]
public sealed class Slot(Func<object?[], object?> replacement)
{
    [ThreadStatic] private static Slot? passed;
    [ThreadStatic] private static bool isThreadExempt;

    /// <summary>Turns what a replacement returns into exactly the type that the method promises.</summary>
    public static Func<object?, Type, object?> Convert { get; set; } = static (value, _) => value;

    /// <summary>For a thread that uses the game's classes but is no part of the game: scripts replace nothing there.</summary>
    public static void ExemptThisThread() => isThreadExempt = true;

    /// <summary>The next call of the method on this thread runs its own body.</summary>
    public void LetPass() => passed = this;

    /// <summary>Asked by the woven method: whether this call is to run its own body after all.</summary>
    public bool Passes()
    {
        if (passed != this) return isThreadExempt;
        passed = null;
        return true;
    }

    /// <summary>Called by the woven method: the object, if there is one, then the arguments; by-reference ones are written back.</summary>
    public object? Call(object?[] arguments) => replacement(arguments);

    public static T As<T>(object? value) => value is T exact ? exact : value == null ? default! : (T)Convert(value, typeof(T))!;
}

/// <summary>Leaves a class without places for replacements: what the bridge itself runs on, and what runs for every byte.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class NoSlotsAttribute : Attribute;

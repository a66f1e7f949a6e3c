namespace Lanternvale.Roads;

// What a feature's class of roads may tell the sweeps. Beside these marks there is the method Opens(SomeView view), see README.md.

/// <summary>The sweeps leave these alone: a panel or control by its class, a widget as "SomeView/btn_quit", a message as "1_4".</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public sealed class SparedAttribute(params string[] names) : Attribute
{
    public string[] Names => names;
    public required string Because { get; init; }
}

/// <summary>A refusal in these messages, such as "8_4", is not meant to be shown.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public sealed class QuietAttribute(params string[] messages) : Attribute
{
    public string[] Messages => messages;
}

/// <summary>A finding of the sweeps whose report holds these words is no fault.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public sealed class ExcusedAttribute(params string[] words) : Attribute
{
    public string[] Words => words;
    public required string Because { get; init; }
}

/// <summary>On a method <c>Opens</c>: the panel belongs to the sign-in, and is swept there.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class BeforeTheWorldAttribute : Attribute;

namespace com.game.module.main;

/// <summary>Each layer of a monster's health shows in its own colour over that of the next.</summary>
public static class LayerColours
{
    public const string Red = "hp8", Green = "hp4";

    /// <summary>From the last layer upwards, by the number of layers. More than six begin again.</summary>
    private static readonly string[][] Stacks =
    [
        [Red], [Red, Green], [Red, "hp3", Green], [Red, "hp3", "hp6", Green], [Red, "hp7", "hp3", "hp6", Green], [Red, "hp7", "hp3", "hp6", "hp5", Green],
    ];

    /// <summary>Nothing is behind the last.</summary>
    public static (string Front, string? Behind) Of(int left, int layers)
    {
        var stack = Stacks[Math.Clamp(layers, 1, Stacks.Length) - 1];
        var top = left == 0 ? 0 : (left - 1) % Math.Max(layers, 1);
        return (stack[top % stack.Length], top == 0 ? null : stack[(top - 1) % stack.Length]);
    }
}

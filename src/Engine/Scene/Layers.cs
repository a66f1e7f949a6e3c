/*
 * Maps render layer names to numbers and back, and packs layer numbers into bit masks.
 */
namespace Lanternvale.Engine;

/// <summary>Render layers by name. A camera draws the layers of its mask; nothing draws "Transparent".</summary>
public static class Layers
{
    private static readonly List<string> Names =
        ["Default", "Transparent", "UI", "Viewport", "TopUI", "Model", "Mode", "UIEffect", "LowUI"];

    /// <summary>
    /// Each number is the position of its name in Names, so the two must change together.
    /// </summary>
    public static readonly int Default = 0, Transparent = 1, UI = 2, Viewport = 3, TopUI = 4, Model = 5, Mode = 6, UIEffect = 7, LowUI = 8;

    public static int Number(string name)
    {
        var number = Names.IndexOf(name);
        return number >= 0 ? number : throw new ArgumentException($"there is no render layer '{name}'; known are {string.Join(", ", Names)}");
    }

    public static string NameOf(int layer) => layer >= 0 && layer < Names.Count ? Names[layer] : "";

    /// <summary>
    /// Sets one bit per layer: Mask(Default, UI) is 1 | 4 = 5, and no layers give 0.
    /// </summary>
    public static uint Mask(params ReadOnlySpan<int> layers)
    {
        var mask = 0u;
        foreach (var layer in layers) mask |= 1u << layer;
        return mask;
    }
}

namespace Lanternvale.Engine.UI;

/// <summary>
/// Keeps letters readable on their ground. A colour keeps its hue and its rank: the darkest inks, which stand out most on paper,
/// become the lightest letters on a dark ground. What can be read already stays as it is.
/// </summary>
public static class Legible
{
    /// <summary>Grounds between these two carry light and dark letters alike.</summary>
    private const float DarkGround = 0.18f, LightGround = 0.45f;
    private const float WantedContrast = 4.5f, Flare = 0.05f, DimmestLetters = 0.4f, BrightLetters = 0.78f;
    private const float LeastRimContrast = 3, RimContrast = 7;
    private static readonly Color BrownInk = Color.Bytes(78, 50, 30);

    /// <summary>The colour in which letters are drawn on a ground.</summary>
    public static Color On(Color ground, Color color) => Luminance(ground) switch
    {
        < DarkGround and var dark => Lightened(color, Math.Clamp(WantedContrast * (dark + Flare) - Flare, DimmestLetters, BrightLetters)),
        > LightGround and var light => Darkened(color, (light + Flare) / WantedContrast - Flare),
        _ => color,
    };

    /// <summary>The colour of the outline of such letters: around light ones it is darker than they are, or they would look smeared.</summary>
    public static Color Around(Color letters, Color outline) =>
        Luminance(letters) > DimmestLetters && Luminance(outline) <= Luminance(letters) && Contrast(letters, outline) < LeastRimContrast
            ? Between(Color.Black.WithAlpha(outline.A), outline, (Luminance(letters) + Flare) / RimContrast - Flare) : outline;

    /// <summary>From 1 for the same brightness to 21 for black and white.</summary>
    public static float Contrast(Color a, Color b) => (Math.Max(Luminance(a), Luminance(b)) + Flare) / (Math.Min(Luminance(a), Luminance(b)) + Flare);

    internal static bool IsDark(Color color) => Luminance(color) < DarkGround / 2;

    private static Color Lightened(Color color, float least)
    {
        if (Luminance(color) >= least) return color;
        var strongest = Math.Max(color.R, Math.Max(color.G, color.B));
        if (strongest < 0.42f) least = BrightLetters; // an ink
        var white = Color.White.WithAlpha(color.A);
        var full = strongest == 0 ? white : new(color.R / strongest, color.G / strongest, color.B / strongest, color.A);
        return Luminance(full) >= least ? Between(color, full, least) : Between(full, white, least);
    }

    private static Color Darkened(Color color, float most) =>
        Luminance(color) <= most ? color
        : Math.Min(color.R, Math.Min(color.G, color.B)) > 0.75f ? BrownInk.WithAlpha(color.A)
        : Between(Color.Black.WithAlpha(color.A), color, most);

    /// <summary>The mixture that is just so bright.</summary>
    private static Color Between(Color darker, Color lighter, float luminance)
    {
        for (var i = 0; i < 8; i++)
        {
            var middle = Color.Lerp(darker, lighter, 0.5f);
            if (Luminance(middle) < luminance) darker = middle; else lighter = middle;
        }
        return lighter;
    }

    private static float Luminance(Color color) => 0.2126f * Linear(color.R) + 0.7152f * Linear(color.G) + 0.0722f * Linear(color.B);

    private static float Linear(float part) => MathF.Pow(part, 2.2f);
}

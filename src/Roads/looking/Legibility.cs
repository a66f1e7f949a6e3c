using System.Text.RegularExpressions;

namespace Lanternvale.Roads;

/// <summary>Finds texts that a player cannot read: cut off, shrunk too far, unfilled, or too much like their ground.</summary>
internal static partial class Legibility
{
    private const float SmallestLetters = 11, LeastContrast = 1.8f, Slack = 3;

    public static IEnumerable<string> FlawsIn(SceneObject panel)
    {
        var ground = new Ground();
        foreach (var label in panel.GetAllBelow<Label>().Where(Screen.IsShown))
        {
            var text = Words.Plain(label.Text);
            if (text == "" || label.Object.GetAbove<TextInput>() != null) continue;
            if ((Unfilled(text) ?? Cramped(label) ?? Faint(label, ground)) is { } flaw)
                yield return $"the text \"{(text.Length > 50 ? text[..50] + "…" : text)}\" of {Screen.PathOf(label.Object)} {flaw}";
        }
    }

    private static string? Unfilled(string text) =>
        Words.Gaps().Match(text) is { Success: true } gap ? $"still holds {gap.Value}"
        : TextKey().Match(text) is { Success: true } key ? $"still holds the key {key.Value}"
        : text.Contains('.') && LanguageManager.ContainsKey(text) ? "is a key" : null;

    private static string? Cramped(Label label)
    {
        var layout = label.Layout;
        if (layout.FontSize < Math.Min(label.FontSize, SmallestLetters)) return $"is shrunk from {label.FontSize} to {layout.FontSize}, below reading size";
        if (layout.Lines is [.., var last] && layout.Letters[last.End..].ToArray().Any(static letter => letter.Glyph != null && !letter.IsSpace))
            return $"is cut off after line {layout.Lines.Length}";

        var printed = Screen.AreaOf(label.Transform, PrintedArea(label));
        var window = Screen.WindowOf(label.Object);
        if (Screen.IsEmpty(Screen.Cut(printed, window))) return null; // waits outside: a row further down, a folded menu
        var sideways = printed.X < window.X - Slack || printed.Z > window.Z + Slack;
        var upOrDown = printed.Y < window.Y - Slack || printed.W > window.W + Slack;
        if (label.Object.GetAbove<ScrollView>() is { } list) return sideways && list.Movement == ScrollMovement.Vertical ? "is cut off by the side of its list" : null;
        return window == Screen.Whole && (sideways || upOrDown) ? "is cut off by the edge of the screen" : null;
    }

    private static string? Faint(Label label, Ground ground)
    {
        if (label.Layout.Letters.ToArray().Any(static letter => letter.Ink != null)) return null; // such letters bring their own rim
        var corners = Ground.CornersOf(label, static texture => GlyphAtlas.Textures.Contains(texture));
        // An outline or a shadow comes before all letters.
        var letters = corners.Chunk(4).Skip(label.Effect == TextEffect.None ? 0 : corners.Count / 8).GroupBy(static letter => letter[0].Color);
        foreach (var alike in letters)
        {
            var letter = alike.ElementAt(alike.Count() / 2);
            var ink = (Ground.Unpack(letter[0].Color) + Ground.Unpack(letter[2].Color)) / 2;
            if (ink.W < 0.7f) continue; // faded on purpose
            if (label.Effect == TextEffect.Outline && Contrast(ink, label.EffectColor.Multiplied()) >= LeastContrast) continue;
            var place = label.Transform.Point((letter[0].Position + letter[2].Position) / 2);
            if (ground.Below(label, place) is { } below && Contrast(ink, below) is < LeastContrast and var contrast)
                return $"has too little contrast: {Hex(ink)} on {Hex(below)} is {contrast:0.0} to 1";
        }
        return null;
    }

    private static Vector4 PrintedArea(Label label)
    {
        var layout = label.Layout;
        var (left, right) = (float.MaxValue, float.MinValue);
        foreach (var line in layout.Lines)
            foreach (var letter in layout.Letters[line.First..line.ShownEnd])
            {
                left = Math.Min(left, letter.X);
                right = Math.Max(right, letter.X + letter.Width);
            }
        var from = label.TopLeft;
        return left > right ? default : new(from.X + left, from.Y - layout.Size.Y, from.X + right, from.Y);
    }

    private static float Contrast(Vector4 one, Vector4 other)
    {
        var (a, b) = (Lightness(one) + 0.05f, Lightness(other) + 0.05f);
        return Math.Max(a, b) / Math.Min(a, b);
    }

    private static float Lightness(Vector4 color) =>
        0.2126f * MathF.Pow(color.X / color.W, 2.2f) + 0.7152f * MathF.Pow(color.Y / color.W, 2.2f) + 0.0722f * MathF.Pow(color.Z / color.W, 2.2f);

    private static string Hex(Vector4 color) => $"{(int)(color.X / color.W * 255):X2}{(int)(color.Y / color.W * 255):X2}{(int)(color.Z / color.W * 255):X2}";

    [GeneratedRegex(@"\b[A-Z][A-Za-z]+_\d{3,}\b")]
    private static partial Regex TextKey();
}

/*
 * Wraps a StringBuilder so that repeated "+=" appends instead of building a new string each time.
 * Converting from a string starts a fresh instance; converting back reads out the text.
 */
using System.Text;

namespace com.game.utils;

/// <summary>A text that grows in place: "+" changes the left side and hands it back.</summary>
public sealed class StringPlus
{
    public readonly StringBuilder Builder = new();

    public static implicit operator StringPlus(string? text) => new StringPlus() + text;

    public static implicit operator string(StringPlus text) => text.ToString();

    public static StringPlus operator +(StringPlus text, string? more)
    {
        text.Builder.Append(more);
        return text;
    }

    public static StringPlus operator +(StringPlus text, object? more)
    {
        // The invariant culture writes 1.5 with a point on every device; null adds nothing.
        text.Builder.Append(System.Globalization.CultureInfo.InvariantCulture, $"{more}");
        return text;
    }

    public override string ToString() => Builder.ToString();
}

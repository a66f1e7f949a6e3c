using System.Globalization;
using Lanternvale.ContentBuilder.Markup;

namespace Lanternvale.ContentBuilder.Panels;

/// <summary>A width or height as written: units, a share of the room that is left ("*", "2*"), a part of it ("50%"), or left open.</summary>
internal readonly record struct Length(float? Units, float Share, float Part)
{
    public static readonly Length Open = default;

    public static Length Read(string text, Place place)
    {
        text = text.Trim();
        if (text == "*") return new(null, 1, 0);
        if (text.EndsWith('*')) return new(null, Number(text[..^1], place), 0);
        if (text.EndsWith('%')) return new(null, 0, Number(text[..^1], place) / 100);
        return new(Number(text, place), 0, 0);
    }

    public static float Number(string text, Place place) =>
        float.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : throw place.Error($"'{text}' is no number");

    public static float[] Numbers(Setting setting) => [.. setting.Value.Split(',').Select(text => Number(text, setting.Place))];
}

/// <summary>Room kept free on the four sides.</summary>
internal readonly record struct Insets(float Left, float Top, float Right, float Bottom)
{
    /// <summary>One number for all sides, two for the sides and top and bottom, or all four from the left clockwise.</summary>
    public static Insets Read(Setting? setting) => setting == null ? default : Length.Numbers(setting) switch
    {
        [var all] => new(all, all, all, all),
        [var sides, var ends] => new(sides, ends, sides, ends),
        [var left, var top, var right, var bottom] => new(left, top, right, bottom),
        _ => throw setting.Place.Error($"'{setting.Value}' must be one, two or four numbers"),
    };

    public float Width => Left + Right;
    public float Height => Top + Bottom;
}

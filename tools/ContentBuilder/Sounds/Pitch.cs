/*
 * Turns the text of a pitch into hertz, trying a plain number first and then a note name with its
 * octave digit.
 */
using System.Globalization;

namespace Lanternvale.ContentBuilder.Sounds;

/// <summary>Pitches are written as notes, such as C4, F#5 or Bb3, or in hertz.</summary>
public static class Pitch
{
    /// <summary>
    /// The index is the number of half tones above C; the blanks keep the places of the black keys.
    /// </summary>
    private const string Steps = "C D EF G A B";

    public static bool TryParse(string text, out float hertz)
    {
        if (float.TryParse(text, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out hertz)) return hertz > 0;
        var step = text.Length is 2 or 3 && text[0] != ' ' ? Steps.IndexOf(text[0]) : -1;
        if (step < 0 || !char.IsAsciiDigit(text[^1])) return false;
        if (text.Length == 3)
        {
            if (text[1] is not ('#' or 'b')) return false;
            step += text[1] == '#' ? 1 : -1;
        }
        // A4 has step 9 and gives 440; C4 has step 0 and gives about 261.6.
        hertz = 440 * MathF.Pow(2, (step - 9) / 12f + (text[^1] - '4'));
        return true;
    }
}

/*
 * Mixes the notes of a sound into one array, adds the echo of the room and then levels the whole,
 * so that the echo counts towards the peak.
 */
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Sounds;

/// <summary>Plays a written sound into samples.</summary>
public static class Synthesizer
{
    private const int Rate = 32000;

    public static AudioClip Render(string name, SoundScript sound)
    {
        var length = (int)(sound.Length * Rate);
        // Time for releases and echo to die away: a room of 0.5 adds 0.75 seconds. A loop gets
        // none, as its end sounds on in its beginning.
        var tail = sound.Loops ? 0 : (int)((0.15f + sound.Room * 1.2f) * Rate);
        // At least one sample, since a sound without notes would otherwise fail at the peak.
        var samples = new float[Math.Max(1, length + tail)];
        foreach (var note in sound.Notes) Add(samples, NotePlayer.Play(note, Rate), (int)(note.At * Rate), sound.Loops);
        if (sound.Room > 0) samples = Echo.Answer(samples, Rate, sound.Room, sound.Loops);
        Level(samples, sound.Volume);
        return new(name, samples, Rate);
    }

    private static void Add(float[] samples, float[] note, int from, bool loops)
    {
        for (var i = 0; i < note.Length; i++)
        {
            var at = from + i;
            // Past the end a note is cut off, or in a loop wrapped to the start, as often as it
            // needs.
            if (at >= samples.Length)
            {
                if (!loops) return;
                at %= samples.Length;
            }
            samples[at] += note[i];
        }
    }

    /// <summary>Brings the loudest moment to the wanted volume, so that no sound breaks out or hides.</summary>
    private static void Level(float[] samples, float volume)
    {
        var peak = samples.Max(MathF.Abs);
        // Silence has no peak to divide by.
        if (peak <= 0) return;
        for (var i = 0; i < samples.Length; i++) samples[i] *= 0.9f * volume / peak;
    }
}

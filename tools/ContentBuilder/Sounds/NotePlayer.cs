/*
 * Makes the samples of one note in stages that all work in place on a single array. Play sizes the
 * array and has it filled, either by Pluck or by one or two voices from Sing. The filters then
 * take their share away, and Shape comes last, so that the attack and the release also bound what
 * the filters have smeared. The noise starts from fixed seeds, so the same note gives the same
 * samples in each build.
 */
namespace Lanternvale.ContentBuilder.Sounds;

/// <summary>The samples of a single note.</summary>
internal static class NotePlayer
{
    public static float[] Play(Note note, int rate)
    {
        var instrument = note.Instrument;
        // A fading note rings for at least four fade times, when e^-4, about 2 % of its level, is
        // left. A fade of 0.5 and a length of 0.2 ring for 2 seconds.
        var ringing = instrument.Fade > 0 ? MathF.Max(note.Length, instrument.Fade * 4) : note.Length;
        var samples = new float[(int)((ringing + instrument.Release) * rate)];
        if (instrument.Wave == Wave.Pluck) Pluck(samples, note.Pitch, rate);
        else
        {
            Sing(samples, note, rate, 1);
            // Sing adds to what is there, so both voices sum. Beside 12 gives a tuning of 2, an
            // octave higher.
            if (instrument.Beside != 0) Sing(samples, note, rate, MathF.Pow(2, instrument.Beside / 12));
        }
        if (instrument.Low > 0) LowPass(samples, instrument.Low, rate);
        if (instrument.High > 0) HighPass(samples, instrument.High, rate);
        Shape(samples, instrument, note, ringing, rate);
        return samples;
    }

    /// <summary>
    /// Adds one voice. The phase is summed up sample by sample rather than worked out from the
    /// time, so a pitch that slides or sways causes no jump in the wave.
    /// </summary>
    private static void Sing(float[] samples, Note note, int rate, float tuning)
    {
        double phase = 0;
        var noise = 12345u;
        for (var i = 0; i < samples.Length; i++)
        {
            // Reaches 1 at the end of the note's length and stays there, so the ringing keeps the
            // last pitch. The slide is even to the ear: halfway from 220 to 880 is 440.
            var share = MathF.Min(1, i / (note.Length * rate));
            var pitch = note.Pitch * MathF.Pow(note.SlideTo / note.Pitch, share) * tuning;
            // One half tone is a factor of about 1.0595. The sway grows over the first 0.3
            // seconds.
            if (note.Instrument.Vibrato > 0)
                pitch *= 1 + 0.0595f * note.Instrument.Vibrato * MathF.Sin(i * 5.2f * MathF.Tau / rate) * MathF.Min(1, i / (0.3f * rate));
            phase += pitch / rate;
            samples[i] += At(note.Instrument.Wave, (float)(phase % 1), phase, ref noise);
        }
    }

    /// <summary>
    /// The bell's upper tones take the uncut count of turns, because 2.76 and 5.4 are no whole
    /// multiples and would jump wherever the phase wraps to 0.
    /// </summary>
    private static float At(Wave wave, float phase, double turns, ref uint noise) => wave switch
    {
        Wave.Sine => MathF.Sin(phase * MathF.Tau),
        Wave.Triangle => 1 - 4 * MathF.Abs(phase - 0.5f),
        Wave.Square => phase < 0.5f ? 0.6f : -0.6f,
        Wave.Saw => 0.8f * (phase * 2 - 1),
        Wave.Bell => 0.7f * MathF.Sin(phase * MathF.Tau) + 0.22f * (float)Math.Sin(turns * 2.76 * Math.Tau) + 0.12f * (float)Math.Sin(turns * 5.4 * Math.Tau),
        _ => Random(ref noise),
    };

    /// <summary>A string: a burst of noise that goes round and round and loses its edge.</summary>
    private static void Pluck(float[] samples, float pitch, int rate)
    {
        // The mean of two neighbours is half a sample late; the rest of the period is shared out over a third one.
        var turn = rate / pitch - 0.5f;
        // At a rate of 32000 a pitch of 440 gives a turn of 72.23, so period 72 and part 0.23.
        var period = Math.Max(2, (int)turn);
        var part = turn - (int)turn;
        var noise = 777u;
        var edge = 0f;
        // The first period + 2 samples are noise because the string looks back that far; fewer
        // would read before the array.
        for (var i = 0; i < samples.Length; i++)
            samples[i] = i < period + 2
                ? edge += (Random(ref noise) - edge) * 0.5f
                : 0.997f * (samples[i - period] * (1 - part) + samples[i - period - 1] + samples[i - period - 2] * part) / 2;
    }

    /// <summary>
    /// Xorshift: a state of 0 would stay 0, so seeds must not be 0. The upper 24 bits become a
    /// value from -1 to just below 1.
    /// </summary>
    private static float Random(ref uint state)
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (state >> 8) / (float)(1 << 23) - 1;
    }

    /// <summary>
    /// Two equal smoothing steps in a row, which cut more steeply than one. The share stays between
    /// 0 and 1 for a positive cutoff.
    /// </summary>
    private static void LowPass(float[] samples, float cutoff, int rate)
    {
        var share = 1 - MathF.Exp(-MathF.Tau * cutoff / rate);
        float first = 0, second = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            first += (samples[i] - first) * share;
            samples[i] = second += (first - second) * share;
        }
    }

    /// <summary>
    /// Takes a slow running mean away from each sample, which leaves the quick changes.
    /// </summary>
    private static void HighPass(float[] samples, float cutoff, int rate)
    {
        var share = 1 - MathF.Exp(-MathF.Tau * cutoff / rate);
        var slow = 0f;
        for (var i = 0; i < samples.Length; i++) samples[i] -= slow += (samples[i] - slow) * share;
    }

    private static void Shape(float[] samples, Instrument instrument, Note note, float ringing, int rate)
    {
        var loud = instrument.Loud * note.Loud;
        for (var i = 0; i < samples.Length; i++)
        {
            var time = (float)i / rate;
            // The lower bound keeps an attack of 0 from dividing by zero.
            var level = MathF.Min(1, time / MathF.Max(0.0005f, instrument.Attack));
            if (instrument.Fade > 0) level *= MathF.Exp(-time / instrument.Fade);
            if (time > ringing) level *= MathF.Max(0, 1 - (time - ringing) / instrument.Release);
            samples[i] *= loud * level;
        }
    }
}

namespace Lanternvale.ContentBuilder.Sounds;

/// <summary>A small room: several delays that feed themselves, none in step with another.</summary>
internal static class Echo
{
    private static readonly float[] Delays = [0.0297f, 0.0371f, 0.0411f, 0.0437f, 0.0731f];

    public static float[] Answer(float[] samples, int rate, float room, bool loops)
    {
        var answer = new float[samples.Length];
        foreach (var delay in Delays) AddDelay(samples, answer, (int)(delay * rate), 0.72f + 0.1f * room, loops);
        for (var i = 0; i < samples.Length; i++) answer[i] = samples[i] + answer[i] * room * 0.16f;
        return answer;
    }

    private static void AddDelay(float[] samples, float[] answer, int delay, float kept, bool loops)
    {
        var line = new float[delay];
        var dull = 0f;
        // A loop is gone through twice, so that its end is heard at its beginning.
        for (var round = loops ? 0 : 1; round < 2; round++)
            for (var i = 0; i < samples.Length; i++)
            {
                ref var cell = ref line[i % delay];
                var heard = cell;
                dull += (heard - dull) * 0.4f;
                cell = samples[i] + dull * kept;
                if (round == 1) answer[i] += heard;
            }
    }
}

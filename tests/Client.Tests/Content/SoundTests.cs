using Lanternvale.ContentBuilder;
using Lanternvale.ContentBuilder.Sounds;

namespace Lanternvale.Tests.Content;

public class SoundTests
{
    private const string Band = "instrument a sine\ninstrument b bell fade .2\ntempo 120\n";

    [Fact]
    public void Parts_play_in_time_and_in_tune()
    {
        // At tempo 120 a beat lasts 0.5 s. The dash holds A4 for a second beat and the dot is
        // silent, so the chord falls on beat 3, at 1.5 s. The second part of a follows at beat 4,
        // 2 s.
        var sound = SoundReader.Read(Line.Read(Band + "part a A4 - . C4+E4\npart a step .5 times 2 A5", "x"));

        Assert.Equal([440, 261.63f, 329.63f, 880, 880], sound.Notes.Select(note => MathF.Round(note.Pitch, 2)));
        Assert.Equal([0, 1.5f, 1.5f, 2, 2.25f], sound.Notes.Select(note => note.At));
        Assert.Equal([1, 0.5f, 0.5f, 0.25f, 0.25f], sound.Notes.Select(note => note.Length));
    }

    [Theory]
    [InlineData("part a H4", "x(4): a pitch is a note such as C4 or F#5, or hertz, not 'H4'")]
    [InlineData("loop\npart a C4 D4 E4\npart b C4", "x(6): the part of 'b' ends 2 beats before the longest one")]
    [InlineData("note c C4", "x(4): there is no instrument 'c'; there are a, b")]
    public void Faults_are_named_with_their_line(string text, string message) =>
        Assert.Equal(message, Assert.Throws<ContentException>(() => SoundReader.Read(Line.Read(Band + text, "x"))).Message);

    [Fact]
    public void A_loop_is_as_long_as_its_parts_and_closes_without_a_click()
    {
        // Eight notes of a quarter beat make 2 beats, hence the 1 second expected below.
        var clip = Synthesizer.Render("x", SoundReader.Read(Line.Read(Band + "loop\nroom .4\npart b step .25 times 4 C4 E4", "x")));

        Assert.Equal(1, clip.Length, 0.01f);
        Assert.Equal(0.9f, clip.Samples.Max(MathF.Abs), 0.01f);
        // The jump from the last sample back to the first may be no larger than the largest one
        // inside the clip.
        var steps = clip.Samples.Zip(clip.Samples.Skip(1), (a, b) => MathF.Abs(a - b)).Max();
        Assert.True(MathF.Abs(clip.Samples[0] - clip.Samples[^1]) <= steps);
    }
}

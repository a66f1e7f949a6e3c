/*
 * Checks that EffectReader turns the lines of an effect's text into scene objects, and that a
 * faulty line is named in the error. Both tests go through Read, which needs no files: the text is
 * split by Line.Read and the lookup for models fails if it is ever asked.
 */
using Lanternvale.ContentBuilder;
using Lanternvale.ContentBuilder.Effects;
using Lanternvale.Engine;

namespace Lanternvale.Tests.Content;

public class EffectTests
{
    [Fact]
    public void A_text_becomes_emitters_pictures_and_a_clip_of_its_length()
    {
        var effect = Read("main 1\nlength 3 loop\nemitter sparks up at 0 1 0 rate 5 size .2 to .1 color ff0000\nsprite ring size 2 1 turning 60\ngroup g\nsprite dot in g");

        var sparks = effect.Get<ParticleEmitter>("sparks")!;
        // The size at the end is a share of the first size: .1 / .2 = 0.5.
        Assert.Equal((5, 0.2f, 0.5f), (sparks.Rate, sparks.StartSize, sparks.SizeAtEnd));
        // No second colour is given, so the red stays and only its alpha falls to 0.
        Assert.Equal(new(1, 0, 0, 0), sparks.ColorAtEnd);
        Assert.Equal(1, sparks.Transform.Forward.Y, 0.001f);
        Assert.NotNull(effect.Get<WorldSprite>("g/dot"));
        var clip = effect.Get<ClipAnimation>()!.Clips.Single();
        Assert.Equal((3, WrapMode.Loop), (clip.Length, clip.Wrap));
        // Only the ring turns, so it alone has a track; the emitter and the dot need none.
        Assert.Equal("ring", clip.Tracks.Single().Path);
    }

    [Theory]
    [InlineData("emitter a rate", "x.effect(1): rate is missing at the end of the line")]
    [InlineData("length 1\nsprite a rate 4", "x.effect(2): there is no option 'rate'; there are color, facing, frames, glowing, picture, scrolling, size")]
    [InlineData("glow a", "x.effect(1): a line of an effect does not begin with 'glow'")]
    [InlineData("sprite a in b", "x.effect(1): no such parent stands above this line")]
    public void Faults_are_named_with_their_line(string text, string message) =>
        Assert.Equal(message, Assert.Throws<ContentException>(() => Read(text)).Message);

    /// <summary>
    /// Texts given here must do without models, as a lookup would end in an error at that line.
    /// </summary>
    private static SceneObject Read(string text) =>
        new EffectReader((name, line) => throw line.Error($"no model {name}")).Read("x", Line.Read(text, "x.effect"));
}

/*
 * Checks easing curves, tweens started through Tweens, and the tween and spring components, by
 * passing a fixed number of frames and reading the transform of one shared box. The expected
 * values rest on a frame of a thirtieth of a second: a motion of 30 units in one second stands at
 * 14 after 14 frames. Finish callbacks write to _notes, which shows which motions ended, and how
 * often.
 */
using System.Numerics;
using Lanternvale.Engine;

namespace Lanternvale.Tests;

public class TweenTests
{
    private readonly SceneObject _box;
    private readonly List<string> _notes = [];

    public TweenTests()
    {
        Headless.Start();
        _box = new("box");
    }

    [Fact]
    public void Every_easing_runs_from_start_to_end_and_mirrors_itself()
    {
        foreach (var easing in Enum.GetValues<Easing>())
        {
            Assert.Equal((0f, 1f), (easing.At(0), easing.At(1)));
            // Just after the start a curve may dip a little below zero or rise steeply, but it
            // must not jump.
            Assert.InRange(easing.At(0.001f), -0.01f, 0.06f);
            // A symmetric curve satisfies f(t) + f(1 - t) = 1, tested here with 0.3 and 0.7.
            if (easing.ToString().EndsWith("InOut")) Assert.Equal(1, easing.At(0.3f) + easing.At(0.7f), 4);
        }
        Assert.True(Easing.QuadEaseIn.At(0.25f) < 0.25f && Easing.QuadEaseOut.At(0.25f) > 0.25f);
        Assert.True(Easing.BackEaseOut.At(0.8f) > 1, "swings past the end");
        Assert.Equal(25, (int)Easing.QuintEaseInOut);
    }

    [Fact]
    public void A_new_motion_takes_the_property_over_when_it_begins()
    {
        Tweens.MoveLocal(_box, new(30, 0, 0), 1).Then(() => _notes.Add("old"));
        Tweens.Scale(_box, new(2), 0.1f).Then(() => _notes.Add("scaled"));
        // The delayed motion leaves the first one running until its own start at half a second.
        // Then it ends the old one without calling its callback, while the scale, another
        // property, goes on undisturbed.
        Tweens.MoveLocal(_box, new(0, 8, 0), 0.5f).After(0.5f).Then(() => _notes.Add("new"));

        Frames.Pass(14);
        Assert.Equal(14, _box.Transform.LocalPosition.X, 2);
        Frames.Pass(20);
        Assert.Equal(["scaled", "new"], _notes);
        Assert.Equal(new(0, 8, 0), _box.Transform.LocalPosition);
    }

    [Fact]
    public void Motions_stand_still_with_the_game_unless_told_otherwise_and_end_with_their_target()
    {
        Clock.Scale = 0;
        var update = 0f;
        Tweens.MoveLocal(_box, Vector3.One, 0.1f);
        // Five frames last about 0.17 seconds, enough to finish this tween in unscaled time while
        // the scaled one has not moved.
        Tweens.Value(_box, 10, 7, 0.1f, value => update = value).IgnoreTimeScale();
        Frames.Pass(5);
        Assert.Equal((Vector3.Zero, 7f), (_box.Transform.LocalPosition, update));

        // Any further call would overwrite the 7 with a value between 0 and 1.
        var orphan = Tweens.Value(_box, 0, 1, 9, value => update = value);
        _box.Destroy();
        Frames.Pass();
        Assert.True(orphan.IsDone);
        Assert.Equal(7, update);
    }

    [Fact]
    public void A_shake_starts_at_its_offset_and_settles_where_it_began()
    {
        _box.Transform.LocalPosition = new(3, 3, 3);
        Tweens.Shake(_box, 0.5f, new(0.5f, 0.7f, 0), 1, 0.06f);
        var farthest = 0f;
        // Fourteen frames stay just inside the half second of the shake, and the two after the
        // loop carry it past the end.
        for (var i = 0; i < 14; i++)
        {
            Frames.Pass();
            farthest = Math.Max(farthest, Vector3.Distance(_box.Transform.LocalPosition, new(3)));
            Assert.Equal(3, _box.Transform.LocalPosition.Z);
        }
        Frames.Pass(2);
        Assert.InRange(farthest, 0.4f, 1.5f);
        Assert.Equal(new(3), _box.Transform.LocalPosition);
    }

    [Theory]
    [InlineData(PlayStyle.Once, PlayDirection.Forward, 10, 10, 1)]
    [InlineData(PlayStyle.Once, PlayDirection.Reverse, 0, 0, 1)]
    [InlineData(PlayStyle.Loop, PlayDirection.Forward, 5, 0, 0)]
    [InlineData(PlayStyle.Loop, PlayDirection.Reverse, 5, 10, 0)]
    [InlineData(PlayStyle.PingPong, PlayDirection.Forward, 5, 10, 0)]
    public void Components_play_in_their_style(PlayStyle style, PlayDirection direction, float after15, float after20, int ends)
    {
        var tween = _box.Add<PositionTween>();
        tween.To = new(10, 0, 0);
        // Ten frames per run make one unit per frame. A forward loop is therefore at 5 after 15
        // frames and back at 0 after 20.
        tween.Duration = 1 / 3f;
        tween.Style = style;
        tween.OnFinished.Add(Note);
        // Adding the same callback again has no effect, so a finished run notes "end" once.
        tween.OnFinished.Add(Note);
        tween.Restart(direction);

        Frames.Pass(15);
        Assert.Equal(after15, _box.Transform.LocalPosition.X, 2);
        // Ping-pong is checked after 30 frames instead of 20: up to 10, down to 0 and up to 10
        // again.
        if (style == PlayStyle.PingPong) Frames.Pass(15); else Frames.Pass(5);
        Assert.Equal(after20, _box.Transform.LocalPosition.X, 2);
        Assert.Equal((ends, ends == 0), (_notes.Count, tween.Enabled));

        void Note() => _notes.Add("end");
    }

    [Fact]
    public void Begin_reuses_the_component_from_the_present_value_and_ends_at_once_without_duration()
    {
        var first = ScaleTween.Begin(_box, 0.1f, new(3));
        first.OnFinished.Add(() => _notes.Add("once"), once: true);
        Frames.Pass(4);
        // With no duration the target scale is applied inside Begin, before any frame. From takes
        // the 3 reached so far, and the callback added with once does not run a second time.
        var second = ScaleTween.Begin(_box, 0, new(5));

        Assert.Same(first, second);
        Assert.Equal((new Vector3(3), new Vector3(5), false), (second.From, _box.Transform.LocalScale, second.Enabled));
        Assert.Equal(["once"], _notes);
    }

    [Fact]
    public void What_a_step_opens_is_drawn_with_its_motion_begun()
    {
        _box.Add<Opener>();
        Frames.Pass();
        Assert.InRange(World.Find("panel")!.Transform.LocalScale.X, 0, 0.2f);
    }

    private sealed class Opener : Component
    {
        /// <summary>
        /// The panel is created in the middle of a frame, and its tween must take effect in that
        /// same frame. A panel drawn at full scale would fail the range check.
        /// </summary>
        protected override void OnStart()
        {
            var tween = new SceneObject("panel").Add<ScaleTween>();
            tween.From = new(0.01f);
            tween.Duration = 0.5f;
        }
    }

    [Fact]
    public void A_spring_arrives_and_rests()
    {
        var spring = SpringPosition.Begin(_box, new(-400, 0, 0), 5);
        spring.OnFinished.Add(() => _notes.Add("there"));
        Frames.Pass(6);
        // After six frames the box has covered between half and three quarters of the way.
        Assert.InRange(_box.Transform.LocalPosition.X, -300, -200);
        Frames.PassSeconds(2);
        // The comparison is exact, so the spring has to set the target itself at the end and not
        // merely come close.
        Assert.Equal(new(-400, 0, 0), _box.Transform.LocalPosition);
        Assert.Equal((false, 1), (spring.Enabled, _notes.Count));
    }
}

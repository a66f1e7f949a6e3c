/*
 * Plays short clips on a copied model and checks its pose, its events and its playing state.
 * Receiver writes down each event it hears, and Then lets a test act in the middle of one. A frame
 * is a thirtieth of a second, and the first step after Play shows time 0, so n steps reach (n - 1)
 * / 30 seconds.
 */
using System.Numerics;
using Lanternvale.Engine;

namespace Lanternvale.Tests.Animation;

public class ClipAnimationTests
{
    public class Receiver : Component
    {
        public List<string> Heard = [];
        public Action<string>? Then;
        public void Strike(int number) => Hear($"strike{number}");
        public void Say(string text) => Hear(text);
        public void End() => Hear("end");
        /// <summary>
        /// The event is noted before Then runs, so it counts even if Then stops the clip or
        /// destroys the model.
        /// </summary>
        private void Hear(string what) { Heard.Add(what); Then?.Invoke(what); }
    }

    private readonly Receiver _receiver;
    private readonly ClipAnimation _animation;
    private readonly SceneObject _bone;

    public ClipAnimationTests()
    {
        Headless.Start();
        var model = SceneObject.CreateTemplate("model");
        SceneObject.CreateTemplate("bone").SetParent(model);
        model.Add<Receiver>();
        model.Add<ClipAnimation>().Clips.AddRange([Lift("swing", 0.1f, WrapMode.Loop), Lift("die", 0.1f, WrapMode.HoldLast), Lift("hit", 0.1f, WrapMode.Once)]);
        var copy = SceneObject.Copy(model);
        _receiver = copy.Get<Receiver>()!;
        _animation = copy.Get<ClipAnimation>()!;
        _bone = copy.Find("bone")!;
    }

    /// <summary>
    /// The bone rises evenly from 0 to 1 over the clip, so its height is the share of the clip that
    /// has passed.
    /// </summary>
    private static Clip Lift(string name, float length, WrapMode wrap) =>
        new(name, length, wrap, [new("bone", [0, length], [Quaternion.Identity, Quaternion.Identity], [Vector3.Zero, new(0, 1, 0)])]);

    private static void Steps(int count) { for (; count > 0; count--) App.Step(); }

    private float Height => _bone.Transform.LocalPosition.Y;

    [Fact]
    public void Events_fire_in_order_of_time_once_a_loop_with_those_at_both_ends()
    {
        var clip = _animation["swing"]!.Clip;
        // Events are added out of order on purpose, and each names the Receiver method to call.
        // Three steps reach 0.067 s; the fourth reaches 0.1 s, where the end and the start of the
        // next round fire together. Ten steps make 0.3 s and so three ends.
        clip.AddEvent(new(0.1f, "End"));
        clip.AddEvent(new(0.05f, "Say", Text: "later"));
        clip.AddEvent(new(0.04f, "Strike", 7));
        clip.AddEvent(new(0, "Strike", 1));

        _animation.Play("swing");
        Steps(3);
        Assert.Equal(["strike1", "strike7", "later"], _receiver.Heard);
        Steps(1);
        Assert.Equal(["strike1", "strike7", "later", "end", "strike1"], _receiver.Heard);
        Steps(6);
        Assert.Equal(3, _receiver.Heard.Count(what => what == "end"));
    }

    [Fact]
    public void A_frame_longer_than_the_clip_still_fires_everything()
    {
        _animation["swing"]!.Clip.AddEvent(new(0.05f, "End"));
        _animation.Play("swing");
        // At ninefold speed a frame covers 0.3 s of a 0.1 s clip. The first step stands at 0, so
        // the second must fire the event three times.
        _animation["swing"]!.Speed = 9; // three rounds a frame
        Steps(2);
        Assert.Equal(3, _receiver.Heard.Count);
    }

    [Theory]
    [InlineData("other clip"), InlineData("same clip again"), InlineData("hidden"), InlineData("destroyed")]
    public void What_a_receiver_does_ends_the_old_clips_events(string deed)
    {
        // Both times fall within the second step. The first event changes what is playing, and the
        // other, though already due, must stay silent.
        foreach (var time in (float[])[0.02f, 0.025f]) _animation["swing"]!.Clip.AddEvent(new(time, "End"));
        _receiver.Then = _ =>
        {
            if (deed == "other clip") _animation.Play("die");
            if (deed == "same clip again") { _animation.Stop(); _animation.Play("swing"); }
            if (deed == "hidden") _animation.Object.SetActive(false);
            if (deed == "destroyed") _animation.Object.Destroy();
        };
        _animation.Play("swing");
        Steps(2);
        Assert.Single(_receiver.Heard);
    }

    [Fact]
    public void Playing_again_goes_on_and_only_a_stop_before_it_restarts()
    {
        _animation.Play("swing");
        Steps(3);
        // After three steps the height is about 0.67. Neither a repeated Play nor an unknown name
        // disturbs the clip, but after Stop the next step is back at 0.
        var height = Height;
        Assert.True(height > 0.5f);
        _animation.Play("swing");
        _animation.Play("no such clip");
        Steps(1);
        Assert.True(_animation.IsPlayingClip("swing"));
        _animation.Stop();
        _animation.Play("swing");
        Steps(1);
        Assert.Equal(0, Height);
    }

    /// <summary>
    /// Ten steps go well past the end. Both clips keep the height of 1, but only HoldLast still
    /// counts as playing.
    /// </summary>
    [Theory]
    [InlineData("die", true), InlineData("hit", false)]
    public void The_last_pose_stays(string clip, bool stillPlaying)
    {
        _animation.Play(clip);
        Steps(10);
        Assert.Equal((1f, stillPlaying), (Height, _animation.IsPlaying));
    }

    [Fact]
    public void A_hidden_model_begins_anew_when_it_is_shown()
    {
        _animation.Play("swing");
        Steps(3);
        _animation.Object.SetActive(false);
        Steps(1);
        _animation.Object.SetActive(true);
        Steps(1);
        Assert.Equal((0f, "swing"), (Height, _animation.Playing?.Name));
    }

    [Fact]
    public void An_actor_out_of_sight_keeps_its_events()
    {
        _bone.Add<WorldSprite>();
        _animation.Enabled = false;
        _animation.Enabled = true;
        _animation["swing"]!.Clip.AddEvent(new(0.05f, "End"));
        // A draw without a camera leaves the sprite unseen. The pose is then not applied and the
        // height stays 0, yet time runs on and the event fires.
        App.Draw(); // no camera
        _animation.Play("swing");
        Steps(3);
        Assert.Equal((0f, 1), (Height, _receiver.Heard.Count));
        _animation.Culling = CullingMode.Always;
        Steps(1);
        Assert.Equal(_animation.Playing!.Time * 10, Height, 4);
    }
}

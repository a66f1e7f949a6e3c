/*
 * Checks how an emitter counts, stops, restarts, moves and clears its particles. The constructor
 * gives known values and ends with Restart, which puts out the burst at once; a test then steps
 * the game by hand. A step is 1/30 s, so a rate of 30 adds one particle a step and a lifetime of
 * 0.5 s lasts about 15 steps.
 */
using System.Numerics;
using Lanternvale.Engine;

namespace Lanternvale.Tests.Effects;

public class ParticleEmitterTests
{
    private readonly ParticleEmitter _emitter;

    public ParticleEmitterTests()
    {
        Headless.Start();
        _emitter = new SceneObject("sparks").Add<ParticleEmitter>();
        _emitter.Rate = 30;
        _emitter.Burst = 5;
        _emitter.Lifetime = 0.5f;
        _emitter.Variety = 0;
        _emitter.Restart();
    }

    private static void Steps(int count) { for (; count > 0; count--) App.Step(); }

    [Fact]
    public void A_single_round_ends_and_what_is_under_way_lives_on()
    {
        _emitter.Loop = false;
        Steps(1);
        // The burst of 5 and one more from the first step.
        Assert.Equal(6, _emitter.Count);
        Steps(30);
        Assert.False(_emitter.IsPlaying);
        Assert.InRange(_emitter.Count, 10, 16);
        // One step more than a lifetime, so the last particle born is gone too.
        Steps(16);
        Assert.Equal(0, _emitter.Count);
    }

    [Fact]
    public void Rests_while_hidden_and_begins_anew_when_shown()
    {
        Steps(20);
        _emitter.Object.SetActive(false);
        Steps(5);
        Assert.Equal((0, false), (_emitter.Count, _emitter.IsPlaying));
        _emitter.Object.SetActive(true);
        Assert.Equal((5, 0f), (_emitter.Count, _emitter.Time));
    }

    [Theory]
    [InlineData(2), InlineData(-2)]
    public void A_speed_below_zero_flies_backwards_and_scale_changes_no_speed(float speed)
    {
        _emitter.StartSpeed = speed;
        _emitter.Spread = 0;
        // Without size or spread, the reach depends on the distance flown alone.
        _emitter.StartSize = 0;
        _emitter.Transform.LocalScale = new(10, 10, 10);
        _emitter.Restart();
        Steps(3);
        var (center, radius) = _emitter.Reach;
        // The edge of the reach on the side of flight is the farthest particle: 3 steps are 0.1 s,
        // so speed 2 gives 0.2 and -2 gives -0.2, not ten times that.
        Assert.Equal(speed / 10, center.Z + MathF.CopySign(radius, speed), 3);
    }

    [Fact]
    public void Clearing_reaches_the_emitters_below()
    {
        var below = new SceneObject("smoke", _emitter.Object).Add<ParticleEmitter>();
        below.Burst = 3;
        below.Restart();
        below.Object.SetActive(false);
        below.Object.SetActive(true);
        _emitter.Clear();
        Assert.Equal((0, 0), (_emitter.Count, below.Count));
    }
}

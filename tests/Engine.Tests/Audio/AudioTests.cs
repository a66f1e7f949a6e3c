/*
 * Checks playback on two levels: an AudioSource against the recorded sound of the headless
 * platform, and SoundMixer by the samples it writes.
 */
using Lanternvale.Engine;

namespace Lanternvale.Tests;

public class AudioTests
{
    private readonly Headless _platform = Headless.Start();

    [Fact]
    public void A_source_plays_its_clip_to_the_end_or_until_it_goes()
    {
        var source = new SceneObject("camera").Add<AudioSource>();
        source.Object.Add<AudioListener>();
        source.Play(); // nothing to play yet
        // 8000 bytes are 4000 samples of 16 bits, half a second at this rate. The 0.4 s before the
        // pause and 0.2 s after it pass the end; the second spent paused must not count.
        source.Clip = AudioClip.FromPcm16("voice", new byte[8000], 8000);
        source.Volume = 0.5f;
        source.Play();
        Assert.Equal([(source.Clip, 0.5f, false)], _platform.Sound.Played);

        Frames.PassSeconds(0.4);
        Assert.True(source.IsPlaying);
        source.Pause();
        Frames.PassSeconds(1);
        source.Resume();
        Assert.True(source.IsPlaying);
        Frames.PassSeconds(0.2);
        Assert.False(source.IsPlaying);

        source.Loop = true;
        source.Play();
        Frames.PassSeconds(3);
        Assert.True(source.IsPlaying);
        source.Object.SetActive(false);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void The_mixer_adds_voices_loops_without_a_gap_and_stops_softly()
    {
        var mixer = new SoundMixer();
        // At half the mixer's rate each sample fills two frames, on both channels. The first frame
        // is therefore 0.5 + 0.25 and 0.5 - 0.25, and after two frames only the loop is left.
        var steady = new AudioClip("steady", [0.5f, 0.5f, 0.5f], SoundMixer.Rate / 2);
        var loop = mixer.Play(steady, 1, loop: true);
        var once = mixer.Play(new AudioClip("stereo", [0.25f, -0.25f, 0.25f, -0.25f], SoundMixer.Rate, 2), 1, loop: false);
        var heard = new float[2000];
        mixer.Mix(heard);
        Assert.Equal([0.75f, 0.25f, 0.75f, 0.25f, 0.5f, 0.5f], heard[..6]);
        Assert.All(heard[6..], sample => Assert.Equal(0.5f, sample, 5));
        Assert.Equal((true, false), (loop.IsPlaying, once.IsPlaying));

        loop.Stop();
        mixer.Mix(heard);
        // Stopping fades out: the first sample is still close to 0.5, and the last is silent.
        Assert.InRange(heard[0], 0.45f, 0.5f);
        Assert.Equal(0, heard[^1]);
    }
}

/*
 * Runs the sound manager in a full client and reads what reached the platform's sound output. Play
 * and StaySilent carry most of the tests: both count the played sounds, run an action and let
 * frames pass, the one until the count rises, the other to see that it does not. The manager is a
 * shared instance, so the constructor empties it and sets known volumes before each test.
 */
using com.game.manager;
using com.game.Public.core;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;
using Lanternvale.Tests.Framework;

namespace Lanternvale.Tests.Ui;

public sealed class SoundTests : IDisposable
{
    /// <summary>
    /// Fields are set from top to bottom, so the game is open before this class asks for the sound
    /// manager.
    /// </summary>
    private readonly Game _game = Screen.Open();
    private readonly SoundMgr _sounds = SoundMgr.Instance;

    public SoundTests()
    {
        _sounds.StopAll();
        _sounds.Clear();
        _sounds.SceneVolumn = 0.5f;
        _sounds.EffectVolumn = 0.7f;
    }

    public void Dispose() => _game.Dispose();

    private IEnumerable<string> Played => _game.Platform.Sound.Played.Select(sound => sound.Clip.Name);

    private void Play(Action play)
    {
        var before = Played.Count();
        play();
        // The sound may begin some frames after the call, so this steps until the count has risen.
        _game.StepUntil(() => Played.Count() > before, "a sound");
    }

    private void StaySilent(Action play)
    {
        var before = Played.Count();
        play();
        // Leaves a late sound time to show up before the counts are compared.
        _game.Pass(0.15f);
        Assert.Equal(before, Played.Count());
    }

    [Fact]
    public void One_sound_is_heard_three_times_at_once_at_the_most()
    {
        for (var i = 0; i < 3; i++) Play(() => _sounds.PlayUIAudio(SoundId.Sound_RoleLvUp, 0, mustPlay: true));
        // The fourth is refused even with mustPlay, and so is one without it.
        StaySilent(() => _sounds.PlayUIAudio(SoundId.Sound_RoleLvUp, 0, mustPlay: true));
        StaySilent(() => _sounds.PlayUIAudio(SoundId.Sound_RoleLvUp));
        _sounds.Stop(SoundId.Sound_RoleLvUp, isAll: true);
        Assert.False(_sounds.IsPlaying(SoundId.Sound_RoleLvUp));
    }

    [Fact]
    public void A_stopped_sound_does_not_begin_after_its_delay()
    {
        _sounds.PlayUIAudio(SoundId.Sound_RoleLvUp, delay: 1);
        // A sound counts as playing while it still waits for its delay, though nothing has reached
        // the platform yet.
        _game.StepUntil(() => _sounds.IsPlaying(SoundId.Sound_RoleLvUp), "the wait for the sound");
        _sounds.StopAll();
        _game.Pass(2);
        Assert.Empty(Played);
    }

    [Fact]
    public void Volumes_follow_what_loops_and_what_does_not()
    {
        Play(() => _sounds.PlaySceneAudio(SoundId.Scene_EnterGame, isLoop: true));
        Play(() => _sounds.PlayUIAudio(SoundId.Sound_RoleLvUp));
        _sounds.EffectVolumn = 0;
        StaySilent(() => _sounds.PlayUIAudio(SoundId.Sound_FinishTask));
        // The scene sound loops at 0.5 and the effect plays once at 0.7. At volume 0 an effect is
        // not started at all, so there is no third entry.
        Assert.Equal([(0.5f, true), (0.7f, false)], _game.Platform.Sound.Played.Select(sound => (sound.Volume, sound.Loop)));
    }

    [Theory]
    [InlineData("btn_return_1", SoundId.Sound_ConfirmClose)]
    [InlineData("anniu1", SoundId.Sound_ConfirmSel)]
    [InlineData(null, null)]
    public void A_click_sounds_once(string? background, string? sound)
    {
        var go = new SceneObject("clicked", ViewTree.go);
        var clicked = background == null ? go.Add<UIWidgetContainer>() : go.Add<Button>();
        // The name of the background sprite decides which of the two sounds is heard.
        if (clicked is Button button) (button.background = go.Add<Sprite>()).SpriteName = background!;
        if (sound == null)
        {
            StaySilent(clicked.OnClick);
            return;
        }
        Play(clicked.OnClick);
        Assert.True(_sounds.IsPlaying(sound));
        _game.Pass(0.15f);
        Assert.Single(Played);
    }

    [Fact]
    public void The_next_recording_cuts_the_last_one_off()
    {
        var heard = new List<string>();
        _sounds.PlaySound(new byte[16000], () => heard.Add("first")); // a second
        _game.Pass(0.5f);
        // Begins at 0.5 s and lasts a second: still playing at 1.3, over at 1.7. The first would
        // have ended at 1.0, but its callback must not run. The odd number of bytes has to be
        // accepted too.
        _sounds.PlaySound(new byte[16001], () => heard.Add("second"));
        _game.Pass(0.8f);
        Assert.True(_sounds.IsSoundPlaying());
        _game.Pass(0.4f);
        Assert.Equal(["second"], heard);
    }
}

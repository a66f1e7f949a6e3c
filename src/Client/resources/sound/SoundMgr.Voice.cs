namespace com.game.manager;

// Voice messages: what players have said into their microphones.
public sealed partial class SoundMgr
{
    public const int SOUND_SAMPLE = 8000;

    private AudioSource? _soundSource;
    private Timer? voiceEnd;

    public bool IsSoundPlaying() => _soundSource is { IsDestroyed: false, IsPlaying: true };

    /// <summary>Plays recorded samples of 16 bits. The next recording cuts this one off, and its callback with it.</summary>
    public void PlaySound(byte[] bytes, Action? callback)
    {
        if (SoundPlayer.GetAudioListener() is not { } listener)
        {
            Log.Error("listener nulll....");
            return;
        }
        if (!_soundSource.Exists) _soundSource = listener.Object.Add<AudioSource>();
        var clip = AudioClip.FromPcm16("Sound", Whole(bytes), SOUND_SAMPLE);
        _soundSource.Clip = clip;
        _soundSource.Play();
        Timers.Replace(ref voiceEnd, clip.Length, () =>
        {
            _soundSource.Stop();
            callback?.Invoke();
        });
    }

    /// <summary>The host has saved a recording; it is played when its message is tapped.</summary>
    public void PlaySoundData(string filename) => Log.Error("Get FilePath:" + filename);

    /// <summary>A sample that lost its second byte on the way is still one.</summary>
    private static byte[] Whole(byte[] bytes) => bytes.Length % 2 == 0 ? bytes : [.. bytes, 0];
}

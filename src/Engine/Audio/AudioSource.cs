namespace Lanternvale.Engine;

/// <summary>Plays one clip at a time, the same everywhere in the world. It falls silent with its object.</summary>
public sealed class AudioSource : Component
{
    private static readonly List<AudioSource> Live = [];

    private IVoice? _voice;

    [Stored] public AudioClip? Clip { get; set; }
    [Stored] public bool Loop { get; set; }
    [Stored] public float Volume { get; set { field = Math.Clamp(value, 0, 1); Adjust(); } } = 1;
    [Stored] public bool Mute { get; set { field = value; Adjust(); } }

    /// <summary>Begins by itself when its object appears.</summary>
    [Stored] public bool PlayOnStart { get; set; }

    /// <summary>True also while paused.</summary>
    public bool IsPlaying => _voice is { IsPlaying: true };

    /// <summary>Plays the clip from its start; without one, or on a source that does not run, nothing happens.</summary>
    public void Play()
    {
        Stop();
        if (IsRunning && Clip.Exists) _voice = App.Sound.Play(Clip, Loudness, Loop);
    }

    public void Pause() => _voice?.Pause(true);

    /// <summary>Goes on where it was paused.</summary>
    public void Resume() => _voice?.Pause(false);

    public void Stop()
    {
        _voice?.Stop();
        _voice = null;
    }

    internal static void AdjustAll()
    {
        foreach (var source in Live) source.Adjust();
    }

    protected override void OnEnable()
    {
        Live.Add(this);
        if (PlayOnStart) Play();
    }

    protected override void OnDisable()
    {
        Live.Remove(this);
        Stop();
    }

    private float Loudness => Mute || !AudioListener.Hears ? 0 : Volume;

    private void Adjust()
    {
        if (_voice != null) _voice.Volume = Loudness;
    }
}

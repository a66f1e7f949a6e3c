namespace com.game.manager;

/// <summary>Plays one sound after another. All players sit beside the listener, so nothing sounds far away.</summary>
public sealed class SoundPlayer(AudioListener listener)
{
    private static AudioListener? audioListener;
    private readonly AudioSource audioSource = listener.Object.Add<AudioSource>();
    private Timer? delayed;

    public string soundId = "", filename = "";

    public AudioClip? Clip { get => audioSource.Clip; set => audioSource.Clip = value; }
    public bool Loop { get => audioSource.Loop; set => audioSource.Loop = value; }
    public float Volumn { get => audioSource.Volume; set => audioSource.Volume = value; }
    public bool Mute { get => audioSource.Mute; set => audioSource.Mute = value; }

    /// <summary>Seconds before the next play is heard. Until then the player counts as playing.</summary>
    public float Delay { get; set; }

    public bool IsPlaying => delayed is { IsPending: true } || audioSource.IsPlaying;

    /// <summary>It went with the scene that held the listener.</summary>
    public bool IsGone => audioSource.IsDestroyed;

    public void Play()
    {
        if (Delay > 0) Timers.Replace(ref delayed, Delay, audioSource.Play);
        else audioSource.Play();
    }

    public void Pause() => audioSource.Pause();

    public void Stop()
    {
        delayed?.Cancel();
        audioSource.Stop();
    }

    public void Dispose()
    {
        Stop();
        audioSource.Destroy();
    }

    /// <summary>The ears of the player: those of the scene, or new ones on a camera.</summary>
    public static AudioListener? GetAudioListener()
    {
        if (audioListener.Exists) return audioListener;
        foreach (var root in World.Roots)
            if (root.GetBelow<AudioListener>() is { } found) return audioListener = found;
        return audioListener = (Camera.ForLayer(Layers.UI) ?? Camera.Main)?.Object.Add<AudioListener>();
    }
}

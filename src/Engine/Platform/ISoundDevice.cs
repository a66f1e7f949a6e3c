namespace Lanternvale.Engine;

/// <summary>A sound being played by the device.</summary>
public interface IVoice
{
    bool IsPlaying { get; }
    float Volume { set; }
    void Pause(bool paused);
    void Stop();
}

public interface ISoundDevice
{
    IVoice Play(AudioClip clip, float volume, bool loop);
}

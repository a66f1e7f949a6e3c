namespace Lanternvale.Engine;

/// <summary>Plays nothing, but every sound takes its time: what waits for the end of one gets it.</summary>
public class Silence : ISoundDevice
{
    public virtual IVoice Play(AudioClip clip, float volume, bool loop) => new Voice(clip.Length, loop) { Volume = volume };

    private sealed class Voice(float length, bool loop) : IVoice
    {
        private double _end = Clock.RealTime + length;
        private double? _pausedAt;
        private bool _stopped;

        public bool IsPlaying => !_stopped && (loop || _pausedAt != null || Clock.RealTime < _end);
        public float Volume { get; set; }

        public void Pause(bool paused)
        {
            if (!paused && _pausedAt is { } since) _end += Clock.RealTime - since;
            _pausedAt = paused ? _pausedAt ?? Clock.RealTime : null;
        }

        public void Stop() => _stopped = true;
    }
}

namespace Lanternvale.Engine;

/// <summary>
/// Mixes all playing clips into one stereo stream, whatever their rates. The device asks for the next piece from a thread of its own;
/// voices are added and steered from the main thread. Volumes glide, so that nothing clicks.
/// </summary>
public sealed class SoundMixer : ISoundDevice
{
    public const int Rate = 44100;

    private readonly Lock _changing = new();
    private volatile Voice[] _voices = [];

    public IVoice Play(AudioClip clip, float volume, bool loop)
    {
        var voice = new Voice(clip, volume, loop);
        lock (_changing) _voices = [.. _voices.Where(static old => old.IsPlaying), voice];
        return voice;
    }

    /// <summary>Fills the target with the next samples, left and right in turn.</summary>
    public void Mix(Span<float> target)
    {
        target.Clear();
        foreach (var voice in _voices) voice.AddTo(target);
        foreach (ref var sample in target) sample = Math.Clamp(sample, -1, 1);
    }

    private sealed class Voice(AudioClip clip, float volume, bool loop) : IVoice
    {
        private const float Glide = 1f / 400; // from silent to full within some ten milliseconds

        private readonly int _length = clip.Samples.Length / clip.Channels;
        private readonly double _step = (double)clip.Rate / Rate;
        private double _at;
        private float _gain = volume;
        private volatile float _volume = volume;
        private volatile bool _paused, _stopping, _over = clip.Samples.Length == 0;

        public bool IsPlaying => !_over && !_stopping;

        public float Volume { set => _volume = value; }

        public void Pause(bool paused) => _paused = paused;

        public void Stop() => _stopping = true;

        public void AddTo(Span<float> target)
        {
            var wanted = _paused || _stopping ? 0 : _volume;
            for (var i = 0; i < target.Length && !_over; i += 2)
            {
                _gain += Math.Clamp(wanted - _gain, -Glide, Glide);
                if (_gain == 0 && _paused) return;
                if (_gain == 0 && _stopping) _over = true;
                target[i] += Sample(0) * _gain;
                target[i + 1] += Sample(clip.Channels - 1) * _gain;
                Advance();
            }
        }

        private float Sample(int channel)
        {
            var first = (int)_at;
            var second = first + 1 < _length ? first + 1 : loop ? 0 : first;
            return float.Lerp(clip.Samples[first * clip.Channels + channel], clip.Samples[second * clip.Channels + channel], (float)(_at - first));
        }

        private void Advance()
        {
            _at += _step;
            if (_at < _length) return;
            if (loop) _at %= _length;
            else
            {
                _at = 0;
                _over = true;
            }
        }
    }
}

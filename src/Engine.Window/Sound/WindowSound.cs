using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Lanternvale.Engine.Window;

/// <summary>Opens the machine's sound device and lets the mixer feed it. Without a device the game runs on in silence.</summary>
internal sealed unsafe class WindowSound : IDisposable
{
    private static SoundMixer? _mixer; // the device's callback carries no object

    private readonly AudioStream _stream;

    public WindowSound()
    {
        Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady())
        {
            Log.Warning("no sound device was found: the game is silent");
            Device = new Silence();
            return;
        }
        Device = _mixer = new SoundMixer();
        _stream = Raylib.LoadAudioStream(SoundMixer.Rate, 32, 2);
        Raylib.SetAudioStreamCallback(_stream, &Feed);
        Raylib.PlayAudioStream(_stream);
    }

    public ISoundDevice Device { get; }

    public void Dispose()
    {
        if (!Raylib.IsAudioDeviceReady()) return;
        Raylib.UnloadAudioStream(_stream);
        Raylib.CloseAudioDevice();
        _mixer = null;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Feed(void* samples, uint frames) => _mixer?.Mix(new Span<float>(samples, (int)frames * 2));
}

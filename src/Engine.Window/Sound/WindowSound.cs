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
        if (OperatingSystem.IsLinux()) SilenceReports();
        Raylib.SetTraceLogLevel(TraceLogLevel.Error);
        Raylib.InitAudioDevice();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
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

    /// <summary>Without a device the system's sound library writes pages of reports; one line of ours is enough.</summary>
    private static void SilenceReports()
    {
        if (!NativeLibrary.TryLoad("libasound.so.2", out var library) || !NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out var set)) return;
        ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<nint, int, nint, int, nint, void>, int>)set)(&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Ignore(nint file, int line, nint function, int error, nint format) { }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Feed(void* samples, uint frames) => _mixer?.Mix(new Span<float>(samples, (int)frames * 2));
}

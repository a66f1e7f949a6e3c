using System.Runtime.InteropServices;

namespace Lanternvale.Engine;

/// <summary>
/// Records the microphone through Windows itself, which has words for it in place of functions. They are heard only on the thread
/// that said the first.
/// </summary>
internal sealed partial class WindowsRecorder : IRecorder
{
    /// <summary>Of the file that it saves, before the samples.</summary>
    private const int Head = 44;

    public WindowsRecorder(int rate)
    {
        Say("open new type waveaudio alias voice");
        try
        {
            Say($"set voice bitspersample 16 channels 1 samplespersec {rate} bytespersec {rate * 2} alignment 2");
            Say("record voice");
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    public byte[] Stop()
    {
        var file = Path.Combine(Path.GetTempPath(), $"{Guid.NewGuid():N}.wav");
        try
        {
            Say("stop voice");
            Say($"save voice \"{file}\"");
        }
        finally { Dispose(); } // it holds on to the file until then
        var heard = File.ReadAllBytes(file)[Head..];
        File.Delete(file);
        return heard;
    }

    public void Dispose() => _ = mciSendStringW("close voice", 0, 0, 0);

    private static void Say(string words)
    {
        var code = mciSendStringW(words, 0, 0, 0);
        if (code != 0) throw new NotSupportedException($"the microphone does not record: Windows answers '{words}' with {code}");
    }

    [LibraryImport("winmm", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int mciSendStringW(string words, nint answer, int length, nint window);
}

/*
 * Runs a command-line recorder that writes raw samples to its standard output, and gathers them in
 * memory. Copying begins in the constructor, so the pipe is drained while the program records.
 * Stop ends the program and returns the bytes; Dispose must follow to free the process.
 */
using System.ComponentModel;
using System.Diagnostics;

namespace Lanternvale.Engine;

/// <summary>Records the microphone through a program that the system brings along, as 16-bit samples of one channel.</summary>
internal sealed class Recorder : IRecorder
{
    private readonly Process _program;
    private readonly MemoryStream _heard = new();
    private readonly Task _listening;

    private Recorder(Process program)
    {
        _program = program;
        _listening = program.StandardOutput.BaseStream.CopyToAsync(_heard);
    }

    public static Recorder Start(int rate)
    {
        foreach (var (program, arguments) in Programs(rate))
        {
            var start = new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true, RedirectStandardError = true, UseShellExecute = false };
            try { return new(Process.Start(start)!); }
            catch (Win32Exception) { } // this one is not installed: try the next
        }
        throw new NotSupportedException("no program on this system records sound (install sox, or alsa-utils on Linux)");
    }

    public byte[] Stop()
    {
        // Killing the program closes its end of the pipe, which lets the copy run to its end.
        if (!_program.HasExited) _program.Kill();
        // Waits at most a second for what is still in the pipe.
        _listening.Wait(TimeSpan.FromSeconds(1));
        return _heard.ToArray();
    }

    public void Dispose()
    {
        if (!_program.HasExited) _program.Kill();
        _program.Dispose();
    }

    /// <summary>
    /// Each candidate must give the same raw format, signed 16-bit little-endian mono: a rate of
    /// 16000 makes 32000 bytes a second.
    /// </summary>
    private static IEnumerable<(string Program, string[] Arguments)> Programs(int rate)
    {
        if (OperatingSystem.IsLinux()) yield return ("arecord", ["-q", "-t", "raw", "-f", "S16_LE", "-c", "1", "-r", $"{rate}"]);
        yield return ("sox", ["-q", "-d", "-t", "raw", "-e", "signed", "-b", "16", "-L", "-c", "1", "-r", $"{rate}", "-"]);
    }
}

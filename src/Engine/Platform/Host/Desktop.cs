/*
 * Tells the engine about the desktop machine and carries out its requests through .NET, the system
 * shell and helper classes. Of the facts, only the id is stored, in the settings. Recording is the
 * part with state: StartRecording puts a recorder into a field, and StopRecording takes it out and
 * returns its samples.
 */
using System.Diagnostics;
using System.Net.NetworkInformation;
using System.Runtime.InteropServices;

namespace Lanternvale.Engine;

/// <summary>The desktop machine. Nothing here vibrates.</summary>
public sealed class Desktop : IDevice
{
    private const string IdKey = "DeviceId";

    /// <summary>
    /// Null while nothing records, also after a failed start; StopRecording then gives an empty
    /// array.
    /// </summary>
    private IRecorder? _recorder;

    public string Id
    {
        get
        {
            // Made at the first read and stored, so that later runs find the same 32 hex digits.
            if (!App.Settings.Has(IdKey)) App.Settings.SetText(IdKey, Guid.NewGuid().ToString("N"));
            return App.Settings.GetText(IdKey);
        }
    }

    public string Model => $"Desktop {RuntimeInformation.OSArchitecture}";

    public string System => RuntimeInformation.OSDescription;

    public float Battery
    {
        get
        {
            const string supplies = "/sys/class/power_supply"; // Linux; elsewhere the game need not know
            if (!Directory.Exists(supplies)) return 1;
            // The first battery with a readable whole number decides: a capacity of 57 gives 0.57.
            foreach (var supply in Directory.GetDirectories(supplies, "BAT*"))
                if (File.Exists(supply + "/capacity") && int.TryParse(File.ReadAllText(supply + "/capacity"), out var percent)) return percent / 100f;
            return 1;
        }
    }

    public Reachability Network => NetworkInterface.GetIsNetworkAvailable() ? Reachability.LocalNetwork : Reachability.None;

    public void OpenAddress(string address)
    {
        if (!WebAddress.IsWeb(address, out var uri))
        {
            Log.Error($"not opened, since it is no http or https address: {address}");
            return;
        }
        // The shell may hand the address to a running browser and give no process, hence the null
        // check. Dispose lets go of the handle only and does not close the browser.
        try { Process.Start(new ProcessStartInfo(uri.AbsoluteUri) { UseShellExecute = true })?.Dispose(); }
        catch (Exception error) { Log.Error($"no browser opens {uri}: {error.Message}"); }
    }

    public void ShowFile(string path)
    {
        var folder = Path.GetDirectoryName(Files.Readable(path))!;
        try { Process.Start(new ProcessStartInfo(folder) { UseShellExecute = true })?.Dispose(); }
        catch (Exception error) { Log.Error($"the folder {folder} cannot be shown: {error.Message}"); }
    }

    /// <summary>
    /// The dialog blocks, so it runs as a background job. A cancelled dialog, an empty file and an
    /// error all reach the caller as null.
    /// </summary>
    public void ChoosePicture(Action<byte[]?> chosen) =>
        Background.Run(() => PictureChooser.Ask() is { } file ? File.ReadAllBytes(file) : [], job =>
        {
            if (job.Error != null) Log.Error($"no picture could be chosen: {job.Error}");
            chosen(job.Result is { Length: > 0 } bytes ? bytes : null);
        });

    public void StartRecording(int rate)
    {
        _recorder?.Dispose();
        // Cleared before the new start, so that a failure does not leave the disposed recorder
        // behind.
        _recorder = null;
        try { _recorder = OperatingSystem.IsWindows() ? new WindowsRecorder(rate) : Recorder.Start(rate); }
        catch (NotSupportedException error) { Log.Error(error.Message); }
    }

    public byte[] StopRecording()
    {
        // Disposes the recorder after Stop, even when that throws.
        using var recorder = _recorder;
        _recorder = null;
        try { return recorder?.Stop() ?? []; }
        catch (NotSupportedException error)
        {
            Log.Error(error.Message);
            return [];
        }
    }

    public void Vibrate() { }

    /// <summary>A desk stands still.</summary>
    public System.Numerics.Vector3 Acceleration => new(0, -1, 0);

    public void KeepAwake() => WakefulScreen.Keep();
}

namespace Lanternvale.Engine;

public enum Reachability { None, Carrier, LocalNetwork }

/// <summary>What the machine that the game runs on can tell and do.</summary>
public interface IDevice
{
    /// <summary>Stays the same from run to run.</summary>
    string Id { get; }
    string Model { get; }
    string System { get; }

    /// <summary>From 0 to 1; 1 without a battery.</summary>
    float Battery { get; }
    Reachability Network { get; }

    /// <summary>Shows an http or https address in the person's browser; any other address is refused.</summary>
    void OpenAddress(string address);

    /// <summary>Shows a file of the persistent folder where it lies, for the person to do with it what they like.</summary>
    void ShowFile(string path);

    /// <summary>Lets the person choose a picture file and hands its bytes over, or nothing when none was chosen.</summary>
    void ChoosePicture(Action<byte[]?> chosen);

    /// <summary>Begins to record the microphone, with so many samples a second.</summary>
    void StartRecording(int rate);

    /// <summary>Ends the recording: samples of 16 bits, one channel; empty when nothing could be recorded.</summary>
    byte[] StopRecording();

    void Vibrate();

    /// <summary>What the device feels along its three axes, in units of gravity.</summary>
    System.Numerics.Vector3 Acceleration { get; }

    /// <summary>From now on the screen does not go dark by itself while the program runs.</summary>
    void KeepAwake();
}

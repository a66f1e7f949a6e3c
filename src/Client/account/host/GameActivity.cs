using System.Collections;
using Lanternvale.Engine;

namespace com.game.account;

/// <summary>
/// Stands in for the phone's game activity: the game calls these methods by name, and the answers go to the root object.
/// </summary>
public sealed class GameActivity(string channel, string version)
{
    public const string ClassName = "com.vrux.game.GameActivity";
    private const string Receiver = "driver";
    private const int VoiceRate = 8000;
    private const float SecondsBetweenLevels = 60;

    /// <summary>In pixels: a good camera makes pictures larger than any of the game's.</summary>
    private const int LargestPhoto = 1 << 28;

    private readonly long _created = new DateTimeOffset(Clock.Device()).ToUnixTimeMilliseconds();

    /// <summary>Makes the activity and the publisher's kit answer for this run.</summary>
    /// <param name="knowsPlayer">False lets the player type a name instead.</param>
    public static void Install(string channel, string version, bool knowsPlayer = true)
    {
        Host.Register(ClassName, new GameActivity(channel, version));
        Host.Register(GameSDKManager.ClassName, new GameSDKManager(knowsPlayer));
        Host.Register(EngAndroidSDKManager.UTILS_JAVA_CLASS, new PhoneUtils());
    }

    public string getOncreateTime() => _created.ToString();

    public string getOperators() => "";

    public void getSDKType()
    {
        Answer("SetSDKType", channel);
        Answer("SetApkInfo", version);
    }

    public void getApkVersionAndName() => Answer("SetVersion", version);

    /// <summary>There is no push service: a single part changes nothing.</summary>
    public void getPushInfo() => Answer("SetPushInfo", "none");

    /// <summary>Memory in use, at hand and in all, in MiB.</summary>
    public void getSystemMemory()
    {
        var memory = GC.GetGCMemoryInfo();
        Answer("SetMemoryInfo",
            $"{memory.MemoryLoadBytes >> 20};{(memory.TotalAvailableMemoryBytes - memory.MemoryLoadBytes) >> 20};{memory.TotalAvailableMemoryBytes >> 20}");
    }

    /// <summary>From now on the game hears how full the battery is.</summary>
    public void RegisterBattery() => Routines.Start(null, TellOfBattery());

    public void CopyToClipboard(string text) => App.Input.Clipboard = text;

    public void SetAudioVolume(int volume) { } // the desktop's own volume is nobody else's business

    public void StartSound() => App.Device.StartRecording(VoiceRate);

    public void StopSound(string path)
    {
        var heard = App.Device.StopRecording();
        if (heard.Length == 0) return;
        Files.Write(path, heard);
        Answer("SetRecognizer", $"{heard.Length}-");
    }

    /// <summary>Lets the player choose a picture and saves it as PNG, no larger than asked.</summary>
    public void TakePhoto(string kind, string path, string folder, int size, int quality) => App.Device.ChoosePicture(chosen =>
    {
        if (chosen == null) return;
        try
        {
            var picture = PictureFile.Decode("photo", chosen, LargestPhoto);
            Files.Write(path, PictureFile.EncodePng(size > 0 ? PictureFile.Shrink(picture, size) : picture));
            Answer("OnSelectAvatarComplete", path);
        }
        catch (InvalidDataException error) { Log.Warning(error.Message); }
    });

    private static IEnumerator TellOfBattery()
    {
        while (true)
        {
            Answer("SetBattery", $"{App.Device.Battery * 100:0}-100");
            yield return Wait.RealSeconds(SecondsBetweenLevels);
        }
    }

    private static void Answer(string method, string text) => Host.Answer(Receiver, method, text);
}

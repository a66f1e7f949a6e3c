using System.Globalization;
using System.Runtime.CompilerServices;

namespace com.game;

// The phone's host: services that the game asks for by name, and what the host tells by name.
public sealed partial class Main
{
    private const int AvatarGap = 3600;

    /// <summary>The push service's names of this device.</summary>
    public static string PushUserId { get; private set; } = "none";
    public static string PushChannelId { get; private set; } = "none";
    public static bool CustomPushOpen { get; private set; }

    /// <summary>The publisher's part of the channel, as the host tells it.</summary>
    public string brenikSubChannel = "";

    /// <summary>Who asked for a picture; nobody when it is to be the player's own.</summary>
    private PhotoCallBackDelegate? pcbCallback;

    /// <summary>Takes the path of the chosen picture.</summary>
    public delegate void PhotoCallBackDelegate(string path);

    public static void CallJniMethod(string myClass, string method, object[] args) => Host.Call(myClass, method, args);

    /// <summary>Scrambles the beginning of a block of code, or makes it readable again.</summary>
    public static byte[] GetCodeBytes(byte[] data)
    {
        const int scrambled = 1024;
        for (var i = 0; i < Math.Min(scrambled, data.Length); i++) data[i] ^= (byte)(i * 31 + 87);
        return data;
    }

    public void Recognizer() => Host.Call(GameActivity, "StartSound");

    public void StopRecognizer(string url) => Host.Call(GameActivity, "StopSound", url);

    public void CopyToClickboard(string clickName) => Host.Call(GameActivity, "CopyToClipboard", clickName);

    /// <summary>The other programs of a phone; a desktop keeps them to itself.</summary>
    public static List<string> GetInstalledPackages() => [];

    public void GoQQInvite(string url) => App.Device.OpenAddress(url);

    public void SetAudioVolume(int max)
    {
        try { Host.Call(GameActivity, "SetAudioVolume", max); }
        catch (Exception error) { Log.Error("set audioVolume exception:" + error.Message); }
    }

    /// <summary>Takes or picks a picture. The player's own may change once an hour.</summary>
    public void OpenCamera(PhotoCallBackDelegate? pcbCallback, string fileName, string type)
    {
        this.pcbCallback = pcbCallback;
        if (pcbCallback == null && AvatarWait() is var left and > 0)
        {
            MessageManager.Show((left + 59) / 60 + LanguageManager.GetWord("Main_2600"));
            return;
        }
        ClientLog.PushUploadLog("OpenCamera " + type);
        Host.Call(GameActivity, "TakePhoto", type, Avatars.PathOf(fileName), Avatars.Folder, pcbCallback == null ? 128 : 0, 40);
    }

    private static long AvatarWait()
    {
        var last = LocalVarManager.GetInt(LocalVarConst.AVATAR_LOAD_TIME);
        return last == 0 ? 0 : last - ServerTime.Instance.Timestamp + AvatarGap;
    }

    /// <summary>The players' own pictures: the picture store puts itself in.</summary>
    public static IAvatars Avatars { get; set; } = new NoAvatars();

    /// <summary>Fetches another player's picture.</summary>
    public void ReqDowloadAvatar(string roleID) => Avatars.Fetch(roleID, OnDownloadAvatarResult);

    // ---- what the host tells by name ------------------------------------------------------------------------------

    private static readonly Dictionary<string, Action<string>> heard = [];

    /// <summary>Lets a feature take the host's answer of that name, one of those below.</summary>
    public static void OnHost(string answer, Action<string> taker) => heard[answer] = taker;

    public void SetBattery(string value) => Hear(value);
    public void SetRecognizer(string temp) => Hear(temp);
    public void onGetSound(string fileName) => SoundMgr.Instance.PlaySoundData(fileName);
    public void FacebookShareResult(string msg) => Hear(msg);
    public void FacebookShareCallBack() => Hear("");
    public void FacebookInviteResult(string users) => Hear(users);
    public void FacebookInvitableFriends(string users) => Hear(users);

    private static void Hear(string text, [CallerMemberName] string answer = "") => heard.GetValueOrDefault(answer)?.Invoke(text);

    public void SetPushInfo(string value)
    {
        if (value.Split('|') is [var user, var channel, ..]) (PushUserId, PushChannelId) = (user, channel);
    }

    public void SetCustomPushOpen(string temp)
    {
        CustomPushOpen = true;
        Log.Info("SetCustomPushOpen:" + temp);
    }

    public void SetMemoryInfo(string value) { }

    public void SetVersion(string value) { }

    public void SetBrenikSubChannel(string msg) => brenikSubChannel = msg;

    public void OnSelectAvatarComplete(string path)
    {
        ClientLog.PushUploadLog("OnSelectAvatarComplete path:" + path);
        if (pcbCallback != null)
        {
            pcbCallback(path);
            return;
        }
        if (path != "") MessageManager.Show(LanguageManager.GetWord("Main_2900"));
        Avatars.Send(path, OnUploadAvatarResultAli);
    }

    public void OnUploadAvatarResult(string ETag) { }

    public void OnUploadAvatarResultAli(string ETag)
    {
        if (ETag == "")
        {
            var text = LanguageManager.GetWord("Main_2700");
            MessageManager.Show(text);
            ClientLog.PushUploadLog(text);
            return;
        }
        LocalVarManager.SetInt(LocalVarConst.AVATAR_LOAD_TIME, (int)ServerTime.Instance.Timestamp);
        MessageManager.Show(LanguageManager.GetWord("Main_2800"));
        Log.Info("头像上传成功" + ETag);
        ClientLog.PushUploadLog("头像上传成功" + ETag);
        App.Settings.SetText(LocalVarManager.RoleId().ToString(CultureInfo.InvariantCulture) + LocalVarConst.AVATAR_ETAG, ETag);
        Avatars.Sent(ETag);
    }

    /// <param name="parm">The stored file's name, "#" and its tag; "" when it could not be had.</param>
    public void OnDownloadAvatarResult(string parm)
    {
        if (parm.Split('#') is not [var file, var tag, ..])
        {
            Log.Warning("下载头像失败");
            return;
        }
        var name = file.Split('.')[0];
        var role = name.Split('_') is [_, var id, ..] ? id : name;
        App.Settings.SetText(role + LocalVarConst.AVATAR_ETAG, tag);
        Avatars.Fetched(role);
    }
}

/// <summary>Where the players' own pictures are kept, and who shows them.</summary>
public interface IAvatars
{
    string Folder { get; }
    string PathOf(string fileName);

    /// <summary>Stores the file; the answer is its tag, or "" when that failed.</summary>
    void Send(string path, Action<string> answer);
    void Fetch(string roleId, Action<string> answer);

    /// <summary>The player has a new picture.</summary>
    void Sent(string tag);

    /// <summary>Somebody's picture has come.</summary>
    void Fetched(string roleId);
}

internal sealed class NoAvatars : IAvatars
{
    public string Folder => Files.PersistentFolder + "/avatars";
    public string PathOf(string fileName) => $"{Folder}/{fileName}";
    public void Send(string path, Action<string> answer) => answer("");
    public void Fetch(string roleId, Action<string> answer) => answer("");
    public void Sent(string tag) { }
    public void Fetched(string roleId) { }
}

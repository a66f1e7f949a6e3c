using com.game.module.Chat;
using com.game.module.Community;
using com.game.module.Role;
using com.game.module.Welfare;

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
        Host.Call(GameActivity, "TakePhoto", type, PictureNames.PathOf(fileName) ?? throw new ArgumentException($"'{fileName}' names no picture"), PictureNames.Folder,
            pcbCallback == null ? HeadSpriteIcon.PhotoSize : 0, 40);
    }

    private static long AvatarWait()
    {
        var last = LocalVarManager.GetInt(LocalVarConst.AVATAR_LOAD_TIME);
        return last == 0 ? 0 : last - ServerTime.Instance.Timestamp + AvatarGap;
    }

    /// <summary>Fetches another player's picture.</summary>
    public void ReqDowloadAvatar(string roleID)
    {
        if (PictureNames.PathOf(roleID) is { } file) AliyunHelper.Instance.AsyncGetObject(file, OnDownloadAvatarResult, 0, 0);
    }

    // ---- what the host tells by name ------------------------------------------------------------------------------

    public void SetBattery(string value) => PingView.Instance.SetCurrentBattery(value);
    public void SetRecognizer(string temp) => ChatSpeakSender.Instance.OnSerializeAudio(int.TryParse(temp.Split('-')[0], out var length) ? length : 0, "......");
    public void onGetSound(string fileName) => SoundMgr.Instance.PlaySoundData(fileName);
    public void FacebookShareResult(string msg) => DifferentManager.instance.FacebookShareCallBack();
    public void FacebookShareCallBack() => DifferentManager.instance.FacebookShareCallBack();
    public void FacebookInviteResult(string users) => ActivityMode.Instance.AddInviteUsers(users);

    public void FacebookInvitableFriends(string users)
    {
        ActivityMode.Instance.FacebookInviteFriends();
        if (ActivityView.Existing is { IsOpened: true }) FbFriendListView.Instance.OpenView();
    }

    public void SetPushInfo(string value)
    {
        if (value.Split('|') is [var user, var channel, ..])
        {
            PushUserId = user;
            PushChannelId = channel;
        }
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
        AliyunHelper.Instance.AsyncPutObject(path, OnUploadAvatarResultAli);
    }

    public void OnUploadAvatarResult(string ETag) { }

    public void OnUploadAvatarResultAli(string? ETag)
    {
        if (string.IsNullOrEmpty(ETag))
        {
            var text = LanguageManager.GetWord("Main_2700");
            MessageManager.Show(text);
            ClientLog.PushUploadLog(text);
            return;
        }
        LocalVarManager.SetInt(LocalVarConst.AVATAR_LOAD_TIME, ServerTime.Instance.Timestamp);
        MessageManager.Show(LanguageManager.GetWord("Main_2800"));
        Log.Info("头像上传成功" + ETag);
        ClientLog.PushUploadLog("头像上传成功" + ETag);
        App.Settings.SetText(MeVo.instance.Id + LocalVarConst.AVATAR_ETAG, ETag);
        RoleMode.Instance.UploadAvatarSucc(ETag);
        CommunityMode.Instance.DataUpdate(CommunityMode.UPDATE_HEADICON_AFTER_SET);
    }

    /// <param name="parm">The stored file's name, "#" and its tag; "" when it could not be had.</param>
    public void OnDownloadAvatarResult(string? parm)
    {
        if (parm?.Split('#') is not [var file, var tag, ..])
        {
            Log.Warning("下载头像失败");
            return;
        }
        var name = file.Split('.')[0];
        var role = name.Split('_') is [_, var id, ..] ? id : name;
        App.Settings.SetText(role + LocalVarConst.AVATAR_ETAG, tag);
        RoleMode.Instance.DataUpdateWithParam(RoleMode.UPDATE_AVATAR_IMAGE, role);
    }
}

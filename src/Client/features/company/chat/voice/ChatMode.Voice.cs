using System.Collections;

namespace com.game.module.Chat;

/// <summary>A clip that waits to be fetched, and what is to show that it plays.</summary>
public sealed record ChatSoundGetVo(string key, bool playCover, AlphaTween? progress, Button? btnSound);

// The store of spoken lines. Clips are fetched one after another and kept as long as their lines. Its addresses hold the token: never log them.
public sealed partial class ChatMode
{
    public const int StoreSeconds = 20;

    private readonly Dictionary<string, byte[]> CachSoundDic = [];
    private readonly List<ChatSoundGetVo> GettingSoundList = [];

    /// <summary>It may be stopped from outside, with all other routines.</summary>
    private CoroutineTask? fetching;

    /// <summary>The server names the store when the player signs in.</summary>
    public string SoundUrl { get; set; } = "";
    public string Token { private get; set; } = "";

    /// <param name="stored">Is given the clip's key, or nothing if it could not be stored.</param>
    public void PostSound(byte chatType, byte[] data, string? privateName, Action<string?> stored)
    {
        var address = LoginMode.Instance.GetSoundPostUrl(SoundUrl, Token, chatType, MeVo.instance.guildId, TeamMode.Instance.MyTeamInfo?.teamId ?? 0, privateName ?? "");
        SoundUploadProgressView.Instance.OpenView(address, data, call => stored(call.Error == null ? KeyIn(call.Text) : null));
    }

    public void GetSound(Button? btnSound, string? key, bool cover, AlphaTween? progress)
    {
        if (string.IsNullOrEmpty(key)) return;
        if (CachSoundDic.TryGetValue(key, out var clip)) ChatSpeakSender.Instance.PlaySound(clip, cover, progress);
        else if (!HasAskedFor(key)) GettingSoundList.Add(new(key, cover, progress, btnSound));
        if (fetching is not { Running: true } && GettingSoundList.Count > 0) fetching = CoroutineManager.StartCoroutine(IEnumeratorGetSound());
    }

    public void CheckPlayMsg(ChatVo line)
    {
        if (!line.IsMine) PlayUnasked(line.Channel, line.sound);
    }

    /// <summary>If the settings say so for the channel.</summary>
    public void PlayUnasked(ChatType channel, string? key)
    {
        if (SystemSettingMode.Instance.IsAutoVoice((byte)channel)) GetSound(btnSound: null, key, cover: false, progress: null);
    }

    public void deleteSound(ChatVo line)
    {
        if (string.IsNullOrEmpty(line.sound)) return;
        GettingSoundList.RemoveAll(wanted => wanted.key == line.sound);
        CachSoundDic.Remove(line.sound);
    }

    private static string? KeyIn(string reply) => Json.TryParse(reply) is { IsObject: true } json && json["sound_id"]?.Text is { Length: > 0 } key ? key : null;

    private static void ShowWaiting(Button? button, bool waits)
    {
        if (!button.Exists) return;
        button.isEnabled = !waits;
        button.Object.Find("waiting")?.SetActive(waits);
    }

    private bool HasAskedFor(string? key) => key != null && (CachSoundDic.ContainsKey(key) || GettingSoundList.Exists(wanted => wanted.key == key));

    private IEnumerator IEnumeratorGetSound()
    {
        while (GettingSoundList is [var wanted, ..])
        {
            ShowWaiting(wanted.btnSound, true);
            var call = HttpCall.Get(LoginMode.Instance.GetSoundGetUrl(SoundUrl, Token, wanted.key), StoreSeconds);
            yield return call;
            ShowWaiting(wanted.btnSound, false);
            if (!GettingSoundList.Remove(wanted)) continue; // its line has gone meanwhile
            if (call.Error != null) MessageManager.ShowError(Word("ChatMode_300"));
            else ChatSpeakSender.Instance.PlaySound(CachSoundDic[wanted.key] = call.Bytes, wanted.playCover, wanted.progress);
        }
    }
}

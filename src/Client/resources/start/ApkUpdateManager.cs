using System.Collections;
using System.Globalization;

namespace com.game.start;

/// <summary>
/// A newer program: it is fetched in as many attempts as it takes, checked, and handed to the host, which installs it on a phone and
/// shows it in its folder on a desktop. The client itself runs nothing of it. Until then the start goes no further.
/// </summary>
public static class ApkUpdateManager
{
    private enum Progress { None, Downloading, Installing }

    private static Progress progress;
    private static Package package = new("", 0, "");
    private static uint ServerApkVersion, LocalApkVersion;
    private static Action downloadFunc = static () => { };

    /// <summary>Where a package lies, how long it is, and its digest if the list tells it.</summary>
    private sealed record Package(string Url, long Size, string Md5)
    {
        /// <summary>A list need not tell the size.</summary>
        public bool HasSize => Size > 0;
    }

    private static List<(string Id, Package Package)> channelApks = [];

    /// <summary>The publisher's part of the channel.</summary>
    public static string SubChannelId { get; private set; } = "";

    private static string LocalApkFilePath => $"{Files.PersistentFolder}/gameapk_{ServerApkVersion}.apk";

    /// <summary>Asks the update server for the newest program; without an answer the start goes on.</summary>
    internal static IEnumerator Check(Action startDownload)
    {
        // whatever an earlier start has found
        progress = Progress.None;
        ServerApkVersion = 0;
        if (ClientUpdate.IsServerSilent) yield break;
        ShowInfo(LanguageManager.GetWord("Main_2000"));
        var request = new UpdateListRequest();
        yield return request.Fetch();
        if (request.Text == null) yield break;
        SetServerVersion(request.Text);
        if (ClientUpdate.ReadLines(ClientUpdate.dataPathURL + "Version.txt") is not { Length: > 0 } version) yield break;
        SetLocalVersion(string.Join('\n', version));
        CheckUpdate(startDownload);
    }

    public static void SetServerVersion(string xml)
    {
        SubChannelId = GetChannelId();
        if (XMLParser.Parse(xml)?.First("root") is not { } root || root.Attribute("apkVersion2") is not { } version) return;
        ServerApkVersion = Number(version);
        package = Read(root, "pkg_");
        channelApks = root.GetNodeList("apk")?.ConvertAll(static apk => (apk.Attribute("id") ?? "", Read(apk, ""))) ?? [];

        static Package Read(XMLNode node, string start) => new(
            ClientUpdate.GetDecodeUrl(node.Attribute(start + "url") ?? ""), Number(node.Attribute(start + "size")), node.Attribute(start + "md5") ?? "");
    }

    /// <summary>The publisher's part of the channel as its host tells it; "" for every other publisher.</summary>
    public static string GetChannelId() => Ask("WGGetChannelId");

    public static string GetRegisterChannelId() => Ask("WGGetRegisterChannelId");

    private static string Ask(string question) => SDKType.Is("000028") ? Host.Call<string>("com.tencent.msdk.api.WGPlatform", question) ?? "" : "";

    public static void SetLocalVersion(string text) => LocalApkVersion = Number(getLocalVersionString(text)[0]?.Trim());

    /// <summary>The versions of the program and of its resources; none where the text is not two lines of "name:value".</summary>
    public static string?[] getLocalVersionString(string str) =>
        ClientUpdate.getLineString(str) is [_, _] lines ? [.. lines.Select(static line => line.Split(':').ElementAtOrDefault(1))] : [null, null];

    public static void CheckUpdate(Action callback)
    {
        downloadFunc = callback;
        if (ServerApkVersion <= LocalApkVersion)
        {
            Files.Delete(LocalApkFilePath);
            return;
        }
        DownloadHelp.SaveLogFile($"CheckUpdate:{ServerApkVersion},{LocalApkVersion}\n");
        CheckChannelApk();
        if (package.HasSize && Files.Length(LocalApkFilePath) == package.Size && TryInstall()) return;
        progress = Progress.Downloading;
        Log.Warning($"updatepkg:{package.Url},{LocalApkFilePath}");
        if (App.Device.Network == Reachability.LocalNetwork)
        {
            downloadFunc();
            return;
        }
        ShowInfo(string.Format(CultureInfo.InvariantCulture, LanguageManager.GetWord("ApkUpdateManager_100"), package.Size >> 20, 0));
        if (UpdateView.Instance.button is not { } button) return;
        button.SetActive(true);
        button.Get<Button>()!.onClick = _ =>
        {
            button.SetActive(false);
            downloadFunc();
        };
    }

    /// <summary>One publisher has a package for each part of its channel.</summary>
    private static void CheckChannelApk()
    {
        if (!SDKType.Is("000028")) return;
        DownloadHelp.SaveLogFile($"channelId:{SubChannelId}\n");
        if (channelApks.Find(static apk => apk.Id == SubChannelId).Package is not { } own) return;
        DownloadHelp.SaveLogFile("Find SubchannelId:" + own.Url);
        package = own;
    }

    public static bool CheckUpdating() => progress != Progress.None;

    /// <summary>One attempt; the file keeps what has come.</summary>
    public static IEnumerator DownloadFromHttp()
    {
        ShowInfo(LanguageManager.GetWord("ApkUpdateManager_600"));
        if (package.HasSize && Files.Length(LocalApkFilePath) > package.Size) Files.Delete(LocalApkFilePath);
        var before = Files.Length(LocalApkFilePath);
        var dl = Download.Start(package.Url, LocalApkFilePath, follows: true);
        while (!dl.IsDone)
        {
            UpdateDownloadProgress(dl.BytesDone);
            yield return null;
        }
        if (dl.Error == null)
        {
            if ((!package.HasSize || Files.Length(LocalApkFilePath) == package.Size) && TryInstall()) yield break;
            Files.Delete(LocalApkFilePath); // the next attempt would only find it complete
        }
        Log.Error($"{package.Url}: {dl.Error ?? "the package is not the one that was announced"}");
        // What came but is wrong is gone by now, so asking the player keeps this from going round and round.
        if (dl.Error != null && dl.BytesDone > before) downloadFunc(); else ShowNetFailTip();
    }

    /// <summary>A package with another digest than the announced one is thrown away.</summary>
    private static bool TryInstall()
    {
        if (package.Md5 != "" && !Digest.Md5(Files.ReadBytes(LocalApkFilePath)).Equals(package.Md5, StringComparison.OrdinalIgnoreCase))
        {
            Files.Delete(LocalApkFilePath);
            return false;
        }
        InstallApk(LocalApkFilePath);
        return true;
    }

    public static void InstallApk(string path)
    {
        ShowInfo(LanguageManager.GetWord("ApkUpdateManager_700"));
        progress = Progress.Installing;
        App.Device.ShowFile(path);
    }

    public static void ShowInfo(string info) => UpdateView.Instance.SetInfo(info);

    public static void ShowProgress(float percent) => UpdateView.Instance.ShowBar(percent);

    public static string getBytesDes(long Kbytes) => UpdateDataManager.getBytesDes(Kbytes);

    /// <summary>Ends the program; in the form of a dialog's answer, for scripts.</summary>
    public static void Close(object? obj, bool isOk) => App.Quit();

    private static void UpdateDownloadProgress(long done)
    {
        if (!package.HasSize) return;
        var share = (float)done / package.Size;
        ShowInfo(Word("ApkUpdateManager_200", getBytesDes(package.Size >> 10), MathF.Floor(share * 10000) / 100));
        ShowProgress(share);
    }

    private static void ShowNetFailTip() => UpdateView.Instance.ShowTip(
        LanguageManager.GetWord("ApkUpdateManager_500"), LanguageManager.GetWord("ApkUpdateManager_300"), LanguageManager.GetWord("ApkUpdateManager_400"),
        downloadFunc, App.Quit);

    private static uint Number(string? text) => uint.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : 0;
}

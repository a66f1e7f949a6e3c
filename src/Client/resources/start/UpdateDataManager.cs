using System.Collections;
using System.Globalization;

namespace com.game.start;

/// <summary>One data package that the update server offers, for one version of the program.</summary>
internal sealed record UpdateDataInfo(string version, string url, int size);

public enum UPDATE_PROGRESS_TYPE { DOWNLOADING = 1, UNZIPING = 2, COMPLETE = 3 }

/// <summary>
/// Some channels ship without most of their data: it comes as one package, fetched in pieces over as many attempts as it takes, and
/// is unpacked into the client's folder.
/// </summary>
public sealed class UpdateDataManager : Component
{
    /// <summary>The setting that names the program version whose package is installed.</summary>
    public const string DataVersion = "SplitDataVersion";

    private readonly List<UpdateDataInfo> updateDataInfos = [];
    private string UpdatePkgUrl = "update.zip";
    private int UpdatePkgSize;

    public static UpdateDataManager? Instance { get => field.Exists ? field : null; private set; }

    /// <summary>The version of the program that is installed.</summary>
    [NotStored] public string LocalApkVersion = "";

    public UPDATE_PROGRESS_TYPE UpdateProgress { get; private set; } = UPDATE_PROGRESS_TYPE.COMPLETE;

    /// <summary>It has ended without the package.</summary>
    public bool HasFailed { get; private set; }

    private string LocalUpdateZipPath => $"{Files.PersistentFolder}/update_{LocalApkVersion}.zip";

    protected override void OnCreate() => Instance = this;

    /// <summary>Takes the packages of a new update list.</summary>
    internal void SetPkgConfig(XMLNode root)
    {
        updateDataInfos.Clear();
        foreach (var data in root.GetNodeList("data") ?? [])
        {
            var version = data.Attribute("version") ?? "";
            try
            {
                var address = WebAddress.Safe(data.Attribute("url") ?? "", "the data package").OriginalString; // it may bring any file
                updateDataInfos.Add(new(version, address, int.Parse(data.Attribute("size") ?? "", CultureInfo.InvariantCulture)));
            }
            catch (Exception error) when (error is ArgumentException or FormatException or OverflowException)
            {
                Log.Warning($"the data package {version} is left out: {error.Message}");
            }
        }
    }

    public void CheckUpdate()
    {
        HasFailed = false;
        var stored = App.Settings.GetText(DataVersion);
        if (stored == LocalApkVersion) return;
        Log.Warning($"need update:{stored},{LocalApkVersion}");
        if (updateDataInfos.FindLast(info => info.version == LocalApkVersion) is { } package)
        {
            UpdatePkgUrl = package.url;
            UpdatePkgSize = package.size;
        }

        var there = Files.Length(LocalUpdateZipPath);
        if (there > 0 && there == UpdatePkgSize)
        {
            Unpack();
            return;
        }
        Start();
    }

    public bool CheckUpdating() => UpdateProgress != UPDATE_PROGRESS_TYPE.COMPLETE && !HasFailed;

    private void Start()
    {
        UpdateProgress = UPDATE_PROGRESS_TYPE.DOWNLOADING;
        if (Files.Length(LocalUpdateZipPath) > UpdatePkgSize) Files.Delete(LocalUpdateZipPath);
        Log.Info($"updatepkg:{UpdatePkgUrl},{LocalUpdateZipPath}");
        StartRoutine(DownloadFromHttp(UpdatePkgUrl, LocalUpdateZipPath));
    }

    private IEnumerator DownloadFromHttp(string strUrl, string strFileName)
    {
        var before = Files.Length(strFileName);
        var dl = Download.Start(strUrl, strFileName, most: UpdatePkgSize);
        while (!dl.IsDone)
        {
            ShowDownload(dl);
            yield return null;
        }
        if (dl.Error == null)
        {
            Unpack();
            yield break;
        }
        Log.Error($"{strUrl}: {dl.Error}");
        DownloadHelp.SaveFailure(dl);
        if (dl.BytesDone > before) Start(); else HasFailed = true; // as long as some of it comes, nobody need be asked
    }

    private void ShowDownload(Download dl)
    {
        if (dl.BytesTotal == 0) return;
        var share = (float)dl.BytesDone / dl.BytesTotal;
        Show("UpdateDataManager_200", share, getBytesDes(dl.BytesTotal >> 10));
    }

    private void Unpack() => StartRoutine(UpdateDownLoad());

    private IEnumerator UpdateDownLoad()
    {
        UpdateProgress = UPDATE_PROGRESS_TYPE.UNZIPING;
        var job = Background.Run<string>(job =>
            ZipFiles.Extract(LocalUpdateZipPath, Files.PersistentFolder, (done, all) => job.Progress = (float)done / all), static () => "");
        while (!job.IsDone)
        {
            Show("UpdateDataManager_100", job.Progress);
            yield return null;
        }
        Files.Delete(LocalUpdateZipPath); // also a damaged one: it must not be found complete next time
        if (job.Error != null)
        {
            Log.Error("the data package cannot be unpacked: " + job.Error);
            HasFailed = true;
            yield break;
        }
        App.Settings.SetText(DataVersion, LocalApkVersion);
        UpdateProgress = UPDATE_PROGRESS_TYPE.COMPLETE;
    }

    private static void Show(string key, float share, string? before = null)
    {
        var percent = (MathF.Floor(share * 10000) / 100).ToString(CultureInfo.InvariantCulture);
        UpdateView.Instance.SetDataInfo(LanguageManager.GetWord(key, before == null ? [percent] : [before, percent]), share);
    }

    public static string getBytesDes(long Kbytes) =>
        Kbytes > 1023 ? (Kbytes * 100 / 1024 / 100m).ToString("0.##", CultureInfo.InvariantCulture) + "MB" : Kbytes + "KB";
}

using System.Globalization;

namespace com.game.start;

/// <summary>The versions of the program and of its resources.</summary>
internal readonly record struct Versions(uint Apk, uint Asset);

// The version files, and which of them counts.
public static partial class ClientUpdate
{
    private const string BranchKey = "LocalBranchVersion";
    private const string Info = "info.txt", Packaged = "Version.txt", Local = "LocalVersion.txt";

    /// <summary>The packaged folder's address, with a slash at its end.</summary>
    public static string dataPathURL => AssetManager.dataPathURL;

    public static string persistentDataPath => Files.PersistentFolder;

    public static string FilePersistentDataPath => "file://" + Files.PersistentFolder + "/";

    /// <summary>Where a start-up file lies: the downloaded copy if there is one, else the packaged one, or "" when only a download counts.</summary>
    public static string GetLocalAssetBundlePath(string assetsName, bool forceLocal) =>
        Files.Exists(Files.PersistentFolder + "/" + assetsName) ? FilePersistentDataPath + assetsName
        : forceLocal ? "" : dataPathURL + assetsName;

    public static string[] getLineString(string str) => str.Split(['\r', '\n'], StringSplitOptions.RemoveEmptyEntries);

    /// <summary>The lines of a small start-up file; none, with an entry in the log, when it cannot be read.</summary>
    internal static string[] ReadLines(string path, string problem = "获取本地版本文件失败")
    {
        try { return getLineString(Files.ReadText(path)); }
        catch (IOException error)
        {
            Log.Error($"{problem}: {error.Message}");
            return [];
        }
    }

    /// <summary>The program's version and the update server. A downloaded file that does not tell them gives way to the packaged one.</summary>
    private static void ReadInfo()
    {
        if (TryReadInfo() || GetLocalAssetBundlePath(Info, true) == "") return;
        Forget(Info);
        TryReadInfo();
    }

    private static bool TryReadInfo()
    {
        if (ReadLines(GetLocalAssetBundlePath(Info, false)) is not [var version, var address, ..]) return false;
        try { domain = address.Trim(); }
        catch (ArgumentException error)
        {
            Log.Error($"{Info}: {error.Message}");
            return false;
        }
        if (BranchOf(version) is { } branch) UpdateLocalBranchVersion(branch);
        return true;
    }

    /// <summary>
    /// What is installed. Downloads older than the resources that came with the program are removed, with all that was noted about them.
    /// </summary>
    private static Versions FindInstalled()
    {
        var recorded = Files.Exists(Local) ? ReadVersions(Local) : null;
        var local = recorded ?? ReadVersions(GetLocalAssetBundlePath(Packaged, false));
        if (ReadVersions(dataPathURL + Packaged) is not { } packaged) return local ?? default;
        Log.Info($"apk Versiontxt: {packaged.Apk},{packaged.Asset}");

        var installed = new Versions(packaged.Apk, local?.Asset ?? packaged.Asset);
        if (packaged.Asset > installed.Asset)
        {
            WipeDownloads();
            installed = packaged;
            recorded = null;
        }
        if (recorded == null) SaveInstalled(installed);
        return installed;
    }

    private static void WipeDownloads()
    {
        var start = Clock.RealTime;
        App.Settings.DeleteTexts("md5_");
        App.Settings.Delete(UpdateDataManager.DataVersion);
        App.Settings.Save(); // first: a file without its note is fetched again, a note without its file never
        Files.Wipe("");
        Log.Info(string.Create(CultureInfo.InvariantCulture, $"delete file Time:{Clock.RealTime - start}"));
    }

    /// <summary>Removes a downloaded file that turned out damaged: the packaged one counts, and the next start fetches it anew.</summary>
    public static void Forget(string fileName)
    {
        if (GetLocalAssetBundlePath(fileName, true) == "") return;
        App.Settings.Delete("md5_" + fileName);
        App.Settings.Save(); // first, as above
        Files.Delete(Local);
        Files.Delete(fileName);
    }

    private static Versions? ReadVersions(string path) => ReadVersions(ReadLines(path));

    /// <summary>The versions of the program and of its resources in the text of a version file; two empty texts when it holds none.</summary>
    public static string[] getLocalVersionString(string str) =>
        ReadVersions(getLineString(str)) is { } versions ? [$"{versions.Apk}", $"{versions.Asset}"] : ["", ""];

    private static Versions? ReadVersions(string[] lines)
    {
        if (lines is not [var first, var second]) return null;
        return Number(first) is { } apk && Number(second) is { } asset ? new(apk, asset) : null;

        static uint? Number(string line) =>
            line.Split(':') is [_, var value, ..] && uint.TryParse(value.Trim(), NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : null;
    }

    internal static bool SaveInstalled(Versions versions) => SaveVersionInfo(versions, Local);

    private static bool SaveVersionInfo(Versions versions, string fileName) =>
        CreateFile(Files.PersistentFolder, fileName, System.Text.Encoding.UTF8.GetBytes($"apk-version:{versions.Apk}\r\nassetVersion:{versions.Asset}"));

    /// <summary>Writes a file below the folder, whole or not at all. A name that leads out of the client's folder is refused.</summary>
    public static bool CreateFile(string path, string fileName, byte[] bytes)
    {
        try
        {
            MakeWay(path, fileName);
            Files.Write(path + "/" + fileName, bytes);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error("写文件失败:" + error.Message);
            return false;
        }
    }

    /// <summary>A file that stands where a folder is needed would bar every update, and so would a folder in the file's own place.</summary>
    private static void MakeWay(string path, string fileName)
    {
        for (var end = fileName.IndexOf('/'); end > 0; end = fileName.IndexOf('/', end + 1))
            if (Files.Exists(path + "/" + fileName[..end])) Files.Delete(path + "/" + fileName[..end]);
        Files.DeleteFolder(path + "/" + fileName);
    }

    public static string GetFileMD5(byte[] data) => Digest.Md5(data);

    public static int GetInLocalBranchVersion(int first, int second) => second + first * 1000;

    /// <summary>The branch in a version name: its second and third numbers.</summary>
    internal static int? BranchOf(string versionName) =>
        versionName.Trim().Split('.', StringSplitOptions.RemoveEmptyEntries) is [_, var major, var minor, ..]
        && int.TryParse(major, NumberStyles.None, CultureInfo.InvariantCulture, out var first)
        && int.TryParse(minor, NumberStyles.None, CultureInfo.InvariantCulture, out var second) ? GetInLocalBranchVersion(first, second) : null;

    /// <summary>The branch only ever rises.</summary>
    public static void UpdateLocalBranchVersion(int branchVer)
    {
        var known = App.Settings.Has(BranchKey);
        if (known && App.Settings.GetInt(BranchKey) >= branchVer) return;
        App.Settings.SetInt(BranchKey, branchVer);
        Log.Info($"init LocalBranchVersion{(known ? "1" : "")}={branchVer}");
    }

    /// <summary>Addresses in the update list are written with entities.</summary>
    public static string GetDecodeUrl(string url) => StringUtils.GetDecodeUrl(url);
}

using System.Collections;
using System.Globalization;

namespace com.game.start;

/// <summary>
/// Fetches the files that have changed since the installed version, one after another. Each is noted with its digest as soon as it is
/// stored, and the version is written last: an update that is cut off goes on at the next start.
/// </summary>
internal sealed class FileUpdate(UpdateList list, Versions installed)
{
    private const double SilenceAllowed = 10;

    private readonly int _localBranch = App.Settings.GetInt("LocalBranchVersion", -1);
    private int _listBranch = -2;

    /// <summary>Why the update ended early; nothing when all went well.</summary>
    public string? Problem { get; private set; }

    /// <summary>A file has come, but the disk has not taken it.</summary>
    public bool IsDiskStuck { get; private set; }

    public IEnumerator Run()
    {
        List<AssetFileDes> files;
        try { files = Changed(); }
        catch (Exception error) when (error is FormatException or OverflowException)
        {
            Problem = "the update list is damaged: " + error.Message;
            yield break;
        }
        if (files.Count > 0) UpdateView.Instance.setSize(files.Sum(static file => (long)file.length));
        foreach (var file in files)
        {
            yield return Fetch(file);
            if (Problem != null) yield break;
        }
        if (_localBranch < _listBranch) App.Settings.SetInt("LocalBranchVersion", _listBranch);
        App.Settings.Save();
        if (!ClientUpdate.SaveInstalled(installed with { Asset = list.Offered.Asset })) Problem = "存储当前版本失败:LocalVersion.txt";
        Log.Info("共更新文件数:" + files.Count);
    }

    /// <summary>The newest listing of each file counts: one without digest or size drops the file, and one that is installed is not fetched.</summary>
    private List<AssetFileDes> Changed()
    {
        var newest = new OrderedDictionary<string, AssetFileDes>(StringComparer.Ordinal);
        foreach (var item in NewerVersions().SelectMany(static version => version.GetNodeList("item") ?? []))
        {
            var name = item.Attribute("name") ?? "";
            var size = int.Parse(item.Attribute("size") ?? "0", NumberStyles.None, CultureInfo.InvariantCulture);
            newest[name] = new(name, item.Attribute("md5") ?? "", size);
        }
        return [.. newest.Values.Where(static file =>
            file.md5 != "" && file.length != 0 && App.Settings.GetText("md5_" + file.fileName) != file.md5 && MayCome(file.fileName))];
    }

    private static bool MayCome(string file)
    {
        if (ClientUpdate.TakesScripts || !file.StartsWith(com.game.module.Hotfix.ScriptFiles.Folder, StringComparison.Ordinal)) return true;
        Log.Warning($"{file} is left out: scripts are taken only from an update server that somebody has named");
        return false;
    }

    /// <summary>All that follow the installed version, or the first newer one with all that follow it.</summary>
    private IEnumerable<XMLNode> NewerVersions()
    {
        var begun = false;
        foreach (var version in list.Root.GetNodeList("version") ?? [])
        {
            var place = begun ? 2 : ClientUpdate.CheckUpdateVersion(version.Attribute("id") ?? "", installed.Asset, _localBranch, ref _listBranch);
            begun |= place > 0;
            if (place == 2) yield return version;
        }
    }

    private IEnumerator Fetch(AssetFileDes file)
    {
        var address = $"{ClientUpdate.domain}/{list.Folder}/{file.fileName}";
        var request = HttpCall.Get(address, most: file.length);
        UpdateView.Instance.SetDownLoading(request, file.length);
        yield return WhileDataComes(request);
        UpdateView.Instance.SetDownLoading(null, 0);

        Problem = request.Error != null ? $"文件访问失败:{address}: {request.Error}"
            : request.Bytes.Length != file.length ? "文件更新大小失败:" + address
            : !Digest.Md5(request.Bytes).Equals(file.md5, StringComparison.OrdinalIgnoreCase) ? "文件校验失败:" + address
            : (IsDiskStuck = !ClientUpdate.CreateFile(Files.PersistentFolder, file.fileName, request.Bytes)) ? "存储下载的资源文件失败，请检查客户端空间:" + file.fileName
            : null;
        if (Problem != null) yield break;
        App.Settings.SetText("md5_" + file.fileName, file.md5);
        Log.Info($"已下载{address} length:{file.length}");
    }

    /// <summary>A server that has fallen silent is given up.</summary>
    private static IEnumerator WhileDataComes(HttpCall request)
    {
        var (received, since) = (0L, Clock.RealTime);
        while (!request.IsDone)
        {
            if (request.BytesReceived != received)
            {
                received = request.BytesReceived;
                since = Clock.RealTime;
            }
            else if (Clock.RealTime - since > SilenceAllowed) request.Abort();
            UpdateView.Instance.UpdateDownLoadSize();
            yield return null;
        }
    }
}

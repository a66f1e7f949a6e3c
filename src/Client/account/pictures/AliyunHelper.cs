using System.Collections;

namespace com.game.account;

/// <summary>Told how a transfer went: the stored object's tag; of a download the file's name, "#" and the tag. Nothing for a failed upload.</summary>
public delegate void EtagCallback(string? result);

/// <summary>
/// Players' pictures in the cloud: uploads side by side, downloads one at a time, the newest wish first. The work is done beside the game.
/// </summary>
public sealed partial class AliyunHelper
{
    private const int MostWaiting = 10;

    private readonly List<DownItem> downNow = [];
    private IObjectStore? client;
    private bool onDownload;

    private sealed record DownItem(string FileToDownload, int Width, int Height)
    {
        public List<EtagCallback> Callbacks { get; } = [];
        public Action? Failed { get; set; }
    }

    public static AliyunHelper Instance { get; } = new();

    /// <summary>Opens the store that the settings name.</summary>
    public static Func<string, string, string, IObjectStore> Open { get; set; } = static (endpoint, id, secret) => new HttpObjectStore(endpoint, id, secret);

    /// <summary>Takes the access that the server has sent; without an endpoint there is no store.</summary>
    public void Init() => client = GameConfig.AliYun_endpoint is { Length: > 0 } endpoint ? Open(endpoint, GameConfig.AliYun_Key, GameConfig.AliYun_Psw) : null;

    private static string Bucket => GameConfig.AliYun_Bucket ?? "";

    public void AsyncPutObject(string filePath, EtagCallback? etagCallback) => Routines.Start(null, Put(filePath, etagCallback));

    private IEnumerator Put(string filePath, EtagCallback? etagCallback)
    {
        if (client == null || !Files.Exists(filePath))
        {
            Log.Warning(client == null ? "there is no picture store yet" : $"the picture {filePath} is missing");
            yield return null;
            etagCallback?.Invoke(null);
            yield break;
        }
        var upload = client.Put(Bucket, Path.GetFileName(filePath), Files.ReadBytes(filePath), "png", "No-Cache");
        yield return upload;
        if (upload.Error != null) Log.Warning("a picture could not be stored: " + upload.Error);
        etagCallback?.Invoke(upload.Result);
    }

    /// <param name="w">The size wanted; 0 for the picture as it is.</param>
    /// <param name="failed">Called in the callback's place when the picture cannot be had.</param>
    public void AsyncGetObject(string fileToDownload, EtagCallback etagCallback, int w, int h, Action? failed = null)
    {
        var item = downNow.Find(waiting => (waiting.FileToDownload, waiting.Width, waiting.Height) == (fileToDownload, w, h));
        if (item == null)
        {
            downNow.Add(item = new(fileToDownload, w, h));
            if (downNow.Count > MostWaiting) downNow.RemoveAt(0);
        }
        item.Callbacks.Remove(etagCallback);
        item.Callbacks.Add(etagCallback);
        item.Failed += failed;
        if (!onDownload) Routines.Start(null, Get(item));
    }

    private IEnumerator Get(DownItem item)
    {
        onDownload = true;
        var (isSized, name) = (item.Width > 0 && item.Height > 0, Path.GetFileName(item.FileToDownload));
        var download = client?.Get(Bucket, name, isSized ? $"image/resize,m_fixed,w_{item.Width},h_{item.Height}" : null);
        yield return download;
        var result = Keep(download, item.FileToDownload + (isSized ? $"_{item.Width}_{item.Height}" : ""));

        onDownload = false;
        downNow.Remove(item);
        if (downNow is [.., var next]) Routines.Start(null, Get(next));
        if (result == null)
        {
            item.Failed?.Invoke();
            yield break;
        }
        foreach (var callback in item.Callbacks.ToArray())
        {
            try { callback(result); }
            catch (Exception error) { Log.Exception(error, $"taking the picture {name}"); }
        }
    }

    /// <summary>Writes what has come; a file is there whole or not at all.</summary>
    private static string? Keep(Job<StoredObject>? download, string path)
    {
        if (download?.Result is not { } stored)
        {
            Log.Warning($"the picture {Path.GetFileName(path)} could not be fetched: {download?.Error ?? "there is no picture store yet"}");
            return null;
        }
        try { Files.Write(path, stored.Content); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"the picture {Path.GetFileName(path)} could not be kept: {error.Message}");
            return null;
        }
        return $"{Path.GetFileName(path)}#{stored.Tag}";
    }
}

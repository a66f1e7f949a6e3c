namespace com.game.start;

/// <summary>A download into a file, as scripts start one: it begins at once, goes on from what the file holds, and counts in KB.</summary>
public class DownloadHelp
{
    private readonly long before;
    private readonly Lanternvale.Engine.Download download;

    public DownloadHelp(string strUrl, string strFileName) : this(strUrl, strFileName, SaveFailure) { }

    private protected DownloadHelp(string url, string file, Action<Lanternvale.Engine.Download>? failed, bool follows = false)
    {
        before = Files.Length(file);
        download = Lanternvale.Engine.Download.Start(url, file, failed: failed, follows: follows);
    }

    public bool IsDone => download is { IsDone: true, Error: null };
    public string? Err => download.Refusal?.ToUpperInvariant() ?? download.Error;
    public virtual int Leng { get => (int)(download.BytesTotal >> 10); set { } }
    public int Position => (int)(download.BytesDone >> 10);

    /// <summary>Bytes that this attempt has brought.</summary>
    public long Download => Math.Max(0, download.BytesDone - before);

    public void Close() => download.Abort();

    public static long GetFileLeng(string StrFileName) => Files.Length(StrFileName);

    internal static void SaveFailure(Lanternvale.Engine.Download download) =>
        SaveLogFile(download.Refusal is { } head ? $"head error:{head.ToUpperInvariant()}\n" : $"down exception:{download.Error}\n");

    /// <summary>Adds to the file that a player can send in when an update has failed.</summary>
    public static void SaveLogFile(string msg)
    {
        try { Files.Append($"{Files.PersistentFolder}/log.txt", msg); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Console.WriteLine(Word("ApkUpdateManager_900", error.Message)); }
    }
}

/// <summary>The download of a program's package, whose length is told by whoever starts it, and who tells of its failures too.</summary>
public sealed class DownloadHelp1(string strUrl, string strFileName) : DownloadHelp(strUrl, strFileName, null, follows: true)
{
    public override int Leng { get; set; }
}

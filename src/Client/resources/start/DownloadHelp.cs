namespace com.game.start;

/// <summary>A download into a file, as scripts start one: it begins at once, goes on from what the file holds, and counts in KB.</summary>
public class DownloadHelp(string strUrl, string strFileName)
{
    private readonly long before = Files.Length(strFileName);
    private readonly Lanternvale.Engine.Download download = Lanternvale.Engine.Download.Start(strUrl, strFileName);

    public bool IsDone => download is { IsDone: true, Error: null };
    public string? Err => download.Error;
    public int Leng => (int)(download.BytesTotal >> 10);
    public int Position => (int)(download.BytesDone >> 10);

    /// <summary>Bytes that this attempt has brought.</summary>
    public long Download => Math.Max(0, download.BytesDone - before);

    public void Close() => download.Abort();

    public static long GetFileLeng(string StrFileName) => Files.Length(StrFileName);
}

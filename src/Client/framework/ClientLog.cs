using System.Globalization;

namespace com.game.Public.core;

/// <summary>
/// Catches errors of the engine and texts that features push, and sends the last ten to the statistics endpoint, at most once in ten
/// seconds. The server can switch it off.
/// </summary>
public static class ClientLog
{
    private const int LongestQueue = 10;
    private const int LongestText = 2000;
    private const float UploadGap = 10;

    private static readonly List<string> mWriteTxt = [];
    private static double lastUpdateTime;

    /// <summary>Sends a text; the sign-in knows the address and who is playing.</summary>
    public static Action<string>? Upload { get; set; }

    public static void Init()
    {
        Log.Written -= CaptureLog;
        Log.Written += CaptureLog;
    }

    public static void CaptureLog(string condition, string stacktrace, LogKind type)
    {
        if (GameConfig.NoUploadError || type is not (LogKind.Error or LogKind.Exception)) return;
        PushUploadLog(string.Create(CultureInfo.InvariantCulture,
            $"\nTime:{TimeUtil.GetTimeYyyymmddHhmmss((uint)ServerTime.Instance.Timestamp)}\nRunTime:{Clock.RealTime}\n{condition} \n{stacktrace}"));
    }

    public static void PushUploadLog(string text)
    {
        lock (mWriteTxt)
        {
            if (mWriteTxt.Count >= LongestQueue) mWriteTxt.RemoveAt(0);
            mWriteTxt.Add(text.Length > LongestText ? text[..LongestText] : text);
        }
    }

    public static void UploadLog()
    {
        if (GameConfig.NoUploadError || Upload == null || mWriteTxt.Count == 0 || Clock.Time - lastUpdateTime < UploadGap) return;
        string joined;
        lock (mWriteTxt)
        {
            joined = mWriteTxt[0] + string.Concat(mWriteTxt.Skip(1).Select(static text => text + "\n\n"));
            mWriteTxt.Clear();
        }
        lastUpdateTime = Clock.Time;
        Upload(joined);
    }
}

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

    /// <summary>The report travels in an address, and usual web servers take no more than 8,000 characters.</summary>
    private const int LongestReport = 6000;
    private const float UploadGap = 10;

    private const int MostLines = 21;

    private static readonly List<string> mWriteTxt = [];
    private static readonly List<string> mLines = [];
    private static double lastUpdateTime;

    /// <summary>Developers see their errors themselves.</summary>
    public static bool IsEditor => AppStart.IsDebug();

    public static IReadOnlyList<string> Lines => mLines;

    /// <summary>Shows developers a line on the screen; the oldest ones make room.</summary>
    public static void Log(params IEnumerable<object?> values)
    {
        if (mLines.Count >= MostLines) mLines.RemoveAt(0);
        mLines.Add(string.Join(", ", values));
    }

    public static void Init()
    {
        Lanternvale.Engine.Log.Written -= CaptureLog;
        if (!IsEditor) Lanternvale.Engine.Log.Written += CaptureLog;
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
        if (GameConfig.NoUploadError || mWriteTxt.Count == 0 || Clock.Time - lastUpdateTime < UploadGap) return;
        string joined;
        lock (mWriteTxt)
        {
            var share = LongestReport / mWriteTxt.Count;
            joined = string.Concat(mWriteTxt.Select((text, i) => WebAddress.EscapeStart(text, share) + (i == 0 ? "" : "%0A%0A")));
            mWriteTxt.Clear();
        }
        lastUpdateTime = Clock.Time;
        AppNet.main.DoCommitErrorLog($"{GetLogHeadInfo()}&msg={joined}");
    }

    /// <summary>Names the player and the device.</summary>
    public static string GetLogHeadInfo() => string.Create(CultureInfo.InvariantCulture,
        $"&server_id={LoginMode.Instance.serverId}&role_id={MeVo.instance.Id}&platform={SDKType.GetValue()}"
            + $"&os={WebAddress.Escape(App.Device.System)}&device={WebAddress.Escape(App.Device.Model)}");
}

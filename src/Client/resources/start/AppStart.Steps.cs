/*
 * Builds the start-up reports as query strings and sends each with a GET in a routine of its own.
 * The public methods first ask CanReport, then join the address, the device data and their own
 * fields, and hand the result to Report. Setlog with type 1 also gathers timings in static fields,
 * whether or not anything can be sent yet. AskForCreation has to run before the first such call,
 * as it sets the time they count from.
 */
using System.Collections;
using System.Globalization;

namespace com.game.start;

// Statistics of the road from the start to the first map: one request each, sent and forgotten.
public sealed partial class AppStart
{
    // Scripts know these five from here, too.
    public const ushort
        START_STEP_SET_SDKTYPE = GameConst.START_STEP_SET_SDKTYPE,
        START_STEP_ASSET_UPDATE_START = GameConst.START_STEP_ASSET_UPDATE_START,
        START_STEP_ASSSET_UPDATE_SERVERGET_START = GameConst.START_STEP_ASSSET_UPDATE_SERVERGET_START,
        START_STEP_ASSET_UPDATE_SERVERGET_OVER = GameConst.START_STEP_ASSET_UPDATE_SERVERGET_OVER,
        START_STEP_ASSET_UPDATED = GameConst.START_STEP_ASSET_UPDATED;

    private const string GameActivityClass = "com.vrux.game.GameActivity";

    private static readonly HashSet<int> logCache = [];
    /// <summary>
    /// Both are Unix seconds; an upTime of 0 means that no part has been timed yet.
    /// </summary>
    private static long startTime, upTime;
    private static string Operators = "", logTypeStr1 = "";

    /// <summary>Reports a numbered step, at most once a run; before the channel is known nothing is reported.</summary>
    public static void StepLog(string? url, int step)
    {
        // The order matters: a step that comes too early is not entered in logCache, so a later
        // call can still report it.
        if (!CanReport() || !logCache.Add(step)) return;
        Report((url ?? GameConst.LOAD_STEP_URL) + "?cmd=set&step=" + step + Device("2.3.4"));
    }

    /// <summary>Notes how long a part of the start took (type 1), or reports an event (any other type).</summary>
    public static void Setlog(string pos, int type, string serverId, string url, bool send)
    {
        if (type != 1)
        {
            // The empty type makes StepLog2 send create_dot instead of load_dot.
            StepLog2(url, "", "", "", getLocalTimestamp2() + "-->" + pos, serverId);
            return;
        }
        var now = getLocalTimestamp();
        var elapsed = now - (upTime == 0 ? startTime : upTime);
        upTime = upTime == 0 ? startTime : now;
        // The text grows with each timed part and is not cleared by sending, so a report holds all
        // parts so far, such as "a1:3|".
        logTypeStr1 += $"{pos}:{elapsed}|";
        if (!send) return;
        var total = now - startTime;
        StepLog2(url, Text(startTime), "1", Text(total), $"启动读图|{total}|{logTypeStr1}", "");
    }

    public static void StepLog2(string? url, string StartTime, string type, string UseTime, string info, string serverId)
    {
        if (!CanReport()) return;
        // The two times go in unescaped, so callers must pass plain digits or nothing, as Setlog
        // does.
        Report(Base(url) + (type == "1" ? "?cmd=load_dot&type=1" : "?cmd=create_dot") + Device("7.0") + Query("server_id", serverId) + Line() +
            $"&start_time={StartTime}&use_time={UseTime}" + Query("info", info));
    }

    /// <summary>Reports a click on a payment.</summary>
    public static void StepPayLog(
        string? url, string info, string serverId, string accname, string roleName, string roleId, string roleLvl, string roleVip)
    {
        if (!CanReport()) return;
        Report(Base(url) + "?cmd=pay_dot" + Device("7.0") + Query("server_id", serverId) + Line() + Query("accname", accname) +
            Query("role_name", roleName) + Query("role_id", roleId) + Query("role_lvl", roleLvl) + Query("role_vip", roleVip) + Query("info", info));
    }

    /// <summary>
    /// Report starts its routine on This and Device reads the channel id, both without a null check
    /// of their own, so every sender must pass here first.
    /// </summary>
    private static bool CanReport() => !IsDebug() && SDKType.IsInited() && This != null;

    private static void AskForCreation()
    {
        var created = Host.Call<string>(GameActivityClass, "getOncreateTime") ?? "";
        // Ten digits are whole seconds, the unit of getLocalTimestamp: 1700000000123 becomes
        // 1700000000. Min allows for a shorter answer, and one that is no number leaves 0.
        _ = long.TryParse(created.AsSpan(0, Math.Min(10, created.Length)), NumberStyles.None, CultureInfo.InvariantCulture, out startTime);
        Operators = Host.Call<string>(GameActivityClass, "getOperators") ?? "";
    }

    private static string Base(string? url) => string.IsNullOrEmpty(url) ? GameConst.LOAD_STEP_URL : url;

    /// <param name="version">The endpoint expects a fixed text here, not the device's own version.</param>
    private static string Device(string version) =>
        Query("imei", App.Device.Id) + Query("platform", SDKType.GetValue()!) + Query("os", App.Device.System) + "&os_version=" + version +
        Query("device", App.Device.Model) + Query("screen", $"{App.Graphics.Width}*{App.Graphics.Height}");

    private static string Line() => Query("mno", Operators) + Query("nm", getnetwork());

    /// <summary>
    /// Each pair brings its own "&amp;", so it can only follow a part that has opened the query
    /// with "?".
    /// </summary>
    private static string Query(string key, string value) => $"&{key}={WebAddress.Escape(value)}";

    private static string Text(long number) => number.ToString(CultureInfo.InvariantCulture);

    private static void Report(string url) => This!.StartRoutine(realStepLog(url));

    private static IEnumerator realStepLog(string url)
    {
        var report = HttpCall.Get(url, seconds: 30);
        yield return report;
        // A failed report is only logged; its step stays in logCache and is not sent again in this
        // run.
        if (report.Error != null) Log.Warning("step日志错误：" + report.Error);
    }
}

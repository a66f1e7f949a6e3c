using System.Collections;
using System.Globalization;

namespace com.game.account;

/// <summary>Told whether at least one file of the server list has come.</summary>
public delegate void RequestServerInfoCallback(bool ok);

/// <summary>Fetches the list of game servers, a file for each area, and knows the names of its tabs. It sits on the login panel.</summary>
public sealed class ServerListInfo : Component
{
    private const string NoTab = "ServerListInfo_300";
    private const float Patience = 15, BeforeNextTry = 3;

    /// <summary>Seconds in which a further request is refused.</summary>
    public float timeGap = 10;

    /// <summary>When the last request was made or refused.</summary>
    private double setTime;

    /// <summary>The last request for the list brought none.</summary>
    public static bool IsMissing { get; private set; }

    /// <summary>The developers' servers are listed too.</summary>
    public static bool IsTest { get; set; }

    public static SortedDictionary<int, string> TabNames { get; } = [];

    /// <summary>One edition has a second host for the list.</summary>
    public static string PatchHost { get; set => field = WebAddress.Safe(value, "the second host of the server list").OriginalString; } = "";

    public static string ServerHost => ClientUpdate.domain + "/";

    public static string ServerListFile => AppStart.IsDebug() || string.IsNullOrEmpty(SDKType.GetValue())
        ? "server_list/server_list_test.xml"
        : $"server_list/{Main.VersionStr}/server_list_{{0}}.xml";

    public static string ServerListUrl
    {
        get
        {
            Log.Info("选服地址：" + ServerHost + ServerListFile);
            return ServerHost + ServerListFile;
        }
    }

    public static string? SeverListUrl2 => GameConst.IsVantorTw && PatchHost != "" ? PatchHost + "android/" + ServerListFile : null;

    public static string GetTabName(int area) => TabNames.GetValueOrDefault(area) ?? LanguageManager.GetWord(NoTab);

    /// <summary>A list that did not come is asked for again; of this the player hears only when it comes.</summary>
    protected override void OnStep()
    {
        if (!IsMissing || Clock.RealTime - setTime < BeforeNextTry) return;
        setTime = Clock.RealTime;
        StartRoutine(RequestServerInfo(ServerListUrl, static _ => { }));
    }

    public void GetServerStateInfo() => GetServerInfo(false);

    /// <param name="force">Fetches it although it has only just come.</param>
    public void GetServerInfo(bool force)
    {
        var isTooSoon = !force && setTime != 0 && Clock.RealTime - setTime <= timeGap;
        setTime = Clock.RealTime;
        if (!isTooSoon) StartRoutine(RequestServerInfo(ServerListUrl, ReGetServerInfo));
    }

    public void ReGetServerInfo(bool ok)
    {
        if (ok) return;
        if (SeverListUrl2 is { } second) StartRoutine(RequestServerInfo(second, null)); else showFailMessage();
    }

    public static void showFailMessage()
    {
        if (LoginView.Instance.Info != null) return;
        MessageManager.Show(LanguageManager.GetWord("ServerListInfo_100"));
        LoginView.Instance.SetServerTips(LanguageManager.GetWord("ServerListInfo_200"));
    }

    public static IEnumerator RequestServerInfo(string baseUrl, RequestServerInfoCallback? callback)
    {
        IsMissing = false;
        SelectServerMode.Instance.ClearList();
        TabNames.Clear();
        var areas = ListArea.Read(LoginMode.Instance.areaId);
        var isOneList = areas.Count == 0;
        List<ListArea?> files = isOneList ? [null] : [.. areas];
        var hasCome = false;
        foreach (var area in files)
        {
            var url = baseUrl.Replace("{0}", area?.Number.ToString(CultureInfo.InvariantCulture) ?? SDKType.GetValue());
            Log.Info("RequestServerInfo:" + url);
            var call = HttpCall.Get($"{url}?{Randomizer.Range(1, int.MaxValue)}", Patience); // no cache answers
            yield return call;
            if (call.Error != null) continue;
            hasCome = true;
            Take(call.Text, area, isLast: isOneList || area == files[^1], isOneList);
        }
        IsMissing = !hasCome;
        if (callback != null) callback(hasCome);
        else if (!hasCome) showFailMessage();
    }

    /// <summary>Reads one file of the list.</summary>
    public static void Take(string text, ListArea? area, bool isLast, bool isOneList)
    {
        var list = text.StartsWith("<?xml", StringComparison.Ordinal) ? XMLParser.Parse(text)?.First("serverList") : null;
        if (list == null)
        {
            Log.Warning("what came in place of the server list is none");
            return;
        }
        List<XMLNode> servers = [.. Below("product", "server")];
        if (IsTest) servers.AddRange(Below("dev", "server"));
        var tabs = Below("config", "tab").Select(static tab => tab.Attribute("name") ?? "").ToList();
        if (isOneList) for (var i = 0; i < tabs.Count; i++) TabNames[i] = tabs[i];
        else if (tabs is [.., var name])
        {
            TabNames[area!.Number] = name;
            TabNames.TryAdd(area.Key, name); // the tab that stands for it keeps a name of its own
        }
        SelectServerMode.Instance.SetServerListInfo(servers, area, isLast, isOneList);

        IEnumerable<XMLNode> Below(string group, string element) =>
            list.First(group)?.Children.Where(node => node.Name == element) ?? [];
    }
}

/*
 * Lets the player pick a game server and stores the choice in LoginView. Init prepares the slots
 * and, if a list is already there, draws it through UpdateServerData; later downloads arrive there
 * through the listener. UpdateServerData settles the present server, fills the top slots, then
 * ShowTabs builds the area tabs and InitCurPath fills the grid for curAreaId. A tap on a slot ends
 * in SelectServer, which sets Info and closes the view.
 */
using System.Globalization;

namespace com.game.account;

/// <summary>
/// The game servers: the present one, a new and a recommended one on top, then those of an area, or those that the account knows.
/// Any of them becomes the login panel's server with a tap.
/// </summary>
public sealed partial class SelectServerView : BaseView<SelectServerView>
{
    [Child("firstList/{0}", 3)] private UIWidgetContainer[] firstList;
    [Child("severList/panel/grid")] private Grid grid;
    [Child("severList")] private SceneObject areaServers;
    [Child("severList/none")] private SceneObject none;
    [Child("left/Grid")] private Grid tabGrid;
    [Child("left/Grid/0")] private SceneObject tabTemplate;

    /// <summary>
    /// Grows as areas need more slots and never shrinks within one opening; surplus slots are
    /// hidden. InitCurPath copies the first one, so the grid must come with at least one child.
    /// </summary>
    private readonly List<UIWidgetContainer> serverSlots = [];

    /// <summary>The area shown; it is remembered.</summary>
    private int curAreaId;

    public override string url => "UI/ServerList/ServerListView.assetbundle";
    public override bool isDestroy => true;

    /// <summary>
    /// Held by the login panel alone, so both views show the same server.
    /// </summary>
    public ServerInfo? Info { get => LoginView.Instance.Info; set => LoginView.Instance.Info = value; }

    protected override void Init()
    {
        // The grid's slots are not among these: AddSlot gives them their handler.
        foreach (var slot in (UIWidgetContainer[])[.. firstList, .. loginList]) slot.onClick = _ => SelectServer(slot);
        serverSlots.Clear();
        foreach (var child in grid.Object.Children) AddSlot(child);
        foreach (var slot in (UIWidgetContainer[])[.. firstList, .. loginList, .. serverSlots]) slot.SetActive(false); // until there is a list
        logined.OnChange.Add(LoginServerOnClick);
        playedServers.SetActive(false);
        // Under the name "00000" the template is found by ShowTabs as the first tab and used as
        // such; copies are made from "00001" on.
        tabTemplate.Name = TabName(0);
        tabTemplate.SetActive(false);
        none.SetActive(SelectServerMode.Instance.serverList.Count == 0); // the list is on its way, or has failed to come
        // A list that came before the view opened raises no further update, so it is drawn here.
        if (!none.ActiveSelf) UpdateServerData(this, LoginMode.UPDATE_SERVER);
    }

    protected override void HandleBeforeCloseView()
    {
        if (LoginView.Existing is { IsOpened: true } signIn) signIn.GoOnTyping();
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen(SelectServerMode.Instance, UpdateServerData);

    public void UpdateServerData(object sender, int code)
    {
        // Other codes, such as LoginMode.UPDATE_ACCOUNT, do not concern the list.
        if (code != LoginMode.UPDATE_SERVER) return;
        var servers = SelectServerMode.Instance;
        none.SetActive(servers.serverList.Count == 0);
        // The present server is looked up again by id, so that Info comes from the new list and
        // not the old one. If it is gone, the login panel's ServerId is tried, then the default.
        Info = (Info == null ? null : servers.GetServerInfoByServerId(Info.Id))
            ?? servers.GetServerInfoByServerId(LoginView.Instance.ServerId) ?? servers.GetDefaultServer();
        if (Info != null)
        {
            Offer(firstList[0], Info);
            Offer(firstList[1], servers.GetNewServer());
            Offer(firstList[2], servers.GetRecomServer());
        }
        if (servers.serverIdList.Count > 0) ShowTabs();
        InitCurPath();
    }

    private static void Offer(UIWidgetContainer slot, ServerInfo? server)
    {
        if (server == null) return;
        SetServerInfo(slot, server);
        slot.SetActive(true);
    }

    /// <summary>Areas without a server have no tab.</summary>
    private void ShowTabs()
    {
        var tabs = ServerListInfo.TabNames.Where(static tab => SelectServerMode.Instance.serverList.Values.Any(server => server.areaId == tab.Key)).ToList();
        // If the remembered area has no tab, the last tab's area is taken: with keys 1, 2 and 3
        // and curAreaId 0, area 3 is shown.
        if (tabs.Count > 0 && !tabs.Exists(tab => tab.Key == curAreaId)) curAreaId = tabs[^1].Key;
        // Runs to the larger count so that leftover tabs are hidden: with 3 areas and 5 tabs, 0 to
        // 2 are shown and 3 and 4 hidden.
        for (var i = 0; i < Math.Max(tabs.Count, tabGrid.Object.Children.Count); i++)
        {
            var tab = tabGrid.Object.Find(TabName(i));
            if (i < tabs.Count) ShowTab(tab ?? CopyTab(i), tabs[i].Key, tabs[i].Value);
            else tab?.SetActive(false);
        }
        tabGrid.Reposition();
    }

    private SceneObject CopyTab(int index)
    {
        var tab = SceneObject.Copy(tabTemplate, tabGrid.Object);
        tab.Name = TabName(index);
        return tab;
    }

    private void ShowTab(SceneObject tab, int area, string name)
    {
        tab.Get<Label>("name")!.Text = name;
        var toggle = tab.Get<Toggle>()!;
        // Tabs are reused, so the handler for the former area must go. The new one is added only
        // after Value is set, so that setting it cannot call OnStateChange.
        toggle.OnChange.Clear();
        // While the played servers are shown, a refresh leaves the tabs' toggles as they are.
        if (!logined.Value) toggle.Value = area == curAreaId;
        // A toggle also reports being switched off; only the one switched on changes the area.
        toggle.OnChange.Add(() => { if (toggle.Value) OnStateChange(area); });
        tab.SetActive(true);
    }

    private static string TabName(int index) => index.ToString("00000", CultureInfo.InvariantCulture);

    public void OnStateChange(int areaId)
    {
        curAreaId = areaId;
        InitCurPath();
    }

    public void InitCurPath()
    {
        var servers = SelectServerMode.Instance.serverList.Values.Where(server => server.areaId == curAreaId).ToList();
        while (serverSlots.Count < servers.Count) AddSlot(SceneObject.Copy(serverSlots[0].Object, grid.Object));
        for (var i = 0; i < serverSlots.Count; i++)
        {
            serverSlots[i].SetActive(i < servers.Count);
            if (i < servers.Count) SetServerInfo(serverSlots[i], servers[i]);
        }
        // The grid is arranged by a timer and not at once, and the view may be gone by the time it
        // runs.
        Timers.After(0, () => { if (grid.Exists) grid.Reposition(); });
    }

    private void AddSlot(SceneObject slot)
    {
        var container = slot.Get<UIWidgetContainer>()!;
        container.onClick = _ => SelectServer(container);
        serverSlots.Add(container);
    }

    public static void SetServerInfo(UIWidgetContainer slot, ServerInfo info)
    {
        // SelectServer reads this text back to find the server, so it must stay the plain ShowId.
        slot.FindInChild<Label>("id")!.Text = info.ShowId.ToString(CultureInfo.InvariantCulture);
        slot.FindInChild<Label>("name")!.Text = info.Name;
        slot.FindInChild<Label>("state")!.Text = info.ServerStateStr("", false);
        slot.FindInChild<Sprite>("icon")!.SpriteName = info.Icon;
    }

    public void SelectServer(UIWidgetContainer slot)
    {
        // A slot knows its server only by its id label: "12" is looked up as ShowId 12, which is
        // not the server's Id. A label that is no number, or names no listed server, makes the tap
        // do nothing.
        if (!int.TryParse(slot.FindInChild<Label>("id")!.Text, out var showId) || SelectServerMode.Instance.GetServerInfoByShowId(showId) is not { } server) return;
        Info = server;
        // Info must be set before this, since the panel is refreshed to show it.
        if (LoginView.Instance.IsOpened) LoginView.Instance.SetCurrentServerInfo();
        CloseView();
    }
}

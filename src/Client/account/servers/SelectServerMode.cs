namespace com.game.account;

/// <summary>The game servers of the last download, and those on which the account has played.</summary>
public sealed class SelectServerMode : BaseMode<SelectServerMode>
{
    /// <summary>Whom to offer first.</summary>
    private static readonly int[] Preferred = [ServerInfo.SERVER_STATE_REC, ServerInfo.SERVER_STATE_NEW, ServerInfo.SERVER_STATE_NORMAL, ServerInfo.SERVER_STATE_BUSY];

    private readonly List<int> serverIdSpecialList = [];

    /// <summary>By id, in the order of the list.</summary>
    public OrderedDictionary<int, ServerInfo> serverList { get; } = [];

    public Dictionary<int, ServerInfo> serverShowList { get; } = [];

    /// <summary>In the order for the player: some are put last.</summary>
    public List<int> serverIdList { get; } = [];

    /// <summary>None until the account's servers have been asked for.</summary>
    public List<ServerInfo>? loginServerList { get; private set; }

    /// <summary>Makes room for a new list.</summary>
    public void ClearList()
    {
        serverList.Clear();
        serverShowList.Clear();
        serverIdList.Clear();
        serverIdSpecialList.Clear();
    }

    /// <summary>Adds the servers of one file. A server whose entry is damaged is left out; the others stay.</summary>
    /// <param name="isUpdate">It was the last file: whoever shows the list refreshes.</param>
    /// <param name="onlyShowOne">One file for all: tens of servers make an area.</param>
    public void SetServerListInfo(IReadOnlyList<XMLNode> list, ListArea? area, bool isUpdate, bool onlyShowOne)
    {
        for (var i = Math.Max(0, (area?.First ?? 0) - 1); i < list.Count; i++)
        {
            if (ServerInfo.Read(list[i]) is not { } server)
            {
                Log.Warning($"entry {i + 1} of the server list is damaged and left out");
                continue;
            }
            server.areaId = onlyShowOne ? i / 10 : area?.Key ?? 0;
            Add(server);
        }
        serverIdList.RemoveAll(serverIdSpecialList.Contains);
        serverIdList.AddRange(serverIdSpecialList);
        if (isUpdate) DataUpdate(LoginMode.UPDATE_SERVER);
    }

    private void Add(ServerInfo server)
    {
        serverList[server.Id] = server;
        serverShowList[server.ShowId] = server;
        var order = server.ToLast == 1 ? serverIdSpecialList : serverIdList;
        if (!order.Contains(server.Id)) order.Add(server.Id);
    }

    public ServerInfo? GetServerInfoByServerId(int serverid) => serverList.GetValueOrDefault(serverid);

    public ServerInfo? GetServerInfoByShowId(int showid) => serverShowList.GetValueOrDefault(showid);

    /// <summary>For who has no server yet: one of the best state that there is.</summary>
    public ServerInfo? GetDefaultServer() =>
        Preferred.Select(AnyOf).FirstOrDefault(static server => server != null) ?? AnyOf(serverList.Values.Where(static server => !Preferred.Contains(server.State)));

    public ServerInfo? GetRecomServer() => AnyOf(ServerInfo.SERVER_STATE_REC);

    public ServerInfo? GetNewServer() => AnyOf(ServerInfo.SERVER_STATE_NEW);

    public void SetLoginServers(IEnumerable<int> ids) => loginServerList = [.. ids.Select(GetServerInfoByServerId).OfType<ServerInfo>()];

    /// <summary>Another account has signed in.</summary>
    public void ChangeAccount()
    {
        loginServerList = null;
        DataUpdate(LoginMode.UPDATE_ACCOUNT);
    }

    private ServerInfo? AnyOf(int state) => AnyOf(serverList.Values.Where(server => server.State == state));

    private static ServerInfo? AnyOf(IEnumerable<ServerInfo> servers) => Chance.Pick([.. servers]);
}

/*
 * Keeps the list of blocked players and sends the requests that change it. Sending changes only
 * the notes beside the list: the name waits in blockTemp until ChatControl reports the server's
 * consent and AddRoleToBlockList moves it over. RequestBlockList fetches the list itself, which
 * UpdateBlockList then puts in place.
 */
namespace com.game.module.Chat;

// Players whose lines to the world and to the guild are not wanted.
public sealed partial class ChatMode
{
    /// <summary>The names of those whose blocking the server has yet to confirm.</summary>
    private readonly Dictionary<ulong, string> blockTemp = [];

    public List<PUint64String> blockList { get; private set; } = [];
    public bool showBlockBackTips { get; private set; }

    public PUint64String? FindBlockListById(ulong id) => blockList.Find(blocked => blocked.key == id);

    public void UpdateBlockList(List<PUint64String> list) => blockList = list;

    public void AddRoleToBlockList(ulong roleId)
    {
        // The waiting name is taken out first, even if the player is listed already. A consent
        // without a waiting name adds nothing.
        if (blockTemp.Remove(roleId, out var name) && FindBlockListById(roleId) == null) blockList.Add(new() { key = roleId, val = name });
    }

    public void RemoveRoleFromBlockList(ulong roleId) => blockList.RemoveAll(blocked => blocked.key == roleId);

    [At(RoleEntered.ChatBlockList)]
    public void RequestBlockList() => Send(Module_10.write_10_35());

    public void SendBlockPlayer(ulong roleId, string roleName, bool showsAnswer)
    {
        // One flag serves both requests, so the latest request decides whether an answer is
        // announced.
        showBlockBackTips = showsAnswer;
        blockTemp[roleId] = roleName;
        Send(Module_10.write_10_36(roleId, roleName));
    }

    public void SendRemoveBlockPlayer(ulong roleId, bool showsAnswer)
    {
        showBlockBackTips = showsAnswer;
        Send(Module_10.write_10_37(roleId));
    }

    public void SendReportPlayer(ulong roleId, string text) => Send(Module_10.write_10_31(roleId, text));
}

namespace com.world.bases;

/// <summary>The players of the scene, shown or about to be.</summary>
public sealed partial class PlayerMgr : Singleton<PlayerMgr>
{
    private readonly Dictionary<ulong, PlayerVo> players = [];

    public void addPlayer(PlayerVo player) => players[player.Id] = player;

    public PlayerVo? getPlayer(ulong id) => players.GetValueOrDefault(id);

    /// <summary>A partner who rides along leaves only when that is allowed.</summary>
    public void removePlayer(ulong playerId, bool delay, bool isRemoveLoveFollow)
    {
        if (getPlayer(playerId) is { } player && (isRemoveLoveFollow || !player.IsFollowLove)) players.Remove(playerId);
    }

    // ---- copies and spirits that follow a player --------------------------------------------------------------------------

    public void addFollow(PlayerVo follower) => players[follower.Id] = follower;

    public List<PlayerVo> getFollowFromByMaster(ulong masterId) => [.. players.Values.Where(player => player.followMasterId == masterId)];
}

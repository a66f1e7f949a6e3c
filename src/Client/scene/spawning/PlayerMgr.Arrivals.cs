namespace com.world.bases;

public sealed partial class PlayerMgr
{
    /// <summary>The client enlivens the towns.</summary>
    public static bool NeedRandomRun { get; set; }

    public void removeFollow(ulong followId, ulong masterId) => players.Remove(followId);

    public void removeFollowsByMaster(ulong masterId, bool isFightSpirit)
    {
        foreach (var follower in getFollowFromByMaster(masterId)) players.Remove(follower.Id);
    }
}

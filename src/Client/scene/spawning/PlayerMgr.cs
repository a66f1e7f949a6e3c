namespace com.world.bases;

/// <summary>
/// Shows the other players and whoever follows them, one every half second, so that a crowd costs no frame much. The lists hold the callers'
/// own records: what is filled in after <see cref="addPlayer"/> counts.
/// </summary>
public sealed partial class PlayerMgr
{
    private readonly List<PlayerVo> playerList = [], followList = [], waitCreatePlayerList = [];
    private Pace _pace = new(0.5f);

    /// <summary>The one spawner of the run.</summary>
    public static readonly PlayerMgr instance = new();

    /// <summary>The same, as the other spawners spell it.</summary>
    public static PlayerMgr Instance => instance;

    /// <summary>In an empty town invented players stroll about. Sign-in decides that.</summary>
    public static bool NeedRandomRun { get; set; }

    public static bool IsRandomRun => NeedRandomRun && MapControl.isCityMap;

    /// <summary>Everybody whom the scene has to bear; who waits counts twice.</summary>
    public int GetPlayerNum() => playerList.Count + waitCreatePlayerList.Count + followList.Count;

    public int GetEnemyNum() => playerList.Count(static player => player.fightCamp != MeVo.instance.fightCamp);

    public PlayerVo? getOnePlayer() => playerList.FirstOrDefault();

    public PlayerVo? getPlayer(ulong playerId) =>
        playerList.Find(player => player.Id == playerId) ?? waitCreatePlayerList.Find(player => player.Id == playerId);

    public List<PlayerVo> getFollowFromByMaster(ulong masterId) => followList.FindAll(follow => follow.followMasterId == masterId);

    // ---- coming ------------------------------------------------------------------------------------------------------

    /// <summary>Admits a player; a new record takes an old one's place, save that a partner who rides along stays.</summary>
    public bool addPlayer(PlayerVo? player)
    {
        if (player == null) return false;
        if (playerList.Find(other => other.Id == player.Id) is { } known)
        {
            if (IsRandomRun && !player.IsFollowLove && player.Id != 0 && AppMap.Instance.GetPlayer(player.Id)?.Controller is PlayerControler walker)
            {
                walker.isDelayRemove = false;
                return false;
            }
            if (known.IsFollowLove) return false;
            removePlayer(player.Id, delay: false, isRemoveLoveFollow: true);
        }
        playerList.Add(player);
        waitCreatePlayerList.Add(player);
        return true;
    }

    public void addFollow(PlayerVo? follow)
    {
        if (follow == null) return;
        if (followList.Exists(other => other.Id == follow.Id)) removeFollow(follow.Id, follow.followMasterId);
        followList.Add(follow);
        waitCreatePlayerList.Add(follow);
    }

    public void start() => _pace.Start();

    [At(ClearingScene.Players)]
    private static void Leave()
    {
        Instance.stop();
        Instance.Clear();
    }

    public void stop() => _pace.Stop();

    public void Clear()
    {
        playerList.Clear();
        followList.Clear();
        waitCreatePlayerList.Clear();
        CrystalShieldMgr.Instance.Clear();
    }

    [At(EveryTick.Players)]
    public void execute()
    {
        if (!_pace.IsDue()) return;
        CrystalShieldMgr.Instance.execute();
        if (waitCreatePlayerList is not [var next, ..]) return;
        waitCreatePlayerList.RemoveAt(0);
        if (next.IsFollow())
        {
            next.ModelLoadCallBack = LoadFollowModeBack;
            DisplayCreater.CreateFollow(next);
        }
        else
        {
            next.ModelLoadCallBack = LoadPlayerModelBack;
            DisplayCreater.CreatePlayer(next);
        }
    }

    // ---- going -------------------------------------------------------------------------------------------------------

    /// <summary>
    /// Takes a player out. With a delay a stroller of an empty town walks off first. A partner who rides along goes only when that is asked for.
    /// </summary>
    public void removePlayer(ulong playerId, bool delay, bool isRemoveLoveFollow)
    {
        removeFollowsByMaster(playerId, true);
        var display = AppMap.Instance.GetPlayer(playerId);
        var record = display?.playerVo ?? waitCreatePlayerList.Find(player => player.Id == playerId);
        if (!isRemoveLoveFollow && record is { IsFollowLove: true }) return;
        if (delay && IsRandomRun && display?.Controller is PlayerControler walker)
        {
            walker.DelayRemove();
            return;
        }
        AppMap.Instance.remove(display, true);
        Drop(playerList, playerId);
        Drop(waitCreatePlayerList, playerId);
    }

    private static void Drop(List<PlayerVo> list, ulong playerId)
    {
        var at = list.FindIndex(player => player.Id == playerId);
        if (at < 0) return;
        var player = list[at];
        list.RemoveAt(at);
        player.FollowLove = null;
    }

    public void removeFollow(ulong followId, ulong masterId)
    {
        AppMap.Instance.remove(AppMap.Instance.GetFollow($"{followId}"), true);
        RemoveFirst(followList, follow => follow.Id == followId);
        RemoveFirst(waitCreatePlayerList, follow => follow.Id == followId && follow.followMasterId == masterId);
    }

    /// <summary>Takes a player's followers out: all of them, or only its fight spirits.</summary>
    public void removeFollowsByMaster(ulong masterId, bool isFightSpirit)
    {
        if (masterId == 0) return;
        foreach (var follow in followList.FindAll(IsMeant)) AppMap.Instance.remove(AppMap.Instance.GetFollow($"{follow.Id}"), true);
        followList.RemoveAll(IsMeant);
        waitCreatePlayerList.RemoveAll(IsMeant);

        bool IsMeant(PlayerVo follow) => follow.followMasterId == masterId && (!isFightSpirit || follow.FightSpirit != null);
    }

    private static void RemoveFirst(List<PlayerVo> list, Predicate<PlayerVo> match)
    {
        if (list.FindIndex(match) is >= 0 and var at) list.RemoveAt(at);
    }

    public void ChangeAllPlayerGuardVisible()
    {
        foreach (var player in playerList) player.DataUpdate(PlayerVo.MSG_Visible_GUARD);
    }
}

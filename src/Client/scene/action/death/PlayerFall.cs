using static com.game.consts.MapTypeConst;

namespace com.world.bases;

/// <summary>Fights that count their fallen players.</summary>
public enum FallCounter { Arena, Melee, Adventure, Duel, TeamDungeon, BraveDuel, JobDuel }

/// <summary>Who hears that a player, or a player's pet, has fallen. Features put themselves in when they start.</summary>
public static class PlayerFall
{
    /// <summary>How each fight counts a fallen player.</summary>
    public static Dictionary<FallCounter, Action<PlayerDisplay>> Counters { get; } = [];

    /// <summary>The pet of another player has fallen in a fight that only this client plays.</summary>
    public static Action<PlayerVo>? OtherPetFallen { get; set; }

    /// <summary>A camera that follows somebody looks for another one.</summary>
    internal static void Tell(PlayerVo player, ActionControler controler)
    {
        if (ChangeCamaraTORView.Existing is { IsOpened: true } camera) camera.RoleDead(player.Id, controler.Transform);
    }

    internal static void TellOtherPetDown(PlayerVo master) => OtherPetFallen?.Invoke(master);

    internal static void TellFights(PlayerDisplay fallen)
    {
        foreach (var counter in Listening())
            if (Counters.TryGetValue(counter, out var count)) count(fallen);
    }

    /// <summary>The fights that count on the present map, in their order.</summary>
    public static IEnumerable<FallCounter> Listening()
    {
        var map = MapParser.Instance;
        var isTeamDungeon = TeamCopyMode.Instance.IsTeamCopyMap;
        yield return FallCounter.Arena;
        yield return FallCounter.Melee;
        if (map.MapVo is { type: SPECIAL_MAP, subtype: ADVENTURE_COPY }) yield return FallCounter.Adventure;
        if (map.IsPVPMap && (PVPDuelMode.Instance.IsVSRobot || PlayerRobotMgr.Instance.IsPVPRobot)) yield return FallCounter.Duel;
        if ((isTeamDungeon || TeamCopyMode.Instance.IsXiaoLingShi) && TeamCopyMode.Instance.IsTeammateRobot) yield return FallCounter.TeamDungeon;
        if (!PlayerRobotMgr.Instance.IsPVPRobot) yield break;
        if (isTeamDungeon) yield return FallCounter.TeamDungeon;
        else if (map.isBraveDuel) yield return FallCounter.BraveDuel;
        else if (map.IsJobDuel) yield return FallCounter.JobDuel;
    }
}

using static com.game.consts.MapTypeConst;

namespace com.world.bases;

/// <summary>Fights that count their fallen players.</summary>
public enum FallCounter { Arena, Melee, Adventure, Duel, TeamDungeon, BraveDuel, JobDuel }

/// <summary>Who hears that a player, or a player's pet, has fallen.</summary>
public static class PlayerFall
{
    /// <summary>A camera that follows somebody looks for another one.</summary>
    internal static void Tell(PlayerVo player, ActionControler controler)
    {
        if (ChangeCamaraTORView.Existing is { IsOpened: true } camera) camera.RoleDead(player.Id, controler.Transform);
    }

    internal static void TellFights(PlayerDisplay fallen)
    {
        foreach (var counter in Listening())
            switch (counter)
            {
                case FallCounter.Arena: ArenaControl.Instance.OneHeroDeath(fallen); break;
                case FallCounter.Melee: LuanDouMiniMode.Existing?.OnePlayerDeth(fallen); break;
                case FallCounter.Adventure: AdventureControl.Instance.OneHeroDeath(fallen); break;
                case FallCounter.Duel: PVPDuelControl.Instance.PlayerDeath(fallen); break;
                case FallCounter.TeamDungeon: TeamCopyMode.Instance.PlayerDeath(fallen); break;
                case FallCounter.BraveDuel: BraveDuelControl.Instance.PlayerDeath(fallen); break;
                case FallCounter.JobDuel: JobDuelControl.Instance.PlayerDeath(fallen); break;
            }
    }

    /// <summary>The fights that count on the present map, in their order.</summary>
    public static IEnumerable<FallCounter> Listening()
    {
        var map = MapParser.Instance;
        var isTeamDungeon = TeamCopyMode.Instance.IsTeamCopyMap;
        yield return FallCounter.Arena;
        yield return FallCounter.Melee;
        if (map.MapVo is { type: SPECIAL_MAP, subtype: ADVENTURE_COPY }) yield return FallCounter.Adventure;
        if (map.IsPVPMap && (PVPDuelMode.Instance.IsVSRobot() || PlayerRobotMgr.Instance.IsPVPRobot)) yield return FallCounter.Duel;
        if ((isTeamDungeon || TeamCopyMode.Instance.IsXiaoLingShi) && TeamCopyMode.Instance.IsTeammateRobot) yield return FallCounter.TeamDungeon;
        if (!PlayerRobotMgr.Instance.IsPVPRobot) yield break;
        if (isTeamDungeon) yield return FallCounter.TeamDungeon;
        else if (map.isBraveDuel) yield return FallCounter.BraveDuel;
        else if (map.IsJobDuel) yield return FallCounter.JobDuel;
    }
}

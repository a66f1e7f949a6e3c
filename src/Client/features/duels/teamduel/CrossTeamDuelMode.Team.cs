using static com.game.consts.MapTypeConst;

namespace com.game.module.TeamDuel;

// The room has no requests of its own. Its team is the player's ordinary one, while that has the duel for its target.
public sealed partial class CrossTeamDuelMode
{
    /// <summary>Founds a team for the duel, or turns the player's own to it. The room opens when the server agrees.</summary>
    public void FormTeam()
    {
        var team = TeamMode.Instance.MyTeamInfo;
        if (team == null) Lifetimes.Map.Ask<TeamCreateMsg_50_1>(Module_50.write_50_1(CROSS_TEAM_DUEL), static _ => CrossTeamDuelStartView.Instance.OpenView());
        else if (team.mapId == CROSS_TEAM_DUEL) CrossTeamDuelStartView.Instance.OpenView();
        else Lifetimes.Map.Ask<TeamChangeMapMsg_50_11>(Module_50.write_50_11(CROSS_TEAM_DUEL, 0, 0), static _ => CrossTeamDuelStartView.Instance.OpenView());
    }

    /// <summary>The player's team has changed, or is gone.</summary>
    public void FollowTeam(PTeam? team)
    {
        var room = TeamCopyMode.Instance;
        if (team is not { mapId: CROSS_TEAM_DUEL })
        {
            if (!room.IsDuelTeam) return;
            room.TeamInfo = new();
            room.DataUpdate(TeamCopyMode.UPDATE_QUIT_TEAM);
            return;
        }
        room.TeamInfo = new() { teamId = team.teamId, mapId = team.mapId, list = [.. team.list] };
    }
}

using static com.game.consts.MapTypeConst;

namespace com.game.module.TeamDuel;

// The room has no requests of its own. Its team is the player's ordinary one, while that has the duel for its target.
public sealed partial class CrossTeamDuelMode
{
    private bool awaitsRoom;

    /// <summary>Founds a team for the duel, or turns the player's own to it. The room opens when the server agrees.</summary>
    public void FormTeam()
    {
        var teams = TeamMode.Instance;
        awaitsRoom = true;
        if (teams.MyTeamInfo is { mapId: CROSS_TEAM_DUEL } team) FollowTeam(team);
        else if (teams.HasTeam) TeamControl.Instance.ChangeMap(CROSS_TEAM_DUEL, 0, 0);
        else TeamControl.Instance.CreateTeam(CROSS_TEAM_DUEL);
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
        if (!awaitsRoom) return;
        awaitsRoom = false;
        WaitingView.Instance.CloseView();
        CrossTeamDuelStartView.Instance.OpenView();
    }
}

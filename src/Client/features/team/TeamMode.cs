namespace com.game.module.Team;

/// <summary>The player's team.</summary>
[Unbuilt]
public sealed partial class TeamMode : BaseMode<TeamMode>
{
    public void UpdateSn() { }

    public bool CheckTeamMember(ulong id) => false;

    public bool HasTeam => false;
}

/*
 * Keeps the player's team and its experience rate as plain values. MyTeamInfo is null until it is
 * set, so readers must check it first.
 */
namespace com.game.module.Team;

/// <summary>The player's team.</summary>
[Unbuilt]
public sealed partial class TeamMode : BaseMode<TeamMode>
{
    public void UpdateSn() { }

    public bool CheckTeamMember(ulong id) => false;

    public bool HasTeam => false;
    public const int UPDATE_MYTEAM = 4, UPDATE_EXP_RATE = 6;
    public PTeam? MyTeamInfo { get; set; }
    public uint ExpAddRate { get; set; }
    public bool MeIsLeave { get; set; }
}

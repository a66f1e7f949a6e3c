namespace com.game.module.Guild;

/// <summary>After a robber, alone. The label tells how many have gone already.</summary>
internal sealed class RobberFunction() : NpcFunction(UIGuideConst.UI_GUILD_ROBBER)
{
    private const uint Hideout = 97100;

    public override string Label => GuildMode.Instance.GetRobberStr(ServerNpcId);

    public override void Click(uint npcId) => MapMode.Instance.changeScene(Hideout, npcId: ServerNpcId);
}

internal sealed class RobberTeamFunction() : NpcFunction(UIGuideConst.UI_GUILD_ROBBER_TEAM)
{
    public override void Click(uint npcId) => GuildMode.Instance.FightGuildRobberForTeam(ServerNpcId);
}

namespace com.game.module.Guild;

public sealed partial class GuildMode
{
    /// <summary>In the guild's valley: asks how many have gone in through one of its people.</summary>
    public void GetRobberMapInfo(uint npc)
    {
        if (MapParser.Instance.MapId == MapTypeConst.Guild_MAP) AppNet.gameNet.send(Module_31.write_31_56(npc));
    }
}

using com.game.module.Guild;
using com.game.module.Siege;
using com.game.module.Skill;

namespace com.world.bases;

// The guild's line tells friend from foe by its colour.
public partial class PlayerDisplay
{
    public void SetGuildName(string guildName, byte guildPosition)
    {
        if (Find(ref GoGuildName, "obj/guildName") is not { } line) return;
        line.Object.SetActive(guildPosition != 0);
        if (guildPosition != 0) line.Text = $"{Verbatim(guildName)} [{GuildMode.Instance.GetPositionStr(guildPosition)}]";
        line.Color = ResetHeadTextColor(line);
        ChangeObjNamePosition();
    }

    public Color ResetHeadTextColor(Label label)
    {
        if (playerVo is not { } player) return ColorConst.Guild_BLUE;
        if (MapParser.Instance.IsSiege) return SiegeColor(player);
        return !IsMe && SkillMode.Instance.CheckEmenyByFightMode(player, MeVo.instance) ? ColorConst.red : ColorConst.Guild_BLUE;
    }

    /// <summary>Of the own guild: blue for the castle's holders, green for its stormers.</summary>
    internal static Color SiegeColor(PlayerVo player)
    {
        if (player.guildId != MeVo.instance.guildId) return ColorConst.SIEGE_RED;
        return IsOfSide(SiegeMode.Defenders) ? ColorConst.SIEGE_BLUE : IsOfSide(SiegeMode.Attackers) ? ColorConst.SIEGE_GREEN : ColorConst.SIEGE_YELLOW;

        bool IsOfSide(byte side) => SiegeMode.Instance.siegeList.GetValueOrDefault(side)?.guildId == player.guildId;
    }
}

using com.game.module.Siege;
using com.game.module.Skill;

namespace com.world.bases;

// The colour of the player's name tells what to think of it.
public partial class PlayerControler
{
    private const byte Holder = 1, Attacker = 2;

    public void ResetNameColor()
    {
        if (!GoName.Exists || MePlayerVo is not { } player || GoName.Get<Label>("obj/Panel/label") is not { } label) return;
        label.Color = ColorOf(player);
        LabelColorAutoChangeUtils.Instance.Add(label, player.Id, player.nameColorChange, player.Name ?? "");
    }

    private static Color ColorOf(PlayerVo player)
    {
        if (SkillMode.Instance.BackKillFlags.Contains(player.Id)) return ColorConst.YELLOW_COLOR;
        if (MapParser.Instance.IsSiege) return SideOf(player);
        if (player.IsRedName) return ColorConst.RED_COLOR;
        return player == MeVo.instance ? ColorConst.GREEN_COLOR : ColorConst.WHITE_COLOR;
    }

    private static Color SideOf(PlayerVo player)
    {
        if (player.guildId != MeVo.instance.guildId) return ColorConst.SIEGE_RED;
        return IsSide(Holder) ? ColorConst.SIEGE_BLUE : IsSide(Attacker) ? ColorConst.SIEGE_GREEN : ColorConst.SIEGE_YELLOW;

        bool IsSide(byte side) => SiegeMode.Instance.siegeList.TryGetValue(side, out var guild) && guild.guildId == player.guildId;
    }
}

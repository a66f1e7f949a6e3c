using com.game.module.Skill;

namespace com.world.bases;

// The colour of the player's name tells what to think of it.
public partial class PlayerControler
{
    public void ResetNameColor()
    {
        if (!GoName.Exists || MePlayerVo is not { } player || GoName.Get<Label>("obj/Panel/label") is not { } label) return;
        label.Color = ColorOf(player);
        LabelColorAutoChangeUtils.Instance.Add(label, player.Id, player.nameColorChange, player.Name ?? "");
    }

    private static Color ColorOf(PlayerVo player)
    {
        if (SkillMode.Instance.BackKillFlags.Contains(player.Id)) return ColorConst.YELLOW_COLOR;
        if (MapParser.Instance.IsSiege) return PlayerDisplay.SiegeColor(player);
        if (player.IsRedName) return ColorConst.RED_COLOR;
        return player == MeVo.instance ? ColorConst.GREEN_COLOR : ColorConst.WHITE_COLOR;
    }
}

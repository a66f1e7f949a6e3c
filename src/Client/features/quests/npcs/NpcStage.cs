using com.world.bases.consts;

namespace com.game.module.Npc;

public static class NpcStage
{
    /// <summary>Somebody of the world as the world shows them. Without anybody the whole stage is hidden.</summary>
    public static void ShowNpc(this ModelStage stage, SysNpcVo? npc)
    {
        stage.Clear();
        stage.Object.SetActive(npc != null);
        if (npc == null) return;
        var look = new DisplayVo();
        DisplayCreater.DressNpc(look, npc);
        if (string.IsNullOrEmpty(look.ClothUrl)) stage.ShowRole(MeVo.instance.job, look.WeaponId, look.fashionId, look.WingId);
        else stage.Show(look.ClothUrl, look.Mapping, new(Angle: 165));
    }
}

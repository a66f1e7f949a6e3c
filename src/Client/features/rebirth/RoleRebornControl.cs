namespace com.game.module.Rebirth;

/// <summary>Rebirth.</summary>
[Unbuilt]
public sealed partial class RoleRebornControl : BaseControl<RoleRebornControl>
{
    /// <summary>Shows a level as the finished lives, if there are any, and the level in this one.</summary>
    public static void setLvView(int lv, SceneObject reborn, SceneObject noReborn, string color)
    {
        reborn.SetActive(RoleRebornMode.IsReborn(lv));
        reborn.Get<Label>("lv")!.Text = RoleRebornMode.IsReborn(lv) ? $"{RoleRebornMode.GetReborn(lv)}" : "";
        noReborn.Get<Label>("lv")!.Text = $"{RoleRebornMode.GetLv(lv)}";
    }
}

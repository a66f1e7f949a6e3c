namespace com.game.module.Elf;

/// <summary>All panels of the elves share one gate and one text of rules.</summary>
public abstract class ElfPanel<T> : BaseView<T> where T : ElfPanel<T>, new()
{
    public override int panelID => UIGuideConst.UI_GUILD_ELF;

    protected static ElfMode Mode => ElfMode.Instance;
    protected static ElfControl Control => ElfControl.Instance;

    protected void ShowRules(SceneObject button) => RulesView.instance.ShowWindow(panelID);
}

namespace com.game.module.main;

/// <summary>Shows a feature that has just opened.</summary>
[Unbuilt]
public sealed partial class MainActiveThingView : BaseView<MainActiveThingView>
{
    public enum Type { Shenbing, Halidom, Dancer, Spellbook, LevelCard }

    public void OpenView(Type type, bool isAutoClose) { }
    public Type type { get; private set; }
}

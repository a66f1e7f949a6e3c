namespace com.game.module.Advance;

[Unbuilt]
public sealed partial class AdvancetipsView : BaseView<AdvancetipsView>
{
    public enum Tipstype { Wing, Mount, Trump, Guard, ShenBing, Dancer, Spellbook }
}

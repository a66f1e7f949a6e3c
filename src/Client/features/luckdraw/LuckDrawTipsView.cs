namespace com.game.module.LuckDraw;

[Unbuilt]
public sealed partial class LuckDrawTipsView : BaseView<LuckDrawTipsView>
{
    /// <summary>Called once, when the prizes have been shown.</summary>
    public Action? closeCallback;
}

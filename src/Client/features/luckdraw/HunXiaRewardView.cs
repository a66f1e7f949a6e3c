namespace com.game.module.LuckDraw;

[Unbuilt]
public sealed partial class HunXiaRewardView : BaseView<HunXiaRewardView>
{
    /// <summary>Called once, when its animation has ended.</summary>
    public Action? closeCallback;
}

namespace com.game.module.Battle;

/// <summary>Asks how many of something the player wants to buy.</summary>
[Unbuilt]
public sealed partial class QuickBuyWindow : BaseView<QuickBuyWindow>
{
    public void OpenView(QuickBuyVo vo, Action<QuickBuyVo> callback) { }
}

namespace com.game.module.Mall;

/// <summary>The mall's dialog for buying one offer.</summary>
[Unbuilt]
public sealed partial class MallPuyView
{
    public void OpenView(PLimitGoods plGoods, byte openType) { }
}

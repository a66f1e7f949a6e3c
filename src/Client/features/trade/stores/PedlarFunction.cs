namespace com.game.module.Stores;

internal sealed class PedlarFunction() : NpcFunction(UIGuideConst.UI_SHOP)
{
    public override bool StartsByItself => true;
}

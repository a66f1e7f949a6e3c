namespace com.game.module.Stores;

internal sealed class PedlarFunction() : NpcFunction(155)
{
    public override bool StartsByItself => true;
}

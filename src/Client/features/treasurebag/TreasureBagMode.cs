namespace com.game.module.TreasureBag;

[Unbuilt]
public sealed partial class TreasureBagMode : BaseMode<TreasureBagMode>
{
    public bool IsOpen => false;
}

namespace com.game.module.TreasureBag;

[Unbuilt]
public sealed partial class TreasureBagControl : BaseControl<TreasureBagControl>
{
    public void write_120_1() { }
}

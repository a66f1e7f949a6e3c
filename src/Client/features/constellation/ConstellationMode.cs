namespace com.game.module.Constellation;

[Unbuilt]
public sealed partial class ConstellationMode : BaseMode<ConstellationMode>
{
    public List<PGoods> equipList { get; } = [];
}

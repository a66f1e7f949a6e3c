namespace com.game.module.Equipment;

/// <summary>What the pieces of a set give together, as lines of text.</summary>
public sealed class SetAttributes(IEnumerable<PGoods> pieces)
{
    private readonly GearSums sums =
        GearAttributes.Sum(pieces.Where(static piece => piece.pos is not (GoodsConst.POS_FASHION or GoodsConst.POS_WING or GoodsConst.POS_MARRY_RING)));

    public string Text => string.Concat(GearAttributes.Lines(sums).Select(static line => $"{line.Name}：{line.Value}\n"));
}

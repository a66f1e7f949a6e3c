namespace com.game.module.Goods;

/// <summary>What so many of one material become, and the gold that it costs.</summary>
/// <param name="Order">The id by which the server is asked: the product's, but for fragments of equipment their own.</param>
public readonly record struct Recipe(uint Order, uint Product, int Need, uint Price)
{
    /// <summary>A fragment of equipment names its product; any other material is named by its product.</summary>
    public static Recipe? Of(SysItemVo material)
    {
        if (material is not { type: (int)GoodsMode.GoodsType.Debris, subtype: GoodsConst.SubtypeDebirsEquipt }) return NamedByProduct(material);
        var formula = StringUtils.GetArrayStringToInt(material.formula);
        return formula is [var equip, var need, ..] ? new(material.unikey, (uint)equip, need, (uint)formula.ElementAtOrDefault(2)) : null;
    }

    public int TimesFrom(int stock) => Need > 0 ? stock / Need : 0;

    private static Recipe? NamedByProduct(SysItemVo material)
    {
        var data = BaseDataMgr.instance;
        if (data.getGoodsVo(data.getCompositeRelations().GetValueOrDefault(material.unikey)) is not { } product) return null;
        var formula = StringUtils.GetArrayStringToInt(product.formula);
        return new(product.unikey, product.unikey, formula[1], GoodsConst.isClosetDebris(material.unikey) ? 0 : (uint)formula[2]);
    }
}

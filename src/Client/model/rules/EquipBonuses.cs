namespace com.game.consts;

/// <summary>One attribute that something adds; a percentage is meant in ten-thousandths of what the player has.</summary>
public readonly record struct AttrBonus(PropertyConst Attribute, long Value, bool IsPercent = false);

/// <summary>What features add to the worth of equipment.</summary>
public static class EquipBonuses
{
    /// <summary>What developing a place adds to the item of this id that is worn there: refining, gems, star souls.</summary>
    public static IEnumerable<AttrBonus> OfPlace(uint goodsId, PEquipPos? place) =>
        RefineMode.Instance.GetAttrAddByPGoods(goodsId, place).Concat(RuneMode.Instance.getEquiptGemProperDic(place))
            .Select(static bonus => new AttrBonus(bonus.Key, bonus.Value)).Concat(OfStarSouls(place));

    private static IEnumerable<AttrBonus> OfStarSouls(PEquipPos? place) =>
        SoulStarMode.Instance.getSoulStarProp(place, false).Select(static sum => new AttrBonus((PropertyConst)sum.Value.type, sum.Value.val, sum.Value.isPerc));

    /// <summary>The combat power of all mounts.</summary>
    public static uint OfMounts() => MountMode.Instance.GetMountFightPoint();

    /// <summary>Whether a piece has been identified.</summary>
    internal static bool IsIdentified(PGoods goods) => goods.equip is [{ appraiseAttr.Count: > 0 }, ..];
}

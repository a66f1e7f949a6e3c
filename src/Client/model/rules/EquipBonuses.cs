namespace com.game.consts;

/// <summary>One attribute that something adds; a percentage is meant in ten-thousandths of what the player has.</summary>
public readonly record struct AttrBonus(PropertyConst Attribute, long Value, bool IsPercent = false);

/// <summary>What features add to the worth of equipment. Each adds its own part when it starts.</summary>
public static class EquipBonuses
{
    /// <summary>What developing a place adds to the item of this id that is worn there: refining, gems, star souls.</summary>
    [Unbuilt] // RefineMode, the gems of RuneMode, SoulStarMode
    public static List<Func<uint, PEquipPos?, IEnumerable<AttrBonus>>> OfPlaces { get; } = [];

    /// <summary>What the polish of all places together brings.</summary>
    [Unbuilt] // PolishMode
    public static Func<Dictionary<PropertyConst, int>> OfPolish { get; set; } = static () => [];

    /// <summary>The combat power of all mounts.</summary>
    [Unbuilt] // MountMode.GetMountFightPoint
    public static Func<uint> OfMounts { get; set; } = static () => 0;

    /// <summary>Whether a piece has been identified.</summary>
    internal static bool IsIdentified(PGoods goods) => goods.equip is [{ appraiseAttr.Count: > 0 }, ..];
}

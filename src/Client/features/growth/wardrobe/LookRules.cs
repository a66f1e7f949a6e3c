namespace com.game.module.Wardrobe;

/// <summary>What one attempt at the next star costs, and how much experience that star takes.</summary>
public readonly record struct StarCost(uint Item, uint Count, uint Gold, uint Experience);

/// <summary>The arithmetic of looks. It knows no player.</summary>
public static class LookRules
{
    /// <summary>From the first of these on a look never fades.</summary>
    public const byte LastingStar = 7, TopStar = 12;

    public const int Enchantments = 4;
    public const uint EnchantingDust = 100086, EnchantingGold = 10000, DustPrice = 4774;

    /// <summary>The one way to pay for an infusion that takes an item.</summary>
    public const byte InfusedByItem = 4;

    extension(SysWardrobeVo row)
    {
        public ClosetDataType Kind => (ClosetDataType)row.type;

        /// <summary>It shows on the figure, and can be improved. Frames and bubbles stay as they are.</summary>
        public bool IsClothing => row.Kind is ClosetDataType.god or ClosetDataType.fashion or ClosetDataType.wing;

        /// <summary>What the last star adds: star, attribute, kind of value, value.</summary>
        public uint[]? TopBonus => row.star_att?.FirstOrDefault(static bonus => bonus[0] == TopStar);

        public uint BaseAt(int star) => row.att[1] + (uint)row.str.Take(star).Sum(static step => step);

        /// <summary>Pairs of attribute and value.</summary>
        public IEnumerable<uint[]> AttributesOf(PWardrobe look) => row.IsClothing
            ? look.enchantAttr.Select((one, i) => new uint[] { one.type, one.val + look.InfusedAt(i) }).Prepend([row.att[0], row.BaseAt(look.strenLvl)])
            : row.att_2 ?? [];
    }

    public static StarCost? CostFor(this SysWardrobeStr step, ClosetDataType kind) =>
        (kind switch { ClosetDataType.god => step.goods_re1, ClosetDataType.fashion => step.goods_re2, _ => step.goods_re3 }) is [var item, var count, ..]
            ? new(item, count, step.gold_re, step.exp)
            : null;

    /// <summary>The share by which infusing has raised an enchantment.</summary>
    public static float RateAt(this PWardrobe look, int position) => look.pourList.ElementAtOrDefault(position) / 10000f;

    public static uint InfusedAt(this PWardrobe look, int position) => (uint)MathF.Ceiling(look.RateAt(position) * look.enchantAttr[position].val);

    public static void Pour(this PWardrobe look, List<ushort> gains)
    {
        foreach (var (position, gain) in gains.Index())
            if (position < look.pourList.Count) look.pourList[position] += gain;
            else look.pourList.Add(gain);
    }

    public static uint MaterialsFor(int locks) => locks switch { 1 => 2, 2 => 3, 3 => 5, _ => 1 };
}

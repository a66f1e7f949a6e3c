namespace com.game.module.StarSoul;

// A dot asks for a good stock, not just for enough for one try.
public sealed partial class SoulStarMode
{
    public const int GoodStock = 10;
    private const ulong GoldForStrengthening = 100_000;

    public bool ShowSoulStarRefineHHHd() => Any(listNotFilter, static (mode, soul) =>
        mode.getRefineVo(soul.Stars, soul.Soul.smeltLvl) is { gold: not 0 } row && IsWellStocked(row.goods_re, row.gold));

    public bool ShowStarStrenHHHd() => listNotFilter is { Count: >= GoodStock } && getEquipPos().Exists(CanPayStrengthening);

    public bool ShowStarFuMoHHHd() => Any(equipSoulsFumo, IsWorthEnchanting) || Any(listNotFilter, IsWorthEnchanting);

    public bool ShowStarCarveHHHD() => Any(equipCarveSouls, IsWorthCarving) || Any(listNotFilter, IsWorthCarving);

    public static bool CanPayStrengthening(PEquipPos place) => MeVo.instance.gold >= GoldForStrengthening && LevelRow(place.starSoulLvl) != null;

    /// <param name="material">An item id first.</param>
    public static bool IsWellStocked(uint[] material, uint gold) => material is [var item, ..] && Holdings.Count(item) >= GoodStock && MeVo.instance.gold >= gold;

    [At(MainDot.StarSouls)]
    private bool HasNews() => ShowSoulStarRefineHHHd() || ShowStarCarveHHHD() || ShowStarFuMoHHHd() || ShowStarStrenHHHd();

    private static bool IsWorthEnchanting(SoulStarMode _, PGoods soul) => CanEnchant(soul) && EnchantRow(soul.Stars) is { } row && IsWellStocked(row.goods_re, row.gold);

    private static bool IsWorthCarving(SoulStarMode mode, PGoods soul) =>
        mode.CanCarve(soul) && CarveRow(soul.Soul.carveColor + 1) is { cost: [var material, ..] } && IsWellStocked(material, 0);

    private bool Any(List<PGoods>? souls, Func<SoulStarMode, PGoods, bool> counts)
    {
        if (souls == null) return false;
        foreach (var soul in souls)
            if (counts(this, soul)) return true;
        return false;
    }
}

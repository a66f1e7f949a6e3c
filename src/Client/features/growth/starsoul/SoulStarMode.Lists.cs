namespace com.game.module.StarSoul;

// What the window lists. For enchanting and carving, copies of the souls that are set come before the loose ones.
public sealed partial class SoulStarMode
{
    private const int SubTypes = 9;

    private readonly Dictionary<uint, byte> idPos = [];
    private List<PGoods>? list, equipSoulsFumo, equipCarveSouls;
    private bool sortChanged, isStren, isFumo, isCarve;
    private byte filterSubType;

    /// <summary>The first stands for all kinds.</summary>
    public static string[] SubTypeNames => [.. Enumerable.Range(1, SubTypes + 1).Select(static entry => Word($"SoulStarMode_{entry}00"))];

    public int listCount => list?.Count ?? 0;

    public void FilterSoulList()
    {
        if (listNotFilter == null) return;
        list = listNotFilter.FindAll(soul => (!isFumo || CanEnchant(soul)) && (!isCarve || CanCarve(soul)) && PassesFilter(soul));
        resetEquipSouls();
    }

    public void UpdateFilterType(byte type)
    {
        filterSubType = type;
        FilterSoulList();
    }

    public void sortSoulList()
    {
        if (listNotFilter != null) listNotFilter = Sorted(listNotFilter);
    }

    /// <summary>The best come first, but for strengthening the least.</summary>
    public int sortFun(PGoods a, PGoods b) => isStren ? Rank(a).CompareTo(Rank(b)) : Rank(b).CompareTo(Rank(a));

    /// <summary>Tells whether the list has been made anew.</summary>
    public bool resetSort(bool isStren, bool isFumo, bool isCarve)
    {
        if (!sortChanged && (isStren, isFumo, isCarve) == (this.isStren, this.isFumo, this.isCarve)) return false;
        this.isStren = isStren;
        this.isFumo = isFumo;
        this.isCarve = isCarve;
        sortChanged = false;
        sortSoulList();
        FilterSoulList();
        return true;
    }

    public void resetEquipSouls()
    {
        idPos.Clear();
        List<PGoods> copies = [];
        foreach (var place in getEquipPos())
        foreach (var copy in place.equipStarSoul.Select(CopyOf).Where(copy => CanEnchant(copy) && PassesFilter(copy)))
        {
            copies.Add(copy);
            idPos[copy.id] = place.pos;
        }
        equipSoulsFumo = Sorted(copies);
        equipCarveSouls = equipSoulsFumo.FindAll(CanCarve);
    }

    public int getMaxPage() => PagesOf(list);
    public List<PGoods>? getSoulListByPage(int page) => PageOf(list, page);
    public int getPageById(uint id) => PageWith(id, list);

    public int getFumoMaxPage(bool isFumo) => PagesOf(WithSetOnes(isFumo));
    public List<PGoods>? getFumoSoulListByPage(int page, bool isFumo) => PageOf(WithSetOnes(isFumo), page);
    public int getFumoPageById(uint id, bool isFumo) => PageWith(id, WithSetOnes(isFumo));

    public bool IsEquiped(PGoods p) => equipSoulsFumo?.Contains(p) == true;

    /// <summary>The place that holds a soul of the enchanting list; 0 for any other.</summary>
    public byte getPosById(uint id) => idPos.GetValueOrDefault(id);

    private static int PagesOf(List<PGoods>? souls) => Math.Max(1, ((souls?.Count ?? 0) + PER_PAGE - 1) / PER_PAGE);

    private static List<PGoods>? PageOf(List<PGoods>? souls, int page) => souls?.Skip((Math.Min(page, PagesOf(souls)) - 1) * PER_PAGE).Take(PER_PAGE).ToList();

    private static int PageWith(uint id, List<PGoods>? souls) => souls?.FindIndex(soul => soul.id == id) is >= 0 and var index ? index / PER_PAGE + 1 : -1;

    private static (byte, int, int) Rank(PGoods soul) => (soul.Soul.smeltLvl, soul.Stars, soul.SubType);

    /// <summary>It shares its attributes with the soul that is set, so that enchanting the one enchants the other.</summary>
    private static PGoods CopyOf(PEquipStarSoul set) => new()
    {
        id = set.id, goodsId = set.goodsId, count = 1, pos = set.pos,
        starSoul = [new() { proAdd = set.proAdd, smeltLvl = set.smeltLvl, carveColor = set.carveColor, smeltAttr = set.smeltAttr }],
    };

    private static bool CanEnchant(PGoods soul) => soul.Soul.smeltLvl >= FUMO_OPEN_LEVEL;

    private bool CanCarve(PGoods soul) => soul.Soul.smeltLvl >= CARVE_OPEN_LEVEL && soul.Stars >= CARVE_OPEN_STAR;

    private bool PassesFilter(PGoods soul) => filterSubType == 0 || soul.SubType == filterSubType;

    private List<PGoods> Sorted(List<PGoods> souls) => [.. souls.Order(Comparer<PGoods>.Create(sortFun))];

    private List<PGoods>? WithSetOnes(bool isFumo) =>
        list == null && equipSoulsFumo == null ? null : [.. (isFumo ? equipSoulsFumo : equipCarveSouls) ?? [], .. list ?? []];
}

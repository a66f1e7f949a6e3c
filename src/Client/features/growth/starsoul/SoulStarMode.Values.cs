using Sums = System.Collections.Generic.OrderedDictionary<string, PCustomDataType.PEquipAppraise>;

namespace com.game.module.StarSoul;

// What souls give, in figures and in words. Shares are in ten-thousandths.
public sealed partial class SoulStarMode
{
    public const int SmeltSlots = 5;
    private const int Whole = 10_000;

    /// <summary>How many lines each text of the last <see cref="getPropDesc"/> has.</summary>
    public readonly int[] PropDescCount = new int[3];

    private List<SysStarSoulRefineVo>? refineRows;
    private int _maxCarveColor = -1;

    public int MaxCarveColor => _maxCarveColor >= 0 ? _maxCarveColor
        : _maxCarveColor = BaseDataMgr.instance.GetDataListByType<SysStarCarveVo>().Select(static row => (int)row.id).DefaultIfEmpty(-1).Max();

    public static SysStarCarveVo? CarveRow(int color) => BaseDataMgr.instance.Find<SysStarCarveVo>((uint)color);

    public static SysStarSoulChangeVo? EnchantRow(int star) => BaseDataMgr.instance.Find<SysStarSoulChangeVo>((uint)star);

    public uint GetSoulCarveGoodsId(uint star) => GoodsConst.SOUL_STAR_CARVE;

    public SysStarSoulRefineVo? getRefineVo(int star, int smeltLvl)
    {
        foreach (var row in refineRows ??= BaseDataMgr.instance.GetDataListByType<SysStarSoulRefineVo>())
            if (row.id == star && row.lvl == smeltLvl) return row;
        return null;
    }

    public float getCarveRate(byte carveColor) => 1 + (CarveRow(carveColor)?.attr_percent ?? 0) / (float)Whole;

    /// <summary>What a soul gives of its own attribute.</summary>
    public int Carved(uint goodsId, int smeltLvl, byte carveColor) => (int)MathF.Round(StarSoulFacts.GiftOf(goodsId).PerLevel * smeltLvl * getCarveRate(carveColor));

    /// <param name="isBase">Otherwise what the level of the place adds to that.</param>
    public Sums getBaseValue(PEquipPos pos, bool isBase) =>
        BaseSums(pos, soul => Carved(soul.goodsId, soul.smeltLvl, soul.carveColor) * (isBase ? Whole : BonusOf(pos)) / Whole);

    public Sums getBaseProp(PEquipPos pos) => BaseSums(pos, soul => StarSoulFacts.GiftOf(soul.goodsId).PerLevel * soul.smeltLvl * (Whole + BonusOf(pos)) / Whole);

    public List<KeyValuePair<string, PEquipAppraise>> getadditionValue(PEquipPos pos, bool sort) => Listed(Sum(Smelted(pos)), sort);

    /// <summary>All that counts for combat power.</summary>
    public List<KeyValuePair<string, PEquipAppraise>> getSoulStarProp(PEquipPos? pos, bool sort) =>
        pos is { equipStarSoul.Count: > 0 } ? Listed(Sum(Smelted(pos).Concat(getBaseProp(pos).Values)), sort) : [];

    /// <summary>The base values, their bonuses line for line, and the smelt attributes.</summary>
    public string[] getPropDesc(PEquipPos pos)
    {
        var values = getBaseValue(pos, true).Values;
        var bonuses = getBaseValue(pos, false).Values;
        var smelted = getadditionValue(pos, true);
        PropDescCount[0] = values.Count;
        PropDescCount[1] = bonuses.Count;
        PropDescCount[2] = smelted.Count;
        return [string.Concat(values.Select(Line)), string.Concat(bonuses.Select(static bonus => $"+{bonus.val}\n")),
            string.Concat(smelted.Select(static sum => Line(sum.Value)))];

        static string Line(PEquipAppraise attribute) => ColorUtils.SetTextColor(NameOf(attribute), Amount(attribute) + "\n", "[9d7354]{0}[-]", "");
    }

    /// <param name="addIndex">The line of which only the first <paramref name="showNum"/> letters are written.</param>
    public string getSmeltPropDesc(PGoods p, string color1 = "[ffffff]", string color2 = "[7c7c7c]", int addIndex = -1, int showNum = 0)
    {
        var found = p.Soul.smeltAttr;
        var lines = found.Select((attribute, index) =>
        {
            var line = NameOf(attribute) + Amount(attribute);
            return ColorUtils.GetEquipColor(attribute.color, index == addIndex ? line[..Math.Min(showNum, line.Length)] : line);
        });
        var missing = Enumerable.Range(1, SmeltSlots).Skip(found.Count).Select(slot => Word("SoulStarTipsView_200", color1, color2, slot));
        return string.Join('\n', lines.Concat(missing));
    }

    public string GetSoulName(PGoods p) => StarSoulFacts.RowOf(p.goodsId) is { } row
        ? CarveRow(p.Soul.carveColor)?.quality_name + ColorUtils.GetEquipColor(row.color, Word("SoulStarTipsView_100", p.Soul.smeltLvl) + row.name)
        : "";

    private static long BonusOf(PEquipPos place) => LevelRow(place.starSoulLvl)?.percent ?? 0;

    private static IEnumerable<PEquipAppraise> Smelted(PEquipPos place) => place.equipStarSoul.SelectMany(static soul => soul.smeltAttr);

    private static Sums BaseSums(PEquipPos place, Func<PEquipStarSoul, long> value) =>
        Sum(place.equipStarSoul.Select(soul => new PEquipAppraise { type = (byte)StarSoulFacts.GiftOf(soul.goodsId).Type, val = (uint)value(soul) }));

    private static Sums Sum(IEnumerable<PEquipAppraise> attributes)
    {
        var sums = new Sums();
        foreach (var attribute in attributes)
        {
            var key = $"{attribute.type}_{attribute.isPerc}";
            sums.TryAdd(key, new() { type = attribute.type, isPerc = attribute.isPerc });
            sums[key].val += attribute.val;
        }
        return sums;
    }

    private static List<KeyValuePair<string, PEquipAppraise>> Listed(Sums sums, bool sort)
    {
        var listed = sums.ToList();
        if (sort) SortUtils.sortProperty(listed);
        return listed;
    }

    private static string NameOf(PEquipAppraise attribute) => VoUtils.GetRoleAttr(attribute.type) + "：";

    private static string Amount(PEquipAppraise attribute) => attribute.isPerc ? GearAttributes.ExactPercent(attribute.val) : $"{attribute.val}";
}

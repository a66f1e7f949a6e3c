namespace com.game.module.BossBook;

// What the cards give. An entry of a card's row is an attribute, and then its value at each level.
public sealed partial class BossBookMode
{
    /// <param name="monsters">Only these cards; all of them if none are named.</param>
    public OrderedDictionary<uint, uint> GetHaveProSumD(uint[]? monsters = null)
    {
        OrderedDictionary<uint, uint> sums = [];
        foreach (var record in ListBossBooks ?? [])
        {
            if (record.lvl == 0 || monsters?.Contains(record.id) == false || Card(record.id) is not { } card) continue;
            foreach (var entry in EntriesAt(card.att, record.lvl)) sums[entry[0]] = sums.GetValueOrDefault(entry[0]) + entry[record.lvl];
        }
        return sums;
    }

    public string GetHaveProSum(uint[]? monsters = null) => string.Concat(GetHaveProSumD(monsters).Select(static sum =>
        VoUtils.RoleAttrFormat((int)sum.Key, sum.Value, true, true, false, "：", ColorConst.Color4_format, ColorConst.Color1_format, false) + "\n"));

    /// <summary>The lines of one card at one level. They come out plain, whatever the colours.</summary>
    public string GetAttrProStr(uint[][][] att, uint lvl, string split, string color1, string color2) => lvl == 0 ? "" : string.Concat(
        EntriesAt(att, lvl).Select(entry => $"{VoUtils.RoleAttrFormat((int)entry[0], entry[lvl], false, true, false, "：", color1, color2, false)}{split}\n"));

    public uint GetFightPoint() => GoodsConst.CalcFightPoint(
        GetHaveProSumD().ToDictionary(static sum => (PropertyConst)sum.Key, static sum => (int)sum.Value), VoUtils.getAttType(MeVo.instance), MeVo.instance.Level);

    private static IEnumerable<uint[]> EntriesAt(uint[][][] att, uint lvl) => att.SelectMany(static group => group).Where(entry => lvl < entry.Length);
}

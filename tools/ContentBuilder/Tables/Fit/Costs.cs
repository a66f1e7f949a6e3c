/*
 * Reports items that are asked for as a price but that nothing sells, makes, drops or rewards.
 * Check collects the ids that can be had from the trade, the formulas, the Giving list and the
 * reward fields, then goes through the ids that Asking and the trade need and yields a problem for
 * each one not among them. Both lists name a table and its fields, parted by blanks, which the
 * local In turns into ids with their rows.
 */
using com.game.data;

namespace Lanternvale.ContentBuilder.Tables;

/// <summary>Whatever is asked for as a price can be had somewhere.</summary>
internal static class Costs
{
    private const string Track = "goods aptitude_max grow_max";

    /// <summary>
    /// The places that take items. A price field that is missing here goes unchecked, so a new one
    /// has to be added.
    /// </summary>
    private static readonly (string Table, string Fields)[] Asking =
    [
        ("SysCombineVo", "formula"), ("SysContractVo", "goods"), ("SysDancerAdvanceVo", Track), ("SysDragonVeinVo", "cost rebirth_cost"),
        ("SysElfVo", "add_star soul_id"), ("SysFightAwakeVo", "goods"), ("SysGuardAdvance", Track), ("SysItemVo", "formula need_goods"),
        ("SysMagicLoopVo", "cost awake_cost"), ("SysMount", "soul_id"), ("SysMountAdvance", Track), ("SysMountStar", "goods"), ("SysPartnerSkillVo", "goods"),
        ("SysPolishControlVo", "goods"), ("SysPurify", "goods_re goods_hold goods_tu"), ("SysRingVo", "cost"), ("SysRoleRebirthVo", "cost"),
        ("SysSkillBaseVo", "goods_need"), ("SysSpellbook", Track), ("SysStarCarveVo", "cost"), ("SysStarSoulChangeVo", "goods_re"), ("SysStarSoulRefineVo", "goods_re"),
        ("SysStrenthVo", "use_id goods_tu"), ("SysThroughVo", "goods"), ("SysTrumpAdvance", Track), ("SysTrumpStar", "goods"), ("SysTrumpVo", "soul_id"),
        ("SysWardrobeStr", "goods_re1 goods_re2 goods_re3"), ("SysWardrobeVo", "piece"), ("SysWeaponAadvance", Track), ("SysWingGrowVo", Track),
    ];

    /// <summary>Beside these, every field with "reward" in its name gives, unless it is only for show.</summary>
    private static readonly (string Table, string Fields)[] Giving =
    [
        ("SysCombineVo", "target"), ("SysEquipVo", "destroy"), ("SysGiftVo", "goods"),
        ("SysGuildActivityRewardVo", "goods"), ("SysGuildRankRewardVo", "goods goods_extra"),
        ("SysGuildSlayRankRewardVo", "goods"), ("SysGuildSlayRewardVo", "goods"), ("SysInitialCharge", "goods"), ("SysMonsterVo", "drop"), ("SysSignVo", "goods"),
        ("SysStoresVo", string.Join(' ', Enumerable.Range(1, 12).Select(static cell => $"cell_{cell}"))), ("SysTreasurePreview", "id"),
        ("SysBossCard", "fragment"), ("SysItemVo", "value"), ("SysWildBossVo", "show_reward show_reward2"),
    ];

    /// <summary>
    /// The set of what can be had is built at the call, while the prices are checked only as the
    /// result is enumerated.
    /// </summary>
    public static IEnumerable<Problem> Check(AllTables tables, Trade trade)
    {
        var items = tables[nameof(SysItemVo)];
        // One row is enough to learn a table's field names, and an empty table has nothing to
        // give. A field such as "show_reward" is left out here and counts only if Giving names it,
        // as it does for SysWildBossVo.
        var rewards = from table in DesignTables.Order
                      where table.Name != nameof(SysDailyActivityVo) // it only tells of what other tables give
                      from row in tables[table.Name].Values.Take(1)
                      from field in DesignRow.Fields(row.Row.GetType())
                      where field.Name.Contains("reward") && !field.Name.Contains("show")
                      select (table.Name, field.Name);
        // An item with a formula can be made. A text of up to two characters, such as "[]", counts
        // as no formula.
        var made = items.Where(static item => item.Value["formula"] is string { Length: > 2 }).Select(static item => item.Key);
        HashSet<uint> had = [.. trade.Offered, .. made, .. In(Giving.Concat(rewards)).Select(static found => found.Id)];

        // Needed ids without an item are dropped first, because the lookup of their row would
        // throw. For the others the item's own row stands in as the place to report.
        var asked = In(Asking).Concat(trade.Needed.Where(items.ContainsKey).Select(id => (Row: items[id], Field: "id", Id: id)));
        // An item asked for in many places is reported once, at the first of them. Ids that are no
        // items are passed over here.
        return from cost in asked.DistinctBy(static cost => cost.Id)
               where items.ContainsKey(cost.Id) && !IsPurse(cost.Id) && !had.Contains(cost.Id)
               select cost.Row.Problem(cost.Field, $"nothing sells, drops or rewards {cost.Id} ({items[cost.Id]["name"]})");

        // Row and field travel with the id, so that a problem can point at the place that asks.
        IEnumerable<(TableRow Row, string Field, uint Id)> In(IEnumerable<(string Table, string Fields)> places) =>
            places.SelectMany(place => References.Named(tables, place.Table, place.Fields, everyNumber: true));
    }

    /// <summary>
    /// Ids from 900000 to 900999 are exempt from the check; 901000 is not.
    /// </summary>
    private static bool IsPurse(uint id) => id is >= 900000 and < 901000;
}

using com.game.consts;
using com.game.data;
using com.game.module.Copy;
using com.game.module.Mall;
using com.game.module.Tasks;
using com.game.module.WildBoss;
using com.game.utils;
using static com.game.consts.UIGuideConst;

namespace Lanternvale.ContentBuilder.Tables;

/// <summary>Where a source sends the player, the thing is to be had: in that dungeon, from those bosses, on that shelf.</summary>
internal static class Whereabouts
{
    private const string Table = nameof(SysGuideProduct), Field = nameof(SysGuideProduct.guide_to);

    /// <summary>Lower keys stand for a whole sort of things, and purses are filled everywhere.</summary>
    private const uint LeastItem = 1000, AnyEquipment = 100202, FirstPurse = 900000;

    private const int Stall = 1;

    /// <summary>As far as the tables tell.</summary>
    public static IEnumerable<Problem> Check(AllTables tables)
    {
        var given = new Dictionary<int, HashSet<uint>?>();
        foreach (var (row, item, source) in SourcesOf(tables))
        {
            if (!given.TryGetValue(source[0], out var things)) given[source[0]] = things = GivenBy(tables, source[0])?.ToHashSet();
            if (things?.Contains(item) == false) yield return row.Problem(Field, $"guide {source[0]} leads to where {item} is not to be had");
        }
    }

    /// <summary>In the server's shops. What the market sells for bound diamonds too is to be found on that page, or it seems to cost real money.</summary>
    public static IEnumerable<Problem> Check(AllTables tables, ILookup<uint, Shelf> shelves)
    {
        var shops = shelves.SelectMany(static sold => sold).Select(static shelf => shelf.Guide).ToHashSet();
        return from lead in SourcesOf(tables)
               let asked = new Shelf(lead.Source[0], (byte)lead.Source.ElementAtOrDefault(2), (byte)lead.Source.ElementAtOrDefault(3))
               where shops.Contains(asked.Guide)
               let right = shelves[lead.Item].Where(shelf => shelf.Guide == asked.Guide)
                   .OrderByDescending(static shelf => shelf.Page == MallMode.BoundPage).FirstOrDefault()
               where right != asked
               select lead.Row.Problem(Field,
                   right == null ? $"the shop of guide {asked.Guide} does not sell {lead.Item}" : $"{lead.Item} is on page {right.Page}, tab {right.Tab}");
    }

    private static IEnumerable<(TableRow Row, uint Item, int[] Source)> SourcesOf(AllTables tables) =>
        from row in tables[Table]
        where row.Key is >= LeastItem and < FirstPurse and not AnyEquipment
        from source in StringUtils.GetArrayStringToInt2(((SysGuideProduct)row.Value.Row).guide_to)
        select (row.Value, row.Key, source);

    /// <summary>None for a place of which no table tells.</summary>
    private static IEnumerable<uint>? GivenBy(AllTables tables, int guide)
    {
        return guide switch
        {
            UI_GUIDE_NORMAL_COPY => Dungeons(MapTypeConst.MAIN_COPY),
            UI_GUIDE_ELITE_COPY => Dungeons(MapTypeConst.ELITE_COPY),
            UI_GUIDE_DIFFICULT_COPY => Dungeons(MapTypeConst.HARD_COPY),
            >= UI_MATERIAL_MOUNT and <= UI_MATERIAL_SPELLBOOK => Rewards(map => NodeOf(map) == CopyPointMode.materCopyId[guide - UI_MATERIAL_MOUNT]),
            UI_GUIDE_TEAMCOPY => [.. In<SysTeamDungeonVo>("reward_show first_reward"), .. In<SysTeamTaskVo>("reward")],
            UI_GUIDE_WILDBOSS => In<SysWildBossVo>("show_reward", static boss => boss.group == BossGroup.Field),
            UI_HELL_BOSS => In<SysWildBossVo>("show_reward2", static boss => boss.group == BossGroup.Vip),
            UI_GUIDE_NPCSHOP => In<SysStoresVo>(string.Join(' ', Enumerable.Range(1, 12).Select(static cell => $"cell_{cell}")), static store => store.type == Stall),
            UI_GUIDE_SIGN => In<SysSignVo>("goods"),
            > TaskModel.TypeGates and <= TaskModel.TypeGates + (int)TaskType.Max => In<SysTask>("item_reward", task => task.type == guide - TaskModel.TypeGates),
            _ => null,
        };

        IEnumerable<uint> In<T>(string fields, Func<T, bool>? counts = null) =>
            from named in References.Named(tables, typeof(T).Name, fields, everyNumber: true)
            where counts?.Invoke((T)named.Row.Row) != false
            select named.Id;

        IEnumerable<uint> Rewards(Func<SysMapVo, bool> counts) => In<SysDungeonRewardVo>("first_goods reward_show goods_reward1 goods_reward2 goods_reward3",
            row => tables[nameof(SysMapVo)].GetValueOrDefault((uint)row.map_id)?.Row is SysMapVo { type: MapTypeConst.COPY_MAP } map && counts(map));

        IEnumerable<uint> Dungeons(int difficulty) => Rewards(map => map.subtype == difficulty && !CopyPointMode.materCopyId.Contains(NodeOf(map)));

        uint NodeOf(SysMapVo map) => (uint)((tables[nameof(SysDungeonTreeVo)].GetValueOrDefault(map.unikey)?.Row as SysDungeonTreeVo)?.parentId ?? 0);
    }
}

/// <summary>Where a shop of the server's has something: the guide that leads there, and the market's page and tab.</summary>
public sealed record Shelf(int Guide, byte Page = 0, byte Tab = 0);

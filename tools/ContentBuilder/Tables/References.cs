/*
 * Reads the numbers out of fields that refer to other tables, and reports those without a row
 * there. Check goes through the declared fields and looks each number up in the target tables.
 * Named does the reading, and other checks call it with fields of their own: it splits the field
 * list into parts, takes each row's value, and leaves it to Numbers to handle the forms a value
 * can have and to Chosen to pick by position. Sequences are lazy, so the tables are read as the
 * result is enumerated.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Lanternvale.ContentBuilder.Tables;

/// <summary>Finds numbers that should name a row of another table, but do not.</summary>
internal static partial class References
{
    /// <summary>
    /// A number that names goods is in order if either table has it, since Check splits the targets
    /// at the bar and asks for one match.
    /// </summary>
    private const string Goods = "SysItemVo|SysEquipVo";

    /// <summary>
    /// Fields and the tables that their numbers name; 0 names nothing. In a list of item and count, "field[0]" means
    /// the first number of each innermost list, and "field[0:2]" every second one of a flat list.
    /// </summary>
    private static readonly (string Table, string Fields, string Targets)[] Declared =
    [
        ("SysChapterGatherVo", "chapter", "SysChapterVo"),
        ("SysChapterGatherVo", "task_id", "SysTask"),
        ("SysChapterVo", "task_finish", "SysTask"),
        ("SysDailyActivityVo", "map", "SysMapVo"),
        ("SysDungeonRewardVo", "first_goods[0:2] reward_show[0] goods_reward1[0] goods_reward2[0] goods_reward3[0]", Goods),
        ("SysDancerAdvanceVo", "goods[0] aptitude_max[0] grow_max[0] rewards[0]", Goods),
        ("SysDancerAdvanceVo", "normal_skill talent_skill", "SysSkillBaseVo"),
        ("SysFightAwakeVo", "goods[0] rewards[0]", Goods),
        ("SysFightAwakeVo", "skill passive_skill[0]", "SysSkillBaseVo"),
        ("SysImprinting", "id", "SysItemVo"),
        ("SysImprintingExchange", "id", "SysImprinting"),
        ("SysSpellbook", "goods[0] aptitude_max[0] grow_max[0] rewards[0]", Goods),
        ("SysSpellbook", "skill talent_skill", "SysSkillBaseVo"),
        ("SysDungeonRewardVo", "map_id", "SysMapVo"),
        ("SysDungeonTreeVo", "parentId", "SysDungeonTreeVo"),
        ("SysEquipVo", "equip_skill", "SysSkillBaseVo"),
        ("SysEquipVo", "target", "SysEquipVo"),
        ("SysGuideLimitVo", "start_npc", "SysNpcVo"),
        ("SysGuideProduct", "guide_to[0]", "SysGuideLimitVo"),
        ("SysGuildRankRewardVo", "goods[0] goods_extra[0]", Goods),
        ("SysItemVo", "formula[0] need_goods[0]", Goods),
        ("SysGuardAdvance", "goods[0] aptitude_max[0] grow_max[0]", "SysItemVo"),
        ("SysKillerCollectionVo", "mon_id", "SysMonsterVo"),
        ("SysLoveChoic", "reward[0] first_reward[0]", Goods),
        ("SysMapVo", "monster_ai", "SysMonsterAiVo"),
        ("SysMapVo", "npcList", "SysNpcVo"),
        ("SysMedal", "next", "SysMedal"),
        ("SysMedal", "through", "SysThroughVo"),
        ("SysMonsterVo", "drop[0]", Goods),
        ("SysMonsterVo", "skill_ids", "SysSkillBaseVo"),
        ("SysMount", "soul_id", "SysItemVo"),
        ("SysMountAdvance", "goods[0] aptitude_max[0] grow_max[0]", "SysItemVo"),
        ("SysMountStar", "id", "SysMount"),
        ("SysNpcVo", "mapid", "SysMapVo"),
        ("SysRoleBaseInfoVo", "SkillList", "SysSkillBaseVo"),
        ("SysRoleBaseInfoVo", "weapon", "SysEquipVo"),
        ("SysSkillBaseVo", "pre next evolve", "SysSkillBaseVo"),
        ("SysSkillRefineVo", "next", "SysSkillRefineVo"),
        ("SysSuitVo", "goods[0]", Goods),
        ("SysTask", "ins_req", "SysMapVo"),
        ("SysTask", "item_reward[0:2]", Goods),
        ("SysTask", "kill_monster[0]", "SysMonsterVo"),
        ("SysTask", "npcStart npcEnd", "SysNpcVo"),
        ("SysTask", "pre_task next_task", "SysTask"),
        ("SysTeamDungeonVo", "mon", "SysMonsterVo"),
        ("SysTeamDungeonVo", "reward_show", Goods),
        ("SysTeamTaskVo", "map", "SysMapVo"),
        ("SysTeamTaskVo", "reward[0]", Goods),
        ("SysThroughVo", "goods[0:2]", Goods),
        ("SysThroughVo", "map_id", "SysMapVo"),
        ("SysThroughVo", "next", "SysThroughVo"),
        ("SysThroughVo", "show", "SysMonsterVo"),
        ("SysTrumpAdvance", "goods[0] aptitude_max[0] grow_max[0]", "SysItemVo"),
        ("SysTrumpAdvance", "normal_skill talent_skill", "SysSkillBaseVo"),
        ("SysTrumpStar", "id", "SysTrumpVo"),
        ("SysTrumpVo", "normal_skill talent_skill", "SysSkillBaseVo"),
        ("SysTrumpVo", "soul_id", "SysItemVo"),
        ("SysWeaponAadvance", "goods[0] aptitude_max[0] grow_max[0]", "SysItemVo"),
        ("SysWingGrowVo", "goods[0] aptitude_max[0] grow_max[0]", "SysItemVo"),
        ("SysWingGrowVo", "wing", "SysEquipVo"),
    ];

    /// <summary>
    /// A number listed twice in a row is reported twice, as nothing removes duplicates. The names
    /// here are looked up as text: a field that the row type lacks throws from the row's indexer
    /// instead of giving a problem.
    /// </summary>
    public static IEnumerable<Problem> Check(AllTables tables) =>
        from declared in Declared
        from named in Named(tables, declared.Table, declared.Fields)
        where !declared.Targets.Split('|').Any(target => tables[target].ContainsKey(named.Id))
        select named.Row.Problem(named.Field, $"there is no {named.Id} in {declared.Targets.Replace("|", " or ")}");

    /// <summary>The numbers in some fields of a table, which are written as above.</summary>
    /// <param name="everyNumber">Counts and weights too, for lists of whatever form.</param>
    public static IEnumerable<(TableRow Row, string Field, uint Id)> Named(AllTables tables, string table, string fields, bool everyNumber = false) =>
        from part in Part().Matches(fields)
        let name = part.Groups["name"].Value
        from row in tables[table].Values
        from id in Numbers(row[name], part, everyNumber)
        where id != 0
        select (row, name, (uint)id);

    /// <summary>
    /// The order of the cases matters. A string that starts with "[[" and has no index gives the
    /// first number of each inner list: "[[101,30],[102,70]]" gives 101 and 102, but all four
    /// numbers if everyNumber is set. Other strings go list by list through Chosen. An array of
    /// arrays is an object[] and is taken apart by recursion, whereas an array of plain numbers is
    /// not and falls to the Array case, so that case must come later. Anything else is one single
    /// number.
    /// </summary>
    private static IEnumerable<long> Numbers(object? value, Match part, bool everyNumber) => value switch
    {
        null => [],
        string text when text.StartsWith("[[", StringComparison.Ordinal) && !part.Groups["first"].Success && !everyNumber => // each with its weight
            InnermostList().Matches(text).Select(list => Number(list.Value.Split(',')[0])),
        string text => InnermostList().Matches(text).SelectMany(list => Chosen(list.Value.Split(',', StringSplitOptions.RemoveEmptyEntries), part)),
        object[] lists => lists.SelectMany(list => Numbers(list, part, everyNumber)),
        Array numbers => Chosen(numbers.Cast<object>(), part),
        _ => [Number(value)],
    };

    /// <summary>
    /// The position counts within one innermost list, since Numbers calls this once for each. An
    /// empty list gives nothing.
    /// </summary>
    private static IEnumerable<long> Chosen(IEnumerable<object> numbers, Match part)
    {
        // Without an index the whole list is taken: "[5,6]" gives 5 and 6.
        if (!part.Groups["first"].Success)
            return numbers.Select(Number);
        // For "[0:2]" the list 5,1,6,2 is cut into 5,1 and 6,2, which gives 5 and 6. For "[0]" it
        // gives just 5. The last piece may be shorter than the step but has at least one number,
        // so its first can be taken.
        var rest = numbers.Skip((int)Number(part.Groups["first"].Value));
        return (part.Groups["step"].Success ? rest.Chunk((int)Number(part.Groups["step"].Value)).Select(chunk => chunk[0]) : rest.Take(1)).Select(Number);
    }

    /// <summary>
    /// Takes boxed numbers as well as pieces of text, and allows spaces around the digits, as in
    /// "1, 2" after the split. A long holds the whole range of uint and negative numbers too.
    /// </summary>
    private static long Number(object value) => Convert.ToInt64(value, CultureInfo.InvariantCulture);

    /// <summary>
    /// Spaces separate the parts because they match nothing here. Index and step have one digit
    /// each: in "goods[10]" the bracket would not match, and "10" would be taken for another field.
    /// </summary>
    [GeneratedRegex(@"(?<name>\w+)(\[(?<first>\d)(:(?<step>\d))?\])?")]
    private static partial Regex Part();

    /// <summary>
    /// A run of digits, commas, spaces and minus signs, which ends at a bracket. So "[[1,2],[3,4]]"
    /// gives "1,2" and "3,4", and a text without brackets is one list.
    /// </summary>
    [GeneratedRegex(@"-?\d[-\d,\s]*")]
    private static partial Regex InnermostList();
}

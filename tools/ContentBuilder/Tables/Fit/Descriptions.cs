using com.game.data;
using Lanternvale.ContentBuilder.Art;

namespace Lanternvale.ContentBuilder.Tables;

/// <summary>Whatever a player can look at has a name, a description and a picture.</summary>
internal static class Descriptions
{
    private const int Boss = 3;

    public static IEnumerable<Problem> Check(AllTables tables, ArtCatalog art)
    {
        var (skills, monsters) = (tables[nameof(SysSkillBaseVo)].Values, tables[nameof(SysMonsterVo)].Values);
        var blows = References.Named(tables, nameof(SysMonsterVo), "skill_ids").Select(static blow => blow.Id).ToHashSet();
        return
        [
            .. Lacking(tables[nameof(SysItemVo)].Values.Concat(tables[nameof(SysEquipVo)].Values), "name", "desc", "icon"),
            .. Lacking(tables[nameof(SysTitleVo)].Values, "name", "intro"),
            .. Lacking(skills.Concat(monsters), "name"),

            // A monster's blow is only felt, and a small monster only met.
            .. Lacking(skills.Where(row => !blows.Contains((uint)((SysSkillBaseVo)row.Row).id)), "desc", "icon"),
            .. Lacking(monsters.Where(static row => ((SysMonsterVo)row.Row).quality >= Boss), "desc", "icon"),
        ];

        IEnumerable<Problem> Lacking(IEnumerable<TableRow> rows, params string[] fields) =>
            from row in rows
            from field in fields
            let value = $"{row[field]}"
            where value is "" or "0" || field == "icon" && (art.AtlasWith(value) ?? art.AtlasWith(value + "_1")) == null // a star soul's has frames
            select row.Problem(field, value is "" or "0" ? $"{row["id"]} has none" : $"no atlas has the picture {value}");
    }
}

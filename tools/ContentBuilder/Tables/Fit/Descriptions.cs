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
            .. Undrawn(tables, art),
            .. from alike in tables[nameof(SysItemVo)].Values.GroupBy(static item => $"{item["name"]}")
               from item in alike.Skip(1)
               select item.Problem("name", $"{alike.First()["id"]} is called {alike.Key} too"),
        ];

        static IEnumerable<Problem> Lacking(IEnumerable<TableRow> rows, params string[] fields) =>
            from row in rows
            from field in fields
            where $"{row[field]}" is "" or "0"
            select row.Problem(field, $"{row["id"]} has none");
    }

    /// <summary>Whatever the table, a picture that it names has been drawn: in its place the player would see a plain square.</summary>
    private static IEnumerable<Problem> Undrawn(AllTables tables, ArtCatalog art) =>
        from table in DesignTables.Order
        where table.Name != nameof(SysDungeonTreeVo) // there it may also be a monster
        from field in DesignRow.Fields(table.Row)
        where field.Name is "icon" or "pic" or "head_pic"
        from named in References.Named(tables, table.Name, field.Name)
        where (art.AtlasWith($"{named.Id}") ?? art.AtlasWith($"{named.Id}_1")) == null // a star soul's has frames
        select named.Row.Problem(field.Name, $"no atlas has the picture {named.Id}");
}

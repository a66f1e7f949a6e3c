using System.Globalization;
using System.Text.RegularExpressions;

namespace Lanternvale.ContentBuilder.Tables;

/// <summary>Finds numbers that should name a row of another table, but do not.</summary>
internal static partial class References
{
    private const string Goods = "SysItemVo|SysEquipVo";

    /// <summary>
    /// Field and the tables that its numbers name. "field[0]" means the first number of each innermost list,
    /// as in a list of item and count. 0 names nothing.
    /// </summary>
    private static readonly (string Field, string Tables)[] Declared =
    [
        ("SysMonsterVo.ai", "SysMonsterAiVo"),
        ("SysNpcVo.mapid", "SysMapVo"),
    ];

    public static IEnumerable<Problem> Check(Dictionary<string, Dictionary<uint, TableRow>> tables)
    {
        foreach (var (declared, targets) in Declared)
        {
            var (table, name, place) = Place().Match(declared) is { Success: true } match
                ? (match.Groups[1].Value, match.Groups[2].Value, match.Groups[3].Value)
                : throw new FormatException(declared);
            foreach (var row in tables[table].Values)
            {
                var field = row.Row.GetType().GetField(name) ?? throw new MissingFieldException(table, name);
                foreach (var id in Numbers(field.GetValue(row.Row), place).Where(id => id != 0 && !Exists(id)))
                    yield return new(table + ".yaml", row.LineOf(name), $"{name}: there is no {id} in {targets.Replace("|", " or ")}");
            }

            bool Exists(long id) => targets.Split('|').Any(target => tables[target].ContainsKey((uint)id));
        }
    }

    private static IEnumerable<long> Numbers(object? value, string place) => value switch
    {
        null => [],
        string text => InnermostList().Matches(text).SelectMany(list => Chosen(list.Value.Split(',').Select(Number), place)),
        object[] lists => lists.SelectMany(list => Numbers(list, place)),
        Array numbers => Chosen(numbers.Cast<object>().Select(Number), place),
        _ => [Number(value)],
    };

    private static IEnumerable<long> Chosen(IEnumerable<long> numbers, string place) =>
        place == "" ? numbers : numbers.Skip(int.Parse(place, CultureInfo.InvariantCulture)).Take(1);

    private static long Number(object value) => Convert.ToInt64(value, CultureInfo.InvariantCulture);

    [GeneratedRegex(@"^(\w+)\.(\w+)(?:\[(\d)\])?$")]
    private static partial Regex Place();

    [GeneratedRegex(@"[-\d][-\d,\s]*")]
    private static partial Regex InnermostList();
}

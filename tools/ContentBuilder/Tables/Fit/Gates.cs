using System.Reflection;
using System.Text.RegularExpressions;
using com.game.data;

namespace Lanternvale.ContentBuilder.Tables;

/// <summary>A gate without a row stands open from the first level, which is seldom meant. This finds those that the code asks for by a constant.</summary>
internal static partial class Gates
{
    private static readonly ILookup<string, FieldInfo> Constants = typeof(DesignTables).Assembly.GetTypes()
        .SelectMany(static type => type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
        .Where(static field => field.IsLiteral && field.GetRawConstantValue() is int or uint).ToLookup(static field => field.Name);

    public static IEnumerable<Problem> Check(AllTables tables, Sources project) =>
        from file in project.Files("src/Client", "*.cs")
        where !file.Contains("/obj/")
        from line in File.ReadLines(project.FullPath(file)).Index()
        from asked in Asking().Matches(line.Item)
        let gate = Value(asked.Groups["name"].Value, asked.Groups["owner"].Success ? asked.Groups["owner"].Value : Path.GetFileName(file).Split('.')[0])
        where gate != 0 && !tables[nameof(SysGuideLimitVo)].ContainsKey(gate)
        select new Problem(file, line.Index + 1, $"there is no gate {gate} in SysGuideLimitVo");

    /// <summary>0 for what is known only when the game runs.</summary>
    private static uint Value(string name, string owner) => uint.TryParse(name, out var number) ? number
        : Convert.ToUInt32(Constants[name].FirstOrDefault(field => field.DeclaringType!.Name.Split('`')[0] == owner || name.StartsWith("UI_"))?.GetRawConstantValue());

    [GeneratedRegex(@"(CheckOpenState|GetOpenLevel|checkLeveByGuideLimitID|GetGuideLimitLevel|SysGuideLimitVo>)\((\(u?int\))?((?<owner>\w+)\.)?(?<name>\w+)[,)]")]
    private static partial Regex Asking();
}

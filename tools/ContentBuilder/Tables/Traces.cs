/*
 * Looks up each number of a task's traces in the table that its kind gives for that position.
 */
namespace Lanternvale.ContentBuilder.Tables;

/// <summary>Checks the traces of tasks, such as "n.10000.100001": a kind and then rows of certain tables.</summary>
internal static class Traces
{
    private static readonly Dictionary<string, string[]> Kinds = new()
    {
        ["n"] = ["SysMapVo", "SysNpcVo"],
        ["m"] = ["SysMapVo", "SysMonsterVo"],
        ["t"] = ["SysMapVo", "SysTrapVo"],
        ["fb"] = ["SysMapVo", "SysMapVo"],
        ["fbt"] = ["SysMapVo"],
        ["fbjq"] = ["SysMapVo"],
        ["protect"] = ["SysNpcVo", "SysMapVo", "SysNpcVo"],
        ["hd"] = ["SysGuideLimitVo"],
        ["c"] = ["SysGuideLimitVo"],
    };

    /// <summary>
    /// In "m.10000" the map is looked up, and the missing second number is reported as "there is no
    /// number in SysMonsterVo". An empty trace or a kind that is not listed has no targets and so
    /// passes, and words beyond the last target are ignored.
    /// </summary>
    public static IEnumerable<Problem> Check(AllTables tables) =>
        from row in tables["SysTask"].Values
        from name in new[] { "trace_accept", "trace_uncom", "trace_com" }
        from trace in ((string?)row.Row.GetType().GetField(name)!.GetValue(row.Row) ?? "").Split(',')
        let words = trace.Split('.')
        from target in Kinds.GetValueOrDefault(words[0], []).Index()
        let id = words.ElementAtOrDefault(target.Index + 1)
        where !uint.TryParse(id, out var key) || !tables[target.Item].ContainsKey(key)
        select row.Problem(name, $"there is no {id ?? "number"} in {target.Item}");
}

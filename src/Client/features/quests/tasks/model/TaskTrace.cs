namespace com.game.module.Tasks;

/// <summary>
/// What a task wants next, and where: a <see cref="TaskAction"/> and its fields, separated by dots. A field that is not there reads as 0.
/// </summary>
public sealed class TaskTrace(string? text)
{
    private readonly string[] fields = (text ?? "").Split('.');

    public string Kind => fields[0];

    /// <summary>It names a map, somebody or something on it, and perhaps a tile.</summary>
    public bool IsWalk => Kind is TaskAction.Npc or TaskAction.MONSTER or TaskAction.Collect or TaskAction.TzNpc or TaskAction.Special;

    public uint Map => this[1];
    public uint Target => this[2];
    public (ushort X, ushort Y)? Tile => fields.Length > 4 ? ((ushort)this[3], (ushort)this[4]) : null;

    /// <summary>Of goods to get: the player's own, where there is one kind for each calling.</summary>
    public uint Goods => StringUtils.GetArrayStringToInt(Text(1)) switch
    {
        [] => 0,
        [var only] => (uint)only,
        var byJob => (uint)byJob.ElementAtOrDefault(MeVo.instance.job - 1),
    };

    /// <summary>Of an escort: the walk to where it ends.</summary>
    public TaskTrace EscortsWay => new(string.Join('.', fields.Skip(2).Prepend(TaskAction.Npc)));

    public uint this[int field] => uint.TryParse(Text(field), out var number) ? number : 0;

    /// <summary>A round of talks has a trace for each, separated by commas.</summary>
    public static string Step(string? traces, uint step) => traces?.Split(',').ElementAtOrDefault((int)step) ?? "";

    public string Text(int field) => field < fields.Length ? fields[field] : "";

    public override string ToString() => string.Join('.', fields);
}

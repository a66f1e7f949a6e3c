using static com.game.module.Tasks.TaskAction;

namespace com.game.module.Tasks;

// What a task says at each stage.
public static partial class TaskUtil
{
    private static BaseDataMgr Tables => BaseDataMgr.instance;

    public static string GetTraceInfo(TaskVo? taskVo) => taskVo?.SysTaskVo is not { } row ? ""
        : ByStage(taskVo, row.trace_accept, taskVo.SubType == TaskSubType.tznpc ? taskVo.npcTrace : row.trace_uncom, row.trace_com);

    public static string GetTracePrefix(TaskVo? taskVo) => taskVo?.SysTaskVo is not { } row ? ""
        : ByStage(taskVo, row.accept_text, row.uncom_text, row.com_text);

    /// <summary>The trace that holds now; of a round of talks, that of the next talk.</summary>
    public static TaskTrace TraceOf(TaskVo? taskVo) => new(taskVo is { SubType: TaskSubType.npc }
        ? TaskTrace.Step(GetTraceInfo(taskVo), taskVo.IsReady || taskVo.IsOffered ? 0 : taskVo.NpcTalkNum)
        : GetTraceInfo(taskVo));

    public static string GetNpcTalkAccept(SysTask? task) => task == null ? "" : ForMyJob(task.talk_accept_1, task.talk_accept_2, task.talk_accept_3);

    public static string GetNpcTalkComplete(SysTask? task) => task == null ? "" : ForMyJob(task.talk_com_1, task.talk_com_2, task.talk_com_3);

    public static string NpcName(uint npcId) => Tables.GetNpcVoById(npcId)?.name ?? "";

    public static string GetChangeTaskDescribe(TaskTrace items) => Tables.GetNpcVoById(items[3]) == null ? "" : Word("TaskUtil_100") + Person(items[3]);

    public static string getSilkRoadDesc(TaskVo taskVo, string? Color_format_TaskDescribe = null) => Word("TaskUtil_2100", taskVo.Num, taskVo.Sum);

    /// <summary>
    /// The next step in one line. Describing a task also notes what it gathers, and tells the features whose numbers it shows to keep the
    /// tracker up to date.
    /// </summary>
    public static string GetTaskDescribe(TaskVo taskVo, string? Color_format_prefix = null, string? Color_format_TaskDescribe = null)
    {
        if (taskVo.SysTaskVo is not { } row) return "";
        if (taskVo is { Statu: TaskStatu.StatuAccepted, SubType: TaskSubType.convoy })
            return StringUtils.Format(Color_format_prefix ?? "{0}", taskVo.type == TaskType.Week ? row.accept_text : row.com_text);
        if (taskVo is { SubType: TaskSubType.npc, IsReady: true }) taskVo.NpcTalkNum = 0;

        var prefix = GetTracePrefix(taskVo);
        var trace = TraceOf(taskVo);
        var isFinished = taskVo.Statu == TaskStatu.StatuFinished;
        if (taskVo.SubType == TaskSubType.stren) StrengthenMode.Instance.hasStrengthenTask = !isFinished;
        if (taskVo.SubType == TaskSubType.huoyue) ExperienceMode.Instance.hasHuoyueTask = !isFinished;
        if (isFinished) return Finished(taskVo, prefix, trace) ?? Wanted(taskVo, row, prefix, trace);
        var asksForATalk = trace.Kind == TaskAction.Npc && (taskVo.IsOffered || taskVo.IsReady);
        return !asksForATalk && Progress(taskVo, row) is var (done, needed) ? prefix + Thing($"({done}/{needed})") : Wanted(taskVo, row, prefix, trace);
    }

    private static string? Finished(TaskVo task, string prefix, TaskTrace trace) => task.SubType switch
    {
        TaskSubType.zs => prefix + Word("TaskUtil_600", GoodsName(trace[1])),
        TaskSubType.cj => Word("TaskUtil_1500"),
        TaskSubType.sh => prefix + Word("TaskUtil_1600"),
        TaskSubType.sr => Word("TaskUtil_1700"),
        TaskSubType.tznpc => prefix + Word("TaskUtil_1800", NpcName(MiddleNpc(task))),
        TaskSubType.killCollect => prefix + Word("TaskUtil_3700", Spoils(task)),
        _ => null,
    };

    /// <summary>Of tasks whose count is some other feature's.</summary>
    private static (long Done, long Needed)? Progress(TaskVo task, SysTask row) => (task.SubType, StringUtils.GetArrayStringToInt(row.req)) switch
    {
        (TaskSubType.jjc or TaskSubType.hjBoss or TaskSubType.syBoss, _) => (task.Num, task.Sum),
        (TaskSubType.stren, [var pieces, var level, ..]) => (RoleMode.Instance.equipPos.Count(place => place.stren >= level), pieces),
        (TaskSubType.through, [var floor, ..]) => (FloorsClimbed, Tables.GetTower((uint)floor)?.layer ?? 0),
        (TaskSubType.huoyue, [var value, ..]) => (ExperienceMode.Instance.CurLivenessValue, value),
        (TaskSubType.elf, [var chapter, var goals, ..]) => (ChapterMode.Instance.ClaimedGoalsOf((uint)chapter), goals),
        _ => null,
    };

    internal static int FloorsClimbed => (Tables.GetTower(ClimbTowerMode.Instance.MapId)?.layer ?? 1) - 1;

    private static string Wanted(TaskVo task, SysTask row, string prefix, TaskTrace trace) => trace.Kind switch
    {
        TaskAction.Npc => prefix + Person(trace.Target),
        TzNpc => prefix + Person(MiddleNpc(task)),
        Protect => prefix + Person(trace[1]),
        MONSTER => prefix + GetKillMonstTaskDescribe(trace, task, row),
        TaskAction.Collect => prefix + GetCollectionTaskDescribe(trace, task),
        FB => prefix + Word("TaskUtil_200") + Thing(MapName(trace)),
        FBT => Word("TaskUtil_200") + Thing(MapName(trace)),
        MapEnter => prefix + Thing(MapName(trace)),
        FB_Normal or FB_Elite or FB_Hard => prefix + Word(task is { IsMain: false, CanCommit: true } ? "TaskUtil_1300" : "TaskUtil_1400", Difficulty(trace)),
        Item => prefix + Word("TaskUtil_700", GoodsName(trace.Goods), task.Statu == TaskStatu.StatuFinished ? trace[2] : task.Num, trace[2]),
        Flower_Recive when task.CanCommit => prefix + Word("TaskUtil_400", GoodsName(trace[1])),
        Flower_Recive or Flower_Give => prefix + Thing(GoodsName(trace[1])),
        HouDong => prefix + Thing($"{Tables.GetDataById<SysGuideLimitVo>(trace[1])?.name} ({task.Num}/{task.Sum})"),
        TaskAction.SilkRoad => prefix + getSilkRoadDesc(task),
        Mall_Limit => prefix + Word("TaskUtil_1900"),
        Draw => Word("TaskUtil_2000"),
        _ => prefix,
    };

    private static string GetKillMonstTaskDescribe(TaskTrace trace, TaskVo task, SysTask row)
    {
        if (row.req.Length > 4) task.ItemId = StringUtils.GetArrayStringToInt(row.req)[0];
        var what = task.SubType == TaskSubType.killCollect ? Spoils(task) : Tables.getSysMonsterVo(trace.Target)?.name;
        return Thing($"{what} ({task.Num}/{task.Sum})");
    }

    private static string GetCollectionTaskDescribe(TaskTrace trace, TaskVo task)
    {
        task.ItemId = (int)trace.Target;
        return Word("TaskUtil_2500", Tables.GetDataById<SysTrapVo>(trace.Target)?.name, task.Num, task.Sum);
    }

    /// <summary>Whom the server places for the task.</summary>
    public static uint MiddleNpc(TaskVo task) => uint.TryParse(task.SysTaskVo?.npcMid, out var id) ? id : 0;

    private static string Person(uint npcId) => Tables.GetNpcVoById(npcId) is { } npc ? $" [ffff00]{npc.name}[-]" : "";

    private static string Thing(string? name) => $" [00ff00]{name}[-]";

    private static string? MapName(TaskTrace trace) => trace.Map == 0 ? null : Tables.GetMapVo(trace.Map)?.name;

    private static string GoodsName(uint goodsId) => GoodsNames.Plain(goodsId);

    private static string? Spoils(TaskVo task) => Tables.GetDataById<SysKillerCollectionVo>(task.TaskId)?.goods_name;

    private static string Difficulty(TaskTrace trace) =>
        trace.Text(1) switch { "0" => Word("TaskUtil_1000"), "1" => Word("TaskUtil_1100"), "2" => Word("TaskUtil_1200"), _ => "" };

    private static string ByStage(TaskVo task, string? offered, string? underWay, string? ready) =>
        (task.IsOffered ? offered : task.IsReady ? ready : task.Statu == TaskStatu.StatuAccepted ? underWay : null) ?? "";

    /// <summary>Unless all three callings have a line of their own, everybody hears the first.</summary>
    private static string ForMyJob(string first, string? second, string? third) => second is null or "" or "0" || third is null or "" or "0"
        ? first
        : MeVo.instance.job switch { 1 => first, 2 => second, 3 => third, _ => "" };
}

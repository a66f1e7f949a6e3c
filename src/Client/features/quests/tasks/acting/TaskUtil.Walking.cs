using static com.game.module.Tasks.TaskAction;

namespace com.game.module.Tasks;

// Getting to where a trace points: on foot, or by the fly shoe.
public static partial class TaskUtil
{
    private const int VipWhoFlies = 4, ShortestListOfGoods = 11;

    private static readonly TaskTrace ToThePedlar = new($"n.10000.{Pedlar}");

    public static void CreateMoveTask(TaskTrace items) => DoMapMove(items, null);

    public static void DoMapMove(TaskTrace items, TaskVo? taskVo)
    {
        if (taskVo is { IsMain: true, IsOffered: true }) return;
        if (items.Map != MapParser.Instance.MapId)
        {
            CrossMapMove(items, items.Map, taskVo);
            return;
        }
        MapMode.NeedGuideMainTask = false;
        LocalMapMove(items, taskVo);
    }

    public static void CrossMapMove(TaskTrace items, uint taskTargetMapId, TaskVo? taskVo)
    {
        var (x, y) = items.Tile ?? (0, 0);
        var order = new RunPathVo(taskTargetMapId, x, y, items.Text(2), items.Kind, cut: 1, showFly: taskVo != null);
        AutoRoad.moveTo(order, hero => Arrive(hero, items, taskVo), isTask: true);
    }

    /// <summary>False when the target is not to be seen and the trace names no tile.</summary>
    public static bool LocalMapMove(TaskTrace items, TaskVo? taskVo)
    {
        if (AutoRoad.moveTo(GetTaskDisplay(items))) return true;
        if (items.Tile is not var (x, y)) return false;
        AutoRoad.moveTo(AppMap.Hero, new(x, 0, y), 0, hero => Arrive(hero, items, taskVo), isTile: true);
        return true;
    }

    public static BaseDisplay? GetTaskDisplay(TaskTrace items) => items.Kind switch
    {
        TaskAction.Npc => AppMap.Instance.GetNpcDisplay(items.Target),
        TzNpc => AppMap.Instance.GetServerNpc(items.Text(2)),
        TaskAction.Collect => AppMap.Instance.GetTrapDisplay(items.Target),
        _ => null,
    };

    public static void OnSpecial(TaskVo taskVo)
    {
        taskVo.IsLeftToPlayer = true;
        if (BaseDataMgr.instance.GetDataById<SysSpecialTaskVo>(taskVo.TaskId) is { } row) TaskSpecialView.Instance.OpenView(row);
    }

    public static bool ShowFlyShoe(TaskVo taskVo) => taskVo.type is TaskType.Main or TaskType.Week or TaskType.SilkRoad && TraceOf(taskVo) switch
    {
        { Kind: Item } goods when goods.Text(1).Length < ShortestListOfGoods => taskVo.Statu == TaskStatu.StatuFinished,
        { Kind: Item } goods => GoodsConst.IsEquip((uint)StringUtils.GetArrayStringToInt(goods.Text(1))[0]),
        var other => other.IsWalk,
    };

    public static void OnFlyToTask(TaskVo? taskVo)
    {
        if (taskVo == null || MapMode.IsChangingScene) return;
        if (FlightOf(taskVo) is not { } goal) return;
        if (IsAutoFly(taskVo, TraceOf(taskVo))) FlayTo2(goal, Waiting: false);
        else FlayTo(goal, justShow: false, null);
    }

    /// <summary>Where the shoe carries him: also to whom he hands the task in.</summary>
    internal static TaskTrace? FlightOf(TaskVo vo) => TraceOf(vo) switch
    {
        { IsWalk: true } way => way,
        { Kind: Item } => ToThePedlar,
        _ => null,
    };

    /// <summary>The way to another map is flown for nothing in the middle of the main line, in the first lessons, and by patrons.</summary>
    public static bool IsAutoFly(TaskVo taskVo, TaskTrace items) => MeVo.instance is var me && me.mapId != items.Map && (
        taskVo.TaskId is >= 100035 and <= 100074 && me.Level is >= 26 and <= 60
        || taskVo.type == TaskType.Exp && me.Level is >= 40 and <= 60
        || me.vip >= VipWhoFlies);

    /// <param name="justShow">Only offers the flight, on the main screen.</param>
    public static void FlayTo(TaskTrace items, bool justShow, TaskVo? taskVo)
    {
        if (TileOf(items) is not var (x, y)) return;
        if (justShow) MainBottomView.Instance.ShowAutoRoad(items.Map, x, y, true, taskVo);
        else if (!MeVo.instance.CheckTeamFollowState(true)) MapControl.Instance.FlyToMap(items.Map, x, y, true);
    }

    public static void FlayTo2(TaskTrace items, bool Waiting)
    {
        if (TileOf(items) is var (x, y) && !MeVo.instance.CheckTeamFollowState(true)) MapControl.Instance.FlyToMap2(items.Map, x, y, true, Waiting);
    }

    private static void SetOut(TaskTrace trace, TaskVo taskVo)
    {
        DoMapMove(trace, taskVo);
        FlayTo(trace, justShow: true, taskVo);
        if (AutoRoad.rolePaths.Count > 0 && IsAutoFly(taskVo, trace)) FlayTo2(trace, Waiting: true); // or he is asked first whether to leave a dungeon
        MarkPrey(trace, taskVo);
    }

    private static void MarkPrey(TaskTrace trace, TaskVo? taskVo)
    {
        if (taskVo != null && trace is { Kind: MONSTER, Tile: var (x, y) }) AppMap.HeroAi?.SetTaskMonster(new(taskVo.TaskId, trace.Target, new(x, 0, y)));
    }

    private static void Arrive(BaseControler hero, TaskTrace trace, TaskVo? taskVo)
    {
        if (trace.Map != MapParser.Instance.MapId) return; // he was called away on the way there
        MarkPrey(trace, taskVo); // each new map on the way has made the hero forget it
        if (trace.Kind == MONSTER) hero.AiController?.SetHalfAi(true);
        else if (trace.Kind == Special && taskVo != null) OnSpecial(taskVo);
    }

    /// <summary>Without a tile of its own a trace finds an NPC in the map's data, and a trap in the map's notes.</summary>
    private static (ushort X, ushort Y)? TileOf(TaskTrace trace)
    {
        if (trace.Tile != null || trace.Kind is not (TaskAction.Npc or TaskAction.Collect)) return trace.Tile;
        var tables = BaseDataMgr.instance;
        if (tables.GetMapVo(trace.Map) is not { } map || StringUtils.GetArrayStringToInt(map.resource) is not [var resource, ..]) return null;
        if (tables.GetMapDataVo((uint)resource) is not { elements.Length: > 0 } data) return null;
        if (trace.Kind == TaskAction.Npc)
        {
            var npc = Array.Find(data.elements, element => element.itemType == ItemTypeConstant.NPC && element.id == trace.Target);
            return ((ushort)(npc?.tx ?? 0), (ushort)(npc?.ty ?? 0));
        }
        var note = Array.FindLast(StringUtils.GetArrayStringToInt2(map.memo), note => note.Length > 2 && note[0] == trace.Target);
        return ((ushort)(note?[1] ?? 0), (ushort)(note?[2] ?? 0));
    }
}

using System.Collections;
using com.game.module.Copy;
using com.game.module.main;

namespace com.world.bases;

// Orders to the player, on this map or on another: map by map it walks to the point that leads on.
public static partial class AutoRoad
{
    private const float SomeFrames = 0.1f;

    private static Dictionary<string, List<uint>> roadLinks = [];

    /// <summary>The way that begins at the end of a blow.</summary>
    private static readonly object Waiting = new();
    [OfPlayer] private static double dueUntil;

    /// <summary>Such a way is about to begin.</summary>
    internal static bool IsDue => Clock.RealTime < dueUntil;

    /// <summary>The maps still to enter, the next one first.</summary>
    [OfPlayer] public static List<uint> rolePaths { get; } = [];

    [OfPlayer] public static RunPathVo? targetPoint { get; private set; }

    /// <summary>An order that waits until the player has left a dungeon.</summary>
    [OfPlayer] public static RunPathVo? LastTargetPoint { get; set; }

    /// <summary>Learns the roads between the maps, once.</summary>
    public static void Init()
    {
        if (roadLinks.Count == 0) roadLinks = RoadLinkData.GetRoadLinks();
    }

    /// <summary>
    /// Carries out an order as soon as the hero is free; without a road he stays. Before he leaves an instance the player is asked, unless a task leads.
    /// </summary>
    public static void moveTo(RunPathVo runVo, MoveEndCallback? endCallback = null, bool isTask = false)
    {
        runVo.isTask |= isTask;
        runVo.atEnd = endCallback ?? runVo.atEnd;
        if (runVo.isTask || runVo.hasWaited) Go();
        else LeaveFor(runVo.MapId, Go);

        void Go()
        {
            targetPoint = runVo;
            WhenFree(() => Begin(runVo), runVo.isTask);
        }
    }

    /// <summary>Whoever has to leave an instance for a walk to this map is asked first.</summary>
    /// <param name="stay">What follows from a no, where somebody else wants him to go.</param>
    internal static void LeaveFor(uint map, ClickCallback go, ClickCallback? stay = null)
    {
        if (map == MeVo.instance.mapId || IsWithinSiege(map) || ConvoyMode.Instance.LeadsTo(map)) go();
        else MapMode.LeaveFor(go, stay);
    }

    internal static void LeaveForNpc(uint npcId, ClickCallback go) => LeaveFor(BaseDataMgr.instance.GetNpcVoById(npcId)?.mapid ?? 0, go);

    /// <summary>The siege's field and keep are joined by ways.</summary>
    private static bool IsWithinSiege(uint map) => MapParser.Instance.IsSiege && map is MapTypeConst.SIEGE_BATTLE or MapTypeConst.SIEGE_KING;

    /// <summary>
    /// Nobody sets out in the middle of a blow or a roll: the way begins at its end. A later one, or a step by the keys, takes the place of one that
    /// still waits.
    /// </summary>
    /// <param name="isTask">Otherwise the player himself sends the hero.</param>
    internal static void WhenFree(Action setOut, bool isTask = false)
    {
        rolePaths.Clear();
        MapControl.Existing?.WithdrawFlight(); // this and the offer belong to the walk before
        MainBottomView.Existing?.HideAutoRole();
        TaskUtil.StopTask(); // it may wait for the same end
        if (!isTask) AppMap.HeroAi?.GiveWay();
        Lifetimes.Map.Run(Waiting, Wait());

        IEnumerator Wait()
        {
            while (MeVo.instance is { CurHp: > 0 } me && !me.isOnlineHook() && AppMap.Hero?.isCanMove() == false) // who rests gets up at once
            {
                dueUntil = Clock.RealTime + SomeFrames;
                yield return null;
            }
            setOut();
            isErrand = !isTask && AppMap.Hero is { IsWalking: true }; // some orders lead nowhere
        }
    }

    private static void Begin(RunPathVo runVo)
    {
        var (here, map) = (MeVo.instance.mapId, MapParser.Instance);
        if (runVo.MapId == here)
        {
            if (runVo is { isTask: false, hasWaited: false, targetID: "", x: 0, y: 0 }) MessageManager.Show(LanguageManager.GetWord("MapControl_1200"));
            MoveToPoint(runVo, runVo.atEnd);
        }
        else if (map.IsShowQuitTips && !IsWithinSiege(runVo.MapId))
        {
            CopyMode.Instance.ApplyQuitCopy();
            LastTargetPoint = GetNewLastPath(runVo);
        }
        else if (RoadBetween(here, runVo.MapId) is { } road)
        {
            // The destination stands there twice: once to enter it, once to walk on in it.
            rolePaths.AddRange([.. road, runVo.MapId]);
            MoveToNextMap();
        }
        else MessageManager.Show(LanguageManager.GetWord("AutoRoad.NoRoad"));
    }

    /// <summary>The maps to enter. From one that the roads do not know, such as an island, its only way out leads to them.</summary>
    private static List<uint>? RoadBetween(uint here, uint there)
    {
        if (roadLinks.TryGetValue($"{here}_{there}", out var road)) return road;
        if (MapParser.Instance.mapDataVo?.transfers is not [{ tar_Map: > 0 } way]) return null;
        var next = (uint)way.tar_Map;
        if (next == there) return [next];
        return roadLinks.TryGetValue($"{next}_{there}", out road) ? [next, .. road] : null;
    }

    /// <summary>Walks to an NPC, wherever it lives.</summary>
    public static void MoveToNpc(uint npcID, bool isTask)
    {
        if (BaseDataMgr.instance.GetNpcVoById(npcID) is { } npc) moveTo(new RunPathVo(npc.mapid, 0, 0, $"{npcID}", RunPathVo.TYPE_NPC), null, isTask);
    }

    /// <summary>The last leg, on the present map.</summary>
    public static void MoveToPoint(RunPathVo? point, MoveEndCallback? callback)
    {
        if (point == null) return;
        if (point.GetDisplay() is { } display) moveTo(display);
        else if (MapParser.Instance.isCanMoveByTile((int)point.x, (int)point.y))
            moveTo(AppMap.Hero, new(point.x, 0, point.y), point.IsTZNpc() ? 0 : point.cut, callback, true); // an NPC that is yet to be shown speaks only from close by
        else AppMap.Hero?.StopWalk(false);
    }

    /// <summary>Walks to the point that leads to the next map; stepping on it changes the map, and so does standing on it already.</summary>
    public static void MoveToNextMap()
    {
        if (rolePaths.Count == 0) return;
        rolePaths.RemoveRange(0, rolePaths.LastIndexOf(MeVo.instance.mapId) + 1); // a flight passes over maps
        if (targetPoint?.MapId == MeVo.instance.mapId) MoveToPoint(targetPoint, targetPoint.atEnd);
        else if (rolePaths is [var next, ..] && AppMap.Instance.GetMapPointByMapid(next) is { } way)
        {
            rolePaths.RemoveAt(0);
            ClickEventHandler.SendInto(way);
            moveTo(AppMap.Hero, new(way.x, 0, way.z));
        }
        else ClearRoadPath();
    }

    /// <summary>The player has come to a new map: the walk goes on, or it is over.</summary>
    public static void CheckCrossMove()
    {
        if (rolePaths.Count == 0)
        {
            isRoading = false;
            return;
        }
        var flies = MapControl.Existing is { IsFlightDue: true };
        MoveToNextMap();
        isErrand = targetPoint is { isTask: false };
        if (flies && isRoading) MapControl.Instance.FlyOn();
        if (targetPoint is { showFly: true } target) MainBottomView.Instance.ShowAutoRoadUseOld(target.MapId);
    }

    /// <summary>The NPC that the player walks to has come into sight.</summary>
    public static void CheckMoveToServerNPC(BaseDisplay display)
    {
        if (targetPoint is { } target && target.IsTZNpc() && target.targetID == $"{display.Vo?.Id}" && ClickEventHandler.GetClicker() == null)
            ClickEventHandler.SaveClicker(display);
    }

    /// <summary>Something else has come up: the walk across maps is given up.</summary>
    public static void ClearRoadPath()
    {
        Lifetimes.Map.Stop(Waiting);
        isRoading = isErrand = false;
        rolePaths.Clear();
    }

    public static RunPathVo GetNewLastPath(RunPathVo vo) =>
        new(vo.MapId, vo.x, vo.y, vo.targetID, vo.type, vo.cut, vo.showFly) { isTask = vo.isTask, hasWaited = true, atEnd = vo.atEnd };
}

using System.Numerics;
using com.game.module.Role;
using com.world.path;

namespace com.world.bases;

/// <summary>
/// Takes actors where they are to go, and the player across maps. It owns the one path finder. The other part of the class follows the roads
/// between maps.
/// </summary>
public static partial class AutoRoad
{
    public const int
        TO_STEP_NPC = 1,
        TO_STEP_COPY = 2,
        TO_STEP_SCENE = 3,
        TO_STEP_WORLDMAP = 4,
        TO_NPC = 1,
        TO_COPY = 2,
        TO_SCENE = 3;

    private const float SamePlace = 9.9999994e-11f;

    private static readonly Astar astar = new();

    public static Astar GetAstar() => astar;

    /// <summary>The player walks by itself.</summary>
    [OfPlayer] public static bool isRoading { get; set; }

    /// <summary>The hero is on his way somewhere. A blow ends the walk, but no flight that is due.</summary>
    internal static bool IsOnTheWay => isRoading && (AppMap.Hero is not { IsWalking: false } || MapControl.Existing is { IsFlightDue: true });

    /// <summary>The player has sent the hero somewhere else than to a task, and he is still on his way.</summary>
    public static bool IsOnErrand => isErrand && (isRoading || AppMap.Hero is { IsWalking: true });
    [OfPlayer] private static bool isErrand;

    /// <summary>He stands where the player has sent him.</summary>
    internal static bool IsWhereSent => isErrand && !IsOnErrand;

    /// <summary>Hears of every walk that the player sets out on.</summary>
    public static event Action? SetOut;

    /// <summary>The errand is over: a blow or a roll has ended the walk, or he has left the place that he was sent to.</summary>
    internal static void ForgetErrand() => isErrand = false;

    /// <summary>Takes over the grid of the present map. The barriers that stand close it again.</summary>
    public static void InitAStar()
    {
        if (MapParser.Instance.mapDataVo is not { } map) return;
        astar.Init(map);
        MapParser.Instance.UnLockAllBarrier(false);
    }

    /// <summary>Walks the player to an actor; what it does there follows when the walk is over.</summary>
    public static bool moveTo(BaseDisplay? display)
    {
        if (display is not { GoBase: { IsDestroyed: false } there }) return false;
        if (AppMap.Hero is not { } hero) return true;
        ClickEventHandler.SaveClicker(display);
        moveTo(hero, there.Transform.Position, 1);
        return true;
    }

    /// <summary>
    /// Walks an actor to a place, in tiles or in world units. Where there is no way it stays, and the player is told so; whoever waits for the end
    /// is told only if the actor is there already, or may not move.
    /// </summary>
    public static void moveTo(ActionControler? ac, Vector3 _to, int cut = 0, MoveEndCallback? endCallback = null, bool isTile = false)
    {
        if (IsHero(ac)) Lifetimes.Map.Stop(Waiting);
        if (!TryMoveTo(ac, _to, cut, endCallback, isTile) && IsHero(ac)) MessageManager.Show(LanguageManager.GetWord("AutoRoad.NoWay"));
    }

    /// <summary>The same for whoever tries again and again: false, and not a word, where there is no way.</summary>
    public static bool TryMoveTo(ActionControler? ac, Vector3 _to, int cut = 0, MoveEndCallback? endCallback = null, bool isTile = false)
    {
        if (ac == null)
        {
            endCallback?.Invoke(null!);
            return true;
        }
        var isHero = IsHero(ac);
        if (isHero)
        {
            RoleMode.Instance.GetUp();
            MapControl.Existing?.WithdrawFlight();
            SetOut?.Invoke();
            isErrand = false;
        }
        var (from, to) = (InTiles(ac.Transform.Position, false), InTiles(_to, isTile));
        var isOver = ac.GetMeVo()?.IsNoMove() == true || Vector2.DistanceSquared(from, to) < SamePlace;
        var isWay = !isOver && Walk(ac, from, to, cut, endCallback);
        if (isHero) isRoading = isWay;
        if (isOver) endCallback?.Invoke(ac);
        return isWay || isOver;
    }

    private static bool IsHero(ActionControler? ac) => ac?.GetMeVo() is { } vo and not ElfVo && vo.Id == MeVo.instance.Id;

    /// <summary>Walks an actor to a place, and no more than that.</summary>
    public static void AstarMoveTo(ActionControler me, float x, float z, bool isTile) =>
        Walk(me, InTiles(me.Transform.Position, false), InTiles(new(x, 0, z), isTile), 0, null);

    /// <summary>The way as it travels: hundredths of a world unit, cut to whole numbers.</summary>
    public static List<PPath> ToPoints(List<Vector2> tiles) => tiles.ConvertAll(static tile => new PPath { x = Hundredths(tile.X), y = Hundredths(tile.Y) });

    private static bool Walk(ActionControler ac, Vector2 from, Vector2 to, int cut, MoveEndCallback? endCallback)
    {
        if (astar.FindPath(from, to, cut, true) is not { Count: > 0 } way) return false;
        ac.SetMovePath(ToPoints(way), endCallback);
        return true;
    }

    private static Vector2 InTiles(Vector3 place, bool isTile) => new Vector2(place.X, place.Z) * (isTile ? 1 : TileConstant.TILE_SIZE3D);

    private static ushort Hundredths(float tile) => (ushort)((tile + 0.5f) * 100 * TileConstant.TILE_SIZE);
}

using System.Numerics;

namespace com.game.module.Defence;

// The three lanes, and what a monster does that gets to their end.
public sealed partial class GuardMode
{
    public const int MONSTER_END_REDUCE_HP = 1, BOSS_END_REDUCE_HP = 3, LAST_BOSS_END_REDUCE_HP = 5, LAST_BOSS_TYPEID = 710099;
    public const int DEST_CENTER_X = 8, DEST_CENTER_Y = 53, GUARD_EFFECT_X = 10, GUARD_EFFECT_Y = 53;

    /// <summary>How far a mate may stray from its post.</summary>
    public const float roleActivityDis = 9.45f;

    private const int BossQuality = 3, TriesForAnEnd = 20, EndsAround = 2;

    public static readonly (int X, int Y)[][] refreshGridPath = [[(48, 70), (30, 52)], [(54, 46), (30, 52)], [(48, 37), (30, 52)]];
    public static readonly Vector3[][] refreshPointsPath = [.. refreshGridPath.Select(static lane => lane.Select(Middle).ToArray())];
    public static readonly Vector3 guardPoint = Middle((DEST_CENTER_X, DEST_CENTER_Y)), effectPoint = Middle((GUARD_EFFECT_X, GUARD_EFFECT_Y));

    /// <summary>The hearth has gone out; who arrives now changes nothing.</summary>
    public bool theEnd { get; private set; }

    /// <summary>The last boss is walking, and the mates may leave their posts.</summary>
    public bool bBoss { get; private set; }

    /// <summary>A mate may leave its post for an enemy there.</summary>
    public bool CheckRoleCanGo(Vector3 bornPoint, Vector3 enemyPoint) => !bGuardMap || bBoss || Vector3.Distance(bornPoint, enemyPoint) <= roleActivityDis;

    /// <summary>A monster's way along the nearest lane, and where that ends.</summary>
    public List<PPath> GetCacheMovePath(Vector3 bornPoint, ref Vector3 destPoint)
    {
        var lane = refreshPointsPath.MinBy(lane => Vector3.Distance(lane[0], bornPoint))!;
        var (x, y) = GetRandomDest(lane[^1]);
        destPoint = Middle((x, y));
        return [.. lane.Select(static point => new PPath { x = (ushort)(point.X * 100), y = (ushort)(point.Z * 100) }), new() { x = Hundredths(x), y = Hundredths(y) }];

        static ushort Hundredths(int tile) => (ushort)((tile + 0.5f) * 100 * TileConstant.TILE_SIZE);
    }

    public void MonsterBorn(MonsterVo monsterVo)
    {
        if (monsterVo.monsterId == LAST_BOSS_TYPEID) bBoss = true;
        DataUpdate(UPDATE_GUARD_HP_ENEMYNUM);
    }

    public void MonsterRunEnd(int typeId, int monsterType)
    {
        if (theEnd || guardBoss is not { } hearth) return;
        hearth.CurHp -= Math.Min(hearth.CurHp, (ulong)HarmOf(typeId, monsterType));
        if (hearth.CurHp > 0) return;
        theEnd = true;
        guardBossDisplay?.Controller?.DoDeath();
    }

    public static int HarmOf(int typeId, int quality) =>
        quality != BossQuality ? MONSTER_END_REDUCE_HP : typeId == LAST_BOSS_TYPEID ? LAST_BOSS_END_REDUCE_HP : BOSS_END_REDUCE_HP;

    private static (int X, int Y) GetRandomDest(Vector3 from)
    {
        for (var i = 0; i < TriesForAnEnd; i++)
        {
            var tile = (Around(DEST_CENTER_X), Around(DEST_CENTER_Y));
            var to = Middle(tile);
            if (AutoRoad.GetAstar().checkCanGo(from.X, from.Z, to.X, to.Z)) return tile;
        }
        return (DEST_CENTER_X, DEST_CENTER_Y);

        static int Around(int middle) => middle - EndsAround + MathUtils.Random(2 * EndsAround);
    }

    private static Vector3 Middle((int X, int Y) tile) => new(TileConstant.ToWorld(tile.X), 0, TileConstant.ToWorld(tile.Y));
}

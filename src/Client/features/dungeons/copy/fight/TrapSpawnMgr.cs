using static com.game.consts.MapTypeConst;

namespace com.game.module.Copy;

/// <summary>Scatters traps over the spots of a map. The map's memo says how: traps a round, milliseconds between rounds, then ids and weights.</summary>
public sealed partial class TrapSpawnMgr : Singleton<TrapSpawnMgr>
{
    public const int MAX_TRAP_NUM = 15;
    private const float SecondsBetweenTraps = 0.1f;

    private readonly HashSet<(float X, float Z)> _spwanStates = [];
    private (float X, float Z)[] _spots = [];
    private int[] _TrapIds = [], _TrapWeights = [];
    private int _randomMaxNum;
    private double _nextSpawnTime, _spawnInternal;
    private bool _isRuning;

    private static int[] Memo => MapParser.Instance.MapVo?.memo is ['[', ..] memo ? StringUtils.GetArrayStringToInt(memo) : [];

    private static bool IsSpared =>
        MapParser.Instance is { MapVo: { type: CITY_MAP or WILD_BOSS_MAP } or { type: CROSS, subtype: DALUANDOU } }
            or { IsLuanDou: true } or { IsKingWarFinals: true } or { IsGuildPreBattleMap: true };

    [At(EnterScene.Traps)]
    public void start()
    {
        if (_isRuning || Memo is not [var count, var interval, .. { Length: >= 2 } rest]) return;
        _isRuning = true;
        _randomMaxNum = count;
        _spawnInternal = interval / 1000.0;
        var pairs = rest.Chunk(2).Where(static pair => pair.Length == 2).ToList();
        _TrapIds = [.. pairs.Select(static pair => pair[0])];
        _TrapWeights = [.. pairs.Select(static pair => pair[1])];
        _spots = [.. (MapParser.Instance.mapDataVo?.getMapBackGroundVos() ?? []).Select(static spot => (spot.x, spot.z))];
        _spwanStates.Clear();
    }

    [At(ClearingScene.Traps)]
    public void stop() => _isRuning = false;

    [At(EveryTick.Traps)]
    public void execute()
    {
        if (!_isRuning || _spots.Length == 0 || Clock.Time < _nextSpawnTime || IsSpared) return;
        var room = MAX_TRAP_NUM - AppMap.Instance.trapList.Count;
        if (room <= 0) return;
        for (var made = 0; made < Math.Min(_randomMaxNum, room) && GetRandomPos() is >= 0 and var free; made++)
        {
            var (id, spot) = ((uint)_TrapIds[MathUtils.RandomByWeights(_TrapWeights)], _spots[free]);
            DisplayCreater.CreateTrap(new() { Id = id, TrapId = id, X = spot.X, Y = spot.Z, delay = made * SecondsBetweenTraps });
            _spwanStates.Add(spot);
        }
        _nextSpawnTime = Clock.Time + _spawnInternal;
    }

    /// <summary>The index of a spot without a trap; -1 when there is none.</summary>
    public int GetRandomPos()
    {
        List<int> free = [.. Enumerable.Range(0, _spots.Length).Where(index => !_spwanStates.Contains(_spots[index]))];
        return free.Count == 0 ? -1 : free[Randomizer.Range(0, free.Count)];
    }

    /// <summary>The place is free again.</summary>
    public void ClearState(float x, float y) => _spwanStates.Remove((x, y));
}

namespace com.game.module.Copy;

/// <summary>What is counted towards clearing an instance.</summary>
public enum CopyClearDataType { TYPE_KILL_MONSTER, TYPE_CONTINUE_CUT, TYPE_COLLECT_ITEM, TYPE_LIVE_TIME }

/// <summary>Knows when an instance has been cleared, so that the fight ends at the right moment. The server stays the judge.</summary>
public sealed partial class CopyClearManager : Singleton<CopyClearManager>
{
    /// <summary>The conditions of a map's row.</summary>
    private const int
        KillAll = 1,
        KillSome = 2,
        KillEnemies = 3,
        Combo = 4,
        Collect = 5,
        HoldOut = 6;

    private int _killedMonsters;

    /// <summary>The instance that was entered or cleared last. A reward counts only while the player is still there.</summary>
    public uint overMapId;

    /// <summary>While a script sets this, the end of a won instance waits.</summary>
    public bool IsStartOverEffect { get; set; }

    /// <summary>Reports are ignored.</summary>
    public bool NotComputeData { get; set; }

    /// <summary>Monsters and traps stand still from then on.</summary>
    public bool HasOvered { get; private set; }

    /// <summary>A phase is loading; the goals count in the last one only.</summary>
    public void BeginPhase(bool isLast)
    {
        clearCopyClearData();
        NotComputeData = !isLast;
    }

    public void clearCopyClearData()
    {
        _killedMonsters = 0;
        HasOvered = false;
        NotComputeData = false;
    }

    public void CopyClearedOver()
    {
        HasOvered = true;
        overMapId = MapParser.Instance.MapId;
    }

    /// <summary>Where the server settles the fight, its word is the first that the client hears of the end.</summary>
    [At(InstanceWon.Cleared)]
    private void BelieveTheServer() => CopyClearedOver();

    public void LuanDouMiniOver() => CopyClearedOver();

    /// <param name="value">The monster, the length of the combo, the item, or the seconds gone by.</param>
    /// <param name="value2">With the seconds: the hero's health.</param>
    public void addCopyClearData(CopyClearDataType type, uint value, ulong value2)
    {
        if (HasOvered || NotComputeData) return;
        if (type == CopyClearDataType.TYPE_KILL_MONSTER) _killedMonsters++;
        var map = MapParser.Instance;
        var isCleared = (map.ClearType, type) switch
        {
            (KillAll or KillEnemies, _) => _killedMonsters != 0 && _killedMonsters == map.MonsterNum,
            (KillSome, CopyClearDataType.TYPE_KILL_MONSTER) or (Collect, CopyClearDataType.TYPE_COLLECT_ITEM) => Count(map.ClearData, value),
            (Combo, CopyClearDataType.TYPE_CONTINUE_CUT) => map.ClearData is [var goal, ..] && goal.num == value,
            (HoldOut, CopyClearDataType.TYPE_LIVE_TIME) => map.ClearData is [var goal, ..] && goal.id >= value && (ulong)goal.num >= value2,
            _ => false,
        };
        if (isCleared) CopyClearedOver();
    }

    private static bool Count(List<CopyClearData> goals, uint id)
    {
        foreach (var goal in goals)
            if (goal.id == id) goal.currentValue++;
        return goals.TrueForAll(static goal => goal.currentValue >= goal.num);
    }

    [At(EnterInstance.OverMap)]
    private void NoteInstance() => overMapId = MapParser.Instance.MapId;
}

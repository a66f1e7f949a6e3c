namespace com.world.bases;

/// <summary>
/// What the scene knows beyond the map itself: where a change of scene stands, what holds the player or the monsters back, and what the
/// server is asked and told. The other parts of the class hold the requests and make records of whoever comes into sight.
/// </summary>
public sealed partial class MapMode : BaseMode<MapMode>
{
    public const int
        EVENT_CODE_UPDATE_LEFTTIME = 2,
        EVENT_CODE_STOP_LEFTTIME = 3,
        UPDATE_NPCFB_ENTERNUM = 1213,
        UPDATE_ENEMY_LOCAL = 6666,
        CHANGE_MAP = 40000,
        ROLE_ENTER = 40004,
        UPDATE_GUWU_INFO = 40005,
        CHANGE_MAP_OVER = 40010,
        ROLE_LEAVE = 41000;

    public const uint FIRST_MAP_ID = 20011;
    public const int DIE_TYPE_NORMAL = 1, DIE_TYPE_RUN_END = 2;
    public const int PET_OPERATION_MODE_FOLLOW = 1, PET_OPERATION_MODE_STAY = 2;
    public const float CITY_MOVE_PATH_INTERVAL = 0.6f;

    // ---- where a change stands -----------------------------------------------------------------------------------------

    /// <summary>
    /// On the way to another map or phase. Until it is over no second change begins, places are not reported and panels do not open.
    /// </summary>
    [OfPlayer] public static bool IsChangingScene { get; set; }

    /// <summary>The next entry is the first one after signing in.</summary>
    public bool IsFirstInToScene { get; set; } = true;

    public bool lastMapIsCopy { get; set; }
    public uint lastMapId { get; set; }

    /// <summary>Run once when the change that is under way is over.</summary>
    public Action? changeMapFunc { get; set; }

    [OfPlayer(1)] public static ushort CUR_MAP_PHASE { get; set; } = 1;
    [OfPlayer(1)] public static byte NEXT_MAP_PHASE { get; set; } = 1;

    /// <summary>The way to the next phase is free; until the player has gone nobody can hurt it.</summary>
    [OfPlayer]
    public static bool CanGoToNextPhase
    {
        get;
        set => MeVo.instance.IsUnbeatable = field = value;
    }

    /// <summary>The player walks by itself into a phase or out of it.</summary>
    [OfPlayer] public static bool StartAutoMove { get; set; }

    [OfPlayer] public static bool AutoChangeMap { get; set; }

    /// <summary>The player is on the way to a dungeon of the main task, which goes on after the entry.</summary>
    [OfPlayer] public static bool NeedGuideMainTask { get; set; }

    // ---- what holds back -----------------------------------------------------------------------------------------------

    /// <summary>The player's input is ignored: a story or the way into a dungeon moves the player.</summary>
    [OfPlayer] public static bool DisableInput { get; set; }

    /// <summary>The player's automatic fight and the pets pause.</summary>
    [OfPlayer] public static bool AIPause { get; set; }

    /// <summary>A story plays; one of its steps moves somebody; it is the one that ends a stage.</summary>
    [OfPlayer] public static bool InStory { get; set; }
    [OfPlayer] public static bool InStoryMove { get; set; }
    [OfPlayer] public static bool InStageEndStory { get; set; }

    /// <summary>Monsters that are reported now wait until the fight begins.</summary>
    [OfPlayer] public static bool WaitRefreshMonster { get; set; }

    public List<PMapMon> waitMonList { get; } = [];

    // ---- the present scene ---------------------------------------------------------------------------------------------

    /// <summary>Seconds that the dungeon lasts, and the server's time at its end. 999999 is no limit.</summary>
    [OfPlayer] public static uint expire { get; private set; }
    [OfPlayer] public static int EndTimestamp { get; private set; }

    /// <summary>Goes on with the automatic fight as soon as a monster is there.</summary>
    public Action? guajiCallback { get; set; }

    /// <summary>How the server fits this scene's monsters to the players, attribute by attribute.</summary>
    public List<PKeyValue> MonAdaptRatioList { get; set; } = [];

    public uint hurtAdd { get; set; }
    public int reviveNum { get; set; }
    public byte FlyShoeFreeCount { get; set; }
    public MapWhereIsTheEnemyMsg_4_50? m_EnemyLocal { get; private set; }

    /// <summary>Whether the pets follow the player or stay where they are.</summary>
    public int MyPetOperationMode { get; set; } = PET_OPERATION_MODE_FOLLOW;

    /// <summary>Whose heads and health the map shows.</summary>
    public static uint isShowHead => MapParser.Instance.MapVo?.is_display ?? 0;

    /// <summary>The last row counts first.</summary>
    public List<SysMapPowerFactorVo> MapPowerFactorList =>
        field ??= [.. BaseDataMgr.instance.GetDataListByType<SysMapPowerFactorVo>().AsEnumerable().Reverse()];

    public void UpdateExpire(uint leftTime)
    {
        expire = leftTime;
        EndTimestamp = (int)(leftTime + ServerTime.Instance.Timestamp);
        DataUpdate(EVENT_CODE_UPDATE_LEFTTIME);
    }

    public void StopLeftTime() => DataUpdate(EVENT_CODE_STOP_LEFTTIME);

    public void UpdateFlyShoeFreeCount(byte num) => FlyShoeFreeCount = num;

    public void UpdateEnemyLocal(MapWhereIsTheEnemyMsg_4_50 msg)
    {
        if (!msg.exist) return;
        m_EnemyLocal = msg;
        DataUpdate(UPDATE_ENEMY_LOCAL);
    }

    public void ChangePetOperation() =>
        MyPetOperationMode = MyPetOperationMode == PET_OPERATION_MODE_FOLLOW ? PET_OPERATION_MODE_STAY : PET_OPERATION_MODE_FOLLOW;

    /// <summary>Where monsters run that have a goal.</summary>
    public System.Numerics.Vector2 GetMonsterTargetPos() => new(19, 1);

    [At(Reconnecting.WayOn)]
    private static void ForgetWayOn() => Instance.changeMapFunc = null;
}

namespace com.game.module.ClimbTower;

/// <summary>The tower: floors in stages of nine, each on a map of its own. Its "map ids" are the ids of floors.</summary>
public sealed partial class ClimbTowerMode : BaseMode<ClimbTowerMode>
{
    /// <summary>The first is raised after every change of the tower's state.</summary>
    public const int UPDATE_RESET_TIMES = 1, UPDATE_SPIRIT_SOUL = 2, UPDATE_SWEPT = 3;

    public const int Layers = 9;
    private const uint FirstFloor = 10001;

    private bool isFirst = true;

    /// <summary>The best floor ever cleared.</summary>
    public uint MaxId { get; set; }

    /// <summary>The last floor cleared in this run; 0 for none.</summary>
    public uint LastMapId { get; set => SetNextMapInfo(field = value); }

    /// <summary>The floor to fight. After the top floor it names no row.</summary>
    public uint MapId => LastMapId == 0 ? Tables.GetTowerList().FirstOrDefault()?.unikey ?? 0 : FloorOf(LastMapId)?.next is > 0 and var next ? (uint)next : LastMapId + 1;

    public SysThroughVo? Floor => FloorOf(MapId);

    public ushort CurStage { get; set; }
    public bool IsBoxOpen { get; set; }
    public ulong Hp { get; set; }

    /// <summary>Of the floor whose fight was started last.</summary>
    public int Layer { get; set; }

    /// <summary>Of the next reset.</summary>
    public ushort Price { get; set; }

    public byte ResetTimes
    {
        get;
        set
        {
            field = value;
            DataUpdate(UPDATE_RESET_TIMES);
        }
    }

    /// <summary>What the tower's store takes.</summary>
    public uint CurSpiritSoul
    {
        get;
        set
        {
            field = value;
            DataUpdate(UPDATE_SPIRIT_SOUL);
        }
    }

    /// <summary>What all the floors of the stage before the shown one give.</summary>
    public uint SpiritPoint { get; set; }
    public uint SpiritSoul { get; set; }

    /// <summary>Gains that the player has not been told of.</summary>
    public int SpiritPoint_Add { get; set; }
    public int SpiritSoul_Add { get; set; }

    /// <summary>What can be claimed.</summary>
    public uint SpiritPointCanUse { get; set; }
    public uint SpiritSoulCanUse { get; set; }

    /// <summary>The window has opened after a fight, and wants the state anew when the next map has loaded.</summary>
    public bool isUpdate { get; set; }

    /// <summary>The main screen may suggest the floor that these describe.</summary>
    public bool isCheck { get; set; } = true;
    public int nextLevel { get; set; }
    public ulong nextNeedFight { get; set; }
    public string nextName { get; set; } = "";

    public string[] layerChar { get; } =
    [
        Word("ClimbTowerMode_300"), Word("ClimbTowerMode_400"), Word("ClimbTowerMode_500"), Word("ClimbTowerMode_600"), Word("ClimbTowerMode_700"),
        Word("ClimbTowerMode_800"), Word("ClimbTowerMode_900"), Word("ClimbTowerMode_1000"), Word("ClimbTowerMode_1100"),
    ];

    private static BaseDataMgr Tables => BaseDataMgr.instance;

    public static SysThroughVo? FloorOf(long id) => Tables.Find<SysThroughVo>((uint)id);

    public static SysMapVo? MapOf(SysThroughVo? floor) => floor == null ? null : Tables.Find<SysMapVo>((uint)floor.map_id);

    public string GetFullName(SysThroughVo? vo) => MapOf(vo)?.name ?? "";

    public bool IsTowerMapId(uint mapId) => Tables.GetTowerID(mapId) != null;

    /// <summary>The next floor that gives the pill for a higher standing.</summary>
    public SysThroughVo? GetNextHaveJJD()
    {
        var floor = Floor;
        while (floor != null && !StringUtils.GetArrayStringToInt(floor.goods).Chunk(2).Any(static pair => pair[0] == GoodsConst.JINGJIE_DAN_ID))
            floor = FloorOf(floor.next);
        return floor;
    }

    [At(RoleEntered.Tower)]
    public void GetTowerInfo() => SendAndWait(Module_8.write_8_20());

    public void ReceiveTowerReward() => Send(Module_8.write_8_21());

    public void RequestSpiritSoul() => Send(Module_8.write_8_23());

    public void ResetTower()
    {
        isUpdate = false;
        SendOnce(Module_8.write_8_22());
    }

    public void Mopup()
    {
        isUpdate = false;
        Send(Module_8.write_8_27());
    }

    public void UpdateTowerStatus(DungeonTowerInfoMsg_8_20 msg)
    {
        if (!isFirst && msg.mapid != LastMapId && FloorOf(msg.mapid) is { } cleared)
        {
            SpiritPoint_Add = cleared.spirit_point;
            SpiritSoul_Add = cleared.soul_point;
        }
        LastMapId = msg.mapid;
        MaxId = msg.maxid;
        Hp = msg.hp;
        Price = msg.price;
        CurStage = msg.floor;
        IsBoxOpen = msg.isBoxOpen == 1;
        isFirst = false;
        ResetTimes = msg.resetTime;
    }

    /// <summary>All floors up to the best one count as cleared.</summary>
    public void UpdateSwept()
    {
        SpiritPoint_Add = 0;
        SpiritSoul_Add = 0;
        for (var floor = Floor; floor != null && floor.id <= MaxId; floor = FloorOf(floor.next))
        {
            SpiritPoint_Add += floor.spirit_point;
            SpiritSoul_Add += floor.soul_point;
        }
        LastMapId = MaxId;
        DataUpdate(UPDATE_RESET_TIMES);
        DataUpdate(UPDATE_SWEPT);
        if (IsBoxOpen) GetTowerInfo();
    }

    /// <summary>The maps of the floors follow each other, with a gap here and there.</summary>
    public void SetNextMapInfo(uint maxId)
    {
        if (FloorOf(maxId == 0 ? FirstFloor : maxId) is not { map_id: var map }) return;
        if ((Find(maxId == 0 ? map : map + 1) ?? Find(map + 2) ?? Find(map)) is { } next)
        {
            nextNeedFight = (ulong)next.fight_capacity;
            nextLevel = next.lvl;
            nextName = next.name;
        }

        static SysMapVo? Find(int id) => Tables.Find<SysMapVo>((uint)id);
    }
}

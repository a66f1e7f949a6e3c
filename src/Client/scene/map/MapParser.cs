using System.Numerics;

namespace com.world.bases;

/// <summary>
/// The map that the player is on: its design row, its phase, its data and its scene. The other parts of the class say what kind of map it is,
/// load it, put up what is fixed on it, and answer where one can walk.
/// </summary>
public sealed partial class MapParser : Singleton<MapParser>
{
    private uint _phase;

    private uint _mapId
    {
        get;
        set
        {
            field = value;
            MapKey = $"{value}";
        }
    }

    /// <summary>The id as text, under which the spawners keep their lists.</summary>
    internal string MapKey { get; private set; } = "0";

    /// <summary>0 before the first map. Setting it looks up the design row.</summary>
    public uint MapId
    {
        get => _mapId;
        set
        {
            MapVo = BaseDataMgr.instance.GetMapVo(value);
            _mapId = value;
        }
    }

    /// <summary>Nothing before the first map.</summary>
    public SysMapVo? MapVo
    {
        get;
        set
        {
            field = value;
            _mapId = value?.unikey ?? 0;
            CacheMapTypes(false);
        }
    }

    /// <summary>A dungeon may have several parts, counted from 1. Setting it finds the part's data.</summary>
    public uint Phase
    {
        get => _phase;
        set
        {
            _phase = value;
            MapResouceIdPrev = MapResouceId;
            (MapResouceId, comeInPhaseType, goOutPhaseType) = PhasesOf(MapVo).ElementAtOrDefault((int)value - 1);
            mapDataVo = BaseDataMgr.instance.GetMapDataVo(MapResouceId);
        }
    }

    public uint TotalPhase => (uint)PhasesOf(MapVo).Count;

    /// <summary>How the player comes into the phase, and how it leaves; 1 is by the born point.</summary>
    public byte comeInPhaseType { get; private set; }
    public byte goOutPhaseType { get; private set; }

    /// <summary>The map data of this phase, and of the one before.</summary>
    public uint MapResouceId { get; private set; }
    public uint MapResouceIdPrev { get; private set; }

    public MapDataVo? mapDataVo
    {
        get;
        set
        {
            field = value;
            MapWh = value == null ? default : new(value.width, value.height);
        }
    }

    public MapElementVo? startPointVo => mapDataVo?.getStartPointVo();
    public MapElementVo? bronPointVo => mapDataVo?.getBornPointVo();
    public MapElementVo? endPointVo => mapDataVo?.getEndPointVo();
    public MapTransferVo? transPointVo => mapDataVo?.getTransPointVo();
    public MapTransferVo? copyPointVo => mapDataVo?.getCopyPointVo();

    /// <summary>The size of the map's picture: a hundred pixels are one world unit.</summary>
    public Vector2 MapWh { get; set; }

    /// <summary>The server follows every step here; some features turn it off for a while.</summary>
    public bool NeedSyn { get; set; }

    /// <summary>A map is loading. Meanwhile nobody can hurt the player.</summary>
    public bool IsChange
    {
        get;
        set => field = MeVo.instance.IsUnbeatable = value;
    } = true;

    /// <summary>Nothing of the map shows behind the sign-in.</summary>
    public override void Clear()
    {
        HideMap();
        base.Clear();
    }

    public void ResetMap()
    {
        _mapId = 0;
        _phase = 0;
    }

    /// <summary>The data of any map's phase; nothing when there is no such map or phase.</summary>
    public static MapDataVo? GetMapDataVo(uint tMapId, uint tPhase) =>
        PhasesOf(BaseDataMgr.instance.GetMapVo(tMapId)).ElementAtOrDefault((int)tPhase - 1) is { Data: not 0 } entry
            ? BaseDataMgr.instance.GetMapDataVo(entry.Data) : null;

    public string GetMapName(uint mapId) => BaseDataMgr.instance.GetMapVo(mapId)?.name ?? "";

    public bool IsShowChat(uint mapId) => BaseDataMgr.instance.GetMapVo(mapId) is not { talk_button: true };

    /// <summary>Some monster of the map plays a show when it is born.</summary>
    public bool NeedBornShow() => mapDataVo?.elements.Any(static element =>
        element.itemType == ItemTypeConstant.MONSTER && BaseDataMgr.instance.getSysMonsterVo((uint)element.id)?.born_show == 1) == true;

    /// <summary>One of two maps is the other's mirror: both share a scene.</summary>
    public bool IsMirrorCopyTransfer(uint lastMapId) => MapVo is { mirror_mapid: not 0 and var mirrored }
        ? lastMapId == mirrored
        : BaseDataMgr.instance.GetMapVo(lastMapId) is { mirror_mapid: not 0 and var own } && own == MapId;

    /// <summary>Each phase has map data, a way in and a way out.</summary>
    private static List<(uint Data, byte ComeIn, byte GoOut)> PhasesOf(SysMapVo? map)
    {
        var phases = new List<(uint, byte, byte)>();
        if (string.IsNullOrEmpty(map?.resource)) return phases;
        foreach (var entry in StringUtils.GetValueListFromString1(map.resource))
            if (StringUtils.GetValueListFromString(entry, ',') is [var data, var comeIn, var goOut, ..])
                phases.Add((uint.Parse(data), byte.Parse(comeIn), byte.Parse(goOut)));
        return phases;
    }
}

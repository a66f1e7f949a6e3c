using System.Numerics;

namespace com.world.bases;

/// <summary>One map of the map data set: its size, its tile grid and all that is placed on it. Nothing changes it after loading.</summary>
public class MapDataVo
{
    public int map_id;

    /// <summary>Names the scene that shows the map: a decimal number.</summary>
    public string name = "";

    /// <summary>The tile grid of this map; several maps may share one.</summary>
    public uint imageLinkId;

    public int tileRow, tileCol;

    /// <summary>Where the middle of the map's picture lies, along the camera's right and up, and how large it is: hundredths of a world unit.</summary>
    public int offsetX, offsetY, width, height;

    /// <summary>The grid named by <see cref="imageLinkId"/>, by row and column. The store attaches it when it hands the map out.</summary>
    public byte[,]? tiles;

    public MapElementVo[] elements = [];
    public MapTransferVo[] transfers = [];

    /// <summary>Nothing on maps without barriers.</summary>
    public MapElementVo[]? barriers;

    public MapElementVo? getStartPointVo() => Marked(BackGroundTypeConst.START_POINT);

    public MapElementVo? getEndPointVo() => Marked(BackGroundTypeConst.END_POINT);

    public MapElementVo? getBornPointVo() => Array.Find(elements, static element => element.itemType == ItemTypeConstant.BORN_POINT);

    /// <summary>The places of traps, taken or free; nothing when there are none.</summary>
    public List<MapElementVo>? getMapBackGroundVos()
    {
        List<MapElementVo> found = [.. elements.Where(static element => element.itemType == ItemTypeConstant.BACKGROUD)];
        return found.Count > 0 ? found : null;
    }

    public MapTransferVo? getCopyPointVo() => Leading(MapTransformConst.POS_TYPE_COPY);

    public MapTransferVo? getTransPointVo() => Leading(MapTransformConst.POS_TYPE_CITY);

    public MapTransferVo? getTransferVoById(int id) => Array.Find(transfers, transfer => transfer.id == id);

    /// <summary>How many monsters must fall before the map counts as cleared.</summary>
    public int getMonstersInMap(bool isExceptMyGroup) => Monsters.Count(monster =>
        BaseDataMgr.instance.getSysMonsterVo((uint)monster.id) is { must_kill: true } row && !(isExceptMyGroup && row.camp == 1));

    /// <summary>Of equally near ones the first counts; the origin when there is none.</summary>
    public Vector3 GetNearestMonsterPosition(Vector3 position) =>
        Monsters.Select(static monster => new Vector3(monster.x, 0, monster.z)).DefaultIfEmpty().MinBy(place => Vector3.Distance(position, place));

    private IEnumerable<MapElementVo> Monsters => elements.Where(static element => element.itemType == ItemTypeConstant.MONSTER);

    public MapElementVo? Marked(int point) =>
        Array.Find(elements, element => element.itemType == ItemTypeConstant.PLAYGROUND && element.id == point);

    /// <summary>How far a tile lies from the left side of the map's picture, in world units.</summary>
    public float FromLeft(int x, int y) => (TileConstant.ToWorld(x) + TileConstant.ToWorld(y)) * MathF.Sqrt(0.5f) - (offsetX - width / 2) / 100f;

    private MapTransferVo? Leading(int type) =>
        Array.Find(transfers, transfer => BaseDataMgr.instance.GetDataById<SysTransPosVo>((uint)transfer.id)?.type == type);
}

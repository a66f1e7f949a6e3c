namespace com.world.bases;

/// <summary>One map of the map data set.</summary>
public class MapDataVo
{
    public int map_id;
    public string name = "";

    /// <summary>The tile grid of this map; several maps may share one.</summary>
    public uint imageLinkId;

    public int tileRow, tileCol;
    public int offsetX, offsetY, width, height;

    /// <summary>The grid named by <see cref="imageLinkId"/>, by row and column. The store attaches it when it hands the map out.</summary>
    public byte[,]? tiles;

    public MapElementVo[] elements = [];
}

/// <summary>Something placed on a map: a marked point, an NPC, a monster.</summary>
public class MapElementVo
{
    public int id, tx, ty;
    public float x, z;
    public int itemType;
    public string? avatarId;
    public int monsterGroup;
}

namespace com.world.bases;

/// <summary>Tiles and world units, and the bits of a tile. The two sizes are constants of their own: computing one from the other rounds differently.</summary>
public static class TileConstant
{
    /// <summary>World units a tile.</summary>
    public const float TILE_SIZE = 0.62225395f;

    /// <summary>Tiles a world unit.</summary>
    public const float TILE_SIZE3D = 1.6070609092712402f;

    public const int
        BLOCK_TYPE = 0,
        ROAD_TYPE = 1,
        alpha = 2,
        run = 4,
        safe = 8,
        allSafe = 15,
        sell = 31,
        arena = 47,
        yuliu = 79;

    /// <summary>The tile below a world coordinate.</summary>
    public static int ToTile(float world) => (int)(world * TILE_SIZE3D);

    /// <summary>The world coordinate of a tile's centre.</summary>
    public static float ToWorld(int tile) => (tile + 0.5f) * TILE_SIZE;
}

/// <summary>What a placed element is; its id means something else for each.</summary>
public static class ItemTypeConstant
{
    public const int
        BACKGROUD = 0,
        PLAYGROUND = 1,
        TURN_POINT = 2,
        BORN_POINT = 3,
        NPC = 4,
        MONSTER = 5;
}

/// <summary>The ids of marked points.</summary>
public static class BackGroundTypeConst
{
    public const int START_POINT = 10000, END_POINT = 10001, ITME_20000 = 20000, ITME_20001 = 20001;
}

/// <summary>Where a transfer point leads.</summary>
public static class MapTransformConst
{
    public const int POS_TYPE_COPY = 1, POS_TYPE_CITY = 2, POS_TYPE_WILDBOSS = 3, POS_STAR_MAZE = 4;
}

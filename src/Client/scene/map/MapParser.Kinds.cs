using static com.game.consts.MapTypeConst;

namespace com.world.bases;

// More kinds of maps.
public sealed partial class MapParser
{
    public bool IsStarMaze => MapVo is { type: COPY_MAP, subtype: STAR_MAZE } or { type: MMO_COPY_MAP, subtype: STAR_MAZE_MMO };
    public bool IsMySticalFb => MapVo is { type: MMO_COPY_MAP, subtype: MYSTICAL_COPY };
    public bool IsMPAKMap => MapVo is { type: MMO_COPY_MAP, subtype: 20 };
    public bool IsTwelveHolyWar => MapVo is { type: MMO_COPY_MAP, subtype: 23 };
    public bool isLoveCopy => MapVo is { type: MMO_COPY_MAP, subtype: 19 };
    public bool isRedTower => MapVo is { type: MMO_COPY_MAP, subtype: 18 };
    public bool IsPkRoom => MapVo is { type: MMO_COPY_MAP, subtype: PK_ROOM };
    public bool IsCampWarMap => MapVo is { type: WILD_BOSS_MAP, subtype: CAMP_WAR };
    public bool IsKingWarRank => MapId == KingWar_Rank;
    public bool IsJobDuel => MapVo is { type: CROSS, subtype: 15 };
    public bool IsZiFu => MapId is ZIFU_SELF or ZIFU_FIGHT;

    /// <summary>The people who stand on the map.</summary>
    public List<MapElementVo> npcs { get; } = [];

    /// <summary>The gate to the map's dungeon.</summary>
    public MapTransferVo? copyPointVo => mapDataVo?.getCopyPointVo();

    /// <summary>The first barrier that has fallen.</summary>
    public MapElementVo? GetCurrentOpenBarrier() => null;

    /// <summary>Whoever stands there is behind something.</summary>
    public bool isHalf_Transparent(float x, float z) =>
        mapDataVo?.tiles is { } tiles && (TileConstant.ToTile(x), TileConstant.ToTile(z)) is var (column, row)
        && row >= 0 && column >= 0 && row < tiles.GetLength(0) && column < tiles.GetLength(1) && (tiles[row, column] & TileConstant.alpha) != 0;
}

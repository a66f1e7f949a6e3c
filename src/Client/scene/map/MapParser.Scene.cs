using com.world.path;


namespace com.world.bases;

// The map as it lies there.
public sealed partial class MapParser
{
    public uint MapResouceId { get; private set; }
    public MapDataVo? mapDataVo { get; set; }

    public bool IsConvoyMap => MapVo is { type: MapTypeConst.MMO_COPY_MAP, subtype: 17 };

    public bool isCanMove(float fx, float fy) => isCanMoveByTile(TileConstant.ToTile(fx), TileConstant.ToTile(fy));

    public bool isCanMoveByTile(int x, int y) => AutoRoad.GetAstar().getTileWalkable(x, y);
}

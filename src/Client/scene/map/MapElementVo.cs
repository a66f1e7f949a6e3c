namespace com.world.bases;

/// <summary>Something placed on a map: a marked point, an NPC, a monster. Or a barrier, which uses the second half only.</summary>
public class MapElementVo
{
    public int id, tx, ty;
    public float x, z;

    /// <summary>One of <see cref="ItemTypeConstant"/>.</summary>
    public int itemType;

    public string? avatarId;
    public int monsterGroup;

    /// <summary>The wave of monsters that must fall before the barrier opens.</summary>
    public int monsterBarrierGroup;

    /// <summary>The middle and the rim of the circle that starts the barrier's wave.</summary>
    public float openPtX, openPtZ, openEndPtX, openEndPtZ, openPtDistance;

    /// <summary>The two ends of the barrier.</summary>
    public float barrierPt1X, barrierPt1Z, barrierPt2X, barrierPt2Z;

    /// <summary>The tiles that it closes while it stands.</summary>
    public int[] barriersX = [], barriersZ = [];
}

/// <summary>A place that leads to another map. Its id is also that of its design row.</summary>
public class MapTransferVo
{
    public int id, tx, ty;
    public float x, z;
    public int tar_Map, tar_tx, tar_ty;
    public float tar_x, tar_z;
    public int hw, yl, wl, minLevel, maxLevel;
    public string? avatarId;
}

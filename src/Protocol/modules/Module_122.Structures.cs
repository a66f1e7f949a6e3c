/*
 * Splits a god tree into data per level, PGodtreeData with its PGodtreeLvl entries, and progress,
 * PGodtreeInfo, joined by the ushort id.
 */
namespace PCustomDataType;

// Module 122: what its messages carry

public partial class PGodtreeData : BaseProto { public ushort id; public uint time; public List<PGodtreeLvl> list; }

public partial class PGodtreeLvl : BaseProto
{
    public byte lvl;
    public ushort cost, expOnce;
    public uint expSum;
    public List<PKeyValue> lvlReward, waterReward;
}

public partial class PGodtreeInfo : BaseProto
{
    public ushort id;
    public byte lvl;
    public uint exp;
    public byte isFreeEmpty;
    public ushort freeTime;
    /// <summary>
    /// Holds bytes, the type of lvl, and not the PKeyValue entries that PGodtreeLvl.lvlReward
    /// holds.
    /// </summary>
    public List<byte> lvlReward;
}

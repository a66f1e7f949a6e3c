/*
 * Holds the flower records, which share presentTime, type and num and differ in the PFlowerRole
 * they name.
 */
namespace PCustomDataType;

// Module 52: what its messages carry

public partial class PFlowerRole : BaseProto { public ulong roleId; public byte job, sex; public ushort lvl; public string name; }

public partial class PFlowerRecv : BaseProto
{
    public uint presentTime;
    public byte type;
    public uint num;
    public PFlowerRole sender;
}

public partial class PFlowerLog : BaseProto
{
    public uint presentTime;
    public byte type;
    public uint num;
    /// <summary>
    /// Named player where PFlowerRecv has sender; the other fields match.
    /// </summary>
    public PFlowerRole player;
}

public partial class PFlowerGlobal : BaseProto
{
    public uint presentTime;
    public byte type;
    public uint num;
    /// <summary>
    /// Carries both roles, unlike the other two records.
    /// </summary>
    public PFlowerRole sender, receiver;
}

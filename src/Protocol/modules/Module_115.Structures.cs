/*
 * Supplies the records for camp lists; PCampRole serves messages 1, 4 and 9, so changing it
 * affects the leader, ranking and last-result lists together.
 */
namespace PCustomDataType;

// Module 115: what its messages carry

public partial class PCampRole : BaseProto
{
    /// <summary>
    /// Separate from job below, which is also a byte, so mixing up the two still compiles.
    /// </summary>
    public byte jobId;
    public ulong id;
    public string name;
    public byte job;
    public string customIcon;
    public uint repu;
}

public partial class PCampCreditRank : BaseProto { public byte pos; public ulong id; public string name; public uint credit; }
public partial class PCampBreakfast : BaseProto { public byte camp; public ushort orderNum, signNum; public uint perReward; }

namespace PCustomDataType;

// Module 111: what its messages carry

public partial class PBraveDuelRank : BaseProto
{
    public byte section;
    public ushort rank;
    public ulong roleId;
    public string name;
    public ushort servId;
    public uint data;
}

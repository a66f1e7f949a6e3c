namespace PCustomDataType;

// Module 56: what its messages carry

public partial class PPower : BaseProto
{
    public uint id, powerId, count;
    public byte repos;
    public ushort level;
    public uint exp, fight;
}

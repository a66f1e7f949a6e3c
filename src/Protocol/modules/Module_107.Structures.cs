namespace PCustomDataType;

// Module 107: what its messages carry

public partial class PGemRank : BaseProto
{
    public ushort pos;
    public ulong id;
    public string name;
    public byte camp;
    public uint score;
    public byte gemLvl;
}

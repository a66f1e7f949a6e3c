namespace PCustomDataType;

// Module 78: what its messages carry

public partial class PMaterialBack : BaseProto
{
    public byte type, n, state;
    public uint endTime;
    public List<PGoodsSimple> material;
}

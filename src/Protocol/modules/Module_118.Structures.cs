namespace PCustomDataType;

// Module 118: what its messages carry

public partial class PRewardFind : BaseProto
{
    public byte id, days;
    public uint diamBind, diam;
    public List<PGoodsSimple> reward;
}

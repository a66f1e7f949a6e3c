namespace PCustomDataType;

// Module 34: what its messages carry

public partial class PDailyRewardInfo : BaseProto
{
    public ushort type;
    public uint subtype, goodsId;
    public byte count, times, maxTimes, status;
}

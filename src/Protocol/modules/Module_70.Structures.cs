namespace PCustomDataType;

// Module 70: what its messages carry

public partial class PBlackMarket : BaseProto
{
    public byte pos;
    public uint goodsId;
    public ushort num;
    public uint price;
    public bool canBuy;
}

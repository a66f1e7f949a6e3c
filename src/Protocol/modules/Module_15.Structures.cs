/*
 * Holds the mall records: names for sub-types, and the limited goods that refer to them.
 */
namespace PCustomDataType;

// Module 15: what its messages carry

public partial class PSubTypeInfo : BaseProto { public byte subType; public string name; }

public partial class PLimitGoods : BaseProto
{
    public uint id;
    public byte order, saleType, subType, moneyType;
    public uint tag, value, price, startTime, endTime, count, sum;
    public byte vipLimit;
    public uint effect;
    public string name, describe;
    public List<PGoodsSimple> items;
    public uint giveMax;
    /// <summary>
    /// A uint in code but marked OneByte, so keep its value within 0 to 255.
    /// </summary>
    [OneByte] public uint is_close;
}

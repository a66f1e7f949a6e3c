/*
 * Holds one daily exchange offer with its level limit, counts and list of costs.
 */
namespace PCustomDataType;

// Module 17: what its messages carry

public partial class PDailyExchange : BaseProto
{
    public ushort id;
    public uint goodsId;
    public ushort num;
    public byte bind;
    public ushort lvlLimit;
    public byte type;
    public ushort sum, count;
    public List<PGoodsSimple> costList;
}

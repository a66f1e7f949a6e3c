/*
 * Holds one exchange offer: its goods, countdown, counts and list of costs.
 */
namespace PCustomDataType;

// Module 16: what its messages carry

public partial class PExchange : BaseProto
{
    public ushort id;
    public string name;
    public uint countdown, goodsId;
    public ushort num;
    public byte type;
    public ushort sum, count;
    public List<PGoodsSimple> costList;
}

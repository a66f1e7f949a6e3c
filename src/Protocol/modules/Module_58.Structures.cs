namespace PCustomDataType;

// Module 58: what its messages carry

public partial class PFieldBoss : BaseProto
{
    public byte id;
    public uint mapId;
    public byte state, curNum, maxNum, curGuildNum, maxGuildNum;
}

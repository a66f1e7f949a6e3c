namespace PCustomDataType;

// Module 74: what its messages carry

public partial class PStarMazeInfo : BaseProto
{
    public uint mapid, id, npcid, x, y;
    public byte curNum, maxNum;
    public List<uint> reward;
    public bool isPass;
}

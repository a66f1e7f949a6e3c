namespace PCustomDataType;

// Module 66: what its messages carry

public partial class PMount : BaseProto
{
    public uint id, mountId;
    public byte state, grade;
    public ushort lvl;
    public uint exp;
    public byte star;
    public ulong fightPoint;
    public PBaseAttr attr;
    public List<PKeyValue> talent, talentTmp;
    public byte transLvl;
}

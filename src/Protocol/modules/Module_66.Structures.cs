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
    public List<PKeyValue> talent;
    /// <summary>The last training, not yet saved: each change plus 100.</summary>
    public List<PKeyValue> talentTmp;
    public byte transLvl;
}

namespace PCustomDataType;

// Module 21: what its messages carry

public partial class PPet : BaseProto
{
    public uint id, petId;
    public byte state;
    public uint lvl, exp, star;
    public byte grade;
    public List<uint> skills, equip;
}

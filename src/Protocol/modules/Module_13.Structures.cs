/*
 * Holds the records that the combat messages and writers carry in lists: damage, reported hurts,
 * targets, pulled objects and recovery drugs.
 */
namespace PCustomDataType;

// Module 13: what its messages carry

public partial class PDamage : BaseProto
{
    public ulong id;
    public byte type;
    public ushort x, y;
    /// <summary>
    /// Both are uint and end at 4,294,967,295, whereas hurt in PHurt and PMonHurt is ulong and
    /// needs a narrowing cast to fit.
    /// </summary>
    public uint dmg, hp;
    public byte dmgType, stateType;
}

public partial class PHurt : BaseProto
{
    public ulong id;
    public uint petId;
    public byte type;
    public ulong hurt;
    public byte actorType;
    public ulong actorId;
    public uint skillId;
    public byte missTimes;
}

public partial class PMonHurt : BaseProto { public uint id; public ulong hurt; }
public partial class PTarget : BaseProto { public ulong id; public byte type; }
public partial class PPullObject : BaseProto { public ulong id; public byte type; public uint petId, x, y; }
public partial class PRecoverDrug : BaseProto { public byte type; public uint val, count; }

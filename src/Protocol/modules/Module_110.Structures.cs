/*
 * Declares the elf records nested in the messages of module 110, with an elf holding its own
 * equipment and soul lists.
 */
namespace PCustomDataType;

// Module 110: what its messages carry

/// <summary>An owned elf.</summary>
public partial class PElf : BaseProto
{
    /// <summary>
    /// id names one owned elf and elfId is a second number of the same type, so do not use one as
    /// the key for the other.
    /// </summary>
    public uint id, elfId, pos;
    public byte star;
    public uint lvl, exp;
    public byte soulNum, state;
    public List<PElfEquip> equipList;
    public List<PElfSoul> list;
    public byte isAdventure;
}

public partial class PElfEquip : BaseProto { public uint id; public byte pos, star; }
public partial class PElfSoul : BaseProto { public uint id, elfId, pos; public byte star; public uint lvl; }
public partial class PElfAdventureTask : BaseProto { public byte id; public uint taskId, time; public byte beRob, isReward; }

public partial class PElfAdventureRob : BaseProto
{
    public ulong roleId;
    public byte id;
    public string name;
    public byte job;
    public string customIcon;
    public uint fightPoint;
    public List<PKeyValue> reward;
    public byte beRob;
}

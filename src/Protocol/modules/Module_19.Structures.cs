/*
 * Holds the arena records: a ranked hero, a history entry built from rumours, and one personal
 * fight record.
 */
namespace PCustomDataType;

// Module 19: what its messages carry

public partial class PHeroes : BaseProto
{
    public ushort pos;
    public ulong userid;
    public string name;
    public byte job;
    public ushort lvl;
    public byte sex;
    public ulong fightpoint;
    public uint weapon, fashion, wing;
    public byte wingAwakeLevel, weaponStar, fashionStar;
    public uint winReward;
}

public partial class PHistory : BaseProto { public uint rumorId; public List<PRumor> data; }

public partial class PHeroesHistory : BaseProto
{
    public byte type;
    public bool isRobot;
    public ulong id;
    public byte sex;
    public string name;
    public uint time;
    public byte result;
    /// <summary>
    /// A uint, while pos in PHeroes and HeroesPosMsg_19_9 is a ushort, so copying it there needs a
    /// cast.
    /// </summary>
    public uint pos;
}

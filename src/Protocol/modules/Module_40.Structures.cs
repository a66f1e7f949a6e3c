/*
 * Holds the records used by module 40: PAdventureInfo is listed in messages 40_1 and 40_3, while
 * PAdventurePet is an argument of write_40_3.
 */
namespace PCustomDataType;

// Module 40: what its messages carry

public partial class PAdventureInfo : BaseProto
{
    public uint adventureId;
    public byte status, rewardState;
    public ulong roleId;
    public ushort level;
    public byte job, sex;
    public string name;
    public uint guildId;
    public string guildName;
    public List<PTrumpSnapshot> trumps;
}

public partial class PAdventurePet : BaseProto { public uint id, hpRate; }
public partial class PAdventureReward : BaseProto { public uint goodsId, num; }

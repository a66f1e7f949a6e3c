namespace PCustomDataType;

// Module 1: what its messages carry

/// <summary>A role of the account, as the reply to choosing it returns it.</summary>
public partial class PRole : BaseProto
{
    public ulong id;
    public string name;
    public byte sex;
    public ushort level;
    public byte job;
    public uint mapId;
    public ushort x, y;
}

public partial class PDisplayClose : BaseProto { public byte type; public List<uint> list; }

/// <summary>A role of the account, as the login reply lists it.</summary>
public partial class PLoginInfo : BaseProto
{
    public ulong id;
    public string name;
    public byte job;
    public ushort level;
    public byte sex;
    public uint regTime, lastLoginTime, serverId, weaponId, fashionId, wing;
    public byte wingAwakeLevel, weaponStar, fashionStar;
}

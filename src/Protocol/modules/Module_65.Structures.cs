/*
 * Supplies the rows and role records that the king war messages nest. The three rank rows are not
 * interchangeable: among them only PKwQualifyRank has vip, only PCrossKwQualifyRank has fight and
 * only PKwFinalRank has kill. PKwFinalRole is shared by PKwFinalActor and PKwWinner, so a field
 * added to it reaches both.
 */
namespace PCustomDataType;

// Module 65: what its messages carry

public partial class PKwQualifyRank : BaseProto
{
    public ushort rank;
    public ulong roldId;
    public string name;
    public byte vip, phase;
    public uint score;
}

public partial class PCrossKwQualifyRank : BaseProto
{
    public ushort rank;
    public ulong roleId;
    public string name;
    public byte phase;
    public uint score;
    public ushort serverId;
    public ulong fight;
}

public partial class PKwFinalRank : BaseProto
{
    public ushort rank;
    public ulong roleId;
    public string name;
    public uint score, kill;
    public ushort serverId;
}

public partial class PKwFinalRole : BaseProto
{
    public ulong id;
    public string name;
    public byte sex, job;
    public ushort lvl;
    public ulong fight;
    public uint weaponId, fashionId, wing;
    public byte wingAwakeLevel, weaponStar, fashionStar;
}

public partial class PKwFinalActor : BaseProto
{
    public PKwFinalRole role;
    /// <summary>
    /// With hurtAdd in ten-thousandths, 500 means 5%, and its ushort ends at 655.35%.
    /// </summary>
    public uint flower;
    /// <summary>Ten-thousandths.</summary>
    public ushort hurtAdd;
}

public partial class PKwUpdate : BaseProto { public byte type; public uint val; }
public partial class PKwWinner : BaseProto { public byte rank; public PKwFinalRole role; }

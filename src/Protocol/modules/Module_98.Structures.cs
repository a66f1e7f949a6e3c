/*
 * Supplies the entries for the lists of module 98: cells of the battle map, and rows of two
 * separate rankings.
 */
namespace PCustomDataType;

// Module 98: what its messages carry

public partial class PGuildSlayElem : BaseProto { public byte x, y, type; }

public partial class PGuildSlayRank : BaseProto
{
    /// <summary>
    /// A row here has no id, unlike a personal one; only serverId and name say whose it is.
    /// </summary>
    public ushort pos, serverId;
    public string name;
    public uint damage;
    public byte badge;
}

public partial class PGuildSlayPersonalRank : BaseProto
{
    public ushort rank;
    public ulong id;
    public string name;
    public byte guildPos;
    public uint damage;
}

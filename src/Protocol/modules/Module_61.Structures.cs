/*
 * Holds the records for marriage messages: rooms for 61_6, guests for 61_17 and 61_20, fireworks
 * for 61_37, and log entries and current weddings for 61_11. PMarryPray serves the 61_9 list as
 * well as the 61_18 and 61_19 applications.
 */
namespace PCustomDataType;

// Module 61: what its messages carry

public partial class PMarryRoom : BaseProto
{
    /// <summary>
    /// write_61_7 picks a room by this id and not by its time, where 20:30 is held as 20 * 60 + 30
    /// = 1230.
    /// </summary>
    public ushort roomId;
    /// <summary>Minutes after midnight.</summary>
    public ushort time;
    public byte state;
}

public partial class PMarryPray : BaseProto
{
    public ulong roleId;
    public byte job;
    public ushort level;
    public string name;
    public byte type;
    public uint time;
    public bool isOnline;
}

public partial class PMarryGuest : BaseProto
{
    public ulong roleId;
    public byte job;
    public ushort level;
    public string name;
    public bool isEnter;
}

public partial class PMarryLog : BaseProto
{
    public byte type;
    public uint time;
    public ulong ridA;
    public string nameA;
    public ulong ridB;
    public string nameB;
}

public partial class PCurrentWedding : BaseProto
{
    /// <summary>Minutes after midnight.</summary>
    public uint time;
    /// <summary>
    /// The time above is uint but has the same scale as the ushort PMarryRoom.time, so a room's
    /// time compares with it directly.
    /// </summary>
    public bool isGoing;
    public ulong ridA;
    public string nameA;
    public byte jobA;
    public string customIconA;
    public ulong ridB;
    public string nameB;
    public byte jobB;
    public string customIconB;
}

public partial class PFireworksInfo : BaseProto { public byte useTimes, totalTimes, priceType; public ushort price; }

/*
 * Supplies the records shared by the muse messages. PMuseInfo serves both the list and the search,
 * PMuseFan both the knights of one muse and the fan pages, and PMuseRank both ranking messages, 20
 * and 21, so a field change reaches two messages in each case.
 */
namespace PCustomDataType;

// Module 117: what its messages carry

public partial class PMuseInfo : BaseProto
{
    public ulong id;
    public string name;
    public byte job;
    public string customIcon;
    public byte hotLvl;
    public uint hot, hotSum, hotWeek;
    /// <summary>
    /// A count alone; the knights themselves come as PMuseFan entries in MuseInfoMsg_117_2.
    /// </summary>
    public byte knightNum;
}

public partial class PMuseFan : BaseProto
{
    public ulong id;
    public string name;
    public byte job;
    public string customIcon;
    public ushort lvl;
    public byte vip;
    public uint weekRepu, repu;
}

public partial class PMuseGiftLog : BaseProto { public string name; public uint goodsId, num, hot; }
public partial class PMuseKnightApply : BaseProto { public ulong id; public string name; public uint weekRepu; }

public partial class PMuseRank : BaseProto
{
    public byte pos;
    public ulong id;
    public string name;
    public byte job;
    public string customIcon;
    public ushort servId;
    public uint hot;
}

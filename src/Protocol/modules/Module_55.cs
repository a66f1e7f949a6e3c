/*
 * Describes guild war traffic, with Msg classes for incoming fields and write methods that return
 * a ProtoStream. Many numbers have two classes with different fields, so the number alone does not
 * settle the layout; the notes beside such pairs name the class that is read. Except for 55_15,
 * where neither names a base, the class that is read derives from BaseProto and its twin does not.
 * A change to an incoming layout therefore belongs in the class the note names.
 */
namespace Proto;

// Module 55: guild war

public partial class GuildWarStateMsg_55_1 : BaseProto { public byte state, round; public ushort time; public bool canJoin; }
// 55_1 is read as GuildWarStateMsg_55_1.
public partial class GuildWarPrepareMsg_55_1 { public byte type; public ushort time; }
public partial class GuildWarStartMsg_55_2 { public byte type; public ushort time; }
public partial class GuildWarEndMsg_55_3 { public byte type; }
public partial class GuildWarStartMatchMsg_55_4 : BaseProto { public ushort code; }
public partial class GuildWarCancelMatchMsg_55_5 : BaseProto { public ushort code; }

public partial class GuildWarScoreRankMsg_55_6 : BaseProto
{
    public byte guildPos;
    public uint guildScore, guildKill;
    /// <summary>
    /// page has the type of the write_55_6 argument. info holds the rows of one page, so a longer
    /// ranking has to be gathered over several messages.
    /// </summary>
    public byte page, sum;
    public List<PGuildWarScoreRank> info;
}

public partial class GuildWarSelfInfoMsg_55_7 : BaseProto { public uint score; public List<ushort> rewardState; }
// 55_7 is read as GuildWarSelfInfoMsg_55_7.
public partial class GuildWarTeamInfoMsg_55_7 { public byte sum; public List<PGuildWarTeamInfo> info; }

public partial class GuildWarRealRecordMsg_55_8 : BaseProto
{
    /// <summary>
    /// 55_8 gives the record in named fields, while 55_9 gives pairs of type and val. That val is
    /// uint, so storing one in a ushort field such as kill takes a cast.
    /// </summary>
    public byte roleNum;
    public uint score;
    public ushort kill, assist, dead, hurtAdd;
    public byte guildRank;
    public uint guildScore;
}

// 55_8 is read as GuildWarRealRecordMsg_55_8.
public partial class GuildWarSelfInfoMsg_55_8 { public byte joinCount, count, winCount; public ushort guildPos, guildScore; }
public partial class GuildWarRecordUpdateMsg_55_9 : BaseProto { public List<PGuildWarRecordUpdate> info; }
// 55_9 is read as GuildWarRecordUpdateMsg_55_9.
public partial class GuildWarMatchResultMsg_55_9 { public List<PGuildWarMatchResult> info; }
public partial class GuildWarGetRewardMsg_55_10 : BaseProto { public ushort code; public List<ushort> id; }
// 55_10 is read as GuildWarGetRewardMsg_55_10.
public partial class GuildWarReadyMsg_55_10 { public ushort code; }
public partial class GuildWarTotemRankMsg_55_11 : BaseProto { public List<PGuildWarTotemRank> list; }
// 55_11 is read as GuildWarTotemRankMsg_55_11.
public partial class GuildWarStartFightMsg_55_11 { public uint time; }
public partial class GuildWarRoleRankMsg_55_12 : BaseProto { public List<PGuildWarRoleRank> list; }

// 55_12 is read as GuildWarRoleRankMsg_55_12.
public partial class GuildWarBattleResultMsg_55_12
{
    public byte result, times;
    public ushort score, devotion;
    public List<PKeyValue> reward;
}

public partial class GuildWarEnterNumMsg_55_13 : BaseProto { public byte num; }
// 55_13 is read as GuildWarEnterNumMsg_55_13.
public partial class GuildWarVsInfoMsg_55_13 { public byte round; public List<PGuildWarVsInfo> info; }
public partial class GuildWarRankMsg_55_14 : BaseProto { public List<PGuildWarRank> info; }

// 55_14 is read as GuildWarRankMsg_55_14.
public partial class GuildWarFootholdMsg_55_14
{
    /// <summary>
    /// The two scores also come in GuildWarGuildScoreUpdateMsg_55_17, which has neither names nor
    /// footholds, so a holder keeps those from here.
    /// </summary>
    public string myGuildName;
    public uint myGuildScore;
    public string youGuildName;
    public uint youGuildScore;
    public List<PGuildWarFoothold> info;
}

public partial class GuildWarFlagMsg_55_15 { public bool flag; }
// 55_15 is read as GuildWarFlagMsg_55_15.
public partial class GuildWarOccupyFootholdMsg_55_15 { public ushort code; }
public partial class GuildWarGiveCollectMsg_55_16 : BaseProto { public ushort code, score; }

// 55_16 is read as GuildWarGiveCollectMsg_55_16.
public partial class GuildWarFootholdUpdateMsg_55_16
{
    /// <summary>
    /// Carries part of a PGuildWarFoothold: id picks the entry, and type and score are absent, so
    /// applying an update must leave those two as they were.
    /// </summary>
    public ushort id;
    public byte state;
    public bool isOccupy;
    public byte roleNum;
}

public partial class GuildWarBossBornMsg_55_17 : BaseProto;
// 55_17 is read as GuildWarBossBornMsg_55_17.
public partial class GuildWarGuildScoreUpdateMsg_55_17 { public uint myGuildScore, youGuildScore; }
public partial class GuildWarBossDieMsg_55_18 : BaseProto { public string guildName; public ushort score; }
// 55_18 is read as GuildWarBossDieMsg_55_18.
public partial class GuildWarRankMsg_55_18 { public List<PGuildWarRank> info; }

public partial class GuildWarResultMsg_55_19 : BaseProto
{
    public byte guildPos, pos;
    public uint score;
    /// <summary>
    /// Uses the same record type as GuildWarTotemRankMsg_55_11, so one piece of display code can
    /// take both lists.
    /// </summary>
    public List<PGuildWarTotemRank> list;
    /// <summary>
    /// Rewards are PGoodsSimple here but PKeyValue in 55_12 and 55_25, so those lists cannot be
    /// handed to the same code without converting them.
    /// </summary>
    public List<PGoodsSimple> reward;
}

// 55_19 is read as GuildWarResultMsg_55_19.
public partial class GuildWarFlagMsg_55_19 { public bool flag; }
public partial class GuildWarKillTipsMsg_55_20 : BaseProto { public ushort score; }

// 55_20 is read as GuildWarKillTipsMsg_55_20.
public partial class GuildWarFootholdScoreMsg_55_20
{
    public bool isOccupy;
    public ushort score;
    public byte friendNum, enemyNum;
}

public partial class GuildWarQuitFootholdMsg_55_21 { public ushort code; }
public partial class GuildWarPrepareQuitFootholdMsg_55_22 { public byte time; }
public partial class GuildWarFootholdRoleInfoMsg_55_23 { public ushort id; public List<PFootholdRoleInfo> myInfo, youInfo; }
public partial class GuildWarUndoFootholdMsg_55_24 { public ushort code; }

public partial class GuildWarFootholdResultMsg_55_25
{
    public bool isWin;
    public ushort score, kill, dead;
    public List<PKeyValue> goods;
}

public static partial class Module_55
{
    /// <summary>
    /// Sends no arguments, and the 55_4 message holds only code. The same goes for 55_5, so that
    /// one value is the whole result of either call.
    /// </summary>
    public static partial ProtoStream write_55_4();
    public static partial ProtoStream write_55_5();
    public static partial ProtoStream write_55_6(byte page);
    public static partial ProtoStream write_55_7();
    /// <summary>
    /// Takes a list so that one call can cover several ids. GuildWarGetRewardMsg_55_10 has a list
    /// of the same type beside its code, so the result has to be applied to each id in it.
    /// </summary>
    public static partial ProtoStream write_55_10(List<ushort> id);
    public static partial ProtoStream write_55_11();
    public static partial ProtoStream write_55_12();
    public static partial ProtoStream write_55_13();
    /// <summary>
    /// Goes with GuildWarRankMsg_55_14, the class that is read for this number, and so yields ranks
    /// and not footholds.
    /// </summary>
    public static partial ProtoStream write_55_14();
    public static partial ProtoStream write_55_16();
}

/*
 * Declares the dungeon messages of module 8 as plain field holders, together with the writers that
 * build the matching requests. Class Msg_8_15 and method write_8_15 share a module and message
 * number, and that pair of numbers ties a request to its answer. Numbers such as 8_5, 8_36 and
 * 8_58 have a class but no writer, so nothing here asks for them, while 8_32 has a writer but no
 * class. No state is kept between messages, so whoever reads one must store what it needs. 8_35 is
 * the one class marked [Checksum].
 */
namespace Proto;

// Module 8: dungeons

public partial class DungeonWorldInfoMsg_8_1 : BaseProto { public List<uint> ids; }
public partial class DungeonMapInfoMsg_8_2 : BaseProto { public PDungeonMapInfo info; }
public partial class DungeonGroupInfoMsg_8_3 : BaseProto { public uint sublayerid; public List<PDungeonMapInfo> group; }
public partial class DungeonLeaveMsg_8_4 : BaseProto;

public partial class DungeonRewardMsg_8_5 : BaseProto
{
    /// <summary>
    /// These are bytes, isFirstFinish included, so it must be compared with a number: C# does not
    /// convert byte to bool.
    /// </summary>
    public byte isFirstFinish, grade, extraTimes;
    public ushort time;
    public byte isDouble;
    /// <summary>
    /// Two separate lists with one element type, so code that wants all goods has to walk both.
    /// Neither has an initializer, so guard against null on an instance that was built by hand.
    /// </summary>
    public List<PGoodsSimple> drawGoods, dropGoods;
}

public partial class DungeonPauseMsg_8_6 : BaseProto { public ushort code; }
public partial class DungeonResumeMsg_8_7 : BaseProto { public ushort code, remainTime; }
public partial class DungeonInfoMsg_8_8 : BaseProto { public uint expire; }
public partial class DungeonExtRewardFetchMsg_8_9 : BaseProto { public ushort code; }
public partial class DungeonNoticeNewMsg_8_10 : BaseProto { public uint mapid; }
public partial class DungeonGoldTreeInfoMsg_8_11 : BaseProto { public byte times; public uint remainTime; public ushort diam; }
public partial class DungeonGoldTreeClearCdMsg_8_12 : BaseProto { public ushort code; }

public partial class DungeonDungeonCountMsg_8_13 : BaseProto
{
    /// <summary>
    /// Unsigned counters: decrementing one that is already 0 wraps to 65535 in unchecked code. Test
    /// for 0 before counting down locally.
    /// </summary>
    public ushort normalRemain, normalBuy, superRemain, superBuy, hardRemain, hardBuy;
}

// 8_13 is read as DungeonDungeonCountMsg_8_13.
public partial class DungeonSuperHardCountMsg_8_13 { public ushort superRemain, hardRemain; }
public partial class DungeonGoldTreeAddGoldMsg_8_14 : BaseProto { public uint monid, gold; }

public partial class DungeonMopUpMsg_8_15 : BaseProto
{
    /// <summary>
    /// The outcome travels in the same object as the rewards, so read code first; an empty list
    /// alone does not tell failure from a run without rewards.
    /// </summary>
    public ushort code;
    public uint mapid;
    /// <summary>
    /// The two lists differ in element type, PDungeonReward here and PGoodsSimple below, so they
    /// cannot be joined without converting one of them.
    /// </summary>
    public List<PDungeonReward> reward;
    public List<PGoodsSimple> extraReward;
}

public partial class DungeonGetMopUpRewardMsg_8_16 : BaseProto
{
    public ushort code;
    public uint mapid;
    /// <summary>
    /// Same type as the multiple argument of write_8_16, so the value sent and the value returned
    /// compare directly.
    /// </summary>
    public byte multiple;
    public List<PDungeonReward> reward;
}

public partial class DungeonActivateCityMsg_8_19 : BaseProto { public ushort code; public uint cityid; }

public partial class DungeonTowerInfoMsg_8_20 : BaseProto
{
    public uint mapid;
    public ushort floor;
    public uint maxid, refinePoint;
    public byte resetTime;
    public ushort price;
    /// <summary>
    /// hp needs 64 bits: a cast to uint would turn 4294967296 into 0.
    /// </summary>
    public ulong hp;
    public byte isBoxOpen;
}

public partial class DungeonGetTowerRewardMsg_8_21 : BaseProto { public ushort code; }

public partial class DungeonTowerResetMsg_8_22 : BaseProto
{
    public ushort code;
    public uint mapid;
    /// <summary>
    /// resetTime and price have the same types as in DungeonTowerInfoMsg_8_20 and can overwrite the
    /// values held from it. The floor, hp and isBoxOpen are not repeated here, so a tower view has
    /// to take those from 8_20.
    /// </summary>
    public byte resetTime;
    public ushort price;
}

public partial class DungeonSpiritSoulMsg_8_23 : BaseProto { public uint spiritSoul; }

public partial class DungeonGetDungeonRewardMsg_8_24 : BaseProto
{
    public ushort code;
    /// <summary>
    /// exp and gold stand outside the goods list, so a reward display built from goods alone would
    /// leave them out.
    /// </summary>
    public uint exp, gold;
    public List<PGoodsSimple> goods;
}

public partial class DungeonResetDungeonCountMsg_8_25 : BaseProto { public ushort code; }
public partial class DungeonGetAllstarsRewardMsg_8_26 : BaseProto { public ushort code; public uint groupid; public byte type; }
public partial class DungeonTowerMopupMsg_8_27 : BaseProto { public ushort code; }
public partial class DungeonAllstarsInfoMsg_8_28 : BaseProto { public List<PAllstarInfo> info; }
public partial class DungeonTowerOpenBoxMsg_8_29 : BaseProto { public ushort code; }

public partial class DungeonExplorationMsg_8_30 : BaseProto
{
    public byte enterCounter;
    public uint price;
    public ushort coolTime;
    /// <summary>
    /// A list in spite of its singular name. The elements are bytes, so an id above 255 cannot be
    /// carried.
    /// </summary>
    public List<byte> id;
}

public partial class DungeonRefreshExplorationMsg_8_31 : BaseProto
{
    public ushort code;
    public uint price;
    /// <summary>
    /// Same element type as id in DungeonExplorationMsg_8_30, so it can replace that list. This
    /// message has no enterCounter or coolTime, so those values stay as 8_30 gave them.
    /// </summary>
    public List<byte> id;
}

public partial class DungeonDefendGuildInfoMsg_8_33 : BaseProto { public byte useTimes, totalTimes; }

public partial class DungeonDefendGuildTeammateListMsg_8_34 : BaseProto
{
    public ushort code;
    /// <summary>
    /// Both are bytes, like the page argument of write_8_34. A loop with a byte counter and the
    /// test p &lt;= pageSum never ends when pageSum is 255, because p wraps from 255 to 0; use an
    /// int counter.
    /// </summary>
    public byte page, pageSum;
    public List<PDefendTeammate> list;
}

[Checksum] public partial class DungeonDefendGuildEnterMsg_8_35 : BaseProto { public ushort code; public List<PRobot> list; }
public partial class DungeonWaveMsg_8_36 : BaseProto { public ushort wave, waveSum; }
public partial class DungeonEnergyInfoMsg_8_40 : BaseProto { public ushort energy; }
public partial class DungeonTrialInfoMsg_8_41 : BaseProto { public List<PTrialInfo> info; }
public partial class DungeonTrialRewardMsg_8_42 : BaseProto { public PTrialInfo info; public List<PGoodsSimple> goods; }
public partial class DungeonGetTrialRewardMsg_8_43 : BaseProto { public ushort code; }
public partial class DungeonRefreshMonMsg_8_44 : BaseProto;
public partial class DungeonPassMonWaveMsg_8_45 : BaseProto { public ushort wave; }

public partial class DungeonProgressDailyMsg_8_50 : BaseProto
{
    public byte type;
    /// <summary>
    /// Integer division hides progress: wave 3 of waveSum 10 gives 0. Convert to a floating type
    /// first, and handle a waveSum of 0.
    /// </summary>
    public ushort wave, waveSum;
    public uint rewardN, rewardData, extraParam;
}

public partial class DungeonInfoDailyMsg_8_51 : BaseProto
{
    /// <summary>
    /// type is a uint here and in write_8_51 but a byte in DungeonProgressDailyMsg_8_50. Comparing
    /// the two works by widening, while going from this one to the byte needs a cast that drops the
    /// upper bits.
    /// </summary>
    public uint type;
    public ushort remain;
    public List<PDungeonDailyInfo> list;
}

public partial class DungeonHangDungeonMsg_8_52 : BaseProto { public ushort code; }
public partial class DungeonHangInviteMsg_8_53 : BaseProto { public ulong inviteId; public string inviteName; }
public partial class DungeonHangEnterMsg_8_54 : BaseProto { public ushort code; }
public partial class DungeonHangOwnerMsg_8_55 : BaseProto { public byte isSelf; }
public partial class DungeonLiveInfoMsg_8_56 : BaseProto { public uint enterCount; public ushort record; }
public partial class DungeonLiveRankMsg_8_57 : BaseProto { public List<PDungeonLiveRank> list; }
public partial class DungeonPrivateDropMsg_8_58 : BaseProto { public List<PPrivateDrop> list; }
public partial class DungeonPickPrivateDropMsg_8_59 : BaseProto { public ushort code; public List<uint> list; }
public partial class DungeonChapterPassMsg_8_61 : BaseProto { public uint goalId; public List<PGoodsSimple> reward; }
public partial class DungeonTrainDungeonMsg_8_62 : BaseProto { public ushort time; public List<PKeyValue> reward; }
public partial class DungeonBuyEnterCountMsg_8_63 : BaseProto { public ushort code; public byte type; public ushort remain, buy; }

public partial class DungeonUnlimitChallengeMsg_8_64 : BaseProto
{
    public byte group;
    public uint time;
    public ushort id;
    public byte count;
}

public partial class DungeonVipBossInfoMsg_8_65 : BaseProto { public byte remainTimes, totalTimes; }

public partial class DungeonVipBossLogMsg_8_66 : BaseProto
{
    public byte type;
    /// <summary>
    /// Has the type of the lastTimestamp argument of write_8_66, so it can be handed back without a
    /// cast. Converting it to int would turn values above 2147483647 negative.
    /// </summary>
    public uint latestTimestamp;
    public List<PVipBossLog> logList;
}

public partial class DungeonUnlimitChallengeBuyTimeMsg_8_67 : BaseProto { public ushort code; }

public static partial class Module_8
{
    /// <summary>
    /// Partial methods that return a value must have exactly one body with the same signature.
    /// Changing a name, a parameter type or the order of types here without changing the body as
    /// well breaks the build.
    /// </summary>
    public static partial ProtoStream write_8_1();
    public static partial ProtoStream write_8_2(uint mapId);
    public static partial ProtoStream write_8_3(uint sublayerid);
    /// <summary>
    /// transX and transY cannot hold negative or fractional positions. An int of -1 cast to ushort
    /// becomes 65535 in unchecked code, so clamp and round before the call.
    /// </summary>
    public static partial ProtoStream write_8_4(bool fixedPos, uint map, ushort transX, ushort transY);
    public static partial ProtoStream write_8_6();
    public static partial ProtoStream write_8_7();
    public static partial ProtoStream write_8_9(uint mapid);
    public static partial ProtoStream write_8_11();
    public static partial ProtoStream write_8_12();
    /// <summary>
    /// A larger count has to be split or limited before the cast to byte: 300 would become 44.
    /// </summary>
    public static partial ProtoStream write_8_15(uint mapid, byte times, bool autoDestroy);
    public static partial ProtoStream write_8_16(uint mapid, byte multiple);
    public static partial ProtoStream write_8_19(uint cityid);
    public static partial ProtoStream write_8_20();
    public static partial ProtoStream write_8_21();
    public static partial ProtoStream write_8_22();
    public static partial ProtoStream write_8_23();
    public static partial ProtoStream write_8_24(byte multiple);
    public static partial ProtoStream write_8_25(uint mapid);
    public static partial ProtoStream write_8_26(uint groupid, byte type);
    public static partial ProtoStream write_8_27();
    public static partial ProtoStream write_8_28();
    public static partial ProtoStream write_8_29();
    public static partial ProtoStream write_8_30();
    public static partial ProtoStream write_8_31();
    /// <summary>
    /// Both arguments are uint, so swapping gold and goodsId still compiles.
    /// </summary>
    public static partial ProtoStream write_8_32(uint gold, uint goodsId);
    public static partial ProtoStream write_8_33();
    public static partial ProtoStream write_8_34(byte page);
    /// <summary>
    /// Ids are 64-bit, and generic lists do not convert, so a List&lt;uint&gt; cannot be passed
    /// even though uint widens to ulong.
    /// </summary>
    public static partial ProtoStream write_8_35(List<ulong> teammateIds);
    public static partial ProtoStream write_8_41();
    public static partial ProtoStream write_8_43(byte type);
    public static partial ProtoStream write_8_44();
    public static partial ProtoStream write_8_51(uint type);
    public static partial ProtoStream write_8_52(List<ulong> friendIds);
    public static partial ProtoStream write_8_54(ulong id);
    public static partial ProtoStream write_8_56();
    public static partial ProtoStream write_8_57();
    public static partial ProtoStream write_8_59(List<uint> list);
    public static partial ProtoStream write_8_62();
    public static partial ProtoStream write_8_63(byte type);
    public static partial ProtoStream write_8_64();
    public static partial ProtoStream write_8_65();
    public static partial ProtoStream write_8_66(byte type, uint lastTimestamp);
    public static partial ProtoStream write_8_67();
}

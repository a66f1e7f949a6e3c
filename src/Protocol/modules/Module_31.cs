/*
 * Pairs the guild's outgoing requests with the messages that come back, joined by the number in
 * their names: write_31_7 asks for a member page and GuildMemberListMsg_31_7 holds it. Where two
 * types share a number, the one derived from BaseProto is the one read. Some messages, such as
 * 31_32 and 31_57, have no writer, so no request of that number precedes them. Many replies give a
 * code and little else, so a handler that needs the arguments of its request must keep them. The
 * writers hand their ProtoStream back to the caller.
 */
namespace Proto;

// Module 31: guild

public partial class GuildCreateMsg_31_1 : BaseProto { public ushort code; public uint guildId; }
public partial class GuildDisbandMsg_31_2 : BaseProto { public ushort code; public uint guildId; }
public partial class GuildDealMsg_31_3 : BaseProto { public ushort code; public ulong roleId; public byte pos; }
public partial class GuildQuitMsg_31_4 : BaseProto { public ushort code; public uint guildId; }
public partial class GuildModifyAnnouncementMsg_31_5 : BaseProto { public ushort code; }

public partial class GuildBasicInfoMsg_31_6 : BaseProto
{
    public ushort code;
    /// <summary>
    /// info and other split one guild's data in two. Neither has an initializer, so both stay null
    /// until assigned and must not be read through before that.
    /// </summary>
    public PGuildBase info;
    public PGuildOtherInfo other;
}

public partial class GuildMemberListMsg_31_7 : BaseProto
{
    public ushort code;
    public uint guildId;
    /// <summary>
    /// Both are bytes, like the page argument of write_31_7, so a page above 255 can't be named.
    /// The guild list in 31_8 uses ushort for the same pair.
    /// </summary>
    public byte sum, page;
    public List<PGuildMember> list;
}

public partial class GuildOtherListMsg_31_8 : BaseProto { public ushort code, page, sum; public List<PGuildBase> list; }
public partial class GuildSearchByNameMsg_31_9 : BaseProto { public ushort code; public List<PGuildBase> list; }
public partial class GuildSearchByOwenerMsg_31_10 : BaseProto { public ushort code; public List<PGuildBase> list; }
public partial class GuildApproveMsg_31_11 : BaseProto { public ushort code; public uint guildId; }
public partial class GuildApproveListMsg_31_12 : BaseProto { public ushort code; public List<PGuildApplyMember> list; }
public partial class GuildHandleApproveMsg_31_13 : BaseProto { public ulong roleId; public bool result; public ushort code; }
public partial class GuildResignMsg_31_14 : BaseProto { public ushort code; }
public partial class GuildLogMsg_31_15 : BaseProto { public byte page; public ushort sum; public List<PGuildLog> list; }
public partial class GuildChangeInfoMsg_31_16 { public uint guildId; public string guildName; }
public partial class GuildSettingMsg_31_17 : BaseProto;
public partial class GuildSearchByIdMsg_31_20 : BaseProto { public uint code; public PGuildBase guildInfo; }
// 31_21 is read as GuildCallJoinMsg_31_21.
public partial class GuildWorshipMsg_31_21 { public uint code; }

public partial class GuildCallJoinMsg_31_21 : BaseProto
{
    /// <summary>
    /// A uint, while most guild replies use ushort for code. Shared handling should take a uint,
    /// since a ushort widens to it without a cast.
    /// </summary>
    public uint code;
    /// <summary>
    /// The player fields from here to vip, and the three chat and photo fields, recur in
    /// GuildRobberInvitationMsg_31_58, so a change in how a caller is displayed concerns both
    /// messages.
    /// </summary>
    public ulong roleId;
    public string name;
    public byte sex, job;
    public ushort lvl;
    public byte vip;
    public uint guildId;
    public string guildName, customIcon;
    public byte chatBeautify;
    public ushort photoFrame, chatBubble;
}

public partial class GuildCallJoinInfoMsg_31_22 : BaseProto { public byte remainTime; public uint fundCost; }
// 31_22 is read as GuildCallJoinInfoMsg_31_22.
public partial class GuildGetWorshipRewardMsg_31_22 { public uint code; }
public partial class GuildRentTrumpMsg_31_23 { public uint code, id; }
public partial class GuildCallOffRentMsg_31_24 { public uint code, id, reward; }
public partial class GuildRentListMsg_31_25 { public List<PTrump> rentList; }
public partial class GuildSelfRentListMsg_31_26 { public List<PTrump> rentList; }

public partial class GuildBossInfoMsg_31_27 : BaseProto
{
    /// <summary>
    /// seqId has the type that write_31_28 and write_31_29 take, so it can be passed on to ask for
    /// ranks or to open a boss. isOpen and roomFull are bytes, not bools, and need a comparison
    /// before they can serve as a condition.
    /// </summary>
    public byte seqId, isOpen, peopleNum, roomFull, enterTimes, totalEnterTimes;
    /// <summary>
    /// Together they give the share left: 250 of 1000 is a quarter. Both are integers, so 250 /
    /// 1000 gives 0 unless one is cast first, and a zero bossHpFull must be ruled out before
    /// dividing.
    /// </summary>
    public uint bossHp, bossHpFull;
}

public partial class GuildBossRankInfoMsg_31_28 : BaseProto { public byte seqId; public List<PGuildBossRank> rankList; }
public partial class GuildBossOpenMsg_31_29 : BaseProto { public ushort code; public byte seqId; }
public partial class GuildContributionMsg_31_30 : BaseProto { public uint contribution; }
public partial class GuildBossRewardMsg_31_31 : BaseProto { public ushort restEnterTimes; public uint myDamge, goldReward; }
public partial class GuildBossEndTypeMsg_31_32 : BaseProto { public byte type; }
public partial class GuildBossLoopAndTimeMsg_31_33 : BaseProto { public uint loop, restTime; }
public partial class GuildMemberJoinMsg_31_34 { public List<PGuildMember> list; }
public partial class GuildMemberLeaveMsg_31_35 { public List<ulong> list; }
public partial class GuildSkillInfoMsg_31_36 : BaseProto { public List<uint> list; }
public partial class GuildLearnSkillMsg_31_37 : BaseProto { public ushort code; public uint skillId, nextId; }
public partial class GuildDevotionInfoMsg_31_38 : BaseProto { public uint devotion, totalDevotion; }
public partial class GuildPrayInfoMsg_31_39 : BaseProto { public byte prayTimes, maxPrayTimes, pos; }
public partial class GuildPrayMsg_31_40 : BaseProto { public ushort code; public List<PGoodsSimple> goods; }
public partial class GuildMailMsg_31_41 : BaseProto { public ushort code; public byte remainTime; }
public partial class GuildSendMailTimeMsg_31_42 : BaseProto { public byte remainTime; }
public partial class GuildUpdateDevotionMsg_31_43 { public uint devotion; }
public partial class GuildOneKeyApplyMsg_31_44 : BaseProto { public ushort code; public List<uint> appliedIds; }

public partial class GuildWelfareMsg_31_45 : BaseProto
{
    /// <summary>
    /// Sent beside giftCount and giftCountMax as a value of its own, so read it rather than
    /// deriving it from them.
    /// </summary>
    public bool canGetGift;
    /// <summary>
    /// Three pairs of count and maximum. Bytes are promoted to int in arithmetic, so giftCountMax -
    /// giftCount doesn't wrap, but storing the difference in a byte needs a cast.
    /// </summary>
    public byte giftCount, giftCountMax, boxCount, boxCountMax, stockCount, stockCountMax;
    public uint salary;
}

// 31_45 is read as GuildWelfareMsg_31_45.
public partial class GuildGiftInfoMsg_31_45 { public bool canGet; public byte count, countMax; }
public partial class GuildGetGiftMsg_31_46 : BaseProto { public ushort code; public byte count; public List<PGoodsSimple> gift; }
public partial class GuildShakeInfoMsg_31_47 : BaseProto { public byte count, max, luckyNo; }

public partial class GuildShakeMsg_31_48 : BaseProto
{
    public ushort code;
    /// <summary>
    /// The reply has no max or luckyNo. Those come in GuildShakeInfoMsg_31_47, so a handler that
    /// sets roll against luckyNo must have kept that message.
    /// </summary>
    public byte count, roll;
    public uint gold;
    public List<PGoodsSimple> gift;
}

public partial class GuildLvlUpMsg_31_49 : BaseProto { public ushort code; public byte newLvl; }
public partial class GuildPresentBoxMsg_31_50 : BaseProto { public ushort code; public ulong roleId; public byte restBoxCount; }
public partial class GuildStorageMsg_31_51 : BaseProto { public List<PGuildItem> list; }
public partial class GuildAuctionMsg_31_52 : BaseProto { public ushort code; public uint id; }
public partial class GuildBoxRoleMsg_31_53 : BaseProto { public byte type, page, sum; public List<PGuildMember> list; }
public partial class GuildClearApplyListMsg_31_54 : BaseProto { public ushort code; }
public partial class GuildRobberRewardMsg_31_55 : BaseProto { public List<PGoodsSimple> list, extraReward; }
public partial class GuildRobberMapInfoMsg_31_56 : BaseProto { public uint npc; public byte num, maxNum; }
public partial class GuildRobberStateMsg_31_57 : BaseProto { public byte state; }

public partial class GuildRobberInvitationMsg_31_58 : BaseProto
{
    public ushort code;
    public ulong roleId;
    public string name;
    public byte sex, job;
    public ushort lvl;
    public byte vip;
    /// <summary>
    /// Also the argument of write_31_58; its return here shows which npc the invitation concerns.
    /// </summary>
    public uint npcId;
    public string customIcon;
    public byte chatBeautify;
    public ushort photoFrame, chatBubble;
}

public partial class GuildStorageDelMsg_31_59 : BaseProto { public ushort code; public uint id; }
public partial class GuildBuyFundMsg_31_60 : BaseProto { public ushort code; public uint fund; }
public partial class GuildMineStateMsg_31_61 : BaseProto { public byte state; public uint restTime; }
public partial class GuildMineScoreMsg_31_62 : BaseProto { public uint score; }
public partial class GuildAnimalMsg_31_63 : BaseProto { public byte lvl; public uint exp; public byte isFeed; }
// 31_63 is read as GuildAnimalMsg_31_63.
public partial class GuildMineRewardMsg_31_63 { public List<PKeyValue> reward; }
public partial class GuildFeedAnimalMsg_31_64 : BaseProto { public ushort code; }
public partial class GuildDungeonPrayMsg_31_65 : BaseProto { public ushort count; }
public partial class GuildChangeNameMsg_31_66 : BaseProto { public ushort code; }
public partial class GuildNewApplyMsg_31_67 : BaseProto;
public partial class GuildShopInfoMsg_31_68 : BaseProto { public List<PKeyValue> buyList; }
public partial class GuildShopBuyItemMsg_31_69 : BaseProto { public ushort code; public uint id, times; }

public static partial class Module_31
{
    /// <summary>
    /// The reply returns code and guildId but not the name or icon, so keep those if they are
    /// needed on success.
    /// </summary>
    public static partial ProtoStream write_31_1(string name, uint icon);
    public static partial ProtoStream write_31_2();
    /// <summary>
    /// The reply has roleId and pos but neither operation nor other, so a caller that reacts by
    /// operation must remember which one it sent.
    /// </summary>
    public static partial ProtoStream write_31_3(byte operation, ulong roleId, byte other);
    public static partial ProtoStream write_31_4();
    public static partial ProtoStream write_31_5(string announcement);
    public static partial ProtoStream write_31_6(uint guildId);
    public static partial ProtoStream write_31_7(uint guildId, byte page);
    /// <summary>
    /// page is a ushort, as in GuildOtherListMsg_31_8. mask isn't among the reply's fields, so it
    /// can't be told from the answer.
    /// </summary>
    public static partial ProtoStream write_31_8(ushort page, bool mask);
    /// <summary>
    /// Searching has a command for each key, with different reply shapes: this one and write_31_10
    /// yield a list, write_31_20 a single guildInfo.
    /// </summary>
    public static partial ProtoStream write_31_9(string guildName);
    public static partial ProtoStream write_31_10(string ownerName);
    public static partial ProtoStream write_31_11(uint guildId);
    public static partial ProtoStream write_31_12();
    /// <summary>
    /// roleId and result both come back beside code, so the handler can find the applicant in the
    /// list from write_31_12 without stored state.
    /// </summary>
    public static partial ProtoStream write_31_13(ulong roleId, bool result);
    public static partial ProtoStream write_31_14();
    public static partial ProtoStream write_31_15(byte page);
    /// <summary>
    /// GuildSettingMsg_31_17 has no fields, so it reports neither the stored values nor a refusal.
    /// Both settings can be read again through write_31_6, in other.
    /// </summary>
    public static partial ProtoStream write_31_17(byte lvlLimit, byte autoAcceptStudent);
    public static partial ProtoStream write_31_20(uint guildId);
    /// <summary>
    /// Takes no arguments; the player and guild shown in the invitation come with the reply. The
    /// related remainTime and fundCost are fetched by write_31_22.
    /// </summary>
    public static partial ProtoStream write_31_21();
    public static partial ProtoStream write_31_22();
    public static partial ProtoStream write_31_27();
    public static partial ProtoStream write_31_28(byte seqId);
    public static partial ProtoStream write_31_29(byte seqId);
    public static partial ProtoStream write_31_30();
    public static partial ProtoStream write_31_36();
    public static partial ProtoStream write_31_37(uint skillId);
    public static partial ProtoStream write_31_38();
    public static partial ProtoStream write_31_39();
    /// <summary>
    /// The reply holds code and goods, without type or the pray counts; those counts come from
    /// write_31_39.
    /// </summary>
    public static partial ProtoStream write_31_40(byte type);
    /// <summary>
    /// The reply's remainTime has the same name and type as the one write_31_42 fetches, so a
    /// change to one handler usually concerns the other.
    /// </summary>
    public static partial ProtoStream write_31_41(string content);
    public static partial ProtoStream write_31_42();
    /// <summary>
    /// Sends several guild ids in one request. The reply has a single code for the batch, so go by
    /// its appliedIds, not by the ids sent, to see which guilds it names.
    /// </summary>
    public static partial ProtoStream write_31_44(List<uint> ids);
    public static partial ProtoStream write_31_45();
    public static partial ProtoStream write_31_46();
    public static partial ProtoStream write_31_47();
    public static partial ProtoStream write_31_48();
    /// <summary>
    /// newLvl in the reply is a byte while PGuildBase.lvl is a ushort, so it can be stored there
    /// without a cast.
    /// </summary>
    public static partial ProtoStream write_31_49();
    public static partial ProtoStream write_31_50(ulong roleId);
    public static partial ProtoStream write_31_51();
    /// <summary>
    /// id and price match the types of PGuildItem.id and PGuildItem.auctionPrice. The reply returns
    /// code and id only, so keep the price if it must be shown.
    /// </summary>
    public static partial ProtoStream write_31_52(uint id, uint price);
    /// <summary>
    /// type and page return in the reply with sum, so answers can be told apart when several
    /// requests are open.
    /// </summary>
    public static partial ProtoStream write_31_53(byte type, byte page);
    public static partial ProtoStream write_31_54();
    public static partial ProtoStream write_31_56(uint npc);
    public static partial ProtoStream write_31_58(uint npcId);
    public static partial ProtoStream write_31_59(uint id);
    public static partial ProtoStream write_31_60();
    public static partial ProtoStream write_31_63();
    /// <summary>
    /// GuildFeedAnimalMsg_31_64 has just a code; lvl, exp and isFeed are found in
    /// GuildAnimalMsg_31_63.
    /// </summary>
    public static partial ProtoStream write_31_64(byte type);
    public static partial ProtoStream write_31_65();
    public static partial ProtoStream write_31_66(string name);
    public static partial ProtoStream write_31_68();
    /// <summary>
    /// No quantity is passed. The reply gives code, id and times for one item, whereas write_31_68
    /// fetches the entire buyList.
    /// </summary>
    public static partial ProtoStream write_31_69(uint id);
}

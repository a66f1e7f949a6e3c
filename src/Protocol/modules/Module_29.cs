/*
 * Declares the gift and activity messages of module 29 and the static writers that build its
 * outgoing streams. A message and a writer with the same number form one exchange. Often one
 * number brings a list and another claims from it, using an id, index or day found in that list,
 * so the list has to arrive first. Messages 29_15, 29_31, 29_33, 29_35, 29_54, 29_58, 29_65,
 * 29_67, 29_92, 29_104 and 29_110 have no writer among the methods below. Several of them bring
 * changed values for records that a fuller message delivered.
 */
namespace Proto;

// Module 29: gifts and activities

public partial class GiftLoginGiftStatusMsg_29_0 : BaseProto { public byte day; public List<byte> status; }
public partial class GiftGetLoginGiftMsg_29_1 : BaseProto { public ushort code; public byte day; }
public partial class GiftGetMsg_29_2 : BaseProto { public ushort code, type; public List<PGoodsSimple> goods; }
public partial class GiftSignInfoMsg_29_3 : BaseProto { public byte times, status, isPay; }
public partial class GiftGetSignRewardMsg_29_4 : BaseProto { public ushort code; }
public partial class GiftOnlineGiftMsg_29_5 : BaseProto { public ushort remainTime; public byte type; public List<byte> list; }
public partial class GiftGetOnlineGiftMsg_29_6 : BaseProto { public ushort code; public byte type; }
public partial class GiftLevelGiftMsg_29_7 : BaseProto { public List<byte> typeList; }
public partial class GiftGetLevelGiftMsg_29_8 : BaseProto { public ushort code; public byte type; }
// 29_9 is read as GiftVipPayInfoMsg_29_9.
public partial class GiftFirstPayInfoMsg_29_9 { public byte type; }
public partial class GiftVipPayInfoMsg_29_9 : BaseProto { public byte firstPayState; public List<byte> vipIds; }
// 29_10 is read as GiftGetVipPayRewardMsg_29_10.
public partial class GiftGetFirstPayMsg_29_10 { public ushort code; }
public partial class GiftGetVipPayRewardMsg_29_10 : BaseProto { public byte type; public ushort code; }
public partial class GiftInvestmentPlanInfoMsg_29_11 : BaseProto { public bool isUpdate; public List<PInvestment> info; }
public partial class GiftBuyInvestmentPlanMsg_29_12 : BaseProto { public ushort code; }
public partial class GiftGetInvestmentPlanRewardMsg_29_13 : BaseProto { public ushort id, code; }
public partial class GiftPayActivityInfoMsg_29_14 : BaseProto { public List<PPayActivityInfo> info; }
public partial class GiftUpdatePayActivityInfoMsg_29_15 : BaseProto { public List<PPayActivityUpdate> info; }
public partial class GiftGetPayActivityRewardMsg_29_16 : BaseProto { public ushort code; public uint id; public byte index; }
public partial class GiftIsTestModeMsg_29_20 : BaseProto { public bool status; }
public partial class GiftSuperGiftInfoMsg_29_30 : BaseProto { public List<PSuperGift> info; }
public partial class GiftUpdateSuperGiftInfoMsg_29_31 : BaseProto { public uint id; public byte index, count, state; }
public partial class GiftGetSuperGiftRewardMsg_29_32 : BaseProto { public ushort code; public uint id; public byte index; }
public partial class GiftUpdateSuperGiftLimitMsg_29_33 : BaseProto { public List<PSuperGiftLimit> data; }
public partial class GiftLuckyRouletteInfoMsg_29_34 : BaseProto { public List<PLuckyRoulette> info; }
public partial class GiftLuckyRouletteUpdateMsg_29_35 : BaseProto { public List<PLuckyRouletteUpdate> info; }

public partial class GiftLuckyRouletteOpenMsg_29_36 : BaseProto
{
    public ushort code;
    /// <summary>
    /// id is the roulette that write_29_36 was given; goodsid with num and showid with shownum are
    /// two separate pairs, so do not take one for the other.
    /// </summary>
    public uint id, goodsid, num, showid, shownum;
}

public partial class GiftFbShareMsg_29_37 : BaseProto { public ushort code; public List<PGoodsSimple> goodsList; }
public partial class GiftLuckyRouletteOpenTenMsg_29_38 : BaseProto { public ushort code; public List<PGoodsSimple> goodsList; }

public partial class GiftQqInviteFriendMsg_29_39 : BaseProto
{
    public ushort code;
    public List<PGoodsSimple> goodsList;
    public string content;
}

public partial class GiftActivityNoticeMsg_29_40 : BaseProto { public byte type; public List<PActivityNotice> info; }
public partial class GiftFightpointGiftMsg_29_41 : BaseProto { public List<uint> list; }
public partial class GiftGetFightpointGiftMsg_29_42 : BaseProto { public ushort code; public uint type; }
public partial class GiftLoginActivityMsg_29_43 : BaseProto { public List<PLoginActivity> info; }

public partial class GiftGetLoginActivityMsg_29_44 : BaseProto
{
    public ushort code;
    public uint id;
    public byte day;
    public uint restTime;
}

public partial class GiftLuckyRouletteLogMsg_29_45 : BaseProto { public uint id; public List<PLuckyRouletteLog> log; }
public partial class GiftSdkBindRewardMsg_29_46 : BaseProto { public ushort code; public byte rewardState; }
public partial class GiftFbShareStatusMsg_29_47 : BaseProto { public bool status; }
public partial class GiftFbInviteFriendMsg_29_48 : BaseProto { public ushort code; public List<string> fbUidList; }

public partial class GiftFbInviteGoodsInfoMsg_29_49 : BaseProto
{
    public List<PFbInviteGoods> inviteGoodsList;
    /// <summary>
    /// One count for the whole list, while each entry of inviteGoodsList has its own state.
    /// </summary>
    public ushort hasInviteCount;
}

public partial class GiftGetFbInviteRewardMsg_29_50 : BaseProto { public ushort code, id; }
public partial class GiftPayRankInfoMsg_29_51 : BaseProto { public List<PPayRankActivity> list; }

public partial class GiftFiveStarInfoMsg_29_52 : BaseProto
{
    public string url;
    /// <summary>
    /// GiftFiveStarClickMsg_29_53 carries the same byte, so a click can refresh it without asking
    /// for 29_52 again.
    /// </summary>
    public byte state;
    public List<PGoodsSimple> reward;
}

public partial class GiftFiveStarClickMsg_29_53 : BaseProto { public byte state; }
public partial class GiftLoginSumDaysInfoMsg_29_54 : BaseProto { public uint sum, lastRewardId; }
public partial class GiftGetSumDaysRewardMsg_29_55 : BaseProto { public ushort code; public uint lastRewardId; }
public partial class GiftCostReturnGiftMsg_29_56 : BaseProto { public List<PCostReturnGift> list; }
public partial class GiftGetCostReturnGiftMsg_29_57 : BaseProto { public ushort code; public uint id; public byte pos; }
public partial class GiftCostReturnGiftUpdateMsg_29_58 : BaseProto { public List<PCostReturnUpdate> list; }
public partial class GiftReturnLandingActivityMsg_29_59 : BaseProto { public List<PReturnLandingActivity> list; }

public partial class GiftGetReturnLandingActivityRewardMsg_29_60 : BaseProto
{
    public ushort code;
    public uint id;
    public byte day, type;
}

public partial class GiftReturnLandingActivityUpdateMsg_29_61 : BaseProto { public List<PReturnLandingActivityUpdate> list; }
public partial class GiftSpiltDownloadRewardMsg_29_62 : BaseProto { public ushort code; public bool rewardState; }

public partial class GiftSevenDayAchieveMsg_29_63 : BaseProto
{
    public ushort openDays;
    public List<PAchieve> list;
    public List<PSevenDayDailyReward> dailyReward;
}

public partial class GiftGetSevenDayRewardMsg_29_64 : BaseProto { public ushort code, id; }

public partial class GiftSevenDayUpdateMsg_29_65 : BaseProto
{
    /// <summary>
    /// The pair type and subtype finds the PAchieve entry to change; type alone is not enough,
    /// since an entry carries both.
    /// </summary>
    public byte type, subtype;
    public uint n;
    /// <summary>
    /// PAchieve has a doneList beside its doList, but this update brings doList alone, so a kept
    /// doneList is not refreshed by it.
    /// </summary>
    public List<uint> doList;
}

public partial class GiftGetSevenDayDailyRewardMsg_29_66 : BaseProto { public ushort code; public byte days; }

public partial class GiftSevenDayDailyRewardUpdateMsg_29_67 : BaseProto
{
    /// <summary>
    /// Finds the PSevenDayDailyReward with the same day. That record also has a max, which is not
    /// sent here, so keep the value from GiftSevenDayAchieveMsg_29_63.
    /// </summary>
    public byte day;
    public uint n;
    public byte rewardState;
}

public partial class GiftCornucopiaInfoMsg_29_70 : BaseProto { public List<PGiftCornucopiaInfo> list; }
public partial class GiftCornucopiaRewardMsg_29_71 : BaseProto { public ushort code; public uint id, index; }
public partial class GiftHundredInfoMsg_29_72 : BaseProto { public List<PHundredGift> list; }
public partial class GiftBuyHundredMsg_29_73 : BaseProto { public ushort code; public uint id; }
public partial class GiftRechargeGiftMsg_29_74 : BaseProto { public List<PRechargeGift> list; }

public partial class GiftRechargeGiftRewardMsg_29_75 : BaseProto
{
    public ushort code;
    public uint id;
    public byte type;
    public uint index;
}

public partial class GiftInitalChargeMsg_29_76 : BaseProto { public List<byte> active, done; }
public partial class GiftInitalChargeRewardMsg_29_77 : BaseProto { public ushort code; public byte id; }
public partial class GiftRechargeInfoMsg_29_85 : BaseProto { public uint value, time; public List<PGiftRecharge> list; }
public partial class GiftRechargeRewardMsg_29_86 : BaseProto { public ushort code, id; }
public partial class GiftChapterRewardInfoMsg_29_90 : BaseProto { public List<PChapterReward> list; }
public partial class GiftGetChapterRewardMsg_29_91 : BaseProto { public ushort code, id; }
public partial class GiftChapterRewardUpdateMsg_29_92 : BaseProto { public byte id; public uint cur; public byte state; }
public partial class GiftGambleInfoMsg_29_93 : BaseProto { public List<PGamble> list; }

public partial class GiftDoGambleMsg_29_94 : BaseProto
{
    public ushort code;
    public uint id;
    /// <summary>
    /// Bare uints, while goodsList below holds PGoodsSimple entries; the two lists need different
    /// handling.
    /// </summary>
    public List<uint> reward;
    public List<PGambleLog> log;
    public List<PGoodsSimple> goodsList;
}

public partial class GiftGambleRewardStorageMsg_29_95 : BaseProto { public uint id; public List<uint> list; }
public partial class GiftLotteryBasicInfoMsg_29_96 : BaseProto { public List<PLottery> list; }

public partial class GiftLotteryDrawInfoMsg_29_97 : BaseProto
{
    public uint id, remainDrawTimes, drawTimes, myDrawTimes;
    public List<uint> myNumList;
    public List<PLotteryHistoryLog> historyLog;
    public List<PLotteryDrawLog> drawLog;
}

public partial class GiftLotteryDrawMsg_29_98 : BaseProto { public ushort code; }

public partial class GiftLotteryJoinInfoMsg_29_99 : BaseProto
{
    public ushort code;
    public uint id;
    /// <summary>
    /// The log comes a page at a time. maxPage bounds what to pass to write_29_99, whose page is a
    /// byte as well.
    /// </summary>
    public byte page, maxPage;
    public List<PLotteryDrawLog> drawLog;
}

public partial class GiftHolidayTaskMsg_29_100 : BaseProto { public List<PHolidayTask> list; }
public partial class GiftHolidayTaskRewardMsg_29_101 : BaseProto { public ushort code; public uint id; public byte index; }
public partial class GiftDailyGiftMsg_29_102 : BaseProto { public List<PDailyGiftItem> list; }
public partial class GiftStormDayMsg_29_103 : BaseProto { public List<PStormDay> list; }
public partial class GiftZeroIconMsg_29_104 : BaseProto { public bool isShow; }
public partial class GiftZeroInfoMsg_29_105 : BaseProto { public ushort code; public List<PZeroGift> giftInfo; }
public partial class GiftZeroRewardInfoMsg_29_106 : BaseProto { public ushort code, id; public List<PZeroReturn> returnInfo; }
public partial class GiftZeroBuyMsg_29_107 : BaseProto { public ushort code, id; }
public partial class GiftZeroGetActiveRewardMsg_29_108 : BaseProto { public ushort code, id; }
public partial class GiftZeroGetReturnRewardMsg_29_109 : BaseProto { public ushort code, id; public byte day; }
public partial class GiftRechargeBuyInfoMsg_29_110 : BaseProto { public List<PKeyValue> list; }
public partial class GiftRechargeBuyBuyMsg_29_114 : BaseProto { public ushort code; }
public partial class GiftLuckyCatInfoMsg_29_120 : BaseProto { public List<PLuckyCat> list; }
public partial class GiftDrawLuckyCatMsg_29_121 : BaseProto { public ushort code; public uint id, times, rate, goodsId, num; }
public partial class GiftLuckyCatLogMsg_29_122 : BaseProto { public uint id; public List<PLuckyCatLog> list; }

public static partial class Module_29
{
    /// <summary>
    /// Each of these partial methods returns a value, so C# demands an implementation with the same
    /// signature. Change a name or parameter type in both places, or the build fails.
    /// </summary>
    public static partial ProtoStream write_29_0();
    public static partial ProtoStream write_29_1(byte day);
    /// <summary>
    /// card goes out with the type, and GiftGetMsg_29_2 returns the type and the goods next to the
    /// code.
    /// </summary>
    public static partial ProtoStream write_29_2(ushort type, string card);
    public static partial ProtoStream write_29_3();
    public static partial ProtoStream write_29_4();
    public static partial ProtoStream write_29_5();
    public static partial ProtoStream write_29_6(byte type);
    public static partial ProtoStream write_29_7();
    public static partial ProtoStream write_29_8(byte type);
    /// <summary>
    /// What comes back is read as GiftVipPayInfoMsg_29_9, so a handler gets firstPayState and
    /// vipIds, not the single type of GiftFirstPayInfoMsg_29_9.
    /// </summary>
    public static partial ProtoStream write_29_9();
    /// <summary>
    /// Read back as GiftGetVipPayRewardMsg_29_10, which has a type beside the code, so a handler
    /// can tell which reward the code is about.
    /// </summary>
    public static partial ProtoStream write_29_10(byte type);
    public static partial ProtoStream write_29_11();
    /// <summary>
    /// The message of this number has only a code, unlike 29_13, which has the id too. A caller
    /// that needs the plan afterwards must remember the id it sent.
    /// </summary>
    public static partial ProtoStream write_29_12(ushort id);
    public static partial ProtoStream write_29_13(ushort id);
    public static partial ProtoStream write_29_14();
    /// <summary>
    /// Takes PPayActivityInfo.id and PPayData.index. Both are needed, as each activity has its own
    /// data list and an index says nothing without it.
    /// </summary>
    public static partial ProtoStream write_29_16(uint id, byte index);
    public static partial ProtoStream write_29_20();
    public static partial ProtoStream write_29_30();
    /// <summary>
    /// Works like write_29_16, with PSuperGift.id and PSuperGiftData.index.
    /// </summary>
    public static partial ProtoStream write_29_32(uint id, byte index);
    public static partial ProtoStream write_29_34();
    public static partial ProtoStream write_29_36(uint id);
    public static partial ProtoStream write_29_37(byte type);
    /// <summary>
    /// Takes a roulette id as write_29_36 does, but its message returns a goods list and no id, so
    /// the caller must remember which roulette it asked for.
    /// </summary>
    public static partial ProtoStream write_29_38(uint id);
    public static partial ProtoStream write_29_39();
    public static partial ProtoStream write_29_40(byte type);
    public static partial ProtoStream write_29_41();
    /// <summary>
    /// type is a uint, like the elements of GiftFightpointGiftMsg_29_41.list, whereas the online
    /// and level gifts use a byte.
    /// </summary>
    public static partial ProtoStream write_29_42(uint type);
    public static partial ProtoStream write_29_43();
    /// <summary>
    /// Picks one PLoginActivityState by activity id and day. The message has both of them and a
    /// restTime, so the kept PLoginActivity can be found and refreshed from it.
    /// </summary>
    public static partial ProtoStream write_29_44(uint id, byte day);
    public static partial ProtoStream write_29_45(uint id);
    public static partial ProtoStream write_29_46(uint id);
    public static partial ProtoStream write_29_47();
    /// <summary>
    /// Takes all the ids in one call; the message has an fbUidList of its own beside the code.
    /// </summary>
    public static partial ProtoStream write_29_48(List<string> fbUidList);
    public static partial ProtoStream write_29_49();
    /// <summary>
    /// A ushort, the type of PFbInviteGoods.id.
    /// </summary>
    public static partial ProtoStream write_29_50(ushort id);
    public static partial ProtoStream write_29_51();
    public static partial ProtoStream write_29_52();
    public static partial ProtoStream write_29_53();
    /// <summary>
    /// Takes no argument, so the caller cannot choose a reward; lastRewardId in the message tells
    /// how far the claims have come.
    /// </summary>
    public static partial ProtoStream write_29_55();
    public static partial ProtoStream write_29_56();
    public static partial ProtoStream write_29_57(uint id, byte pos);
    public static partial ProtoStream write_29_59();
    /// <summary>
    /// A day has a landing reward and a pay reward, so id and day alone do not name one; type is
    /// sent as well and comes back in the message.
    /// </summary>
    public static partial ProtoStream write_29_60(uint id, byte day, byte type);
    /// <summary>
    /// Unlike the updates 29_58 and 29_65, this one has a writer, so the states can also be asked
    /// for.
    /// </summary>
    public static partial ProtoStream write_29_61();
    public static partial ProtoStream write_29_62(uint id);
    public static partial ProtoStream write_29_63();
    /// <summary>
    /// PAchieve has no id field, and the elements of its lists are uint, which need a cast to be
    /// passed here.
    /// </summary>
    public static partial ProtoStream write_29_64(ushort id);
    /// <summary>
    /// The argument is called days, but it has the type of PSevenDayDailyReward.day and names a
    /// single entry.
    /// </summary>
    public static partial ProtoStream write_29_66(byte days);
    public static partial ProtoStream write_29_70();
    /// <summary>
    /// index is a uint here, as PKeyList.key and the elements of indexGet are, not a byte as in
    /// write_29_16.
    /// </summary>
    public static partial ProtoStream write_29_71(uint id, uint index);
    public static partial ProtoStream write_29_72();
    public static partial ProtoStream write_29_73(uint id);
    public static partial ProtoStream write_29_74();
    /// <summary>
    /// PRechargeGiftIndex entries are grouped by day, yet no day is sent: within the gift and type,
    /// index is all that marks the entry.
    /// </summary>
    public static partial ProtoStream write_29_75(uint id, byte type, uint index);
    public static partial ProtoStream write_29_76();
    /// <summary>
    /// A byte, like the elements of active and done in GiftInitalChargeMsg_29_76.
    /// </summary>
    public static partial ProtoStream write_29_77(byte id);
    public static partial ProtoStream write_29_85();
    public static partial ProtoStream write_29_86(ushort id);
    public static partial ProtoStream write_29_90();
    /// <summary>
    /// PChapterReward.id is a byte and widens to this ushort without a cast; going back from the
    /// message's id to that byte needs one.
    /// </summary>
    public static partial ProtoStream write_29_91(ushort id);
    public static partial ProtoStream write_29_93();
    /// <summary>
    /// Sends the id alone. price and moneyType stay in the PGamble record, so any check of them by
    /// the caller has to use that record.
    /// </summary>
    public static partial ProtoStream write_29_94(uint id);
    public static partial ProtoStream write_29_95(uint id);
    public static partial ProtoStream write_29_96();
    /// <summary>
    /// The draw details are kept per lottery: take the id from a PLottery in
    /// GiftLotteryBasicInfoMsg_29_96.
    /// </summary>
    public static partial ProtoStream write_29_97(uint id);
    /// <summary>
    /// times is a byte, while remainDrawTimes in 29_97 is a uint, so limit the value before
    /// casting: 300 would become 44 in an unchecked cast. The message has only a code; the counts
    /// and numbers are in 29_97.
    /// </summary>
    public static partial ProtoStream write_29_98(uint id, byte times);
    public static partial ProtoStream write_29_99(uint id, byte page);
    public static partial ProtoStream write_29_100();
    public static partial ProtoStream write_29_101(uint id, byte index);
    public static partial ProtoStream write_29_102();
    public static partial ProtoStream write_29_103();
    /// <summary>
    /// GiftZeroInfoMsg_29_105 has a code beside its list, so a handler should look at the code
    /// before using giftInfo.
    /// </summary>
    public static partial ProtoStream write_29_105();
    /// <summary>
    /// Asks about one PZeroGift by its id; the message lists that gift's return as PZeroReturn
    /// entries, one day in each.
    /// </summary>
    public static partial ProtoStream write_29_106(ushort id);
    public static partial ProtoStream write_29_107(ushort id);
    public static partial ProtoStream write_29_108(ushort id);
    /// <summary>
    /// Both parameters are wider than the fields they come from: PZeroGift.id is a ushort and
    /// PZeroReturn.day a byte, and both widen without a cast.
    /// </summary>
    public static partial ProtoStream write_29_109(uint id, ushort day);
    public static partial ProtoStream write_29_111();
    /// <summary>
    /// This and write_29_113 take a byte id but write_29_114 takes a uint, so a uint variable fits
    /// only the last without a cast.
    /// </summary>
    public static partial ProtoStream write_29_112(byte id);
    public static partial ProtoStream write_29_113(byte id);
    public static partial ProtoStream write_29_114(uint id);
    public static partial ProtoStream write_29_120();
    /// <summary>
    /// The message returns id, times, rate and goods but not the price, so a caller that needs the
    /// price later must keep it.
    /// </summary>
    public static partial ProtoStream write_29_121(uint id, uint price);
    public static partial ProtoStream write_29_122(uint id);
    public static partial ProtoStream write_29_123();
    public static partial ProtoStream write_29_124();
    /// <summary>
    /// count is a uint, so it is not held to 255 as times is in write_29_98.
    /// </summary>
    public static partial ProtoStream write_29_125(uint id, byte index, uint count);
}

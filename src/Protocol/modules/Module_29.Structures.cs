/*
 * Holds the records that module 29's gift and activity messages carry in their lists. A typical
 * activity record has an id, a time span and a list of stages or rewards. Smaller records such as
 * PPayActivityUpdate and PCostReturnUpdate repeat the id with only the values that change, so a
 * receiver finds the kept record by id and then the stage by index, pos or day. Field widths
 * differ between some of these pairs, so check both types before copying a value.
 */
namespace PCustomDataType;

// Module 29: what its messages carry

public partial class PPayActivityInfo : BaseProto
{
    public uint id;
    public byte type;
    /// <summary>
    /// Wider than the uint PPayActivityUpdate.value, which therefore can be stored here without a
    /// cast.
    /// </summary>
    public ulong value;
    public uint startTime, endTime;
    public string tag, desc;
    /// <summary>
    /// PPayIndexState repeats index, state and times of these entries, so an update is matched by
    /// index within the activity; value, reward and limitTimes stay as first received.
    /// </summary>
    public List<PPayData> data;
    public byte mergeGroup;
    public bool isAllPayWay;
}

public partial class PPayData : BaseProto
{
    public byte index;
    public uint value;
    public byte state;
    public List<PGoodsSimple> reward;
    public uint times, limitTimes;
}

public partial class PPayActivityUpdate : BaseProto { public uint id, value; public List<PPayIndexState> state; }
public partial class PPayIndexState : BaseProto { public byte index, state; public uint times; }

public partial class PSuperGift : BaseProto
{
    public uint id;
    public byte type;
    public uint startTime, endTime;
    public string tag, desc, subdesc;
    public List<PSuperGiftData> data;
}

public partial class PSuperGiftData : BaseProto
{
    public byte index;
    public uint value;
    /// <summary>
    /// These change through two routes, both keyed by gift id and index:
    /// GiftUpdateSuperGiftInfoMsg_29_31 brings count and state, and PSuperGiftLimit brings vip and
    /// limit.
    /// </summary>
    public byte vip, count, limit, state;
    public List<PGoodsSimple> reward;
}

public partial class PSuperGiftLimit : BaseProto { public uint id; public byte index, vip, limit; }
public partial class PActivityNotice : BaseProto { public ushort order; public string tag, title, content; }
public partial class PFbInviteGoods : BaseProto { public ushort id; public List<PGoodsSimple> goodsList; public byte state; }

public partial class PPayRankActivity : BaseProto
{
    public uint id;
    public byte type;
    public ulong myDiam;
    public string name;
    public uint startTime, endTime;
    public string desc;
    public uint minPay;
    public List<PPayRankRole> list;
}

public partial class PPayRankRole : BaseProto
{
    public byte rank;
    /// <summary>
    /// This id is a ulong, unlike the uint id of the PPayRankActivity that holds the list, so the
    /// two must not be mixed up in lookups.
    /// </summary>
    public ulong payDiam, id;
    public ushort lvl;
    public byte job;
    public string name;
    public ushort serverId;
    public List<PGoodsSimple> reward;
    public uint addMin;
    public List<PGoodsSimple> addReward;
}

public partial class PCostReturnGift : BaseProto
{
    public uint id;
    public string tag, desc;
    public uint startTime, endTime;
    public List<PCostReturnGoods> list;
}

public partial class PCostReturnGoods : BaseProto
{
    /// <summary>
    /// Names one entry within its gift: write_29_57 sends pos with the gift's id, and
    /// PCostReturnUpdate uses the same pair to bring a new rewardNum.
    /// </summary>
    public byte pos;
    public uint costId, costNum, returnId, returnNum, rewardNum;
}

public partial class PCostReturnUpdate : BaseProto { public uint id; public byte pos; public uint rewardNum; }

public partial class PReturnLandingActivity : BaseProto
{
    /// <summary>
    /// A uint here but a ushort in PReturnLandingActivityUpdate. Comparing them with == widens the
    /// ushort, but boxed values of the two types are never equal, even for the same number.
    /// </summary>
    public uint id;
    public string title, desc;
    public uint startTime, endTime, leaveTime;
    public ushort leaveLvl;
    public List<PReturnLandingActivityReward> list;
}

public partial class PReturnLandingActivityReward : BaseProto
{
    /// <summary>
    /// Each day has two rewards with separate states: landStatus beside landingReward, payStatus
    /// beside payReward. PReturnLandingActivityUpdate brings both states for one day together.
    /// </summary>
    public byte day, landStatus;
    public List<PGoodsSimple> landingReward;
    public byte payStatus;
    public List<PGoodsSimple> payReward;
}

public partial class PReturnLandingActivityUpdate : BaseProto { public ushort id; public byte day, landStatus, payStatus; }
public partial class PAchieve : BaseProto { public byte type, subtype; public uint n; public List<uint> doList, doneList; }
public partial class PSevenDayDailyReward : BaseProto { public byte day; public uint n, max; public byte state; }

public partial class PRechargeGift : BaseProto
{
    public uint id;
    public byte type;
    public uint sum, startTime, endTime;
    /// <summary>
    /// Rewards lie two levels down: each PRechargeGiftDay has its own list of PRechargeGiftIndex,
    /// so a search by index must go through the days.
    /// </summary>
    public List<PRechargeGiftDay> list;
}

public partial class PRechargeGiftDay : BaseProto { public byte day; public List<PRechargeGiftIndex> list; }

public partial class PRechargeGiftIndex : BaseProto
{
    public uint index, value;
    public byte state;
    public List<PKeyValue> reward;
}

public partial class PChapterReward : BaseProto { public byte id; public uint cur, max; public byte state; }

public partial class PDailyGiftItem : BaseProto
{
    /// <summary>
    /// The record has no id or index, so an entry can be told from its neighbours only by its
    /// contents or its place in the list.
    /// </summary>
    public uint val;
    public List<PGoodsSimple> reward;
    public string desc;
    public byte state;
}

public partial class PStormDay : BaseProto
{
    public uint id;
    public string name;
    public byte type;
    public uint value, skipId, time;
}

public partial class PZeroGift : BaseProto
{
    public ushort id;
    public List<PGoodsSimple> zeroReward, returnReward;
    public uint remianTime;
    /// <summary>
    /// Belongs to the gift as a whole; the days of its return have their own state in PZeroReturn.
    /// </summary>
    public byte state;
}

public partial class PZeroReturn : BaseProto { public byte day; public uint goodsId, num; public byte state; }

public partial class PGamble : BaseProto
{
    public uint id;
    public byte type, moneyType;
    public uint price, expire;
    /// <summary>
    /// Bare uints, as in GiftDoGambleMsg_29_94.reward, whereas the log entries hold PGoodsSimple.
    /// </summary>
    public List<uint> treasureReward, lastReward;
    public List<PGambleLog> log;
}

public partial class PGambleLog : BaseProto { public string name; public List<PGoodsSimple> list; }

public partial class PGiftCornucopiaInfo : BaseProto
{
    public uint id, value;
    /// <summary>
    /// Each entry's list is flat and must be read two elements at a time: 101, 5, 102, 1 means five
    /// of item 101 and one of item 102. An even length is needed for that to work.
    /// </summary>
    public List<PKeyList> indexList;
    public List<uint> indexGet;
    public uint time, back;
    public List<PKeyValue> task;
}

public partial class PKeyList : BaseProto
{
    public uint key;
    /// <summary>Item ids and counts in turn.</summary>
    public List<uint> list;
}

public partial class PGiftRecharge : BaseProto { public ushort id; public uint need; public byte state; }

public partial class PHolidayTask : BaseProto
{
    public uint id, time, point;
    public List<PHolidayTaskReward> list;
    public List<PKeyValue> taskList;
}

public partial class PHolidayTaskReward : BaseProto
{
    /// <summary>
    /// Sent by write_29_101 with the PHolidayTask id, since the index only counts within one task.
    /// </summary>
    public byte index;
    public uint needPoint;
    public byte state;
    public List<PKeyValue> list;
}

public partial class PHundredGift : BaseProto
{
    public uint id, startTime, endTime, price;
    public byte modelType;
    /// <summary>One for each job.</summary>
    public List<uint> model;
    public List<PGoodsSimple> reward;
    public string words1, words2, words3;
}

public partial class PInvestment : BaseProto { public ushort id, n; public byte state; }

public partial class PLoginActivity : BaseProto
{
    public uint id;
    public string title, desc;
    public uint startTime, endTime;
    public List<PLoginActivityState> status;
    public byte type;
    public uint restTime;
}

public partial class PLoginActivityState : BaseProto { public byte day, state; public List<PGoodsSimple> reward; }

public partial class PLottery : BaseProto
{
    public uint id;
    public byte type;
    public uint expire;
    /// <summary>
    /// A single pair, so the lottery has one kind of cost, where the rewards are lists of pairs.
    /// </summary>
    public PKeyValue cost;
    public List<PKeyValue> drawReward, finalReward;
    public List<PLotteryModel> model;
}

public partial class PLotteryModel : BaseProto
{
    /// <summary>
    /// Settles how the id list below is read: only wings and fashion have an id for each job, so
    /// indexing by job for another type runs past a one-element list.
    /// </summary>
    public byte type;
    /// <summary>For wings and fashion one id for each job, else a single id.</summary>
    public List<uint> list;
    public uint rate;
    /// <summary>
    /// Byte elements, so each value lies between 0 and 255.
    /// </summary>
    public List<byte> angle;
    public uint high;
}

public partial class PLotteryDrawLog : BaseProto
{
    /// <summary>
    /// A ulong, unlike the uint ids of PLottery and PLotteryHistoryLog, so it cannot be stored in
    /// their type without a cast.
    /// </summary>
    public ulong id;
    public string name;
    public byte job;
    public uint servId;
    public string customIcon;
    public uint num;
}

public partial class PLotteryHistoryLog : BaseProto { public uint id; public string name; public uint luckyNum; }

public partial class PLuckyCat : BaseProto
{
    public uint id, startTime, endTime, times, sumTimes;
    public List<uint> priceList;
    public List<PKeyValue> rewardList;
}

public partial class PLuckyCatLog : BaseProto
{
    public string name;
    public uint price;
    /// <summary>Multiplier in ten-thousandths.</summary>
    public uint rate;
    /// <summary>
    /// The rate above is scaled: 15000 means 1.5 times. Dividing it by 10000 as a uint gives 1, so
    /// convert to a fractional type first.
    /// </summary>
    public uint goodsId, num;
}

public partial class PLuckyRoulette : BaseProto
{
    public uint id;
    public byte type;
    public string name, desc, sweetPrompt;
    /// <summary>
    /// count and sum, like free below, come again in PLuckyRouletteUpdate under the same id, so
    /// they can be refreshed without a new full record.
    /// </summary>
    public uint startTime, endTime, count, sum;
    public ushort price;
    public uint free, limit;
    public List<PGoodsSimple> reward;
}

public partial class PLuckyRouletteLog : BaseProto { public string name; public uint goodsId, num; }
public partial class PLuckyRouletteUpdate : BaseProto { public uint id, count, sum, free; }

/*
 * Record types that the module 79 messages nest in their lists: divination items and logs, and the
 * roulette state with its prices, counters and winners. Log multipliers are whole numbers in
 * ten-thousandths, so 15000 means 1.5 and an integer division by 10000 would lose the half.
 */
namespace PCustomDataType;

// Module 79: what its messages carry

public partial class PDivineItem : BaseProto
{
    /// <summary>Board position at which the card was turned; 0 while it is face down.</summary>
    public byte pos;
    public uint goodsId, num;
    public byte bind;
}

public partial class PDivineLog : BaseProto { public string roleName; public uint goodsId, num; }
public partial class PGoldRoulettePrice : BaseProto { public uint basePrice, delta, max; }

public partial class PGoldRouletteLog : BaseProto
{
    public string roleName;
    public uint goodsId;
    /// <summary>Multiplier in ten-thousandths.</summary>
    public uint multi;
    public uint num;
}

public partial class PGoldRouletteTimes : BaseProto { public uint id; public ushort freeTimes, firstTimes, times; }

public partial class PGoldRoulette : BaseProto
{
    /// <summary>
    /// PGoldRouletteTimes has an id of the same type plus three of these counters, so its entries
    /// can update this record without replacing it.
    /// </summary>
    public uint id;
    public ushort freeTimes;
    public byte firstMoneyType;
    public uint firstPrice;
    public ushort firstTimes;
    public byte moneyType;
    public uint price;
    public ushort times;
    public uint pool;
    public List<PKeyValue> reward;
    public List<PGoldRouletteLog> lastWinner, logList;
    public ushort curMaxTimes, nextMaxTimes, curFirstTimes, curTimes, maxFirstTimes, maxTimes;
    public byte nextCritTimes;
    public PGoldRoulettePrice firstPriceList, priceList;
}

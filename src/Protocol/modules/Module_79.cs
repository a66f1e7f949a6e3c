/*
 * Declares the divination messages, 79_1 to 79_4, and the roulette messages, 79_5 to 79_7, with
 * writers for numbers 1 to 6. Number 79_7 has a message but no writer.
 */
namespace Proto;

// Module 79: divination and gold roulette

public partial class DivineInfoMsg_79_1 : BaseProto
{
    public uint bonousPool;
    public List<PDivineItem> itemList;
    public List<PDivineLog> lastWinner, logList;
    public ushort refreshCount;
}

public partial class DivineDivineMsg_79_2 : BaseProto
{
    public ushort code;
    public List<PDivineItem> reward;
    public List<PGoodsSimple> grandReward;
}

public partial class DivineRefreshMsg_79_3 : BaseProto
{
    public ushort code;
    public List<PDivineItem> itemList;
    /// <summary>
    /// Message 79_4 also carries an itemList but no refreshCount, so a reset handler has no new
    /// count to store.
    /// </summary>
    public ushort refreshCount;
}

public partial class DivineResetMsg_79_4 : BaseProto { public ushort code; public List<PDivineItem> itemList; }
public partial class DivineGoldRouletteInfoMsg_79_5 : BaseProto { public List<PGoldRoulette> list; }

public partial class DivineDrawGoldRouletteMsg_79_6 : BaseProto
{
    public ushort code;
    public uint id;
    public byte n;
    /// <summary>
    /// The same three counters as in PGoldRouletteTimes; together with id they show which roulette
    /// to update.
    /// </summary>
    public ushort freeTimes, firstTimes, times;
    public uint multi, pool;
    public List<PGoodsSimple> reward, grandReward, blessReward;
    public List<PGoldRouletteLog> lastWinner, logList;
    public ushort curFirstTimes, curTimes;
    public byte nextCritTimes;
}

public partial class DivineGoldRouletteTimesMsg_79_7 : BaseProto { public List<PGoldRouletteTimes> list; }

public static partial class Module_79
{
    public static partial ProtoStream write_79_1();
    /// <summary>
    /// PDivineItem keeps pos 0 for a face-down card, so position 0 could not be told from an
    /// unturned one.
    /// </summary>
    public static partial ProtoStream write_79_2(byte pos);
    public static partial ProtoStream write_79_3();
    public static partial ProtoStream write_79_4();
    public static partial ProtoStream write_79_5();
    public static partial ProtoStream write_79_6(uint id, byte n);
}

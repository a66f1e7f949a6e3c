/*
 * Declares treasure bag messages and writers paired by number. Selections are grouped by color in
 * PTreaBagSelect, the type used both in the messages and as the argument of write_120_3, so a
 * selection read from message 1 or 2 can be edited and sent back. Writers 4 to 6 then cover
 * drawing, resetting and extra rewards. Message 7 has no writer.
 */
namespace Proto;

// Module 120: treasure bag

public partial class TreasureBagInfoMsg_120_1 : BaseProto
{
    public uint expire, payDiam, resetDiam, drawTimes, remainDrawTimes, resetTimes;
    public List<PTreaExtraReward> extraReward;
    public List<PTreaBagSelect> selected;
    public List<PGoodsSimple> myDrawLog;
    public List<PTreaBagLog> globalDrawLog;
}

public partial class TreasureBagSelectInfoMsg_120_2 : BaseProto { public List<PTreaBagSelect> selected, selectInfo; }
public partial class TreasureBagSelectMsg_120_3 : BaseProto { public ushort code; public List<PTreaBagSelect> selected; }

public partial class TreasureBagDrawMsg_120_4 : BaseProto
{
    public ushort code;
    public List<PTreasureBagDraw> list;
    public byte count;
}

public partial class TreasureBagResetMsg_120_5 : BaseProto { public ushort code; public List<PTreaBagSelect> selectInfo; }
public partial class TreasureBagGetExtraRewardMsg_120_6 : BaseProto { public ushort code; public byte times; }
public partial class TreasureBagTimesUpdateMsg_120_7 : BaseProto { public byte type, remain; }

public static partial class Module_120
{
    public static partial ProtoStream write_120_1();
    public static partial ProtoStream write_120_2();
    public static partial ProtoStream write_120_3(bool oneKey, List<PTreaBagSelect> select);
    /// <summary>
    /// count is a byte, so one call asks for at most 255, while remainDrawTimes is a uint. Cap the
    /// value before an unchecked cast, since 256 would become 0.
    /// </summary>
    public static partial ProtoStream write_120_4(byte count);
    public static partial ProtoStream write_120_5();
    /// <summary>
    /// times corresponds to PTreaExtraReward.times, which picks out the reward, and message 6
    /// carries it back.
    /// </summary>
    public static partial ProtoStream write_120_6(byte times);
}

/*
 * Handles power stars: 57_1 holds the full state, while 57_2, 57_3 and 57_4 each hold a code and
 * some of the same fields, which a holder of the 57_1 data has to merge in.
 */
namespace Proto;

// Module 57: power stars

public partial class PowerStarInfoMsg_57_1 : BaseProto
{
    public byte remTimes;
    public List<ushort> showList, recoList;
    public byte recoIndex;
    public ushort updateTimes;
    public byte remBuyTimes;
}

public partial class PowerStarHitMsg_57_2 : BaseProto
{
    public ushort code;
    public byte remTimes;
    public List<ushort> showList, recoList;
    public byte recoIndex;
}

public partial class PowerStarUpdateMsg_57_3 : BaseProto { public ushort code, updateTimes; public List<ushort> showList; }
public partial class PowerStarBuyMsg_57_4 : BaseProto { public ushort code; public byte remBuyTimes; }

public static partial class Module_57
{
    public static partial ProtoStream write_57_1();
    public static partial ProtoStream write_57_2(ushort id);
    /// <summary>
    /// The 57_3 message brings showList and updateTimes but no recoList or recoIndex, so those two
    /// stay as last received.
    /// </summary>
    public static partial ProtoStream write_57_3();
    public static partial ProtoStream write_57_4();
}

/*
 * Declares the messages of module 20 and the static writers that build its outgoing ProtoStream; a
 * message and its writer share a number.
 */
namespace Proto;

// Module 20: top lists

public partial class RankInfoMsg_20_1 : BaseProto
{
    public ushort code, type;
    public byte pageSum, page;
    public List<PRank> info;
    public ushort pos;
    public bool isNormal;
}

public partial class RankOpenActivityMsg_20_2 : BaseProto { public List<PRankActivity> list; }
public partial class RankUpdateGoalStateMsg_20_3 : BaseProto { public uint rankType; public byte goalState; }
public partial class RankGetGoalRewardMsg_20_4 : BaseProto { public ushort code; public uint rankType; }

public static partial class Module_20
{
    /// <summary>
    /// Asks for one page of one type; page is a byte, so 255 is the highest page that can be asked
    /// for.
    /// </summary>
    public static partial ProtoStream write_20_1(ushort type, byte page, bool isNormal);
    public static partial ProtoStream write_20_2();
    public static partial ProtoStream write_20_4(uint rankType);
}

/*
 * Pairs six holy war messages with a writer for each number. The ranking is read a page at a time,
 * while 129_4 and 129_5 share PHolyWarDraw for the log and for a new draw.
 */
namespace Proto;

// Module 129: twelve holy war

public partial class HolyWarStateMsg_129_1 : BaseProto { public ushort time; }
public partial class HolyWarInfoMsg_129_2 : BaseProto { public byte drawCount, layer, pos, drawNum; }
public partial class HolyWarRankMsg_129_3 : BaseProto { public byte page, pageSum; public List<PHolyWarRank> list; }
public partial class HolyWarDrawInfoMsg_129_4 : BaseProto { public List<PKeyValue> list; public List<PHolyWarDraw> log; }

public partial class HolyWarDrawMsg_129_5 : BaseProto
{
    public ushort code;
    public byte drawCount;
    /// <summary>
    /// Can hold several entries although write_129_5 names a single pos.
    /// </summary>
    public List<PHolyWarDraw> list;
}

public partial class HolyWarSceneInfoMsg_129_6 : BaseProto { public ushort time; public byte score; public ushort passNum; }

public static partial class Module_129
{
    public static partial ProtoStream write_129_1();
    public static partial ProtoStream write_129_2();
    /// <summary>
    /// page is a byte, so 255 is the highest that can be asked for.
    /// </summary>
    public static partial ProtoStream write_129_3(byte page);
    public static partial ProtoStream write_129_4();
    public static partial ProtoStream write_129_5(byte pos);
    public static partial ProtoStream write_129_6();
}

/*
 * Pairs the mask messages with writers that name a mask by its lvl. Number 4 carries the same list
 * type as number 1 but has no writer.
 */
namespace Proto;

// Module 128: reborn mask

public partial class RebirthMaskInfoMsg_128_1 : BaseProto { public List<PRebirthMask> list; }
public partial class RebirthMaskActiveMsg_128_2 : BaseProto { public ushort code; }
public partial class RebirthMaskFeedMsg_128_3 : BaseProto { public ushort code; }
public partial class RebirthMaskUpdateMsg_128_4 : BaseProto { public List<PRebirthMask> list; }
public partial class RebirthMaskPutOnMsg_128_5 : BaseProto { public ushort code; public byte putonLvl, takeoffLvl; }

public static partial class Module_128
{
    public static partial ProtoStream write_128_1();
    public static partial ProtoStream write_128_2(byte lvl);
    public static partial ProtoStream write_128_3(byte lvl, byte type);
    /// <summary>
    /// One level goes out, while 128_5 brings back two, putonLvl and takeoffLvl.
    /// </summary>
    public static partial ProtoStream write_128_5(byte lvl);
}

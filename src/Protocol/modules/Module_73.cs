/*
 * Carries the silk road messages, with write methods and messages paired from 1 to 6. Only
 * SilkRoadsInfoMsg_73_1 holds PSilkRoads; the action replies bring a code, and for packing a
 * reward.
 */
namespace Proto;

// Module 73: silk road

public partial class SilkRoadsInfoMsg_73_1 : BaseProto { public byte flag; public PSilkRoads info; }
public partial class SilkRoadsPackMsg_73_2 : BaseProto { public ushort code; public List<PGoodsSimple> reward; }
public partial class SilkRoadsStartMsg_73_3 : BaseProto { public ushort code; }
public partial class SilkRoadsForHelpMsg_73_4 : BaseProto { public ushort code; }
public partial class SilkRoadsStartPackMsg_73_5 : BaseProto { public ushort code; }
public partial class SilkRoadsHelpCountMsg_73_6 : BaseProto { public byte count; }

public static partial class Module_73
{
    public static partial ProtoStream write_73_1(ulong roleId, byte flag);
    /// <summary>
    /// A box is addressed by role and position together, since pos alone does not say whose box it
    /// is.
    /// </summary>
    public static partial ProtoStream write_73_2(ulong roleId, byte pos, uint num);
    public static partial ProtoStream write_73_3();
    public static partial ProtoStream write_73_4(ulong roleId, byte pos);
    public static partial ProtoStream write_73_5();
    public static partial ProtoStream write_73_6();
}

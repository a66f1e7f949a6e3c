/*
 * Declares holy relic messages and writers paired by number, with a ushort id naming the relic.
 * Putting one on takes a single id, yet message 2 holds both putonId and takeoffId, so a reader
 * has two relics to update when one replaces another.
 */
namespace Proto;

// Module 121: holy relics

public partial class HolyInfoMsg_121_1 : BaseProto { public List<PHoly> list; }
public partial class HolyPutonMsg_121_2 : BaseProto { public ushort code, putonId, takeoffId; }
public partial class HolyTakeoffMsg_121_3 : BaseProto { public ushort code, takeoffId; }
public partial class HolyActiveMsg_121_4 : BaseProto { public ushort code; }
public partial class HolyActiveTimeMsg_121_5 : BaseProto { public uint time; }
public partial class HolyCastMsg_121_6 : BaseProto { public ushort code, id, lvl; }

public static partial class Module_121
{
    public static partial ProtoStream write_121_1();
    public static partial ProtoStream write_121_2(ushort id);
    public static partial ProtoStream write_121_3(ushort id);
    public static partial ProtoStream write_121_4(ushort id);
    public static partial ProtoStream write_121_5();
    /// <summary>
    /// Message 6 holds id and lvl, so that relic's level can be updated without asking for the list
    /// again.
    /// </summary>
    public static partial ProtoStream write_121_6(ushort id, byte type);
}

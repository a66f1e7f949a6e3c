/*
 * Carries the team duel as plain field holders, numbered 93_1 to 93_9. A match names its players
 * in two lists, left and right, and a battle gives its results in two others, up and down.
 */
namespace Proto;

// Module 93: cross-server team duel

public partial class MultiDuelInfoMsg_93_1 : BaseProto { public byte tenTimes, maxTenTimes; }
public partial class MultiDuelCrossCoinMsg_93_2 : BaseProto { public uint num; }
public partial class MultiDuelStateMsg_93_3 : BaseProto { public byte state; public uint countdown; }
public partial class MultiDuelMatchMsg_93_4 { public ushort code; public byte type; }
public partial class MultiDuelCancelMatchMsg_93_5 { public ushort code; }
public partial class MultiDuelMatchResultMsg_93_6 : BaseProto { public List<PMdMatchPlayer> left, right; }
public partial class MultiDuelStartFightMsg_93_7 : BaseProto { public uint time; }
public partial class MultiDuelBattleResultMsg_93_8 : BaseProto { public byte result; public List<PMdResult> up, down; }

public partial class MultiDuelStatResultMsg_93_9 : BaseProto
{
    /// <summary>
    /// These totals are ushort and reach 65535, while kill and die in one PMdResult are bytes and
    /// end at 255.
    /// </summary>
    public ushort totalTimes, winTimes, killTimes, dieTimes;
    public uint reward;
}

public static partial class Module_93
{
}

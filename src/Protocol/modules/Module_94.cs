/*
 * Carries the dance party's state, pictures and fireworks as plain fields, with the shared
 * PKeyValue as list entry. The writer declared here shares its number, 94_4, with the message that
 * brings back a code.
 */
namespace Proto;

// Module 94: dance party

public partial class BallStateMsg_94_1 : BaseProto { public byte state, round; public uint countdown; }
public partial class BallBestImageMsg_94_2 : BaseProto { public byte round; public bool isBest; public List<PKeyValue> list; }
public partial class BallFireworksInfoMsg_94_3 : BaseProto { public byte useTimes, totalTimes; }
public partial class BallUseFireworksMsg_94_4 : BaseProto { public ushort code; }
public partial class BallFireworksEffectMsg_94_5 : BaseProto { public ushort x, y; }
public partial class BallRoundBeginCountdownMsg_94_6 : BaseProto { public byte time; }

public static partial class Module_94
{
    /// <summary>
    /// Takes no argument, so a caller cannot choose a place or a count.
    /// </summary>
    public static partial ProtoStream write_94_4();
}

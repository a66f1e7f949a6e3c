/*
 * Declares the meditation messages and writers for numbers 83_1 to 83_4; the state message 83_5
 * has no writer.
 */
namespace Proto;

// Module 83: meditation

public partial class MeditationInfoMsg_83_1 : BaseProto { public uint time, exp, spirit; }
public partial class MeditationStartMsg_83_2 : BaseProto { public ushort code; }
public partial class MeditationStopMsg_83_3 : BaseProto { public ushort code; }
public partial class MeditationGetRewardMsg_83_4 : BaseProto { public ushort code; public uint exp, spirit; }
public partial class MeditationStateMsg_83_5 : BaseProto { public byte state; }

public static partial class Module_83
{
    public static partial ProtoStream write_83_1();
    public static partial ProtoStream write_83_2();
    public static partial ProtoStream write_83_3();
    /// <summary>
    /// The type is not a field of message 83_4, which holds a code and the exp and spirit amounts.
    /// </summary>
    public static partial ProtoStream write_83_4(byte type);
}

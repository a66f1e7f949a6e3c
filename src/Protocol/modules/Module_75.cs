/*
 * Carries the goddess light messages. Only starting and stopping a blessing can be requested;
 * state, info and experience have no write method and must be handled as they arrive.
 */
namespace Proto;

// Module 75: goddess light

public partial class GoddnessLightActivityStateMsg_75_1 : BaseProto { public byte type; public uint restTime; }

public partial class GoddnessLightInfoMsg_75_2 : BaseProto
{
    public byte type;
    /// <summary>
    /// restTime and type also come in 75_1, so both messages can update the same stored values.
    /// </summary>
    public uint restTime, awardExp;
    public byte blessState, coupleAddition;
}

public partial class GoddnessLightStartBlessMsg_75_3 : BaseProto { public ushort code; }
public partial class GoddnessLightStopBlessMsg_75_4 : BaseProto { public ushort code; }
public partial class GoddnessLightAddExpMsg_75_5 : BaseProto { public uint value; }

public static partial class Module_75
{
    public static partial ProtoStream write_75_3();
    public static partial ProtoStream write_75_4();
}

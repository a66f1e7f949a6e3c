/*
 * Covers the arena panel, rankings, history and fights. A fight uses two numbers: write_19_10
 * names the opponent and 19_10 brings its PRobot, then write_19_5 sends the result and 19_5 brings
 * the position and rewards. Numbers 2, 6, 7, 9 and 11 have no writer.
 */
namespace Proto;

// Module 19: arena

public partial class HeroesPanelMsg_19_0 : BaseProto
{
    /// <summary>
    /// restTimes also comes back in 19_4, so a handler can update it there without asking for the
    /// panel again.
    /// </summary>
    public ushort code, pos, restTimes;
    public uint cd;
    public ushort win, best, buyTimes;
}

public partial class HeroesTop10Msg_19_1 : BaseProto { public List<PHeroes> list; }
public partial class HeroesNearMsg_19_2 : BaseProto { public List<PHeroes> list; }
public partial class HeroesClearCdMsg_19_3 : BaseProto { public ushort code; }
public partial class HeroesAddTimesMsg_19_4 : BaseProto { public ushort code, restTimes, buyTimes; }

public partial class HeroesChallengeMsg_19_5 : BaseProto
{
    public ushort code, pos;
    public uint cd;
    public byte result;
    public uint diamReward, challengeReward;
}

public partial class HeroesBeChallengeMsg_19_6 : BaseProto;
public partial class HeroesHistoryMsg_19_7 : BaseProto { public List<PHistory> history; }
public partial class HeroesHistoryPeronalMsg_19_8 : BaseProto { public List<PHeroesHistory> history; }
public partial class HeroesPosMsg_19_9 : BaseProto { public ushort pos; }
[Checksum] public partial class HeroesChallengeBeginMsg_19_10 : BaseProto { public ushort code; public PRobot vsInfo; }
public partial class HeroesNewBeChallengedMsg_19_11 : BaseProto { public byte count; }
public partial class HeroesGetPosInfoMsg_19_12 : BaseProto { public List<PHeroes> list; }

public static partial class Module_19
{
    public static partial ProtoStream write_19_0();
    public static partial ProtoStream write_19_1();
    public static partial ProtoStream write_19_3();
    public static partial ProtoStream write_19_4();
    /// <summary>
    /// Sends a result and no opponent, which is named earlier in write_19_10.
    /// </summary>
    public static partial ProtoStream write_19_5(byte result);
    public static partial ProtoStream write_19_8();
    public static partial ProtoStream write_19_10(ulong id, ushort pos, byte isSkip);
    /// <summary>
    /// Asks for several positions at once. Match the returned PHeroes by their own pos, not by list
    /// order, which nothing here promises.
    /// </summary>
    public static partial ProtoStream write_19_12(List<ushort> pos);
}

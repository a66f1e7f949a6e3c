/*
 * Carries the star maze messages for entry, portals, exchange, activity and mop-up. 74_6, 74_7,
 * 74_9 and 74_11 have no write method, so pass and position news arrives without a request of its
 * number. Replies to entering hold only a code.
 */
namespace Proto;

// Module 74: star maze

public partial class StarMazeEnterMsg_74_1 : BaseProto { public ushort code; }
public partial class StarMazeEnterPortalMsg_74_2 : BaseProto { public ushort code; }
public partial class StarMazeExchangeMsg_74_3 : BaseProto { public ushort code; public List<PGoodsSimple> reward; }
public partial class StarMazeExchangeInfoMsg_74_4 : BaseProto { public List<PKeyValue> info; }
public partial class StarMazeRefreshExchangeMsg_74_5 : BaseProto { public ushort code; public List<PKeyValue> info; }
public partial class StarMazeIsPassMsg_74_6 : BaseProto { public byte info; }
public partial class StarMazeIsInActivityMsg_74_7 : BaseProto { public byte info; }
public partial class StarMazeActivityInfoMsg_74_8 : BaseProto { public uint remainTime; public List<PStarMazeInfo> list; }
public partial class StarMazeTodayPassMsg_74_9 : BaseProto { public byte state; }
public partial class StarMazeMopUpMsg_74_10 : BaseProto { public ushort code; public byte times; }
public partial class StarMazeRightPosMsg_74_11 : BaseProto { public byte pos; }

public static partial class Module_74
{
    public static partial ProtoStream write_74_1();
    public static partial ProtoStream write_74_2(byte pos);
    /// <summary>
    /// Takes no choice of exchange, so the caller cannot name a pair from the 74_4 list.
    /// </summary>
    public static partial ProtoStream write_74_3();
    public static partial ProtoStream write_74_4();
    /// <summary>
    /// Its reply has the same pair list as 74_4 plus a code, so one routine can show both once the
    /// code is checked.
    /// </summary>
    public static partial ProtoStream write_74_5();
    public static partial ProtoStream write_74_8();
    /// <summary>
    /// The reply repeats times beside its code.
    /// </summary>
    public static partial ProtoStream write_74_10(byte times);
}

/*
 * Carries the black market's coin balance, its offers, buying and refreshing, with request and
 * message sharing a number.
 */
namespace Proto;

// Module 70: black market

public partial class BlackMarketBlackCoinMsg_70_1 : BaseProto { public uint coin; }

public partial class BlackMarketInfoMsg_70_2 : BaseProto
{
    public ushort nextTimeRe, diamRefreshCount, diamRefreshMaxCount;
    public List<PBlackMarket> posInfo;
}

public partial class BlackMarketBuyMsg_70_3 : BaseProto { public ushort code; public byte pos; }

public partial class BlackMarketRefreshMsg_70_4 : BaseProto
{
    /// <summary>
    /// Has the refresh counts and offers of 70_2 but no nextTimeRe, so a handler must keep the
    /// value it already holds.
    /// </summary>
    public ushort code, diamRefreshCount, diamRefreshMaxCount;
    public List<PBlackMarket> posInfo;
}

public static partial class Module_70
{
    public static partial ProtoStream write_70_1();
    public static partial ProtoStream write_70_2();
    /// <summary>
    /// The reply returns the code and pos but no updated PBlackMarket row.
    /// </summary>
    public static partial ProtoStream write_70_3(byte pos);
    public static partial ProtoStream write_70_4(byte type);
}

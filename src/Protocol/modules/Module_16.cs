/*
 * Pairs the exchange list and the exchange action with their writers.
 */
namespace Proto;

// Module 16: exchange

public partial class ExchangeInfoMsg_16_1 : BaseProto { public List<PExchange> list; }
public partial class ExchangeDoMsg_16_2 : BaseProto { public ushort code, id, num; }
public partial class ExchangeUpdateMsg_16_3 { public byte type; public PExchange info; }

public static partial class Module_16
{
    public static partial ProtoStream write_16_1();
    /// <summary>
    /// num is a ushort, so one call covers at most 65535.
    /// </summary>
    public static partial ProtoStream write_16_2(ushort id, ushort num);
}

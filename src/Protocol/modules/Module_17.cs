/*
 * Pairs a list asked for by type with the action that exchanges one id.
 */
namespace Proto;

// Module 17: daily exchange

public partial class DailyExchangeInfoMsg_17_1 : BaseProto { public ushort type; public List<PDailyExchange> list; }
public partial class DailyExchangeDoMsg_17_2 : BaseProto { public ushort code, id, num; }

public static partial class Module_17
{
    /// <summary>
    /// A ushort here but a byte in PDailyExchange.
    /// </summary>
    public static partial ProtoStream write_17_1(ushort type);
    public static partial ProtoStream write_17_2(ushort id, ushort num);
}

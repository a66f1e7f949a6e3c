/*
 * Declares the contract list and action messages with a writer for each of the two numbers.
 */
namespace Proto;

// Module 86: contracts

public partial class ContractInfoMsg_86_1 : BaseProto { public List<PContract> list; }
public partial class ContractDoMsg_86_2 { public ushort code; public byte type, lvl, n; }
// 86_2 is read as ContractDoMsg_86_2.
public partial class ContractSignMsg_86_2 : BaseProto { public ushort code; public byte type, lvl, n; }

public static partial class Module_86
{
    public static partial ProtoStream write_86_1();
    /// <summary>
    /// Message 86_2 has type and lvl again, plus n, but not useGoods.
    /// </summary>
    public static partial ProtoStream write_86_2(bool useGoods, byte type, byte lvl);
}

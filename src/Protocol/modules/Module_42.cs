/*
 * Declares the title messages, with writers for 42_1 and 42_2. TitlePutOnOffMsg_42_2 carries the
 * same op and titleId that its writer takes, plus a code.
 */
namespace Proto;

// Module 42: titles

public partial class TitleInfoMsg_42_1 : BaseProto { public List<uint> ids; public List<PKeyValue> lastInfo; }
public partial class TitlePutOnOffMsg_42_2 : BaseProto { public ushort code; public byte op; public uint titleId; }
public partial class TitleConsumeDiamMsg_42_3 : BaseProto { public uint consumeDiam; }

public static partial class Module_42
{
    public static partial ProtoStream write_42_1();
    public static partial ProtoStream write_42_2(byte op, uint titleId);
}

/*
 * Pairs the argument-free write_114_1 with one message that carries two separate PRandEvil lists.
 */
namespace Proto;

// Module 114: random evil boss

public partial class RandEvilInfoMsg_114_1 : BaseProto { public byte times; public List<PRandEvil> list, preList; }

public static partial class Module_114
{
    public static partial ProtoStream write_114_1();
}

/*
 * Declares the medal message and the argument-free writer of the same number.
 */
namespace Proto;

// Module 28: medal

public partial class MedalInfoMsg_28_1 : BaseProto { public ushort medal; }

public static partial class Module_28
{
    public static partial ProtoStream write_28_1();
}

/*
 * Pairs god tree messages and writers by number: 1 brings the level data, 2 the progress, 3 waters
 * a tree and 4 claims a level reward. Messages 3 and 4 hold code as a uint, and message 3 also
 * carries PGodtreeInfo entries, so progress can be refreshed from it.
 */
namespace Proto;

// Module 122: god tree

public partial class GodtreeDataMsg_122_1 : BaseProto { public List<PGodtreeData> list; }
public partial class GodtreeInfoMsg_122_2 : BaseProto { public List<PGodtreeInfo> list; }
public partial class GodtreeWaterMsg_122_3 : BaseProto { public uint code; public List<PGodtreeInfo> list; }
public partial class GodtreeLvlRewardMsg_122_4 : BaseProto { public uint code; public ushort id; public byte lvl; }

public static partial class Module_122
{
    public static partial ProtoStream write_122_1();
    public static partial ProtoStream write_122_2();
    public static partial ProtoStream write_122_3(ushort id, byte type);
    public static partial ProtoStream write_122_4(ushort id, byte lvl);
}

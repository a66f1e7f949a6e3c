/*
 * Declares the magic loop messages and their writers, paired from 106_1 to 106_4; upgrading and
 * awakening return only an updatePointList, which must be merged into the full list from 106_1.
 */
namespace Proto;

// Module 106: magic loops

public partial class MagicLoopInfoMsg_106_1 : BaseProto { public List<PMagicLoop> list; }
public partial class MagicLoopUpgradeMsg_106_2 : BaseProto { public ushort code, id; public List<PMagicPoint> updatePointList; }
public partial class MagicLoopUnlockMsg_106_3 : BaseProto { public ushort code, id; }
public partial class MagicLoopAwakeMsg_106_4 : BaseProto { public ushort code, id; public List<PMagicPoint> updatePointList; }

public static partial class Module_106
{
    public static partial ProtoStream write_106_1();
    /// <summary>
    /// Takes a list of goods to buy, where write_106_4 takes just a bool.
    /// </summary>
    public static partial ProtoStream write_106_2(ushort id, byte pointId, List<uint> autoBuyGoodsList);
    public static partial ProtoStream write_106_3(ushort id);
    public static partial ProtoStream write_106_4(ushort id, byte pointId, bool autoBuy);
}

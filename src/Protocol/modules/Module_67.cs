/*
 * Handles digging, tree shaking and box opening, each as a write method and a message with the
 * same number. 67_5 and 67_7 have no write method, so their counters arrive without a request of
 * their own.
 */
namespace Proto;

// Module 67: digging

public partial class DiggerInfoMsg_67_1 : BaseProto { public List<PDiggerPos> list; }
public partial class DiggerDoMsg_67_2 : BaseProto { public ushort code; public uint goods; public List<PDiggerTreasure> list; }
public partial class DiggerShakeTreeMsg_67_3 : BaseProto { public ushort code; public List<PGoodsSimple> reward; }
public partial class DiggerGetRewardMsg_67_4 : BaseProto { public ushort code; }
public partial class DiggerOpenBoxTimesMsg_67_5 : BaseProto { public ushort times; public byte doubleLimitTimes; }

public partial class DiggerOpenBoxMsg_67_6 : BaseProto
{
    /// <summary>
    /// The box id comes back with the result, so a reply can be matched to its box.
    /// </summary>
    public ushort code;
    public uint boxId;
    public List<PGoodsSimple> reward;
}

public partial class DiggerJoinMysteryRewardMsg_67_7 : BaseProto
{
    public ushort times, maxTimes;
    public List<PGoodsSimple> reward;
}

public static partial class Module_67
{
    public static partial ProtoStream write_67_1();
    public static partial ProtoStream write_67_2(uint goods);
    /// <summary>
    /// The reply holds only a code and the reward, so the caller must remember which tree it asked
    /// about.
    /// </summary>
    public static partial ProtoStream write_67_3(uint treeId);
    public static partial ProtoStream write_67_4();
    public static partial ProtoStream write_67_6(uint boxId);
}

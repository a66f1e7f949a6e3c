/*
 * Declares reward find-back messages and writers along two paths: message 1 lists entries by byte
 * id for write_118_2, while message 3 gives the cost for the one-key call write_118_4. Both find
 * calls take a moneyType, and their messages hold a code with the rewards.
 */
namespace Proto;

// Module 118: reward find-back

public partial class RewardFindInfoMsg_118_1 : BaseProto { public ushort code; public List<PRewardFind> list; }

public partial class RewardFindSingleFindMsg_118_2 : BaseProto
{
    public ushort code;
    /// <summary>
    /// Ties the result to its PRewardFind entry; the one-key message has no id because it is not
    /// about a single entry.
    /// </summary>
    public byte id;
    public List<PGoodsSimple> reward;
}

public partial class RewardFindOneKeyInfoMsg_118_3 : BaseProto { public List<PKeyValue> costInfo; }
public partial class RewardFindOneKeyFindMsg_118_4 : BaseProto { public ushort code; public List<PGoodsSimple> reward; }

public static partial class Module_118
{
    public static partial ProtoStream write_118_1();
    public static partial ProtoStream write_118_2(byte id, byte moneyType);
    public static partial ProtoStream write_118_3();
    public static partial ProtoStream write_118_4(byte moneyType);
}

/*
 * Declares the module 81 soul messages and the writers that build a ProtoStream for moving,
 * eating, hunting, combining and upgrading souls. Souls are addressed by a repos and an id
 * together. Several messages, such as SoulMoveMsg_81_3, hold just a code, so whoever sends the
 * request must remember which souls it named.
 */
namespace Proto;

// Module 81: souls

public partial class SoulInfoMsg_81_1 : BaseProto { public byte repos; public List<PSoul> list; }
public partial class SoulDeleteMsg_81_2 : BaseProto { public byte repos; public List<uint> list; }
public partial class SoulMoveMsg_81_3 : BaseProto { public ushort code; }
public partial class SoulEateMsg_81_4 { public ushort code; }
// 81_4 is read as SoulEateMsg_81_4.
public partial class SoulEatMsg_81_4 : BaseProto { public ushort code; }
public partial class SoulOneKeyEateMsg_81_5 { public ushort code; }
// 81_5 is read as SoulOneKeyEateMsg_81_5.
public partial class SoulOneKeyEatMsg_81_5 : BaseProto { public ushort code; }
public partial class SoulHuntMsg_81_6 : BaseProto { public ushort code; public byte oldMonster; public uint id; }
public partial class SoulExchangeMsg_81_7 : BaseProto { public ushort code; public uint soulId; }
public partial class SoulCrystalInfoMsg_81_8 : BaseProto { public uint num; }
public partial class SoulChipInfoMsg_81_9 : BaseProto { public uint num; }
public partial class SoulMonsterMsg_81_10 : BaseProto { public byte id; }
public partial class SoulOneKeyHuntMsg_81_11 : BaseProto { public ushort code; public uint soulId, eatExp; }
public partial class SoulCatchMsg_81_12 : BaseProto { public ushort code; public byte oldMonster; public uint id; }
public partial class SoulCatchTimesMsg_81_13 : BaseProto { public ushort times, maxTimes; }
public partial class SoulCombineMsg_81_14 : BaseProto { public ushort code; }
public partial class SoulBatchEatMsg_81_15 : BaseProto { public ushort code; }
public partial class SoulUpgradeMsg_81_16 : BaseProto { public ushort code; }

public static partial class Module_81
{
    public static partial ProtoStream write_81_1(byte repos);
    /// <summary>
    /// The pos argument has the ushort type of PSoul.pos, while both repos values are bytes;
    /// fromRepos goes with id, and toRepos with pos.
    /// </summary>
    public static partial ProtoStream write_81_3(byte fromRepos, uint id, byte toRepos, ushort pos);
    /// <summary>
    /// Arguments go in pairs, reposA with ida and reposB with idb; swapping values across the pairs
    /// still compiles.
    /// </summary>
    public static partial ProtoStream write_81_4(byte reposA, uint ida, byte reposB, uint idb);
    /// <summary>
    /// The autoEat flag is a byte, not a bool, here and in write_81_11.
    /// </summary>
    public static partial ProtoStream write_81_5(byte repos, uint id, byte autoEat);
    public static partial ProtoStream write_81_6();
    /// <summary>
    /// Takes a soulId, which PSoul keeps apart from its own id; both are uint, so the compiler will
    /// not catch a mix-up.
    /// </summary>
    public static partial ProtoStream write_81_7(uint soulId);
    public static partial ProtoStream write_81_11(byte autoEat);
    public static partial ProtoStream write_81_12();
    public static partial ProtoStream write_81_14(byte reposA, uint ida, byte reposB, uint idb);
    /// <summary>
    /// One repos value covers the whole call, so the ids in list have no repos of their own.
    /// </summary>
    public static partial ProtoStream write_81_15(byte repos, uint id, List<uint> list);
    public static partial ProtoStream write_81_16(byte repos, uint id);
}

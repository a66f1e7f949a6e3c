/*
 * Pairs the messages of module 64 with write methods bearing the same two numbers: write_64_1
 * sends a layer, and ChallengeGodInfoMsg_64_1 holds the code, layers, counts and lists that are
 * read.
 */
namespace Proto;

// Module 64: god challenge

[Checksum]
public partial class ChallengeGodInfoMsg_64_1 : BaseProto
{
    public ushort code;
    public byte layer, curLayer, count, countMax;
    public ushort buffAdd, passNum;
    public List<PChallengeGodRole> defendRole;
    public List<PFirstKiller> firstKiller;
}

public partial class ChallengeGodResultMsg_64_2 : BaseProto { public byte result; public List<PGoodsSimple> reward; }
public partial class ChallengeGodBuyCountMsg_64_3 : BaseProto { public ushort code; public byte countMax; }
public partial class ChallengeGodSyncHpMsg_64_4 : BaseProto;

public static partial class Module_64
{
    public static partial ProtoStream write_64_1(byte layer);
    public static partial ProtoStream write_64_2(byte layer, byte result);
    public static partial ProtoStream write_64_3();
    /// <summary>
    /// ChallengeGodSyncHpMsg_64_4 has no fields, so its arrival confirms no particular hp value.
    /// </summary>
    public static partial ProtoStream write_64_4(ulong hp, List<PChallengeGodPetHp> hplist);
}

/*
 * Declares the messages and writers of the gem game in module 107, each number having both. A move
 * is answered by 107_5 with only code and isOver, so the new board has to be taken from gemList in
 * 107_2. Score, gem level and reward states also come with 107_2.
 */
namespace Proto;

// Module 107: gem 2048

public partial class GemProduceRankInfoMsg_107_1 : BaseProto
{
    public uint historyMaxScore;
    public byte times, type;
    public List<PGemRank> list;
}

public partial class GemProduceGemInfoMsg_107_2 : BaseProto
{
    public uint score;
    public byte gemLvl, times;
    public bool isOver;
    /// <summary>
    /// All three lists hold bytes. They can differ in length, so do not index one by the position
    /// of another.
    /// </summary>
    public List<byte> gemList, scoreReward, gemReward;
}

public partial class GemProduceStartMsg_107_3 : BaseProto { public ushort code; }
public partial class GemProduceRevertMsg_107_4 : BaseProto { public ushort code; }
public partial class GemProduceMoveMsg_107_5 : BaseProto { public ushort code; public bool isOver; }
public partial class GemProduceGetRewardMsg_107_6 : BaseProto { public ushort code; public byte type; public ushort index; }
public partial class GemProduceCampScoreMsg_107_7 : BaseProto { public List<PKeyValue> list; }
public partial class GemProduceFinishMsg_107_8 : BaseProto { public ushort code; }

public static partial class Module_107
{
    public static partial ProtoStream write_107_1(byte type);
    public static partial ProtoStream write_107_2();
    public static partial ProtoStream write_107_3();
    public static partial ProtoStream write_107_4();
    public static partial ProtoStream write_107_5(byte dir);
    /// <summary>
    /// index is a ushort and type a byte, and both are repeated in the answer.
    /// </summary>
    public static partial ProtoStream write_107_6(byte type, ushort index);
    public static partial ProtoStream write_107_7();
    public static partial ProtoStream write_107_8();
}

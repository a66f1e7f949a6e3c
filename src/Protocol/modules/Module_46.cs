/*
 * Declares the quiz messages, with writers for the answer, the ranking and the follow state.
 * remainTime is a byte in 46_1 and 46_10 but a ushort in 46_11, so code that shares one countdown
 * between them needs the wider type.
 */
namespace Proto;

// Module 46: quiz

public partial class QuizQuizInfoMsg_46_1 : BaseProto { public byte index; public ushort id; public byte remainTime; }
public partial class QuizQuizAnswerMsg_46_2 : BaseProto { public bool result; public uint gold; }
public partial class QuizQuizResultMsg_46_3 : BaseProto { public byte bingoNum; public uint gold; }
public partial class QuizRankMsg_46_4 : BaseProto { public uint pos; public List<PQuizRank> list; }
public partial class QuizFollowMsg_46_5 : BaseProto { public byte state; }
public partial class QuizQuizPrepareMsg_46_10 : BaseProto { public byte remainTime; }
public partial class QuizQuizStartMsg_46_11 : BaseProto { public ushort remainTime; }
public partial class QuizQuizEndMsg_46_12 : BaseProto;

public static partial class Module_46
{
    public static partial ProtoStream write_46_2(byte answer);
    public static partial ProtoStream write_46_4();
    /// <summary>
    /// QuizFollowMsg_46_5 carries a state of the same type.
    /// </summary>
    public static partial ProtoStream write_46_5(byte state);
}

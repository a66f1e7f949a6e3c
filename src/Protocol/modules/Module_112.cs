/*
 * Declares star war messages and the writers that share their numbers. A task travels as a
 * PStarWarTask in both message 2 and update message 3, and its byte taskId is the argument for
 * writers 4 and 5, whose messages hold just a code. StarWarBossBornMsg_112_6 has no fields and no
 * writer.
 */
namespace Proto;

// Module 112: star war

public partial class StarWarStateMsg_112_1 : BaseProto { public ushort time; }
public partial class StarWarTaskMsg_112_2 : BaseProto { public List<PStarWarTask> list; }
public partial class StarWarTaskUpdateMsg_112_3 : BaseProto { public List<PStarWarTask> list; }
public partial class StarWarTaskAcceptMsg_112_4 : BaseProto { public ushort code; }
public partial class StarWarTaskCommitMsg_112_5 : BaseProto { public ushort code; }
public partial class StarWarBossBornMsg_112_6 : BaseProto;

public static partial class Module_112
{
    public static partial ProtoStream write_112_1();
    public static partial ProtoStream write_112_2();
    public static partial ProtoStream write_112_3();
    public static partial ProtoStream write_112_4(byte taskId);
    public static partial ProtoStream write_112_5(byte taskId);
}

/*
 * Carries field boss data, with PFieldBoss records in 58_1 and smaller pieces, such as the follow
 * list, in the other messages. Module_58 has writers for 58_1, 58_4, 58_7 and 58_8 only.
 */
namespace Proto;

// Module 58: field bosses

public partial class FieldBossInfoMsg_58_1 : BaseProto { public List<PFieldBoss> info; }
public partial class FieldBossEnemyNumMsg_58_2 : BaseProto { public byte num; }
public partial class FieldBossHurtRatioMsg_58_3 : BaseProto { public ushort ratio; }
public partial class FieldBossStatusMsg_58_4 : BaseProto { public List<PKeyValue> list; }
public partial class FieldBossShowIconMsg_58_5 : BaseProto { public bool show; }
public partial class FieldBossTargetMsg_58_6 : BaseProto { public string name; }
public partial class FieldBossFollowListMsg_58_7 : BaseProto { public List<ushort> list; }
public partial class FieldBossFollowMsg_58_8 : BaseProto { public ushort id; public byte type; }
public partial class FieldBossBornNotifyMsg_58_9 : BaseProto { public List<ushort> list; }

public static partial class Module_58
{
    public static partial ProtoStream write_58_1(uint mapid);
    public static partial ProtoStream write_58_4();
    public static partial ProtoStream write_58_7();
    /// <summary>
    /// PFieldBoss.id is a byte, so it widens to this ushort without a cast. Going back from a
    /// ushort in the 58_7 list takes one, and unchecked it would turn 300 into 44.
    /// </summary>
    public static partial ProtoStream write_58_8(ushort id, byte type);
}

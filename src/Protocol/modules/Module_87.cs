/*
 * Declares two boss card messages that share a list type, so one routine can take in both lists;
 * 87_2 adds a code.
 */
namespace Proto;

// Module 87: boss cards

public partial class BossHandbookInfoMsg_87_1 : BaseProto { public List<PBossHandbook> list; }
public partial class BossHandbookUpgradeMsg_87_2 : BaseProto { public ushort code; public List<PBossHandbook> list; }

public static partial class Module_87
{
    public static partial ProtoStream write_87_1();
    public static partial ProtoStream write_87_2(uint id);
}

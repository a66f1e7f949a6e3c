/*
 * Pairs a request for one layer with a message that carries layer beside its boss list.
 */
namespace Proto;

// Module 127: boss home

public partial class BossHomeInfoMsg_127_1 : BaseProto { public byte layer; public List<PBossHome> bossInfo; }

public static partial class Module_127
{
    public static partial ProtoStream write_127_1(byte layer);
}

namespace PCustomDataType;

// Module 127: what its messages carry

public partial class PBossHome : BaseProto { public uint bossId; public byte state; }

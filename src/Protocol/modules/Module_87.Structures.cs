namespace PCustomDataType;

// Module 87: what its messages carry

public partial class PBossHandbook : BaseProto { public uint id, lvl, num; }

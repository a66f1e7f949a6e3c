namespace PCustomDataType;

// Module 22: what its messages carry

public partial class PDamageRankRole : BaseProto { public ulong id, totalDamage; public byte vip; public string name; }

namespace PCustomDataType;

// Module 89: what its messages carry

public partial class PInviteCodeTarget : BaseProto { public uint targetId, n, sum; public byte state; }

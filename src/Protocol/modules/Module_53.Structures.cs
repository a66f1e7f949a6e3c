namespace PCustomDataType;

// Module 53: what its messages carry

public partial class PLiveness : BaseProto { public uint id; public ushort value, count; public byte isReward; }

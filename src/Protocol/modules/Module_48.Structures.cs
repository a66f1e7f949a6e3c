namespace PCustomDataType;

// Module 48: what its messages carry

public partial class PGrowTask : BaseProto { public uint id; public byte state; public uint n, sum; }

namespace PCustomDataType;

// Module 35: what its messages carry

public partial class PSysBuff : BaseProto { public ushort id; public uint time; }

namespace PCustomDataType;

// Module 39: what its messages carry

public partial class PMedicine : BaseProto { public byte type; public ushort lvl; public uint exp; }

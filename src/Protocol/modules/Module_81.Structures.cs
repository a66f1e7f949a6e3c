namespace PCustomDataType;

// Module 81: what its messages carry

public partial class PSoul : BaseProto { public uint id, soulId; public byte lvl; public uint exp; public ushort pos; }

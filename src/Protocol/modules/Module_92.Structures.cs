namespace PCustomDataType;

// Module 92: what its messages carry

public partial class PCrossBoss : BaseProto { public uint id; public byte state; public uint refreshTime; }

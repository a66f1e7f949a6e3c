namespace PCustomDataType;

// Module 121: what its messages carry

public partial class PHoly : BaseProto { public ushort id; public byte isOn; public ushort lvl; }

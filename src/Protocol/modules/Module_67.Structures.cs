namespace PCustomDataType;

// Module 67: what its messages carry

public partial class PDiggerPos : BaseProto { public uint mapId; public ushort x, y; public uint goods; }
public partial class PDiggerTreasure : BaseProto { public byte type; public uint id, num; }

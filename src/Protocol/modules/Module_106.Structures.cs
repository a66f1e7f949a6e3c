namespace PCustomDataType;

// Module 106: what its messages carry

public partial class PMagicLoop : BaseProto { public ushort id; public List<PMagicPoint> pointList; }
public partial class PMagicPoint : BaseProto { public byte id; public ushort lvl; public bool isAwake; }

namespace PCustomDataType;

// Module 25: what its messages carry

public partial class PWandType : BaseProto { public byte index, type; }
public partial class PWandInfo : BaseProto { public string str; public uint prize, num; }

namespace PCustomDataType;

// Module 9: what its messages carry

public partial class PNationGwy : BaseProto { public ulong id, userid; public string name; public uint val; }

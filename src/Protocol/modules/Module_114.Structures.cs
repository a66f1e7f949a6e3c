namespace PCustomDataType;

// Module 114: what its messages carry

public partial class PRandEvil : BaseProto { public uint mapid; public string name; public uint rebornTime; }

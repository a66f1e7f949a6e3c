namespace PCustomDataType;

// Module 86: what its messages carry

public partial class PContract : BaseProto { public byte type, lvl, n; }

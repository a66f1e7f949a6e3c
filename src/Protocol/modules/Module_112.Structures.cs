namespace PCustomDataType;

// Module 112: what its messages carry

public partial class PStarWarTask : BaseProto { public byte taskId, state, num, max; }

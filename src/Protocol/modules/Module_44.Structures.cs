namespace PCustomDataType;

// Module 44: what its messages carry

public partial class PDailyGoal : BaseProto { public byte id, state; public uint value; }

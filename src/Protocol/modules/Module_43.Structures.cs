namespace PCustomDataType;

// Module 43: what its messages carry

public partial class PLevelType : BaseProto { public byte type; public uint value; public byte state; }

namespace PCustomDataType;

// Module 103: what its messages carry

public partial class PGuildRiftRank : BaseProto { public ushort rank; public string name; public uint score; }

namespace PCustomDataType;

// Module 46: what its messages carry

public partial class PQuizRank : BaseProto { public byte pos; public string name; public byte score; }

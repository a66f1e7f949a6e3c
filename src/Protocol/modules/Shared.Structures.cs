namespace PCustomDataType;

// Pairs and lists that many modules share

public partial class PInt : BaseProto { public List<uint> element; }
public partial class PItem : BaseProto { public byte key; public List<ulong> value; }
public partial class PKeyString : BaseProto { public uint key; public string val; }
public partial class PKeyValue : BaseProto { public uint key, val; }
public partial class PKeyValue64 : BaseProto { public uint key; public ulong val; }
public partial class PString : BaseProto { public List<string> element; }
public partial class PUint64String : BaseProto { public ulong key; public string val; }

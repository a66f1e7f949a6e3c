namespace PCustomDataType;

// Module 77: what its messages carry

public partial class PLoveDungeonRank : BaseProto { public byte pos; public string nameA, nameB; public uint score; }
public partial class PLoveLog : BaseProto { public byte id; public uint time; public string param1, param2; }
public partial class PLoveSkill : BaseProto { public byte id; public uint skillid, sum; }
public partial class PLoveTask : BaseProto { public byte id; public List<ulong> fininshRoles; }

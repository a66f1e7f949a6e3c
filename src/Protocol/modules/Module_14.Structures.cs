namespace PCustomDataType;

// Module 14: what its messages carry

public partial class PEquipAttrs : BaseProto { public uint id; public List<uint> attrs; }
public partial class PEquipMark : BaseProto { public uint equipId; public ushort markId; }
public partial class PEquipAppraiseArray : BaseProto { public List<PEquipAppraise> list; }
public partial class PEquipAppraiseList : BaseProto { public uint id; public List<PEquipAppraiseArray> attr; }
public partial class POneKeyGemUpgrade : BaseProto { public List<PKeyValue> gems; }

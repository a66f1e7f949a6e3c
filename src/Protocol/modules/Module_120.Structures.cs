namespace PCustomDataType;

// Module 120: what its messages carry

public partial class PTreaBagSelect : BaseProto { public byte color; public List<PGoodsSimple> goodsList; }
public partial class PTreasureBagDraw : BaseProto { public uint goodsId, num; public byte color; }
public partial class PTreaExtraReward : BaseProto { public byte times; public uint goodsId; public byte num, state; }
public partial class PTreaBagLog : BaseProto { public string name; public uint goodsId; public byte num; }

namespace PCustomDataType;

// Module 119: what its messages carry

public partial class PSurpriseChest : BaseProto { public byte pos, isOpen; public uint goodsId, time; }
public partial class PSurpriseChestLog : BaseProto { public string name; public uint goodsId; public byte min; }

namespace PCustomDataType;

// Module 64: what its messages carry

public partial class PChallengeGodRole : BaseProto { public uint serverId; public PRobot robot; }
public partial class PChallengeGodPetHp : BaseProto { public byte group, set; public ulong hp; }

namespace PCustomDataType;

// Module 126: what its messages carry

public partial class PGuildVault : BaseProto { public byte isBoss; public string name; public List<PGuildVaultBoss> list; }
public partial class PGuildVaultBoss : BaseProto { public byte no; public ushort lvl; public ulong hp, hpFull; }
public partial class PGuildVaultRank : BaseProto { public byte pos; public string name; public uint hurt; }

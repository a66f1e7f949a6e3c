/*
 * Pairs three guild vault messages with argument-free writers of the same numbers, and takes its
 * vault and rank records from PCustomDataType.
 */
namespace Proto;

// Module 126: guild vault

public partial class GuildVaultInfoMsg_126_1 : BaseProto
{
    public byte state;
    public uint time;
    public byte count;
    /// <summary>
    /// Both sides use one type, so the same display code can serve either.
    /// </summary>
    public PGuildVault myBox, youBox;
}

public partial class GuildVaultSignMsg_126_2 : BaseProto { public ushort code; }
public partial class GuildVaultRankMsg_126_3 : BaseProto { public byte pos; public uint hurt; public List<PGuildVaultRank> list; }

public static partial class Module_126
{
    public static partial ProtoStream write_126_1();
    public static partial ProtoStream write_126_2();
    public static partial ProtoStream write_126_3();
}

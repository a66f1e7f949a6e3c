/*
 * Declares the fight spirit messages of module 108 and their writers. 108_2 and 108_7 have no
 * writer, so they update anger and blessing without being asked for.
 */
namespace Proto;

// Module 108: fight spirit

public partial class FightSpiritInfoMsg_108_1 : BaseProto
{
    public byte lvl, star;
    /// <summary>
    /// The same three values come in 108_7 as bless, count and expire, so that message can refresh
    /// them without another 108_1.
    /// </summary>
    public uint bless, blessCount, blessExpire;
    public byte activeLvl;
}

public partial class FightSpiritAngerMsg_108_2 : BaseProto { public uint value; }

public partial class FightSpiritWorkMsg_108_3 : BaseProto
{
    public ushort code;
    public ulong roleId;
    public List<PWorkFightSpirit> work;
}

public partial class FightSpiritChooseMsg_108_4 : BaseProto { public ushort code; public byte lvl; }
public partial class FightSpiritCdMsg_108_5 : BaseProto { public ushort cd; }
public partial class FightSpiritAdvanceMsg_108_6 : BaseProto { public ushort code; public byte isDouble; }
public partial class FightSpiritBlessExpireMsg_108_7 : BaseProto { public uint bless, expire, count; }

public static partial class Module_108
{
    public static partial ProtoStream write_108_1();
    public static partial ProtoStream write_108_3(byte opt);
    public static partial ProtoStream write_108_4(byte lvl);
    public static partial ProtoStream write_108_5();
    public static partial ProtoStream write_108_6(bool isAutoBuy);
}

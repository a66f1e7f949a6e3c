/*
 * Carries guild slay in both directions: message classes numbered 98_1 to 98_13, and writers whose
 * numbers match the message they belong with. Numbers 1 and 8 have no writer in this class. Both
 * rankings are paged, so their writers take a page and their messages return page, pageSum and the
 * rows of a list.
 */
namespace Proto;

// Module 98: guild slay

public partial class GuildSlayStateMsg_98_1 : BaseProto { public byte state; public uint restTime; }

public partial class GuildSlayInfoMsg_98_2 : BaseProto
{
    public ushort roundTimes;
    public uint damage;
    public List<PKeyValue> reward;
}

public partial class GuildSlayMyRankInfoMsg_98_3 : BaseProto
{
    /// <summary>
    /// The message holds two standings side by side: rank with damage and badge, and personalRank
    /// with personalDamage. The personal pair has the same types as rank and damage in
    /// PGuildSlayPersonalRank, so they compare without a cast.
    /// </summary>
    public ushort rank;
    public uint damage;
    public byte badge;
    public ushort personalRank;
    public uint personalDamage;
}

public partial class GuildSlayBossHpMsg_98_4 : BaseProto { public uint hp, hpFull; }
public partial class GuildSlayBuyRoundTimesMsg_98_5 : BaseProto { public ushort code; }

public partial class GuildSlayBattleInfoMsg_98_6 : BaseProto
{
    public byte attackTime;
    public uint damage;
    public byte strenTimes;
    public List<PGuildSlayElem> map;
}

public partial class GuildSlayAttackMsg_98_7 : BaseProto { public ushort code; public byte type; public uint hurt; }
public partial class GuildSlayBattleResultMsg_98_8 : BaseProto { public uint damage, star; public List<PKeyValue> reward; }
public partial class GuildSlayRankMsg_98_9 : BaseProto { public byte page, pageSum; public List<PGuildSlayRank> list; }
public partial class GuildSlayStrenMsg_98_10 : BaseProto { public ushort code; }
public partial class GuildSlayStartBattleMsg_98_11 : BaseProto { public ushort code; }

public partial class GuildSlayPersonalRankMsg_98_12 : BaseProto
{
    /// <summary>
    /// Both are bytes, as is the argument of write_98_12, so a page number above 255 cannot be
    /// expressed.
    /// </summary>
    public byte page, pageSum;
    public List<PGuildSlayPersonalRank> list;
}

public partial class GuildSlayGetRewardMsg_98_13 : BaseProto { public ushort code; }

public static partial class Module_98
{
    public static partial ProtoStream write_98_2();
    public static partial ProtoStream write_98_3();
    public static partial ProtoStream write_98_4();
    public static partial ProtoStream write_98_5();
    public static partial ProtoStream write_98_6();
    /// <summary>
    /// The only writer here that takes a list; its entries are key and val pairs of uint, not the
    /// PGuildSlayElem cells that 98_6 delivers.
    /// </summary>
    public static partial ProtoStream write_98_7(List<PKeyValue> list);
    public static partial ProtoStream write_98_9(byte page);
    public static partial ProtoStream write_98_10();
    public static partial ProtoStream write_98_11();
    public static partial ProtoStream write_98_12(byte page);
    public static partial ProtoStream write_98_13();
}

/*
 * Carries a ranked duel from panel to result. write_36_5 asks for a match and write_36_6 cancels
 * it; the opponent arrives in PvpDuelMatchResultMsg_36_7, write_36_10 reports readiness, and the
 * start and the result come in 36_11 and 36_9. Those last two and 36_7 have no writer, so their
 * handlers must accept them without a request of the same number.
 */
namespace Proto;

// Module 36: ranked duel

public partial class PvpDuelPanelInfoMsg_36_1 : BaseProto
{
    public uint score;
    public ushort myRank, fightRank;
    public List<PPvpDuelRank> list;
}

public partial class PvpDuelActivityStateMsg_36_2 : BaseProto { public byte state; public uint countdownTime; }
public partial class PvpDuelChangeArrayMsg_36_3;
public partial class PvpDuelRankListMsg_36_4 : BaseProto { public List<PPvpDuelRank> list; }
public partial class PvpDuelClickMatchMsg_36_5 : BaseProto { public ushort code, waitTime; }
public partial class PvpDuelCancelMatchMsg_36_6 : BaseProto { public ushort code; }

public partial class PvpDuelMatchResultMsg_36_7 : BaseProto
{
    public ushort code;
    public byte group;
    public ulong otherId;
    public byte job;
    public string name;
}

public partial class PvpDuelBattleInfoMsg_36_8 { public List<PBattleRole> role; }

public partial class PvpDuelBattleResultMsg_36_9 : BaseProto
{
    public byte result;
    public ushort times;
    public byte winningStreak;
    /// <summary>
    /// dragonCard also arrives by itself in PvpDuelDragonCardMsg_36_12, so a change to how it is
    /// stored concerns both handlers.
    /// </summary>
    public uint winningStreakScore, dragonCard;
    public byte scoreOperate;
    public uint score;
    public List<PGoodsSimple> itemReward;
}

public partial class PvpDuelReadyMsg_36_10 : BaseProto { public ushort code; }
public partial class PvpDuelStartFightMsg_36_11 : BaseProto { public ushort code; public uint time; }
public partial class PvpDuelDragonCardMsg_36_12 : BaseProto { public uint dragonCard; }

public partial class PvpDuelCrossRankMsg_36_13 : BaseProto
{
    public byte page, pageSum;
    public ushort myRank;
    public List<PCrossPvpDuelRank> list;
}

public partial class PvpDuelMopUpMsg_36_14 : BaseProto { public ushort code; public byte opt, mopUpState; }
[Checksum] public partial class PvpDuelPkTypeMsg_36_15 : BaseProto { public List<PRobot> robot; }
public partial class PvpDuelPkRobotResultMsg_36_16 : BaseProto;

public static partial class Module_36
{
    public static partial ProtoStream write_36_1();
    public static partial ProtoStream write_36_4();
    public static partial ProtoStream write_36_5();
    public static partial ProtoStream write_36_6();
    public static partial ProtoStream write_36_10();
    /// <summary>
    /// The byte page matches page and pageSum in the reply. Rows come as PCrossPvpDuelRank, not as
    /// the PPvpDuelRank that write_36_4 yields.
    /// </summary>
    public static partial ProtoStream write_36_13(byte page);
    public static partial ProtoStream write_36_14(byte opt);
    /// <summary>
    /// iWin is a byte, so a bool outcome has to be converted first.
    /// </summary>
    public static partial ProtoStream write_36_16(byte iWin);
}

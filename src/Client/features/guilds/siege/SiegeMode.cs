namespace com.game.module.Siege;

/// <summary>One guild holds the castle and its flag; each evening another storms it.</summary>
public sealed partial class SiegeMode : BaseMode<SiegeMode>
{
    public const uint FlagMonster = 990005;
    public const uint BadgesAFlag = 10;
    public const int
        UPDATE_ACTIVITY_TIME = 1,
        UPDATE_COMMIT_RANK = 2,
        UPDATE_SIEGE_GUILD = 3,
        UPDATE_BADGE_INFO = 4,
        UPDATE_SIEGE_INFO = 5,
        UPDATE_INER_NUM = 6,
        UPDATEGUILDSIEGEKILLDEAD = 10;

    /// <summary>The values of <see cref="state"/>.</summary>
    public const byte Peace = 0, Muster = 1, Storm = 2;

    /// <summary>The sides.</summary>
    public const byte Defenders = 1, Attackers = 2, Onlookers = 3;

    private const int BeginsAt = 20 * 60, Day = 24 * 60;

    public readonly Dictionary<byte, PGuildSiegeSiegeInfo> siegeList = [];

    /// <summary>Seconds until a fallen defender gets up.</summary>
    public float refTime { get; private set; }

    public byte state { get; private set; }

    /// <summary>Seconds until the state changes.</summary>
    public ushort time { get; private set; }

    /// <summary>The guilds by the badges that they have committed, and the place and count of the player's.</summary>
    public List<PGuildSiegeCommitRank>? rankList { get; private set; }
    public ushort pos { get; private set; }
    public uint num { get; private set; }

    /// <summary>Who holds the castle between sieges, with its flag.</summary>
    public string guildName { get; private set; } = "";
    public uint flagHp { get; private set; }
    public uint flagHpFull { get; private set; }
    public uint winNum { get; private set; }
    public uint badgeNum { get; private set; }

    /// <summary>The flag while it is fought over, and the guild that has it now.</summary>
    public uint siegeFlagHp { get; private set; }
    public uint siegeFlageHpFull { get; private set; }
    public uint siegeGuildID { get; private set; }
    public uint flagMap { get; private set; }
    public byte flagX { get; private set; }
    public byte flagY { get; private set; }

    /// <summary>How many of each side are inside.</summary>
    public byte campDef { get; private set; }
    public byte campAtt { get; private set; }

    /// <summary>What the guild is called to do: 1 storm, another number defend, 0 nothing.</summary>
    public byte gongorshou { get; private set; }

    /// <summary>That call shows on the main screen.</summary>
    public bool Tips { get; set; }

    public int killNum { get; private set; }
    public int DeadNum { get; private set; }

    /// <summary>The player's side.</summary>
    public uint status => IsSide(Defenders) ? Defenders : IsSide(Attackers) ? Attackers : Onlookers;

    /// <summary>What is left of the holder's flag, from 0 to 1.</summary>
    public float FlagShare => ShareOf(flagHp, flagHpFull);

    /// <summary>Each tenth that the flag has lost keeps its defenders down half a second longer.</summary>
    public static float ReviveSeconds(float flagShare) => 5 + 0.5f * (int)(10 - 10 * flagShare);

    public static string TimeUntilSiege(DateTime now)
    {
        var left = Day - (now.Hour * 60 + now.Minute - BeginsAt + Day) % Day;
        return left < 60 ? $"{left:00}{Word("SiegeMode_500")}" : $"{left / 60}{Word("SiegeMode_600")}{left % 60:00}{Word("SiegeMode_700")}";
    }

    /// <summary>Having no guild does not make one the holder of an empty castle.</summary>
    public bool IsHolder(string? guild) => !string.IsNullOrEmpty(guild) && guild == guildName;

    public string GetActTimeRemaining() => TimeUntilSiege(TimeUtil.GetTime(ServerTime.Instance.Timestamp));

    [At(FirstEntry.Siege)]
    public void RefreshActState() => Send(Module_116.write_116_1());

    public void RefreshRank() => Send(Module_116.write_116_2());

    public void Commit(uint num) => SendAndWait(Module_116.write_116_3(num));

    public void RefreshSiegeGuild() => Send(Module_116.write_116_4());

    public void RefreshBadgeNum() => Send(Module_116.write_116_5());

    public void Repair(uint num) => SendAndWait(Module_116.write_116_6(num));

    public void RefreshSiegeInfo() => Send(Module_116.write_116_7());

    private static float ShareOf(uint hp, uint full) => full == 0 ? 0 : (float)hp / full;

    private bool IsSide(byte side) => MeVo.instance.guildName is { Length: > 0 } mine && siegeList.GetValueOrDefault(side)?.guildName == mine;
}

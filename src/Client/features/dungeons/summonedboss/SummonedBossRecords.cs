namespace com.game.module.SummonedBoss;

public enum BossStateType : byte { Guessing = 1, Killing, Over }

/// <summary>The two rewards of a bet. A boss's reward state is the sum of those that have been claimed.</summary>
public enum RewardType : byte { Win = 1, Fail }

public enum GuessResultType { NOBet, Win, Fail }

/// <summary>The details of one boss of the day.</summary>
public sealed class RightInfo
{
    public ushort id = 1;

    /// <summary>The seconds of the fight that are left, and the health in ten-thousandths.</summary>
    public ushort boss_time, boss_hp;

    public uint mapId, fail_reward, win_reward;

    /// <summary>The candidates.</summary>
    public List<uint> list_boss = [];

    /// <summary>What the first, the second and each further choice costs at the rate of one.</summary>
    public List<ushort> list_betMoney = [];
}

/// <summary>The player's bet on one boss, and who came.</summary>
public sealed class BOSSHistoryVo(PRandomBoss boss)
{
    public ushort id = boss.id;
    public uint boren_boss = boss.bornBoss;
    public byte bet_rateNum = boss.betRate;
    public List<uint> list_betBoss = boss.betBoss;
}

namespace com.game.module.Arena;

public enum ChallengeResult : byte { Success, Fail }

public static class ArenaConstVo
{
    public const int CHALLENGE_TIMES_MAX = 10;
}

/// <summary>The player's place on the ladder, and how the last fight went.</summary>
public sealed class ArenaVo
{
    public byte challengeResult;
    public uint reward, rank, bestRank, cd;
    public ushort challengeRemainTimes, win, buyTimes, curDiamond;
    public long awardDiamBind, awardArenaCoin;
}

/// <summary>Somebody whom the player may challenge.</summary>
public sealed class ChallengerVo(PHeroes hero)
{
    public ulong roleId = hero.userid, fightNum = hero.fightpoint;
    public ushort rank = hero.pos;
    public string name = hero.name;
    public uint level = hero.lvl, weapon = hero.weapon, fashion = hero.fashion, wing = hero.wing, winReward = hero.winReward;
    public byte job = hero.job, sex = hero.sex, weaponStar = hero.weaponStar, fashionStar = hero.fashionStar, wingStar = hero.wingAwakeLevel;
}

/// <summary>The lowest on the ladder comes first.</summary>
public sealed class ICChallengerVo : IComparer<ChallengerVo>
{
    public int Compare(ChallengerVo? x, ChallengerVo? y) => y!.rank.CompareTo(x!.rank);
}

/// <summary>One of the best.</summary>
public sealed record RankVo(ushort rank, string name, uint level, ulong fightNum);

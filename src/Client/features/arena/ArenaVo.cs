namespace com.game.module.Arena;

/// <summary>The player's place on the ladder, and how the last fight went.</summary>
[Unbuilt]
public sealed partial class ArenaVo
{
    public byte challengeResult;
    public uint reward, rank, bestRank;
    public long awardArenaCoin;
}

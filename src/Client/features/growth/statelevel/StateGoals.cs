namespace com.game.module.StateLevel;

/// <summary>What each standing asks for. The messages only tell how far the hero has come, so client and server both read it here.</summary>
public static class StateGoals
{
    public const int Highest = 10;
    public const uint ShadowTrial = 45101, ThunderTrial = 45102;

    public enum Goal : byte { Level = 1, Monsters, Attempts }

    /// <summary>The map on which a standing is left behind.</summary>
    public static uint TrialOf(uint standing) => standing % 2 == 1 ? ShadowTrial : ThunderTrial;

    public static uint Target(Goal goal, uint standing) => goal switch
    {
        Goal.Level => 15 + 10 * standing,
        Goal.Monsters => 50 * standing,
        _ => 10 * standing,
    };

    public static PGoodsSimple Reward(Goal goal, uint standing) => goal switch
    {
        Goal.Level => new() { id = GoodsConst.BIND_DIAM_GOODSID, count = 10 * standing },
        _ => new() { id = GoodsConst.GOLD_GOODS_ID, count = (goal == Goal.Monsters ? 5000u : 3000u) * standing },
    };
}

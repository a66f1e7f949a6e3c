namespace com.game.module.WildBoss;

/// <summary>The house in which bosses live by layers, the deeper ones for the higher VIP levels.</summary>
public sealed class BossHomeMode : BaseMode<BossHomeMode>
{
    public const int RewardsADay = 5;
    public const int UPDATE_BOSS_STATE = 1;

    /// <summary>By monster id.</summary>
    public Dictionary<uint, uint> bossStateDic { get; } = [];

    /// <summary>The layer that the player has looked at last, from 1.</summary>
    public int curLayer { get; set; } = 1;

    /// <summary>A guest who is one VIP level short of a layer may pay instead; not for the first.</summary>
    public static bool MayPay(int vip, int layer) => layer > 1 && vip == layer + BossWays.VipAboveLayer - 1;
}

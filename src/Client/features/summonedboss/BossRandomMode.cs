/*
 * Knows a summoned boss's map by the type and subtype of the present map; with no map the pattern
 * fails and the answer is false.
 */
namespace com.game.module.SummonedBoss;

/// <summary>Bosses that players summon.</summary>
[Unbuilt]
public sealed partial class BossRandomMode : BaseMode<BossRandomMode>
{
    public bool IsSummonBossMap() => MapParser.Instance.MapVo is { type: MapTypeConst.MMO_COPY_MAP, subtype: 3 };
}

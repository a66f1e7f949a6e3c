/*
 * Holds the code by which BossRebornBox recognises reborn bosses.
 */
namespace com.game.module.WildBoss;

[Unbuilt]
public sealed partial class WildBossMode : BaseMode<WildBossMode>
{
    public const int UPDATE_FIELD_BOSS_BORN = 1009;
}

namespace com.game.module.WildBoss;

public sealed partial class WildBossControl : BaseControl<WildBossControl>
{
    /// <summary>Asks who is at the boss of a map.</summary>
    public void RequestBossList(uint mapid) => AppNet.gameNet.send(Module_58.write_58_1(mapid));
}

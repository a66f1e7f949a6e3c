/*
 * Accepts the call Send_8_65, whose empty body sends nothing.
 */
namespace com.game.module.WildBoss;

[Unbuilt]
public sealed partial class HellBossControl : BaseControl<HellBossControl>
{
    public void Send_8_65() { }
}

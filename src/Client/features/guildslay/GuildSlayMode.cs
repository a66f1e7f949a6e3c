/*
 * Keeps whether the boss lives and the latest info, which starts as an empty message.
 */
namespace com.game.module.GuildSlay;

[Unbuilt]
public sealed partial class GuildSlayMode : BaseMode<GuildSlayMode>
{
    public const int UPDATE_INFO = 2;
    public bool BossIsLive { get; set; }
    public GuildSlayInfoMsg_98_2 GuildSlayInfoMsg { get; set; } = new();
}

namespace com.game.module.Guild;

/// <summary>The list of guilds.</summary>
[Unbuilt]
public sealed partial class GuildJoinView : BaseView<GuildJoinView>
{
    public void OpenViewById(uint guildId) { }
}

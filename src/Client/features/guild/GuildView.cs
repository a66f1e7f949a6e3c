namespace com.game.module.Guild;

/// <summary>The player's guild.</summary>
[Unbuilt]
public sealed partial class GuildView : BaseView<GuildView>;

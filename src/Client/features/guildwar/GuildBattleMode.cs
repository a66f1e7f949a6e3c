namespace com.game.module.GuildWar;

[Unbuilt]
public sealed partial class GuildBattleMode : BaseMode<GuildBattleMode>;

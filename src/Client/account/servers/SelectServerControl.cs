namespace com.game.account;

/// <summary>The list of servers comes from the web: the game server has nothing to say about it. Scripts that add messages do it here.</summary>
public sealed class SelectServerControl : BaseControl<SelectServerControl>;

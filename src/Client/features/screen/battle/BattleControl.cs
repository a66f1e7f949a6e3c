namespace com.game.module.Battle;

/// <summary>Hears nothing: blows and casts belong to the skills. It is here for scripts to add their own messages to.</summary>
public sealed class BattleControl : BaseControl<BattleControl>;

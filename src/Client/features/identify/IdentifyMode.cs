namespace com.game.module.Identify;

/// <summary>Finds out what equipment hides.</summary>
public sealed partial class IdentifyMode : BaseMode<IdentifyMode>;

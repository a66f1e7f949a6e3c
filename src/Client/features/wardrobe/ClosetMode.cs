namespace com.game.module.Wardrobe;

/// <summary>The fashions that the player has collected.</summary>
[Unbuilt]
public sealed partial class ClosetMode : BaseMode<ClosetMode>;

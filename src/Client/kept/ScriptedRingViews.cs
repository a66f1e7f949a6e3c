namespace com.game.module.Rings;

// Panels that only scripts give a template and behaviour.

public sealed class MarryRingPropGet : BaseView<MarryRingPropGet>;

public sealed class MarryRingPropResult : BaseView<MarryRingPropResult>;

public sealed class MarryRingStrengthView : BaseView<MarryRingStrengthView>;

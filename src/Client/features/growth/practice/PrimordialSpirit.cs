namespace com.game.module.Practice;

// The game gives these nothing to do. Downloaded scripts find them by name and may.

public sealed partial class PrimordialSpiritControl : BaseControl<PrimordialSpiritControl>;

public sealed partial class PrimordialSpiritModel : BaseMode<PrimordialSpiritModel>;

public sealed partial class PrimordialSpiritView : BaseView<PrimordialSpiritView>;

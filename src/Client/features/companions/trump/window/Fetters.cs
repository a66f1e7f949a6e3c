namespace com.game.module.Trump;

// The bonds between treasures. A script brings all that these show.

[InTemplate(TrumpView.Template, "trumplist/panel/fetter")]
public sealed class FetterShowView : BaseView<FetterShowView>;

public sealed class FetterView : BaseView<FetterView>;

public sealed class FetterItemView : Component;

public sealed class FetterShowItem : Component;

public sealed class TrumpUseExpItemView;

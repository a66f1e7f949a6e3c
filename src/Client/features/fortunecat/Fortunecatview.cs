namespace com.game.module.FortuneCat;

[Unbuilt]
public sealed partial class Fortunecatview : BaseView<Fortunecatview>;

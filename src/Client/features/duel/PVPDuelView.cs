namespace com.game.module.Duel;

[Unbuilt]
public sealed partial class PVPDuelView : BaseView<PVPDuelView>;

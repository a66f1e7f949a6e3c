namespace com.game.module.Vip;

[Unbuilt]
public sealed partial class VIPSupTipView : BaseView<VIPSupTipView>;

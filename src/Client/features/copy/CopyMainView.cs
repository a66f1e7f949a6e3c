namespace com.game.module.Copy;

[Unbuilt]
public sealed partial class CopyMainView : BaseView<CopyMainView>;

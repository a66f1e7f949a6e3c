namespace com.game.module.LoginAward;

[Unbuilt]
public sealed partial class LoginAwardView : BaseView<LoginAwardView>;

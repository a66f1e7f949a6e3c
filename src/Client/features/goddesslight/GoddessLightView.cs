namespace com.game.module.GoddessLight;

[Unbuilt]
public sealed partial class GoddessLightView : BaseView<GoddessLightView>;

namespace com.game.module.Equipment;

// Power gems have no panels in this game. Scripts may still look for these three by name.
public sealed class PowerView : BaseView<PowerView>;

public sealed class PowerUpView : BaseView<PowerUpView>;

public sealed class PowerBagView : BaseView<PowerBagView>;

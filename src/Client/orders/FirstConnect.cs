namespace com.game;

/// <summary>
/// All controls are made when the first connection stands, and again after a re-login. Those that hear the same message hear it in this
/// order.
/// </summary>
[Order]
public enum FirstConnect
{
    BaseLuaControl,
    GoodsControl,
    WarehouseControl,
    RoleControl,
    EquipSetControl,
    ConstellationControl,
    MarryRingControl,
    LoveControl,
    MountControl,
    Others,
}

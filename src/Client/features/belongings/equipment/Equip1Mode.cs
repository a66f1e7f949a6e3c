namespace com.game.module.Equipment;

/// <summary>Tells the panels that the server has answered. What is worn and carried is known to the role and the bag.</summary>
public sealed partial class Equip1Mode : BaseMode<Equip1Mode>
{
    public const int UPDATE_EQUIP_DESTORY = 1, UPDATE_EQUIP_SUCC = 2;

    public void UpdateEquipDestroy() => DataUpdate(UPDATE_EQUIP_DESTORY);

    /// <summary>After every attempt to put something on, also a refused one.</summary>
    public void UpdateEquipSucc() => DataUpdate(UPDATE_EQUIP_SUCC);
}

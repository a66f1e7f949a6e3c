namespace com.game.module.Equipment;

/// <summary>
/// Switching and buying sets. The protocol has no request for either, and the codes of their replies carry messages of the goods: so
/// nothing is sent, and the two handlers are never added.
/// </summary>
[At(FirstConnect.EquipSetControl)]
public sealed partial class EquipSetControl : BaseControl<EquipSetControl>
{
    public void SwitchEquip(byte set) { }

    public void BuyEquipSet() { }

    [AddedLater]
    public void Fun_5_32(INetData data)
    {
        var message = data.Read<GoodsSwitchEquipMsg_5_32>();
        if (!Refused(message.code)) EquipSetMode.Instance.OnSwitchEquip(message.set);
    }

    [AddedLater]
    public void Fun_5_33(INetData data)
    {
        var message = Awaited<GoodsBuyEquipSetMsg_5_33>(data);
        if (!Refused(message.code)) EquipSetMode.Instance.OnBuyEquipSet(message.setList);
    }
}

namespace com.game.module.Equipment;

/// <summary>Wears and buys sets. The codes of the two older replies carry messages of the goods, so their handlers are never added.</summary>
[At(FirstConnect.EquipSetControl)]
public sealed partial class EquipSetControl : BaseControl<EquipSetControl>
{
    public void SwitchEquip(byte set) => SendOnce(Module_5.write_5_37(set));

    /// <summary>Names the set: should the answer be slow, a second yes must not buy the one after it.</summary>
    public void BuyEquipSet() => SendAndWait(Module_5.write_5_38((byte)(Me.EquipSetList.Count + 1)));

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

    private void Fun_5_37(INetData data) => IfGranted(data.Read<GoodsSwitchEquipMsg_5_37>(), static reply =>
    {
        EquipSetMode.Instance.OnSwitchEquip(reply.set);
        RoleMode.Instance.UpdateEquipsInfo([], GoodsConst.REPOS_EQUIP);
    });

    private void Fun_5_38(INetData data) =>
        IfGranted(data.Read<GoodsBuyEquipSetMsg_5_38>(), static reply => EquipSetMode.Instance.OnBuyEquipSet(reply.setList));
}

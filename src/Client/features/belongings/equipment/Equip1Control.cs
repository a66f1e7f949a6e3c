namespace com.game.module.Equipment;

/// <summary>Puts equipment on, takes it off and destroys it.</summary>
public sealed partial class Equip1Control : BaseControl<Equip1Control>
{
    private const int GainsShownFor = 3;

    public void requestTakeOnEquip(uint id, byte repos, byte set) => Send(Module_5.write_5_6(id, repos, set));

    public void requestTakeOffEquip(uint id, byte set) => Send(Module_5.write_5_7(id, set));

    /// <param name="list">Instance ids, and how many of each.</param>
    public void EquipDestroy(List<PKeyValue> list) => Send(Module_14.write_14_5(list));

    private void Fun_14_5(INetData data)
    {
        var message = data.Read<SmeltDestroyMsg_14_5>();
        var wasAutomatic = isAutoEquipDestory;
        isAutoEquipDestory = false;
        if (Refused(message.code)) return;
        if (!wasAutomatic) ShowGains(message.goods);
        StatisLog.SendNewbieStep(StatisLog.S_10410);
    }

    private void Fun_5_6(INetData data)
    {
        Refused(data.Read<GoodsPutonMsg_5_6>().code);
        Equip1Mode.Instance.UpdateEquipSucc();
    }

    private void Fun_5_7(INetData data) => IfGranted(data.Read<GoodsTakeoffMsg_5_7>(), _ => MessageManager.Show(Word("ClosetControl_100")));

    /// <summary>A guide that waits for the deed goes on instead.</summary>
    private static void ShowGains(List<PGoodsSimple> goods)
    {
        if (EquipDestroyView.Existing is { updateCallback: { } waiting } panel)
        {
            panel.updateCallback = null;
            waiting();
            panel.CloseView();
            return;
        }
        Equip1Mode.Instance.UpdateEquipDestroy();
        CommonNewItemsAlertView.Instance.addPKeyValueList(goods);
        CommonNewItemsAlertView.Instance.addComplete(GainsShownFor);
    }
}

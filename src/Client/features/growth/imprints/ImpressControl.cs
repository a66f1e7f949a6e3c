namespace com.game.module.FightAwake;

/// <summary>Imprints, which the stages of the fight spirit wear.</summary>
public sealed partial class ImpressControl : BaseControl<ImpressControl>
{
    public const uint FreeDraw = 1, OneDraw = 2, TenDraws = 3;

    private static ImpressMode Mode => ImpressMode.Instance;

    /// <param name="list">Stacks of the imprint bag.</param>
    public void GetImprintResolve(List<uint> list) => Send(Module_130.write_130_3(list));

    public void GetImprintUpgrade(uint fsid, byte pos) => Send(Module_130.write_130_4(fsid, pos));
    public void GetImprintExchange(uint goodsId) => Send(Module_130.write_130_5(goodsId));
    public void GetImprintPuton(uint fsid, byte pos, uint id) => Send(Module_130.write_130_6(fsid, pos, id));
    public void GetImprintTakeoff(uint fsid, byte pos) => Send(Module_130.write_130_7(fsid, pos));
    public void GetImprintActivity() => Send(Module_130.write_130_8());

    /// <param name="type"><see cref="FreeDraw"/>, <see cref="OneDraw"/> or <see cref="TenDraws"/>.</param>
    public void GetImprintDraw(uint id, uint type) => SendAndWait(Module_130.write_130_9(id, type));

    public void GetImprintOn(byte fslvl) => Send(Module_130.write_130_10(fslvl));

    [At(RoleEntered.Imprints)]
    public void GetImprintOnList()
    {
        foreach (var stage in BaseDataMgr.instance.GetDataListByType<SysFightAwakeVo>()) GetImprintOn((byte)stage.id);
    }

    private void Fun_130_1(INetData data) => Mode.UpdateEssenceNum((int)data.Read<ImprintEssenceMsg_130_1>().val);
    private void Fun_130_2(INetData data) => Mode.UpdateChipNum((int)data.Read<ImprintChipMsg_130_2>().val);

    private void Fun_130_3(INetData data)
    {
        var message = data.Read<ImprintResolveMsg_130_3>();
        if (Refused(message.code)) return;
        Mode.UpdateResolve(message);
        MessageManager.Show(Word("ImpressControl_100"));
    }

    private void Fun_130_4(INetData data) => IfGranted(data.Read<ImprintUpgradeMsg_130_4>(), Mode.UpdateUpGrade);

    private void Fun_130_5(INetData data)
    {
        var message = data.Read<ImprintExchangeMsg_130_5>();
        if (Refused(message.code)) return;
        Mode.UpdateExchange(message);
        MessageManager.Show(Word("ImpressControl_200"));
    }

    private void Fun_130_6(INetData data)
    {
        var message = data.Read<ImprintPutonMsg_130_6>();
        if (Refused(message.code)) return;
        MessageManager.Show(Word("ImpressControl_300"));
        Mode.UpdatePuton(message);
    }

    /// <summary>No panel takes an imprint off: one is only ever replaced.</summary>
    private void Fun_130_7(INetData data) => data.Read<ImprintTakeoffMsg_130_7>();
    private void Fun_130_8(INetData data) => Mode.UpdateImpressFindList(data.Read<ImprintActivityMsg_130_8>());
    private void Fun_130_9(INetData data) => IfGranted(data.Read<ImprintDrawMsg_130_9>(), Mode.updateImprssInfo);
    private void Fun_130_10(INetData data) => Mode.UpdateFightIdList(data.Read<ImprintOnListMsg_130_10>().list);
}

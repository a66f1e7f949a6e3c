namespace com.game.module.Equipment;

/// <summary>Asks for the power gems, and has them inlaid, taken out, fed and combined. A <c>repos</c> is 0 for the bag, or a part from 1 to 8.</summary>
public sealed partial class PowerControl : BaseControl<PowerControl>
{
    private byte showTips;

    /// <summary>No reply sets it: the inlaid gems are asked for every time.</summary>
    public bool hadGetBloodBagData { get; private set; }

    public bool hadGetBagData { get; private set; }

    private static PowerMode Mode => PowerMode.Instance;

    /// <param name="type">A <see cref="PowerBagPos"/>.</param>
    public void request1(byte type, bool forceReuqest)
    {
        if (!forceReuqest && type == (byte)PowerBagPos.bag && hadGetBagData) Mode.DataUpdate(PowerMode.UPDATE_CODE_1);
        else if (!forceReuqest && type == (byte)PowerBagPos.equip && hadGetBloodBagData) Mode.DataUpdate(PowerMode.UPDATE_CODE_1_2);
        else Send(Module_56.write_56_1(type));
    }

    /// <summary>Removes gems.</summary>
    public void request3(byte repos, List<uint> list) => Send(Module_56.write_56_3(repos, list));

    /// <summary>Inlays a gem.</summary>
    public void request4(byte repos, uint id) => Send(Module_56.write_56_4(repos, id));

    /// <summary>Fills a part's holes.</summary>
    public void request5(byte repos) => Send(Module_56.write_56_5(repos));

    /// <summary>Feeds a gem with so many of others.</summary>
    public void request6(byte repos, uint id, List<PKeyValue> list) => Send(Module_56.write_56_6(repos, id, list));

    /// <summary>Combines gems into so many of a kind.</summary>
    /// <param name="_showTips">Which toast tells of success: 1 or 2, else none.</param>
    public void request7(uint powerId, ushort num, byte _showTips)
    {
        showTips = _showTips;
        SendOnce(Module_56.write_56_7(powerId, num));
    }

    [At(Reconnecting.Power)]
    public void OnReConnect() => hadGetBloodBagData = hadGetBagData = false;

    [At(FirstEntry.PowerGems)]
    private void AskForAll()
    {
        request1((byte)PowerBagPos.equip, false);
        request1((byte)PowerBagPos.bag, false);
    }

    private void Fun_56_1(INetData data)
    {
        var message = data.Read<PowerInfoMsg_56_1>();
        if (message.type == (byte)PowerBagPos.bag)
        {
            Mode.UpdateAllBagData(message.list);
            hadGetBagData = true;
        }
        else Mode.UpdateEquipedPower(message.list);
    }

    private void Fun_56_2(INetData data)
    {
        var message = data.Read<PowerUpdateMsg_56_2>();
        Mode.UpdatePartData(message.list);
        if (message.isSpec) MessageManager.Show(Word("PowerControl_100"));
    }

    private void Fun_56_3(INetData data)
    {
        var message = data.Read<PowerRemoveMsg_56_3>();
        if (Refused(message.code)) return;
        Mode.DeletePowerData(message);
    }

    private void Fun_56_4(INetData data) => IfGranted(data.Read<PowerInlayMsg_56_4>(), _ => Mode.embedSucced());
    private void Fun_56_5(INetData data) => IfGranted(data.Read<PowerOneKeyInlayMsg_56_5>(), _ => Mode.embedAllSucced());
    private void Fun_56_6(INetData data) => Refused(data.Read<PowerEatMsg_56_6>().code);

    private void Fun_56_7(INetData data)
    {
        if (Refused(data.Read<PowerCombineMsg_56_7>().code)) return;
        if (showTips is 1 or 2) MessageManager.Show(Word(showTips == 1 ? "PowerControl_200" : "PowerControl_300"));
    }
}

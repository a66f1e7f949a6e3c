namespace com.game.module.Convoy;

/// <summary>Hears the server about convoys.</summary>
public sealed partial class ConvoyControl : BaseControl<ConvoyControl>
{
    /// <summary>It comes for every robbed fairy in sight.</summary>
    private readonly ConvoyUpdateBeRobbedTimesMsg_85_10 robbed = new();

    private static ConvoyMode Mode => ConvoyMode.Instance;

    public void Refresh(bool isAutoBuy) => SendOnce(Module_85.write_85_3(isAutoBuy));

    /// <param name="fairy">From 1; 0 is the best one, for diamonds.</param>
    public void Convoy(byte fairy) => SendOnce(Module_85.write_85_4(fairy));

    public void GiveUp() => Send(Module_85.write_85_5());

    public void SubMit() => Send(Module_85.write_85_6());

    public void Call() => SendOnce(Module_85.write_85_9());

    public void ForHelp() => Send(Module_85.write_85_11());

    public void Help(ulong roleId)
    {
        if (roleId != MeVo.instance.Id) Send(Module_85.write_85_12(roleId));
    }

    [At(ExitChosen.Convoy)]
    private static void GiveUpAtTheExit()
    {
        if (Mode.IsConvoying) Instance.GiveUp();
    }

    private void Fun_85_1(INetData data) => Mode.UpdateInfo(data.Read<ConvoyInfoMsg_85_1>());
    private void Fun_85_2(INetData data) => Mode.UpdateDoubleState(data.Read<ConvoyDoubleStateMsg_85_2>().state);

    private void Fun_85_3(INetData data)
    {
        var message = data.Read<ConvoyRefreshFairyMsg_85_3>();
        if (Refused(message.code)) return;
        MessageManager.Show(Word("ConvoyControl_400", BaseDataMgr.instance.Find<ConvoyVo>(message.fairy)?.name));
        Mode.UpdateRefreshElf(message);
    }

    private void Fun_85_4(INetData data) => IfGranted(data.Read<ConvoyStartMsg_85_4>(), message => Mode.UpdateConvoyStart(message.restConvoyTimes));
    private void Fun_85_5(INetData data) => Refused(data.Read<ConvoyQuitMsg_85_5>().code);
    private void Fun_85_6(INetData data) => Refused(data.Read<ConvoyCommitMsg_85_6>().code);

    /// <summary>The end of a convoy is told by its state alone.</summary>
    private void Fun_85_8(INetData data) => data.Read<ConvoyFailMsg_85_8>();
    private void Fun_85_9(INetData data) => IfGranted(data.Read<ConvoyCallMsg_85_9>(), message => Mode.UpdateElf(message.fairy));

    private void Fun_85_10(INetData data)
    {
        robbed.robRoles.Clear();
        robbed.read(data.GetMemoryStream());
        Mode.UpdateRobData(robbed.id, [.. robbed.robRoles], robbed.times);
    }

    private void Fun_85_11(INetData data)
    {
        var call = data.Read<ConvoySeekForHelpMsg_85_11>();
        if (Refused(call.code)) return;
        const byte toGuild = 3;
        var line = Word("ConvoyControl_200", ChatConstant.LINK_TAG_CONVOY_HELP, call.roleId, "[09C600]");
        ChatMode.Instance.AddMsg(call.roleId, call.name, call.sex, call.job, call.lvl, call.vip, line, toGuild, call.customIcon, true,
            call.chatBeautify, call.photoFrame, call.chatBubble);
        if (call.roleId == MeVo.instance.Id) MessageManager.Show(Word("ConvoyControl_300"));
    }

    private void Fun_85_12(INetData data) => Refused(data.Read<ConvoyFlyToMeMsg_85_12>().code);
    private void Fun_85_13(INetData data) => MessageManager.Show(Word("ConvoyControl_100", Verbatim(data.Read<ConvoyFairyBeKilledMsg_85_13>().name)));
}

internal sealed class ConvoyButton() : FeatureButton(BarButton.btn_convoy)
{
    protected override bool IsWanted => ConvoyMode.Instance.IsDouble;

    protected internal override void Tick() => CountDown(new(ClockKind.Real, ConvoyMode.Instance.Timer), TimeUtil.GetTimeMmss);
}

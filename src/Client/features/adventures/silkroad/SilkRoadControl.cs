namespace com.game.module.SilkRoad;

/// <summary>Hears the server about caravans. Their task is taken with the first box, and handed in as they leave.</summary>
public sealed partial class SilkRoadControl : BaseControl<SilkRoadControl>
{
    private static SilkRoadMode Mode => SilkRoadMode.Instance;

    public void GetInfo(ulong roleId, byte isOpenView) => Send(Module_73.write_73_1(roleId, isOpenView));

    public void Load(ulong roleId, byte pos, uint num) => SendAndWait(Module_73.write_73_2(roleId, pos, num));

    public void Go() => Send(Module_73.write_73_3());

    /// <param name="roleId">A friend, or 0 for the guild.</param>
    public void ForHelp(ulong roleId, byte pos) => Send(Module_73.write_73_4(roleId, pos));

    public void BeginLoad() => SendAndWait(Module_73.write_73_5());

    [At(RoleEntered.SilkRoad)]
    private void AskQuietly() => GetInfo(MeVo.instance.Id, 0);

    [Guide(UIGuideConst.UI_SILK_ROAD)]
    private static void Lead()
    {
        if (MeVo.instance.Level < OpenLevelLimitManager.GetOpenLevel(UIGuideConst.UI_SILK_ROAD)) MessageManager.Show(Word("UIGuideConst_500"));
        else OpenOwn();
    }

    private static void OpenOwn() => SendAndWait(Module_73.write_73_1(MeVo.instance.Id, SilkRoadMode.Opening));

    private void Fun_73_1(INetData data)
    {
        var message = Awaited<SilkRoadsInfoMsg_73_1>(data);
        Mode.UpdateInfo(message.info, message.flag);
    }

    private void Fun_73_2(INetData data)
    {
        var message = data.Read<SilkRoadsPackMsg_73_2>();
        if (Refused(message.code)) return;
        SilkRoadView.Existing?.GetInfoAgagin();
        CommonNewItemsAlertView.Instance.Show(message.reward);
    }

    private void Fun_73_3(INetData data)
    {
        if (Refused(data.Read<SilkRoadsStartMsg_73_3>().code)) return;
        SilkRoadView.Existing?.CloseView();
        if (Mode.GetInfo(MeVo.instance.Id) is { } own) CommonNewItemsAlertView.Instance.Show(own.startReward);
        else MessageManager.Show(Word("SilkRoadControl_100"));
        TaskModel.Instance.CommitTask(TaskModel.SilkRoadTaskId, 0);
    }

    private void Fun_73_4(INetData data)
    {
        if (Refused(data.Read<SilkRoadsForHelpMsg_73_4>().code)) return;
        MessageManager.Show(Word("SilkRoadControl_200"));
        SilkRoadView.Existing?.GetInfoAgagin();
    }

    private void Fun_73_5(INetData data)
    {
        if (Refused(Awaited<SilkRoadsStartPackMsg_73_5>(data).code)) return;
        OpenOwn();
        TaskModel.Instance.AccetpTask(TaskModel.SilkRoadTaskId, 0);
    }

    private void Fun_73_6(INetData data) => Mode.UpdateHelpTimeLeft(data.Read<SilkRoadsHelpCountMsg_73_6>().count);
}

namespace com.game.module.Melee;

/// <summary>What the server says of the melee.</summary>
public sealed partial class PVPLuanDouControl : BaseControl<PVPLuanDouControl>
{
    private const ushort TooSoon = 5903;
    private const int SecondsShown = 3;

    private static PVPLuanDouMode Mode => PVPLuanDouMode.Instance;

    [At(FirstEntry.Melee)]
    public void RequestActivityState() => Send(Module_59.write_59_1());

    public void RequestSelfInfo() => Send(Module_59.write_59_3());
    public void RequestTodayLog() => ShowTodayLog(Lifetimes.Map);

    /// <summary>Unless whoever asks has ended meanwhile.</summary>
    public void ShowTodayLog(Lifetime asker) => asker.Ask<PvpLdRecordMsg_59_4>(Module_59.write_59_4(), static record => PvpLdRecordView.Instance.OpenView(record));
    public void StartMatchTos() => Send(Module_59.write_59_10());
    public void CancelMatchTos() => Send(Module_59.write_59_11());
    public void GetRewardTos(List<ushort> ids) => Send(Module_59.write_59_12(ids));

    public void RequestRankList() => SendAndWait(Module_59.write_59_2((byte)(Mode.RankCurrPage + 1)));

    private void Fun_59_1(INetData data)
    {
        var message = data.Read<PvpLdStateMsg_59_1>();
        Mode.UpdateState(message.state == 1, message.time);
    }

    private void Fun_59_2(INetData data) => Mode.UpdateRankPage(data.Read<PvpLdRankMsg_59_2>());
    private void Fun_59_3(INetData data) => Mode.selfInfo = data.Read<PvpLdSelfInfoMsg_59_3>();

    private void Fun_59_5(INetData data) => Mode.battleInfo = data.Read<PvpLdRealRecordMsg_59_5>();
    private void Fun_59_6(INetData data) => Mode.UpdateBattleInfo(data.Read<PvpLdRecordUpdateMsg_59_6>().info);

    private void Fun_59_10(INetData data)
    {
        var reply = data.Read<PvpLdStartMatchMsg_59_10>();
        if (reply.code == TooSoon) MessageManager.Show(reply.cd + Word("PVPLuanDouControl_400"));
        else if (!Refused(reply.code) && !MapParser.Instance.IsLuanDou) MatchingView.Instance.OpenView(GiveUp);
    }

    private void Fun_59_11(INetData data) => Refused(data.Read<PvpLdCancelMatchMsg_59_11>().code);

    private void Fun_59_12(INetData data)
    {
        var reply = data.Read<PvpLdGetRewardMsg_59_12>();
        if (Refused(reply.code)) return;
        foreach (var id in reply.id)
            if (StringUtils.GetArrayStringToInt(BaseDataMgr.instance.Find<SysLuandouGoalRewardVo>(id)?.reward ?? "") is [var goods, var count, ..])
                CommonNewItemsAlertView.Instance.addOneGoods((uint)goods, (uint)count);
        CommonNewItemsAlertView.Instance.addComplete(SecondsShown);
        if (Mode.selfInfo is not { } mine) return;
        mine.rewardState.AddRange(reply.id);
        Mode.DataUpdate(PVPLuanDouMode.UPDATE_SELF_INFO);
    }

    private void GiveUp()
    {
        MatchingView.Existing?.CloseView();
        CancelMatchTos();
    }
}

internal sealed class PVPLuanDouButton() : FeatureButton(BarButton.btn_act_daluandou)
{
    protected override bool IsWanted => PVPLuanDouMode.Instance.ShowTips;
}

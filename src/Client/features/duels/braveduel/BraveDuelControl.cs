namespace com.game.module.BraveDuel;

/// <summary>What the server says of the brave duel.</summary>
public sealed partial class BraveDuelControl : BaseControl<BraveDuelControl>
{
    private const byte Won = 1, Lost = 2;

    private static BraveDuelMode Mode => BraveDuelMode.Instance;

    [At(FirstEntry.BraveDuel)]
    public void GetBraveDuelInfo() => Send(Module_111.write_111_2());

    public void ApplyMatch(bool isMatch) => Send(isMatch ? Module_111.write_111_4() : Module_111.write_111_5());
    public void CancelMatch() => ApplyMatch(false);
    public void CallReset() => Send(Module_111.write_111_9());
    public void CallUse(byte id) => SendOnce(Module_111.write_111_10(id));

    public void GetRank() => SendAndWait(Module_111.write_111_3());

    public void PlayerDeath(PlayerDisplay playerDisplay) =>
        Send(Module_111.write_111_8(playerDisplay.GetVo() is { IsMe: true } ? Lost : Won, MeVo.instance.CurHp, MeVo.instance.CurMp));

    public void FightEnd()
    {
        OfflineFight.Leave();
        PVPFightView.Existing?.CloseView();
        BraveDuelResultView.Existing?.CloseView();
    }

    private void Fun_111_1(INetData data) => Mode.UpdateTime(data.Read<BraveDuelStateMsg_111_1>().time);
    private void Fun_111_2(INetData data) => Mode.OnInfo(data.Read<BraveDuelInfoMsg_111_2>());
    private void Fun_111_3(INetData data) => Mode.UpdateRank(data.Read<BraveDuelRankMsg_111_3>().list);
    private void Fun_111_4(INetData data) => IfGranted(data.Read<BraveDuelStartMatchMsg_111_4>(), _ => MatchingView.Instance.OpenView(CancelMatch));
    private void Fun_111_5(INetData data) => IfGranted(data.Read<BraveDuelStopMatchMsg_111_5>(), _ => MatchingView.Existing?.CloseView());

    private void Fun_111_6(INetData data)
    {
        MatchingView.Existing?.CloseView();
        Mode.UpdateMathOk(data.Read<BraveDuelMatchResultMsg_111_6>());
    }

    private void Fun_111_7(INetData data) => DuelFight.StartIn(data.Read<BraveDuelStartFightMsg_111_7>().time);
    private void Fun_111_8(INetData data) => Mode.UpdateResult(data.Read<BraveDuelBattleResultMsg_111_8>());

    /// <summary>The receipt for a reset; the new record comes by itself.</summary>
    private void Fun_111_9(INetData data) => data.Read<BraveDuelResetMsg_111_9>();

    private void Fun_111_10(INetData data)
    {
        if (!Refused(data.Read<BraveDuelUseGoodsMsg_111_10>().code)) MessageManager.Show(Word("BraveDuelControl_200"));
    }

    private void Fun_111_11(INetData data) => Mode.UpdateRobot(data.Read<BraveDuelRobotMsg_111_11>().list);

    private void Fun_111_12(INetData data)
    {
        data.Read<BraveDuelTimeoutTipsMsg_111_12>();
        MessageManager.Show(Word("BraveDuelControl_100"));
    }
}

internal sealed class BraveDuelButton() : FeatureButton(BarButton.btn_bd)
{
    protected override bool IsWanted => BraveDuelMode.Instance.isStart;
}

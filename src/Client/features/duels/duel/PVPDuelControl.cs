namespace com.game.module.Duel;

/// <summary>What the server says of the ranked duel.</summary>
public sealed partial class PVPDuelControl : BaseControl<PVPDuelControl>
{
    private static PVPDuelMode Mode => PVPDuelMode.Instance;

    public void StartMatchingTos() => Send(Module_36.write_36_5());
    public void CancelMatchTos() => Send(Module_36.write_36_6());

    public void PlayerDeath(PlayerDisplay playerDisplay) => Mode.SendResult(DuelFight.ResultOfFall(playerDisplay));

    public void FightEnd()
    {
        OfflineFight.Leave();
        PVPFightView.Existing?.CloseView();
        PvPDuelResultView.Existing?.CloseView();
    }

    private void Fun_36_1(INetData data) => Mode.MyInfo = data.Read<PvpDuelPanelInfoMsg_36_1>();
    private void Fun_36_2(INetData data) => Mode.UpdateOpen(data.Read<PvpDuelActivityStateMsg_36_2>().state == 1);
    private void Fun_36_4(INetData data) => Mode.Rank = data.Read<PvpDuelRankListMsg_36_4>().list;
    private void Fun_36_5(INetData data) => IfGranted(data.Read<PvpDuelClickMatchMsg_36_5>(), _ => Mode.UpdateMatching(true));
    private void Fun_36_6(INetData data) => IfGranted(data.Read<PvpDuelCancelMatchMsg_36_6>(), _ => Mode.UpdateMatching(false));

    private void Fun_36_7(INetData data)
    {
        var match = Awaited<PvpDuelMatchResultMsg_36_7>(data);
        Mode.UpdateMatchOk(match.job, match.name);
    }

    private void Fun_36_9(INetData data) => Mode.UpdateResult(data.Read<PvpDuelBattleResultMsg_36_9>());

    private void Fun_36_11(INetData data)
    {
        var start = data.Read<PvpDuelStartFightMsg_36_11>();
        if (Refused(start.code)) return;
        if (start.time > 0) PkStartCountdownControl.StartCountdown(start.time, null);
        else Mode.StartFight();
    }

    private void Fun_36_12(INetData data) => Mode.DragonCard = data.Read<PvpDuelDragonCardMsg_36_12>().dragonCard;

    private void Fun_36_13(INetData data) => Mode.RankCross = data.Read<PvpDuelCrossRankMsg_36_13>();

    private void Fun_36_14(INetData data)
    {
        var reply = data.Read<PvpDuelMopUpMsg_36_14>();
        if (!Refused(reply.code)) Mode.mopUpState = (PVPDuelMode.MopUpState)reply.mopUpState;
    }

    private void Fun_36_15(INetData data) => Mode.UpdateRobot(data.Read<PvpDuelPkTypeMsg_36_15>().robot);

    /// <summary>The receipt for a report.</summary>
    private void Fun_36_16(INetData data) => data.Read<PvpDuelPkRobotResultMsg_36_16>();
}

internal sealed class PVPDuelButton() : FeatureButton(BarButton.btn_act_61)
{
    protected override bool IsWanted => PVPDuelMode.Instance.ShowTips;
}

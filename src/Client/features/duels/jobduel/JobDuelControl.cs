namespace com.game.module.JobDuel;

/// <summary>What the server says of the callings' tournament.</summary>
public sealed partial class JobDuelControl : BaseControl<JobDuelControl>
{
    public const uint FinalsMap = 60003;

    /// <summary>The stages above this one are decided by a single bout.</summary>
    public const byte LastStageInBouts = 3;

    private const uint LongestCount = 3;

    private static JobDuelMode Mode => JobDuelMode.Instance;

    public void GetQualifyInfo() => Send(Module_102.write_102_2());
    public void ApplyMatch(bool isMatch) => Send(isMatch ? Module_102.write_102_4() : Module_102.write_102_5());
    public void CancelMatch() => ApplyMatch(false);
    public void Mopup(PVPDuelMode.MopUpOpr mopUpOpr) => SendOnce(Module_102.write_102_8((byte)mopUpOpr));
    public void SendResult(PkResult pkResult) => Send(Module_102.write_102_10((byte)pkResult));
    public void PlayerDeath(PlayerDisplay playerDisplay) => SendResult(DuelFight.ResultOfFall(playerDisplay));
    public void Bet(byte job, byte section, byte type, byte index, ushort betTimes) => SendOnce(Module_102.write_102_13(job, section, type, index, betTimes));
    public void SeeTotalBet(byte job, byte section, byte type, byte index) => Send(Module_102.write_102_14(job, section, type, index));
    public void IntoMyVs() => MapMode.Instance.changeScene(FinalsMap);

    public void GetRankList(byte job, byte section)
    {
        if (Mode.PageSum != 0 && Mode.Page >= Mode.PageSum) return;
        SendAndWait(Module_102.write_102_3(job, section, (byte)(Mode.Page + 1)));
    }

    public void GetVsTable(byte job, byte section)
    {
        if (!Mode.TryUpdateVsTable(job, section)) Send(Module_102.write_102_12(job, section));
    }

    public void FightEnd()
    {
        OfflineFight.Leave();
        JobDuelResultView.Existing?.CloseView();
    }

    private void Fun_102_1(INetData data)
    {
        var message = data.Read<JobDuelStateMsg_102_1>();
        Mode.OnState((JobDuelState)message.state, message.countdown);
    }

    private void Fun_102_2(INetData data) => Mode.OnQualifyInfo(data.Read<JobDuelQualifyInfoMsg_102_2>());
    private void Fun_102_3(INetData data) => Mode.OnRank(data.Read<JobDuelQualifyRankMsg_102_3>());
    private void Fun_102_4(INetData data) => IfGranted(data.Read<JobDuelClickMatchMsg_102_4>(), _ => MatchingView.Instance.OpenView(CancelMatch));
    private void Fun_102_5(INetData data) => IfGranted(data.Read<JobDuelCancelMatchMsg_102_5>(), _ => MatchingView.Existing?.CloseView());

    private void Fun_102_6(INetData data)
    {
        MatchingView.Existing?.CloseView();
        var match = data.Read<JobDuelMatchResultMsg_102_6>();
        match.name = DuelFight.NameOr(match.name);
        Mode.DataUpdateWithParam(JobDuelMode.UPDATE_MATCH_OK, match);
    }

    private void Fun_102_7(INetData data) => Mode.OnResult(data.Read<JobDuelBattleResultMsg_102_7>());
    private void Fun_102_8(INetData data) => IfGranted(data.Read<JobDuelMopUpMsg_102_8>(), reply => Mode.OnMopup(reply.mopUpState));
    private void Fun_102_9(INetData data) => Mode.UpdateRobot(data.Read<JobDuelPkTypeMsg_102_9>().robot);

    /// <summary>The receipt for a report.</summary>
    private void Fun_102_10(INetData data) => data.Read<JobDuelPkRobotResultMsg_102_10>();

    private void Fun_102_11(INetData data)
    {
        var seconds = data.Read<JobDuelStartFightMsg_102_11>().time;
        if (seconds <= LongestCount) JobDuelReadyView.Existing?.CloseView();
        else if (!JobDuelReadyView.Instance.IsOpened) JobDuelReadyView.Instance.OpenView();
        DuelFight.StartIn(seconds);
    }

    private void Fun_102_12(INetData data) => Mode.OnVsTable(data.Read<JobDuelVsTableMsg_102_12>());
    private void Fun_102_13(INetData data) => IfGranted(data.Read<JobDuelBetMsg_102_13>(), Mode.UpdateBet);

    private void Fun_102_14(INetData data)
    {
        var reply = data.Read<JobDuelSeeTotalBetTimesMsg_102_14>();
        if (!Refused(reply.code)) Mode.DataUpdateWithParam(JobDuelMode.UPDATE_TOTAL_BET_TIMES, reply.diam);
    }

    private void Fun_102_15(INetData data) => Mode.OnMyVs(data.Read<JobDuelMyVsMsg_102_15>());

    private void Fun_102_17(INetData data)
    {
        var match = data.Read<JobDuelVsBattleResultMsg_102_17>();
        Mode.OnVsBattleResult(match.type, match.result);
    }

    private void Fun_102_18(INetData data) => Mode.OnSection(data.Read<JobDuelSectionMsg_102_18>().section);

    private void Fun_102_19(INetData data)
    {
        var bout = data.Read<JobDuelVsSingleResultMsg_102_19>();
        if (bout.type <= LastStageInBouts) Mode.DataUpdateWithParam(JobDuelMode.UPDATE_VS_RESULT, (uint)bout.result);
    }

    private void Fun_102_20(INetData data) => Mode.DataUpdateWithParam(JobDuelMode.UPDATE_VS_SCORE, data.Read<JobDuelVsBattleScoreMsg_102_20>());
}

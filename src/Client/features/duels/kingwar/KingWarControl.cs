namespace com.game.module.KingWar;

/// <summary>What the server says of the kings' war.</summary>
public sealed partial class KingWarControl : BaseControl<KingWarControl>
{
    private const uint MapOfTheKing = 10001;

    private static KingWarMode Mode => KingWarMode.Instance;

    // The qualifiers: the own record, the rankings of this world and of all, a match and its cancelling.
    public void request2() => Send(Module_65.write_65_2());
    public void request3(byte page) => Send(Module_65.write_65_3(page));
    public void request4(byte page) => Send(Module_65.write_65_4(page));
    public void request5() => Send(Module_65.write_65_5());
    public void request6() => Send(Module_65.write_65_6());

    // The finals: the own record, the ranking, the way in, the cheers and the best three.
    public void request12() => Send(Module_65.write_65_12());
    public void request13(byte page) => Send(Module_65.write_65_13(page));
    public void request16() => Send(Module_65.write_65_16());
    public void request17() => Send(Module_65.write_65_17());
    public void request20() => Send(Module_65.write_65_20());

    /// <summary>For scripts: the server names the winner unasked.</summary>
    public void request21() { }

    /// <summary>For scripts, which may raise a statue of <see cref="KingWarMode.TopRole"/>.</summary>
    public void CreateTopRole() { }

    public void FightEnd()
    {
        OfflineFight.Leave();
        KingWarFightView.Existing?.CloseView();
        KingWarResultView.Existing?.CloseView();
    }

    [At(EnterWild.KingWarTopRole)]
    private void MeetTheKing()
    {
        if (MapParser.Instance.MapId == MapOfTheKing) CreateTopRole();
    }

    private void Fun_65_1(INetData data)
    {
        Mode.state = (KingWarState)data.Read<KingWarRaceStateMsg_65_1>().state;
        ExperienceMode.Instance.Watch(UIGuideConst.UI_KING_WAR, static () => Mode.ShowTips);
        if (Mode.state == KingWarState.rankingEnd) request17(); // flowers may be given without a look at the finalists
    }

    private void Fun_65_2(INetData data) => Mode.MyPrimaryInfo = data.Read<KingWarQualifyInfoMsg_65_2>();
    private void Fun_65_3(INetData data) => Mode.UpdateRank(data.Read<KingWarQualifyRankMsg_65_3>());
    private void Fun_65_4(INetData data) => Mode.UpdateCrossRank(data.Read<KingWarCrossQualifyRankMsg_65_4>());

    private void Fun_65_5(INetData data) => IfGranted(data.Read<KingWarQualifyMatchMsg_65_5>(), _ => Mode.UpdateSearch());

    private void Fun_65_6(INetData data) => IfGranted(data.Read<KingWarCancelMatchMsg_65_6>(), _ => Mode.DataUpdate(KingWarMode.UPDATE_CODE_6));

    private void Fun_65_7(INetData data) => Mode.UpdateEnemy(data.Read<KingWarQualifyVsInfoMsg_65_7>());

    private void Fun_65_9(INetData data)
    {
        var seconds = data.Read<KingWarFightCountdownMsg_65_9>().countdown;
        if (seconds > 0) PkStartCountdownControl.StartCountdown(seconds, null);
        else
        {
            Mode.NeedWaiting = false;
            PkStartCountdownControl.SetGameControl(true);
        }
    }

    private void Fun_65_10(INetData data)
    {
        DuelFight.Stop();
        Mode.AutoMatchNext = true;
        Mode.NeedWaiting = false;
        KingWarResultView.Instance.OpenView(data.Read<KingWarQualifyBattleResultMsg_65_10>());
    }

    private void Fun_65_11(INetData data) => Mode.PhaseChangeInfo = data.Read<KingWarPhaseChangeMsg_65_11>();
    private void Fun_65_12(INetData data) => Mode.FinalsInfo = data.Read<KingWarFinalInfoMsg_65_12>();
    private void Fun_65_13(INetData data) => Mode.FinalsRankInfo = data.Read<KingWarFinalRankMsg_65_13>();
    private void Fun_65_14(INetData data) => Mode.FightInfo = data.Read<KingWarRealRecordMsg_65_14>();
    private void Fun_65_15(INetData data) => Mode.UpdateFightInfo(data.Read<KingWarRecordUpdateMsg_65_15>().info);
    private void Fun_65_16(INetData data) => Refused(data.Read<KingWarFinalMatchMsg_65_16>().code);
    private void Fun_65_17(INetData data) => Mode.CheerInfo = data.Read<KingWarEncourageInfoMsg_65_17>();
    private void Fun_65_18(INetData data) => Mode.UpdateCheer(data.Read<KingWarUpdateEncourageMsg_65_18>());

    private void Fun_65_19(INetData data)
    {
        Mode.UpdateFinalsResult(data.Read<KingWarFinalResultMsg_65_19>());
        CreateTopRole();
    }

    private void Fun_65_20(INetData data) => Mode.FinalsTop3Info = data.Read<KingWarFinalTopMsg_65_20>();

    private void Fun_65_21(INetData data)
    {
        Mode.TopRole = data.Read<KingWarWinnerMsg_65_21>().role.role;
        CreateTopRole();
    }
}

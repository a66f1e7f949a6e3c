namespace com.game.module.Arena;

/// <summary>What the server says of the arena's ladder.</summary>
public sealed partial class ArenaControl : BaseControl<ArenaControl>
{
    private const ushort TooPoor = 1913;

    private static ArenaMode Mode => ArenaMode.Instance;

    public void CloseArenaView()
    {
        ArenaView.CloseLadder();
        ArenaView.Existing?.CloseView();
    }

    private void Fun_19_0(INetData data) => IfGranted(data.Read<HeroesPanelMsg_19_0>(), Mode.UpdateMyArenaInfo);
    private void Fun_19_1(INetData data) => Mode.UpdateRankList(data.Read<HeroesTop10Msg_19_1>().list);
    private void Fun_19_2(INetData data) => Mode.UpdateChallengerList(data.Read<HeroesNearMsg_19_2>().list);
    private void Fun_19_3(INetData data) => IfGranted(data.Read<HeroesClearCdMsg_19_3>(), _ => Mode.UpdateCD(0));

    private void Fun_19_4(INetData data)
    {
        var reply = data.Read<HeroesAddTimesMsg_19_4>();
        if (reply.code == TooPoor)
        {
            Lifetimes.Map.Ask(Word("ArenaControl_100"), static () => MallMainView.Instance.OpenView(MallMainView.OpenType.Pay), Word("ArenaControl_200"));
            return;
        }
        if (Refused(reply.code)) return;
        Mode.UpdateChallengeTimes(reply.restTimes);
        Mode.myArenaVo.buyTimes = reply.buyTimes;
    }

    private void Fun_19_5(INetData data)
    {
        var reply = data.Read<HeroesChallengeMsg_19_5>();
        var endsBout = IsInRing && !Mode.IsSkipping;
        Mode.IsSkipping = false;
        if (endsBout) OfflineFight.Freeze();
        if (Refused(reply.code)) return;
        Mode.UpdateCD(reply.cd);
        Mode.UpdateMyRank(reply.result, reply.pos, reply.diamReward, reply.challengeReward);
        if (endsBout) Mode.IsBattleEnd = true;
        ReciveChallengeResult(reply.result);
    }

    private void Fun_19_8(INetData data) => Mode.UpdateRecord(data.Read<HeroesHistoryPeronalMsg_19_8>().history);

    private void Fun_19_10(INetData data)
    {
        var reply = data.Read<HeroesChallengeBeginMsg_19_10>();
        if (reply.code != 0) Mode.IsSkipping = false;
        if (Refused(reply.code)) return;
        if (!Mode.IsSkipping) Mode.UpdateVserAttr(reply.vsInfo);
        Mode.UpdateChallengeTimes((ushort)Math.Max(Mode.myArenaVo.challengeRemainTimes - 1, 0));
    }

    private void Fun_19_11(INetData data) => Mode.ShowHistoryRed(data.Read<HeroesNewBeChallengedMsg_19_11>().count != 0);
    private void Fun_19_12(INetData data) => Mode.UpdateChallengerList(data.Read<HeroesGetPosInfoMsg_19_12>().list);
}

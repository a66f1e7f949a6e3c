/*
 * Passes hall-of-gods messages between the server and ShenMoDianMode. The requests come from the
 * window and from the mode's purchase question; replies arrive in the Fun_64 methods, which hand
 * them to the mode, and the mode then raises its update codes. A fight's result also ends the
 * fight on screen.
 */
namespace com.game.module.ShenMoDian;

/// <summary>What the server says of the hall of gods.</summary>
public sealed partial class ShenMoDianControl : BaseControl<ShenMoDianControl>
{
    private static ShenMoDianMode Mode => ShenMoDianMode.Instance;

    /// <param name="layer">0 for the floor that is to be fought next.</param>
    public void ReqInfo(int layer) => SendAndWait(Module_64.write_64_1((byte)layer));

    public void ReqBuyNum() => SendOnce(Module_64.write_64_3());

    private void Fun_64_1(INetData data) => IfGranted(data.Read<ChallengeGodInfoMsg_64_1>(), Mode.UpdateChallengeInfo);

    /// <summary>
    /// The reply is stored in the mode before the result is shown, because the window later takes
    /// its rewards from ResultMsg.
    /// </summary>
    private void Fun_64_2(INetData data)
    {
        OfflineFight.Freeze();
        var reply = data.Read<ChallengeGodResultMsg_64_2>();
        Mode.IsBattleEnd = true;
        Mode.ResultMsg = reply;
        OfflineFight.ShowResult(reply.result == (byte)ChallengeResult.Success, static () =>
        {
            OfflineFight.Leave();
            ArenaFightView.Existing?.CloseView();
        });
        ViewManager.CloseAllView(force: false);
    }

    private void Fun_64_3(INetData data) => IfGranted(data.Read<ChallengeGodBuyCountMsg_64_3>(), reply => Mode.UpdateBuyNum(reply.countMax));
}

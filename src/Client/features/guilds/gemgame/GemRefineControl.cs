/*
 * Takes the server's messages of group 107 and hands them to GemRefineMode, which keeps the data
 * and notifies the views. Answers with a code pass through Refused or IfGranted first, so the mode
 * changes only on success.
 */
namespace com.game.module.GemGame;

public sealed partial class GemRefineControl : BaseControl<GemRefineControl>
{
    private static GemRefineMode Mode => GemRefineMode.Instance;

    private void Fun_107_1(INetData data) => Mode.UpdateGemRank(data.Read<GemProduceRankInfoMsg_107_1>());
    private void Fun_107_2(INetData data) => Mode.UpdateGemInfo(data.Read<GemProduceGemInfoMsg_107_2>());
    private void Fun_107_3(INetData data) => IfGranted(data.Read<GemProduceStartMsg_107_3>(), _ => Mode.UpdateStart());
    private void Fun_107_4(INetData data) => Refused(data.Read<GemProduceRevertMsg_107_4>().code);

    private void Fun_107_5(INetData data)
    {
        var move = data.Read<GemProduceMoveMsg_107_5>();
        // The refusal must be passed on too: the game view ignores further swipes until its
        // pending move is answered.
        if (Refused(move.code)) Mode.DataUpdate(GemRefineMode.UPGEM_MOVE_REFUSED);
        else Mode.UpdateGameOver(move.isOver);
    }

    private void Fun_107_6(INetData data) => IfGranted(data.Read<GemProduceGetRewardMsg_107_6>(), Mode.UpdateGetReward);
    private void Fun_107_7(INetData data) => Mode.UpdateCampScore(data.Read<GemProduceCampScoreMsg_107_7>());
    private void Fun_107_8(INetData data) => Refused(data.Read<GemProduceFinishMsg_107_8>().code);
}
